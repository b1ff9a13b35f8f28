/** VK's page object, and on the mobile page its app bridge, as far as the game calls them. */
import { networkPages, type VkBridge, type VkPage } from '../../../src/game/integration/network_pages';
import { hostPage } from '../../../src/game/platform/host_page';
import { friends, personOf, portraitOf } from '../../people';
import { type Outcome, openBox, openPaymentBox } from './box';

type Parameters = Readonly<Record<string, unknown>>;

function profile(id: unknown) {
  const person = personOf(id);
  return {
    id: person.id,
    first_name: person.firstName,
    last_name: person.lastName,
    sex: person.gender === 'female' ? 1 : 2,
    photo_50: portraitOf(person),
    photo_100: portraitOf(person),
  };
}

const methods: Readonly<Record<string, (parameters: Parameters) => unknown>> = {
  'users.get': ({ user_ids }) => String(user_ids).split(',').filter(Boolean).map(profile),
  'friends.get': () => ({ count: friends.length, items: friends.map(({ id }) => id) }),
  'apps.get': () => ({ count: 0, items: [] }),
};

const callbacks = new Map<string, (value?: unknown) => void>();

/** The outcome goes to the callback of its name, such as "onOrderCancel". */
async function callBack(kind: 'Request' | 'Order', box: Promise<Outcome>): Promise<void> {
  const name = { done: 'Success', cancelled: 'Cancel', failed: 'Fail' }[await box];
  callbacks.get(`on${kind}${name}`)?.();
}

const page: VkPage = {
  api(method, parameters, callback) {
    const response = methods[method]?.(parameters);
    const error = { error_code: 3, error_msg: `Unknown method ${method}` };
    queueMicrotask(() => callback(response ? { response } : { error }));
  },
  addCallback: (event, callback) => void callbacks.set(event, callback),
  callMethod(method, ...values) {
    if (method === 'showRequestBox')
      void callBack('Request', openBox('Request to a friend', String(values[1])));
    else if (method === 'showOrderBox')
      void callBack('Order', openPaymentBox((values[0] as Parameters).item));
    else void openBox(method, values.join(' '), 'Close');
  },
};

const bridge: VkBridge = {
  async send(method, parameters = {}) {
    const asked = (parameters.params ?? {}) as Parameters;
    switch (method) {
      case 'VKWebAppCallAPIMethod':
        return { response: methods[String(parameters.method)]?.(asked) };
      case 'VKWebAppShowRequestBox':
        return { success: (await openBox('Request to a friend', String(asked.message))) === 'done' };
      case 'VKWebAppShowOrderBox':
        return { success: (await openPaymentBox(parameters.item)) === 'done' };
      default:
        return { success: (await openBox(method, '', 'Close')) === 'done' };
    }
  },
  sendPromise: (method, parameters) => bridge.send(method, parameters),
};

networkPages.VK = page;
if (hostPage().vkMobileAccessToken) networkPages.vkBridge = bridge;
