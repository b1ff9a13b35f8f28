/**
 * Notifications that the phone shows while the game is closed. Scheduling one again replaces the earlier one. Pages
 * show none.
 */
export interface NotificationsService {
  /** Schedules the tips for the first days after installation. */
  scheduleAfterInstall(): void;
  /** Schedules the reminders for a player who stays away, starting from now. */
  scheduleRewardForReturn(): void;
  /** Schedules the starts of the timed events after `now`, ms. */
  scheduleEvents(now: number): void;
}

export const noNotifications = (): NotificationsService => ({
  scheduleAfterInstall() {},
  scheduleRewardForReturn() {},
  scheduleEvents() {},
});
