/**
 * What the pages of two networks call in the game, under names they have fixed: OK reports through `API_callback` how
 * one of its boxes was closed, the desktop host passes the responses of its page object to `exeApiCallback`.
 */
import { log } from '../../engine';
import { fetchedExeAppFriends, fetchedExeFriends, fetchedExeUsersInfo } from './friends/exe';
import { type NetworkCallbacks, pageEvents } from './network_pages';
import { onExePurchaseCancelled, onExePurchaseFailed, onExePurchaseProcessed } from './payments/methods/exe';
import { onOkPaymentCancelled, onOkPaymentFailed } from './payments/methods/ok';
import { onRequestCancel, onRequestSuccess } from './requests/outcomes';

type Tell = (data?: unknown) => void;

const tellPage =
  (event: string): Tell =>
  (detail) =>
    void pageEvents.dispatchEvent(new CustomEvent(event, { detail }));

/** For events whose data are private. */
const tellPageThat = (event: string): Tell => {
  const tell = tellPage(event);
  return () => tell();
};

/** By the name of the box that was closed, and its result. The page's scripts may listen to more than the game does. */
const okBoxes: Readonly<Record<string, Readonly<Record<string, Tell>>>> = {
  showInvite: { ok: tellPage('invite.sent'), cancel: tellPage('invite.closed') },
  showNotification: { ok: tellPage('notification.sent'), cancel: tellPage('notification.closed') },
  showPayment: {
    ok: tellPage('payment.received'),
    cancel: onOkPaymentCancelled,
    otherwise: onOkPaymentFailed,
  },
  postMediatopic: { ok: tellPage('story.published'), cancel: tellPage('story.closed') },
  prepareMidroll: { ok: tellPageThat('advertising.ready'), error: tellPageThat('advertising.empty') },
  showMidroll: { ok: tellPageThat('advertising.complete'), error: tellPageThat('advertising.empty') },
};

type HostAnswer = Readonly<Record<string, unknown>>;

/** By the name of the operation that responds. */
const exeAnswers: Readonly<Record<string, (answer: HostAnswer) => void>> = {
  'users.get': ({ response }) => fetchedExeUsersInfo(response),
  'friends.getAppUsers': ({ response }) => fetchedExeAppFriends(response),
  'friends.get': ({ response }) => fetchedExeFriends(response),
  showRequestBox({ response }) {
    if (response) onRequestSuccess();
    else onRequestCancel();
  },
  showOrderBox({ result }) {
    if (result === 'success') onExePurchaseProcessed();
    else if (result === 'cancel') onExePurchaseCancelled();
    else if (result === 'fail') onExePurchaseFailed();
  },
};

/** The names come from outside: anything not in the table is ignored. */
const ownMember = <Member>(table: Readonly<Record<string, Member>>, name: string): Member | undefined =>
  Object.hasOwn(table, name) ? table[name] : undefined;

export function provideHostCallbacks(): void {
  const page = globalThis as NetworkCallbacks;
  page.API_callback = (method, result, data) => {
    log.info(`API_callback: ${method}`);
    const box = ownMember(okBoxes, method);
    const tell = box && (ownMember(box, result) ?? box.otherwise);
    if (tell) tell(data);
    else if (box) log.info(`API_callback: ${method}, ${result}, ${data}`);
  };
  page.exeApiCallback = (method, data = {}) => ownMember(exeAnswers, method)?.(data);
}
