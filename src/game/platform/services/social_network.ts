/** The player and the player's friends as the host network knows them. */

/** A user record as a network gives it; its members differ from network to network. */
export type NetworkUser = Readonly<Record<string, unknown>>;

type UserId = string | number;

export interface SocialNetwork {
  /** The profiles of these players; nothing when the network gives none. */
  fetchUsersInfo(ids: readonly UserId[], fields: string): Promise<readonly NetworkUser[] | undefined>;
  /** Reports the player's own new profile to the game server. */
  updateSocialData(user: NetworkUser): void;
  /**
   * Reports the player's friends who play to the game server. False when the network tells of none: then the others are
   * not reported in this run either.
   */
  updateInstalledFriends(): Promise<boolean>;
  /** Reports the friends who don't play. `similarAppIds`: games whose players are asked first. */
  updateUninstalledFriends(similarAppIds: readonly unknown[]): Promise<void>;
}

/** Knows nobody. */
export const noSocialNetwork = (): SocialNetwork => ({
  fetchUsersInfo: async () => undefined,
  updateSocialData() {},
  updateInstalledFriends: async () => true,
  async updateUninstalledFriends() {},
});
