/** VK's page object, and on the mobile page its app bridge, as far as the game uses them. */
import { networkPages, type VkBridge, type VkPage } from '../../../src/game/integration/network_pages';
import { hostPage } from '../../../src/game/platform/host_page';
import { friends, personOf, portraitOf } from '../../people';
import { answer, isFailing } from './answers';
import { type Outcome, openOtherBox, openPaymentBox, openRequestBox } from './box';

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
  // Asked about nobody, VK returns the player.
  'users.get': ({ user_ids }) =>
    String(user_ids || hostPage().playerState?.id)
      .split(',')
      .map(profile),
  'friends.get': () => ({ count: friends.length, items: friends.map(({ id }) => id) }),
  'apps.get': () => ({ count: 0, items: [] }),
};

const callbacks = new Map<string, (value?: unknown) => void>();

/** The outcome is passed to the callback named after it, such as "onOrderCancel". */
async function callBack(kind: 'Request' | 'Order', box: Promise<Outcome>): Promise<void> {
  const name = { done: 'Success', cancelled: 'Cancel', failed: 'Fail' }[await box];
  callbacks.get(`on${kind}${name}`)?.();
}

const page: VkPage = {
  api(method, parameters, callback) {
    const response = isFailing ? undefined : methods[method]?.(parameters);
    const error = { error_code: 3, error_msg: `VK refuses ${method}` };
    answer(() => callback(response ? { response } : { error }));
  },
  addCallback: (event, callback) => void callbacks.set(event, callback),
  callMethod(method, ...values) {
    if (method === 'showRequestBox') void callBack('Request', openRequestBox(values[0], values[1]));
    else if (method === 'showOrderBox')
      void callBack('Order', openPaymentBox((values[0] as Parameters).item));
    else void openOtherBox(method, values.join(' '));
  },
};

const callMethod = ({ method, params }: Parameters): Promise<Record<string, unknown>> =>
  new Promise((resolve, reject) =>
    answer(() => {
      const error_data = { error_code: 3, error_reason: `VK refuses ${method}` };
      if (isFailing) reject({ error_type: 'api_error', error_data });
      else resolve({ response: methods[String(method)]?.(params as Parameters) });
    }),
  );

const bridge: VkBridge = {
  async send(method, parameters = {}) {
    const asked = (parameters.params ?? {}) as Parameters;
    switch (method) {
      case 'VKWebAppCallAPIMethod':
        return callMethod(parameters);
      case 'VKWebAppShowRequestBox':
        return { success: (await openRequestBox(asked.uid, asked.message)) === 'done' };
      case 'VKWebAppShowOrderBox':
        return { success: (await openPaymentBox(parameters.item)) === 'done' };
      default:
        return { success: (await openOtherBox(method)) === 'done' };
    }
  },
  sendPromise: (method, parameters) => bridge.send(method, parameters),
};

networkPages.VK = page;
if (hostPage().vkMobileAccessToken) networkPages.vkBridge = bridge;
