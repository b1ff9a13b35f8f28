/** OK's page object, or on its mobile site the mobile one, as far as the game uses them. */
import {
  type NetworkCallbacks,
  networkPages,
  type OkAnswer,
  type OkMobilePage,
  type OkPage,
} from '../../../src/game/integration/network_pages';
import { hostPage } from '../../../src/game/platform/host_page';
import { friends, nameOf, personOf, playingFriends, portraitOf } from '../../people';
import { answer, isFailing } from './answers';
import { type Outcome, openOtherBox, openPaymentBox, openRequestBox } from './box';

type Parameters = Readonly<Record<string, unknown>>;

function profile(id: unknown) {
  const person = personOf(id);
  return {
    uid: String(person.id),
    name: nameOf(person),
    first_name: person.firstName,
    last_name: person.lastName,
    gender: person.gender,
    pic50x50: portraitOf(person),
    pic128x128: portraitOf(person),
  };
}

/** Requests left today: use `?callsLeft=0` in the URL to test how the game does without. */
const callsLeft = Number(new URLSearchParams(window.location.search).get('callsLeft') ?? 5);

const methods: Readonly<Record<string, (parameters: Parameters) => unknown>> = {
  'users.getInfo': ({ uids }) => String(uids).split(',').filter(Boolean).map(profile),
  'users.getCallsLeft': () => [{ name: 'notifications.sendFromUser', available: true, callsLeft }],
  'friends.get': () => friends.map(({ id }) => String(id)),
  'friends.getAppUsers': () => ({ uids: playingFriends.map(({ id }) => String(id)) }),
};

function call(method: unknown, parameters: Parameters, callback: OkAnswer): void {
  const data = isFailing ? undefined : methods[String(method)]?.(parameters);
  const error = { error_code: 3, error_msg: `OK refuses ${method}` };
  answer(() => (data ? callback('ok', data) : callback('error', undefined, error)));
}

async function callBack(method: string, box: Promise<Outcome>): Promise<void> {
  const result = { done: 'ok', cancelled: 'cancel', failed: 'error' }[await box];
  (window as NetworkCallbacks).API_callback?.(method, result);
}

const page: OkPage = {
  Client: { call: (parameters, callback) => call(parameters.method, parameters, callback) },
  UI: {
    showNotification: (text, _parameters, receiver) =>
      void callBack('showNotification', openRequestBox(receiver, text)),
    showInvite: (text) => void callBack('showInvite', openOtherBox('Invite friends', text)),
    showPayment: (name) => void callBack('showPayment', openPaymentBox(name)),
  },
};

/** The mobile boxes respond with a message to the window. */
async function post(box: Promise<Outcome>, messages: Readonly<Record<Outcome, string>>): Promise<void> {
  window.postMessage(messages[await box], window.location.origin);
}

/** Any frame in the page can pretend to be OK. */
function postAsStranger(message: string): void {
  const frame = document.createElement('iframe');
  frame.setAttribute('sandbox', 'allow-scripts');
  frame.hidden = true;
  frame.srcdoc = `<script>parent.postMessage(${JSON.stringify(message)}, '*')</script>`;
  document.body.append(frame);
}

const requestMessages = {
  done: '{"code":"OK"}',
  cancelled: '{"code":"CANCELLED"}',
  failed: '{"code":"ERROR","message":"The request failed"}',
};
const paymentMessages = { done: 'payment=ok', cancelled: 'payment=cancel', failed: 'payment=error' };
const paymentNotes = { done: 'ok_payment_ok', cancelled: 'ok_payment_cancel', failed: 'ok_payment_error' };

/** The mobile site is a noisy place: others send messages too, and a payment is reported in two ways at once. */
async function showMobilePayment(name: string): Promise<void> {
  window.postMessage('hello', window.location.origin);
  const box = openPaymentBox(name);
  await post(box, paymentMessages);
  window.localStorage.setItem('ok_mobile_payment_status', paymentNotes[await box]);
  window.dispatchEvent(new StorageEvent('storage'));
}

const mobilePage: OkMobilePage = {
  REST: { call: (method, parameters = {}, callback) => call(method, parameters, callback) },
  Widgets: {
    suggest(_url, { comment, target }) {
      postAsStranger(requestMessages.done);
      void post(openRequestBox(target, comment), requestMessages);
    },
    invite: () => void openOtherBox('Invite friends'),
  },
  Payment: {
    show: (name) => void showMobilePayment(name),
    closePaymentFrame() {},
  },
};

if (hostPage().okmobile === undefined) networkPages.FAPI = page;
else networkPages.OKSDK = mobilePage;
