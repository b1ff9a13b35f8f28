/**
 * Local notifications. A notification replaces an earlier one with the same id. While the page is open and the
 * browser allows notifications, they are shown when due; a closed page shows nothing, unlike a phone.
 */
import { log, type TimerId, timers } from '../engine';
import type { NativePart } from '../game/platform/native_bridge';

/** ms: browsers run longer timers immediately. */
const longestTimer = 2 ** 31 - 1;
const planned = new Map<string, TimerId>();

function show(id: string, title: string, text: string): void {
  planned.delete(id);
  log.info(`Notification: ${title} / ${text}`);
  if (typeof Notification === 'undefined' || Notification.permission !== 'granted') return;
  new Notification(title, { body: text, tag: id });
}

export const NotificationScheduler: NativePart['NotificationScheduler'] = {
  schedule(id, title, text, delay) {
    NotificationScheduler.unschedule(id);
    const wait = Math.max(0, delay);
    if (wait > longestTimer) return; // no page stays open that long
    planned.set(
      id,
      timers.after(wait, () => show(id, title, text)),
    );
  },
  unschedule(id) {
    timers.cancel(planned.get(id));
    planned.delete(id);
  },
};
