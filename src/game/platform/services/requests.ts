/** What players request from friends and send them, through the host network's own boxes. Phones have none. */

export type RequestKey = 'ask_live' | 'send_live' | 'invite';

export interface RequestsService {
  /** Listens to the network's responses. */
  init(): void;
  /**
   * Opens the network's box for one friend, with a custom or the default message. The outcome is an event:
   * "request_success", "request_cancelled" or "request_failed"; some networks report none. Screens use `sendRequest`,
   * which also notifies the game server.
   */
  send(receiverId: string | number, key: RequestKey, message?: string): void;
  /** Opens the network's box for inviting friends. The outcome is not reported. */
  showInvitation(): void;
  /** Opens the network's list of players with the level reached. Only VK's mobile page has one. */
  showLeaderboard(level: number): void;
}

export const noRequests = (): RequestsService => ({
  init() {},
  send() {},
  showInvitation() {},
  showLeaderboard() {},
});
