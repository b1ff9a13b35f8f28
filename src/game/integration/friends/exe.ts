/** Profiles and friends on the desktop host. It responds through the page's `exeApiCallback`. */
import { getCurrentPlayer } from '../../models/player/current_player';
import type { NetworkUser } from '../../platform/services/social_network';
import type { UserId } from '../../transport/server/answers';
import type { SocialFriend } from '../../transport/server/endpoints';
import { type ExePage, networkPage } from '../network_pages';
import { type Network, reportOthers, reportPlaying } from './friend_reports';

/**
 * A request that waits its turn: `ask` sends it to the page, and `answered` resolves the promise
 * its caller holds.
 */
interface Question {
  readonly ask: (page: ExePage) => void;
  readonly answered: (response: unknown) => void;
}

/** The host's responses don't say which request they belong to, so requests of one kind are sent one after another. */
class Line {
  /**
   * The first one has been sent and awaits its response; the others haven't been sent yet.
   */
  private questions: readonly Question[] = [];

  ask(ask: Question['ask']): Promise<unknown> {
    const page = networkPage('exeApi');
    return new Promise((answered) => {
      // Joins the line before it is sent, so that a response arriving at once would already find
      // it. If others are ahead, `takeAnswer` sends it later.
      this.questions = [...this.questions, { ask, answered }];
      if (this.questions.length === 1) ask(page);
    });
  }

  /** One that nobody is waiting for is dropped. */
  readonly takeAnswer = (response: unknown): void => {
    // With A and B in line, a response resolves A, leaves B as the first and sends it. On an empty
    // line nothing is resolved or sent.
    const [answered, ...left] = this.questions;
    this.questions = left;
    answered?.answered(response);
    left[0]?.ask(networkPage('exeApi'));
  };
}

/**
 * One line for each kind of request, so a slow list of friends doesn't hold up profiles, and each
 * response is matched within its own kind.
 */
const users = new Line();
const playingFriends = new Line();
const allFriends = new Line();

export const fetchedExeUsersInfo = users.takeAnswer;
export const fetchedExeAppFriends = playingFriends.takeAnswer;
export const fetchedExeFriends = allFriends.takeAnswer;

interface ExeUser extends NetworkUser {
  readonly uid: UserId;
  readonly name: string;
  readonly last_name: string;
  readonly photo_100: string;
}

const friendOf = ({ uid, name, last_name, photo_100 }: ExeUser): SocialFriend => ({
  id: uid,
  name: `${name} ${last_name}`,
  pic: photo_100,
});

/**
 * The response is cast, not checked. Callers must expect undefined.
 */
const fetchUsersInfo = async (ids: readonly UserId[], fields: string) =>
  (await users.ask((page) => page.users.get({ user_ids: ids.join(','), fields }))) as
    | readonly ExeUser[]
    | undefined;

const fetchPlaying = async () =>
  (await playingFriends.ask((page) => page.friends.getAppUsers())) as readonly UserId[] | undefined;

const fetchFriends = async () => {
  const about = { user_id: getCurrentPlayer().id, order: 'hints', fields: 'name,last_name,photo_100' };
  return (await allFriends.ask((page) => page.friends.get(about))) as readonly ExeUser[] | undefined;
};

export const exe: Network = {
  fetchUsersInfo,

  // Takes two requests, the ids of those who play and then their profiles. If either returns
  // nothing, nothing is reported and the result is false.
  async updateInstalledFriends() {
    const ids = await fetchPlaying();
    const playing = ids && (await fetchUsersInfo(ids, 'photo_100'));
    if (!playing) return false;
    reportPlaying(playing.map(friendOf));
    return true;
  },

  async updateUninstalledFriends() {
    // Both lists are needed: without knowing who plays, friends who already do would be reported
    // as not playing.
    const playing = await fetchPlaying();
    const friends = playing && (await fetchFriends());
    if (!friends) return;
    // Compared as text, so that 11 and '11' are the same friend.
    const known = new Set(playing.map(String));
    reportOthers(friends.filter(({ uid }) => !known.has(String(uid))).map(friendOf));
  },
};
