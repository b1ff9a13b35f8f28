/** Profiles and friends on OK. Its desktop and mobile pages have the same methods, but are called differently. */
import { log } from '../../../engine';
import type { UserId } from '../../transport/server/answers';
import type { SocialFriend } from '../../transport/server/endpoints';
import { networkPage, type OkAnswer } from '../network_pages';
import { type Network, reportOthers, reportPlaying, someOf, sortFriends } from './friend_reports';

type Parameters = Readonly<Record<string, unknown>>;
/**
 * The common form to which both pages are fitted at the end, so that everything between is written
 * once.
 */
type Call = (method: string, parameters: Parameters | undefined, answered: OkAnswer) => void;

interface OkUser {
  readonly uid: UserId;
  readonly name: string;
  readonly pic128x128: string;
}

const friendOf = ({ uid, name, pic128x128 }: OkUser): SocialFriend => ({ id: uid, name, pic: pic128x128 });

function networkThrough(call: Call): Network {
  /** Returns nothing after an error, which is logged. */
  const ask = (method: string, parameters?: Parameters): Promise<unknown> =>
    new Promise((resolve) =>
      call(method, parameters, (status, answer, error) => {
        const isFailed = status === 'error';
        if (isFailed) {
          log.error(
            `Error fetching application data: (error code - ${error?.error_code}) ${error?.error_msg}`,
          );
        }
        resolve(isFailed ? undefined : answer);
      }),
    );

  /** OK treats an empty list as an error. */
  const fetchUsersInfo = async (ids: readonly UserId[], fields: string) => {
    const parameters = { uids: ids.join(','), fields, emptyPictures: true };
    // For an empty list the request is skipped and `users` is false, which the next line turns
    // into undefined. Callers therefore can't tell an empty list from a failed request.
    const users = ids.length > 0 && (await ask('users.getInfo', parameters));
    return (users || undefined) as readonly Parameters[] | undefined;
  };

  const fetchAll = async (ids: readonly UserId[]) =>
    (await fetchUsersInfo(ids, 'name,pic128x128')) as readonly OkUser[] | undefined;

  return {
    fetchUsersInfo,

    async updateInstalledFriends() {
      const playing = (await ask('friends.getAppUsers')) as { uids: readonly UserId[] } | undefined;
      if (!playing) return true;
      const users = await fetchAll(playing.uids);
      // Also the way out when no friend plays: the list of ids is empty, so there are no profiles,
      // and nothing is reported.
      if (!users) return false;
      reportPlaying(users.map(friendOf));
      return true;
    },

    async updateUninstalledFriends() {
      const ids = (await ask('friends.get', { sort_type: 'PRESENT' })) as readonly UserId[] | undefined;
      // The ids are converted to whole numbers for the game server, '13' to 13, which then
      // separates those who play from the others.
      const friends = ids && (await sortFriends(ids.map((id) => Number.parseInt(String(id), 10))));
      // The selection is made before the profiles are requested, so at most 300 are asked for,
      // however long the list is.
      const users = friends && (await fetchAll(someOf(friends.others)));
      if (users) reportOthers(users.map(friendOf));
    },
  };
}

/**
 * The desktop page takes one object that holds the method beside its parameters. The page is
 * looked up at each call, not when the module loads, so loading it doesn't require OK's page.
 */
export const ok = networkThrough((method, parameters, answered) =>
  networkPage('FAPI').Client.call({ method, ...parameters }, answered),
);

/**
 * The mobile page takes the method and the parameters as separate arguments.
 */
export const okMobile = networkThrough((method, parameters, answered) =>
  networkPage('OKSDK').REST.call(method, parameters, answered),
);
