/**
 * The game server needs to know which friends play and which don't, so that it can show the former on the map and
 * suggest the latter for an invitation. The networks list the friends; some of them can't say who plays, so the game
 * server is asked.
 */
import { random } from '../../../engine';
import { getCurrentPlayer } from '../../models/player/current_player';
import type { SocialNetwork } from '../../platform/services/social_network';
import type { UserId } from '../../transport/server/answers';
import { endpoints, type SocialFriend } from '../../transport/server/endpoints';

/** What is specific to a network; the rest is the same for all. */
export type Network = Omit<SocialNetwork, 'updateSocialData'>;

const reportedAtOnce = 300;

/** A random selection of a long list, different at each start. */
export const someOf = (ids: readonly UserId[]): UserId[] => random.shuffled(ids).slice(0, reportedAtOnce);

/** Sorted by the game server; nothing if it doesn't respond. */
export const sortFriends = (
  ids: readonly UserId[],
): Promise<{ playing: readonly UserId[]; others: readonly UserId[] } | undefined> =>
  new Promise((resolve) =>
    endpoints.checkInstalledFriends(ids, (end) => {
      if ('failure' in end) {
        resolve(undefined);
        return;
      }
      const playing = end.answer.friend_ids;
      const known = new Set(playing.map(String));
      resolve({ playing, others: ids.filter((id) => !known.has(String(id))) });
    }),
  );

/** VK returns the player when it is asked about nobody. */
const withoutPlayer = (friends: readonly SocialFriend[]): SocialFriend[] =>
  friends.filter(({ id }) => String(id) !== String(getCurrentPlayer().id));

export function reportPlaying(friends: readonly SocialFriend[]): void {
  endpoints.updateFriends(withoutPlayer(friends));
}

/** `similarApps`: which friends play similar games, according to VK */
export function reportOthers(friends: readonly SocialFriend[], similarApps: object = []): void {
  endpoints.updateUninstalledFriends({ app_friends_data: similarApps, friends: withoutPlayer(friends) });
}
