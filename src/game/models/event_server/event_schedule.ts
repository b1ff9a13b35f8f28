/**
 * When the timed events are due. They follow a six-day cycle that begins with the player's first event: the regatta
 * on the first day, the theater on the fourth. None is due right after installation.
 *
 * Whether the player can take part is decided where an event is registered (`registerEvent`).
 */
import { Config } from '../../config/config';
import { dayMs } from '../../platform/time';
import type { TimedEventName } from '../ids';
import type { RewardBundle } from '../player/reward';
import { PlayerSocial } from '../player/social';

const cycleDays = 6;
const eventByCycleDay = new Map<number, TimedEventName>([
  [0, 'regatta'],
  [3, 'theater'],
]);

export abstract class EventSchedule extends PlayerSocial {
  /** `delay`: s after installation */
  setEventStartAfter(delay: number): void {
    this.eventStartAfter = delay * 1000;
  }

  getEventCanStart(time?: number): boolean {
    return Boolean(time) && Number(time) - this.eventStartAfter > Config.firstInstallTime;
  }

  /** The event of the cycle day that contains the time; its `start` is the beginning of that day. All in ms. */
  getNearestEvent(time: number, firstEventAt: number): { name: TimedEventName; start: number } | null {
    const day = Math.floor((time - firstEventAt) / dayMs);
    const name = eventByCycleDay.get(((day % cycleDays) + cycleDays) % cycleDays);
    return name ? { name, start: firstEventAt + day * dayMs } : null;
  }

  /**
   * Whether an event is due at the time (ms) and may be started now. The result is kept in `eventCanStart` and
   * `nearestEvent` for the map, even while the schedule's data are still missing.
   */
  checkGameEvents(time?: number): boolean {
    if (!time) return false;
    this.eventCanStart = this.getEventCanStart(time);
    if (!this.eventCanStart || this.eventTimeLeft(this.currentEvent, time) > 0) return false;
    const firstEventAt = this.firstEventHasBeenStartedAt ? this.firstEventHasBeenStartedAt * 1000 : time;
    this.nearestEvent = this.getNearestEvent(time, firstEventAt);
    return Boolean(this.gameEventsData) && this.nearestEvent !== null;
  }

  /** The reward for a level of the running event, counted within the event. */
  getEventReward(event: TimedEventName, level: number): RewardBundle | undefined {
    return this.isEventActive(event) ? this.gameEventsData?.[event]?.reward?.[level] : undefined;
  }
}
