/** Facebook's page object, as far as the game calls it. */
import { type FacebookPage, networkPages } from '../../../src/game/integration/network_pages';
import { nameOf, personOf, playingFriends } from '../../people';
import { openBox, openPaymentBox } from './box';

type Answer = Record<string, unknown>;

function profile(id: string): Answer {
  const person = personOf(id);
  const { firstName: first_name, lastName: last_name, gender } = person;
  return { id, first_name, last_name, gender, email: `${first_name.toLowerCase()}@friends.example` };
}

async function open({ method, product, message, to }: Answer): Promise<Answer | undefined> {
  if (method === 'pay') {
    const paid = (await openPaymentBox(product)) === 'done';
    return paid ? { payment_id: Date.now(), status: 'completed' } : { error_code: 1383010 };
  }
  const sent = (await openBox('Request to friends', String(message))) === 'done';
  return sent ? { request: String(Date.now()), to: to ?? [] } : undefined;
}

const page: FacebookPage = {
  ui: (options, callback) => void open(options).then(callback),
  api(path, _parameters, callback) {
    const [, id = '', list] = path.split('/');
    const friends = playingFriends.map((friend) => ({ id: String(friend.id), name: nameOf(friend) }));
    queueMicrotask(() => callback(list === 'friends' ? { data: friends } : profile(id)));
  },
  getLoginStatus: (callback) => queueMicrotask(() => callback({ status: 'connected' })),
};

networkPages.FB = page;
