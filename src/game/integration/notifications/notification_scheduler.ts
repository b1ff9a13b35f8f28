/**
 * The phone's notifications for players who are away: tips in the first days after installation, presents for those
 * who come back, and the starts of timed events. Each notification is rescheduled again and again under its own name,
 * in the player's current language; the latest schedule counts.
 */
import { clock } from '../../../engine';
import { Config } from '../../config/config';
import type { TimedEventName } from '../../models/ids';
import { getCurrentPlayer } from '../../models/player/current_player';
import { t } from '../../platform/i18n';
import { native } from '../../platform/native_bridge';
import type { NotificationsService } from '../../platform/services/notifications';
import { dayMs } from '../../platform/time';
import { logForDebug } from '../analytics/senders';

/** One for each day from the first on. */
const tips = ['lives_restored', 'collection', 'selfie', 'facts', 'bonus_levels'] as const;
/** days */
const absences = [1, 7, 14, 28] as const;
const eventsPlanned = 5;
/** There is a theater every six days, so this covers enough events. */
const daysAhead = 6 * eventsPlanned;
const eventNotices = { regatta: 'air_regatta', theater: 'theater' } as const;
/** The hours in which notifications don't wake anybody. */
const day = { from: 8, to: 21 } as const;

type Notice =
  | Exclude<(typeof tips)[number], 'lives_restored'>
  | `lives_restored.${1 | 2 | 'other'}`
  | `reward_for_return.${(typeof absences)[number]}`
  | (typeof eventNotices)[TimedEventName];

/** `delay`: ms from now */
function schedule(id: string, notice: Notice, delay: number): void {
  const plan = [
    id,
    t(`notifications.${notice}.title`),
    t(`notifications.${notice}.text`),
    Math.round(delay),
  ] as const;
  logForDebug('schedule', JSON.stringify(plan));
  native.NotificationScheduler.schedule(...plan);
}

function unschedule(id: string): void {
  logForDebug('unschedule', JSON.stringify([id]));
  native.NotificationScheduler.unschedule(id);
}

function noticeOf(tip: (typeof tips)[number]): Notice {
  if (tip !== 'lives_restored') return tip;
  const { episode } = getCurrentPlayer();
  return `${tip}.${episode === 1 || episode === 2 ? episode : 'other'}`;
}

interface EventStart {
  readonly name: TimedEventName;
  /** ms */
  readonly start: number;
}

function eventsAfter(now: number): readonly EventStart[] {
  const player = getCurrentPlayer();
  if (!player.firstEventHasBeenStartedAt) {
    return [{ name: 'regatta', start: Config.firstInstallTime + player.eventStartAfter }];
  }
  const firstStart = player.firstEventHasBeenStartedAt * 1000;
  const days = Array.from({ length: daysAhead + 1 }, (_, day) => now + day * dayMs);
  return days
    .flatMap((time) => player.getNearestEvent(time, firstStart) ?? [])
    .filter(({ name, start }) => start > now && (name === 'theater' || player.canRegattaLaunch()))
    .slice(0, eventsPlanned);
}

function byDay(time: number): number {
  const hour = new Date(time).getHours();
  return hour < day.from || hour > day.to ? time + dayMs / 2 : time;
}

export const notificationScheduler: NotificationsService = {
  scheduleAfterInstall() {
    const { enabled, dayDuration, absencePeriod } = Config.notifications;
    const now = clock.now();
    const dueOn = (days: number) => Config.firstInstallTime + days * dayDuration * 1000;
    if (!enabled || now > dueOn(tips.length + 1)) return;
    for (const [index, tip] of tips.entries()) {
      const due = dueOn(index + 1);
      // Players who have just played aren't called back.
      if (now < due - absencePeriod * 1000) schedule(tip, noticeOf(tip), due - now);
      else unschedule(tip);
    }
  },

  scheduleRewardForReturn() {
    const { enabled, dayDuration } = Config.notifications;
    if (!enabled) return;
    const rewarded = getCurrentPlayer().rewardedInactivityDays ?? 0;
    for (const days of absences.filter((length) => length > rewarded)) {
      schedule(`reward_for_return_${days}`, `reward_for_return.${days}`, days * dayDuration * 1000);
    }
  },

  scheduleEvents(now) {
    if (!Config.notifications.enabled) return;
    for (const [index, { name, start }] of eventsAfter(now).entries()) {
      const delay = byDay(start) - now;
      if (delay > 0) schedule(`game_event_${index}`, eventNotices[name], delay);
    }
  },
};
