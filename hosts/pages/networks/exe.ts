/** The desktop host's page object, as far as the game uses it. It responds through the page's `exeApiCallback`. */
import {
  type ExePage,
  type NetworkCallbacks,
  networkPages,
} from '../../../src/game/integration/network_pages';
import { friends, personOf, playingFriends, portraitOf } from '../../people';
import { answer, isFailing } from './answers';
import { openOtherBox, openPaymentBox, openRequestBox } from './box';

const callBack = (method: string, data: Record<string, unknown>): void =>
  (window as NetworkCallbacks).exeApiCallback?.(method, data);

/** A refusal is an empty response. */
const tell = (method: string, response: unknown): void =>
  answer(() => callBack(method, isFailing ? {} : { response }));

function profile(id: unknown) {
  const person = personOf(id);
  return {
    uid: person.id,
    name: person.firstName,
    last_name: person.lastName,
    sex: person.gender === 'female' ? 0 : 1,
    // This host omits the scheme in its URLs.
    photo_100: `//${window.location.host}${portraitOf(person)}`,
  };
}

const results = { done: 'success', cancelled: 'cancel', failed: 'fail' } as const;

const page: ExePage = {
  users: {
    get: ({ user_ids }) => tell('users.get', String(user_ids).split(',').filter(Boolean).map(profile)),
  },
  friends: {
    getAppUsers: () =>
      tell(
        'friends.getAppUsers',
        playingFriends.map(({ id }) => id),
      ),
    get: () =>
      tell(
        'friends.get',
        friends.map(({ id }) => profile(id)),
      ),
  },
  async showRequestBox({ uid, text }) {
    callBack('showRequestBox', { response: (await openRequestBox(uid, text)) === 'done' ? 1 : 0 });
  },
  showInviteFriends: () => void openOtherBox('Invite friends'),
  async showOrderBox({ item }) {
    callBack('showOrderBox', { result: results[await openPaymentBox(item)] });
  },
};

networkPages.exeApi = page;
