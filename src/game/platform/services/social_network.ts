/** The player and the player's friends as the host network knows them. */

/** A user record as a network gives it; its members differ from network to network. */
export type NetworkUser = Readonly<Record<string, unknown>>;

type UserId = string | number;

export interface SocialNetwork {
  /** Asks for the players' profiles; calls back with an error or their records. */
  fetchUsersInfo(
    ids: readonly UserId[],
    fields: string,
    callback: (error: unknown, users?: readonly NetworkUser[]) => void,
  ): void;
  /** Reports the player's own new profile to the game server. */
  updateSocialData(user: NetworkUser): void;
  /** Reports the player's friends who play to the game server, then calls back. */
  updateInstalledFriends(playerId: UserId | undefined, callback: () => void): void;
  /** Reports the friends who don't play. */
  updateUninstalledFriends(playerId: UserId | undefined, similarAppIds: readonly unknown[]): void;
}

/** Knows nobody, and says so at once. */
export const noSocialNetwork = (): SocialNetwork => ({
  fetchUsersInfo: (_ids, _fields, callback) => callback(undefined),
  updateSocialData() {},
  updateInstalledFriends: (_id, callback) => callback(),
  updateUninstalledFriends() {},
});
