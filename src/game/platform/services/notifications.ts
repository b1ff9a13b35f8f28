/**
 * Notices that the phone shows while the game is closed. Planning one again takes the place of the earlier plan. Pages
 * show none.
 */
export interface NotificationsService {
  /** Plans the tips of the first days after the installation. */
  scheduleAfterInstall(): void;
  /** Plans the reminders for a player who stays away, counted from now. */
  scheduleRewardForReturn(): void;
  /** Plans the starts of the timed events that follow `now`, ms. */
  scheduleEvents(now: number): void;
}

export const noNotifications = (): NotificationsService => ({
  scheduleAfterInstall() {},
  scheduleRewardForReturn() {},
  scheduleEvents() {},
});
