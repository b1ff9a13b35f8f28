/** The player and the player's friends on the host network. */

/** A user record from a network; its members differ from network to network. */
export type NetworkUser = Readonly<Record<string, unknown>>;

type UserId = string | number;

export interface SocialNetwork {
  /** The profiles of these players; nothing if the network provides none. */
  fetchUsersInfo(ids: readonly UserId[], fields: string): Promise<readonly NetworkUser[] | undefined>;
  /** Reports the player's own new profile to the game server. */
  updateSocialData(user: NetworkUser): void;
  /**
   * Reports the player's friends who play the game to the game server. False if the network reports none: then the
   * others are not reported in this session either.
   */
  updateInstalledFriends(): Promise<boolean>;
  /** Reports the friends who don't play. `similarAppIds`: games whose players are suggested first. */
  updateUninstalledFriends(similarAppIds: readonly unknown[]): Promise<void>;
}

/** Knows nobody. */
export const noSocialNetwork = (): SocialNetwork => ({
  fetchUsersInfo: async () => undefined,
  updateSocialData() {},
  updateInstalledFriends: async () => true,
  async updateUninstalledFriends() {},
});
