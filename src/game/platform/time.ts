/**
 * Durations as the game writes them: in words (`livesTimeFormat`) for prizes and offers, as a clock
 * (`shortTimeFormat`) for countdowns. Both take seconds and return an empty string when nothing is left, which blanks
 * a label.
 */
import { clock } from '../../engine';
import { hostPage } from './host_page';
import { t } from './i18n';

export const dayMs = 86_400_000;

/**
 * The clock for times saved with the player, such as the end of a lock: on a phone the device's own. In a web build
 * the server writes them, and a computer's clock may be wrong, so the server's clock is also used to read them; the
 * page contains its time when the page was created.
 */
export const recordClock = {
  /** ms */
  now(): number {
    const { playerTime, loadStartedAt } = hostPage();
    return clock.now() + (playerTime && loadStartedAt ? playerTime - loadStartedAt : 0);
  },
};
const day = 86_400;
const hour = 3600;
const minute = 60;

export interface DurationParts {
  readonly days: number;
  readonly hours: number;
  readonly minutes: number;
  /** Keeps the fraction of the value, if any. */
  readonly seconds: number;
}

export function parseSeconds(value: number): DurationParts {
  const days = Math.floor(value / day);
  const hours = Math.floor((value - day * days) / hour);
  const minutes = Math.floor((value - day * days - hour * hours) / minute);
  return { days, hours, minutes, seconds: value - day * days - hour * hours - minute * minutes };
}

function twoDigits(value: number): string {
  return value < 10 ? `0${value}` : `${value}`;
}

/**
 * A duration in at most two units. `dynamic` keeps a running countdown under an hour in clock form even on a
 * whole minute; `short` writes 2d instead of 2 days.
 */
export function livesTimeFormat(value: number | undefined, dynamic = false, short = false): string {
  if (!(value !== undefined && value > 0)) return '';
  const { days, hours, minutes, seconds } = parseSeconds(value);
  if (days > 0) {
    if (hours > 0) return t('timer.days', { count: days }) + t('timer.hours', { count: hours });
    return t(short ? 'timer.days' : 'timer.full_days', { count: days });
  }
  if (hours > 0) {
    if (minutes > 0) {
      return t('timer.hours', { count: hours }) + t('timer.minutes', { count: twoDigits(minutes) });
    }
    return t(short ? 'timer.hours' : 'timer.full_hours', { count: hours });
  }
  if (!dynamic && seconds === 0) return t(short ? 'timer.minutes' : 'timer.full_minutes', { count: minutes });
  return `${twoDigits(minutes)}:${twoDigits(seconds)}`;
}

/** H:MM:SS from an hour on (days become hours), else MM:SS. */
export function shortTimeFormat(value: number | undefined): string {
  if (!(value !== undefined && value > 0)) return '';
  const { days, hours, minutes, seconds } = parseSeconds(value);
  const allHours = hours + 24 * days;
  return `${allHours > 0 ? `${allHours}:` : ''}${twoDigits(minutes)}:${twoDigits(seconds)}`;
}

/** Local midnight of the day that contains the time (ms; now by default). */
export function beginningOfDay(time: number = clock.now()): Date {
  const date = new Date(time);
  date.setHours(0, 0, 0, 0);
  return date;
}
