/** The desktop host's page object, as far as the game calls it. It answers through the page's `exeApiCallback`. */
import {
  type ExePage,
  type NetworkCallbacks,
  networkPages,
} from '../../../src/game/integration/network_pages';
import { friends, personOf, playingFriends, portraitOf } from '../../people';
import { openBox, openPaymentBox } from './box';

function answer(method: string, data: Record<string, unknown>): void {
  queueMicrotask(() => (window as NetworkCallbacks).exeApiCallback?.(method, data));
}

function profile(id: unknown) {
  const person = personOf(id);
  return {
    uid: person.id,
    name: person.firstName,
    last_name: person.lastName,
    sex: person.gender === 'female' ? 0 : 1,
    // This host leaves the scheme out of its addresses.
    photo_100: `//${window.location.host}${portraitOf(person)}`,
  };
}

const results = { done: 'success', cancelled: 'cancel', failed: 'fail' } as const;

const page: ExePage = {
  users: {
    get: ({ user_ids }) =>
      answer('users.get', { response: String(user_ids).split(',').filter(Boolean).map(profile) }),
  },
  friends: {
    getAppUsers: () => answer('friends.getAppUsers', { response: playingFriends.map(({ id }) => id) }),
    get: () => answer('friends.get', { response: friends.map(({ id }) => profile(id)) }),
  },
  async showRequestBox({ text }) {
    const outcome = await openBox('Request to a friend', String(text));
    answer('showRequestBox', { response: outcome === 'done' ? 1 : 0 });
  },
  showInviteFriends: () => void openBox('Invite friends', '', 'Close'),
  async showOrderBox({ item }) {
    answer('showOrderBox', { result: results[await openPaymentBox(item)] });
  },
};

networkPages.exeApi = page;
