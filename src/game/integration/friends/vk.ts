/**
 * Profiles and friends on VK. Its desktop and mobile pages have the same methods, but are called differently. Only
 * the game server knows which friends play.
 */
import { log } from '../../../engine';
import { getCurrentPlayer } from '../../models/player/current_player';
import { hostPage } from '../../platform/host_page';
import type { UserId } from '../../transport/server/answers';
import type { SocialFriend } from '../../transport/server/endpoints';
import { isTestMode, networkPage } from '../network_pages';
import { type Network, reportOthers, reportPlaying, someOf, sortFriends } from './friend_reports';

type Method = 'apps.get' | 'users.get' | 'friends.get';
type Parameters = Readonly<Record<string, unknown>>;

interface Site {
  /** Returns nothing after an error, which is logged. */
  ask(method: Method, parameters: Parameters): Promise<unknown>;
  /** Additional parameters of "users.get". */
  readonly profileParameters: Parameters;
}

interface VkUser {
  readonly id: UserId;
  readonly first_name: string;
  readonly last_name: string;
  readonly photo_100: string;
}

const friendOf = ({ id, first_name, last_name, photo_100 }: VkUser): SocialFriend => ({
  id,
  name: `${first_name} ${last_name}`,
  pic: photo_100,
});

function networkOn({ ask, profileParameters }: Site): Network {
  const fetchUsersInfo = async (ids: readonly UserId[], fields: string) =>
    (await ask('users.get', {
      user_ids: ids.join(','),
      fields,
      lang: getCurrentPlayer().locale,
      ...profileParameters,
    })) as readonly Readonly<Record<string, unknown>>[] | undefined;

  async function fetchFriends() {
    const answer = await ask('friends.get', { user_id: getCurrentPlayer().id });
    const friends = answer as { items: readonly UserId[] } | undefined;
    return friends && sortFriends(friends.items);
  }

  const fetchSomeOf = async (ids: readonly UserId[]) =>
    (await fetchUsersInfo(someOf(ids), 'photo_100')) as readonly VkUser[] | undefined;

  return {
    fetchUsersInfo,

    async updateInstalledFriends() {
      const friends = await fetchFriends();
      const playing = friends && (await fetchSomeOf(friends.playing));
      if (!playing) return false;
      reportPlaying(playing.map(friendOf));
      return true;
    },

    async updateUninstalledFriends(similarAppIds) {
      const question = { app_ids: similarAppIds, return_friends: 1, fields: 'last_seen' };
      const similarApps = (await ask('apps.get', question)) as object | undefined;
      const friends = similarApps && (await fetchFriends());
      const others = friends && (await fetchSomeOf(friends.others));
      if (others) reportOthers(others.map(friendOf), similarApps);
    },
  };
}

export const vk = networkOn({
  ask: (method, parameters) =>
    new Promise((resolve) =>
      networkPage('VK').api(method, { ...parameters, test_mode: isTestMode() }, ({ response, error }) => {
        if (error) log.error(`Error fetching application data: (${error.error_code}) ${error.error_msg}`);
        resolve(error ? undefined : response);
      }),
    ),
  profileParameters: { https: 1 },
});

const apiVersion = '5.120';

interface Rejection {
  readonly error_data?: {
    readonly error_code: number;
    readonly error_msg?: string;
    readonly error_reason?: string;
  };
}

/** The name in the log, and the member of the error with the details. */
const operations = {
  'apps.get': ['fetchVkMobileAppsFriends', 'error_msg'],
  'users.get': ['fetchVkMobileUsersInfo', 'error_reason'],
  'friends.get': ['fetchVkMobileFriends', 'error_reason'],
} as const satisfies Record<Method, unknown>;

function logRejection(method: Method, { error_data: error }: Rejection = {}): void {
  const [operation, reason] = operations[method];
  log.error(`${operation}: Error fetching application data: (${error?.error_code}) ${error?.[reason]}`);
}

export const vkMobile = networkOn({
  async ask(method, parameters) {
    const access = { v: apiVersion, access_token: hostPage().vkMobileAccessToken };
    const params = { ...parameters, test_mode: isTestMode(), ...access };
    const bridge = networkPage('vkBridge');
    try {
      return (await bridge.send('VKWebAppCallAPIMethod', { method, params })).response;
    } catch (rejection) {
      logRejection(method, rejection as Rejection);
      return undefined;
    }
  },
  profileParameters: { name_case: 'Nom' },
});
