/** Facebook's page object, as far as the game uses it. */
import { type FacebookPage, networkPages } from '../../../src/game/integration/network_pages';
import { nameOf, personOf, playingFriends } from '../../people';
import { answer, isFailing } from './answers';
import { openOtherBox, openPaymentBox, openRequestBox } from './box';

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
  if (!to) {
    await openOtherBox('Invite friends', String(message));
    return undefined;
  }
  const sent = (await openRequestBox(to, message)) === 'done';
  return sent ? { request: String(Date.now()), to } : undefined;
}

const page: FacebookPage = {
  ui: (options, callback) => void open(options).then(callback),
  api(path, _parameters, callback) {
    const [, id = '', list] = path.split('/');
    const friends = playingFriends.map((friend) => ({ id: String(friend.id), name: nameOf(friend) }));
    const found = list === 'friends' ? { data: friends } : profile(id);
    answer(() => callback(isFailing ? { error: { code: 3, message: `Facebook refuses ${path}` } } : found));
  },
  getLoginStatus: (callback) => answer(() => callback({ status: 'connected' })),
};

networkPages.FB = page;
