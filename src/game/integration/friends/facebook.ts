/** Profiles and friends on Facebook, which only lists friends who play, and only once the player has logged in. */
import { log } from '../../../engine';
import { getCurrentPlayer } from '../../models/player/current_player';
import type { SocialFriend } from '../../transport/server/endpoints';
import { networkPage } from '../network_pages';
import { type Network, reportPlaying } from './friend_reports';

type Answer = Readonly<Record<string, unknown>>;

const isLoggedIn = (): Promise<boolean> =>
  new Promise((resolve) => networkPage('FB').getLoginStatus(({ status }) => resolve(status === 'connected')));

/** Returns nothing after an error, which is logged with the name of the operation. */
async function ask(operation: string, path: string, parameters: Answer = {}): Promise<Answer | undefined> {
  if (!(await isLoggedIn())) return undefined;
  const answer = await new Promise<Answer>((resolve) => networkPage('FB').api(path, parameters, resolve));
  const error = answer.error as { code: number; message: string } | undefined;
  if (!error) return answer;
  log.error(`${operation} error fetching application data: (${error.code}) ${error.message}`);
  return undefined;
}

export const facebook: Network = {
  async fetchUsersInfo([id], fields) {
    const user = await ask('fetchFacebookUserInfo', `/${id}`, { fields });
    return user && [user];
  },

  async updateInstalledFriends() {
    const answer = await ask('fetchFacebookAppsFriends -', `/${getCurrentPlayer().id}/friends`);
    if (!answer?.data) return false;
    reportPlaying((answer.data as readonly SocialFriend[]).map(({ id, name }) => ({ id, name })));
    return true;
  },

  async updateUninstalledFriends() {},
};
