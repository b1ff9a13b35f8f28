/**
 * The small per-device records in local storage: when video ads and dialogs were last shown, how often the game was
 * started, the video ads watched for bonus levels, the groups of split tests. All times are ms on the device clock.
 */
import { clock, log, storage } from '../../../engine';
import { Config } from '../../config/config';
import type { AdvertisingPlacement } from '../../platform/services/advertising';
import { beginningOfDay } from '../../platform/time';
import type { LevelId } from '../ids';
import { readMap, writeJson } from './json_record';

const keys = {
  advertisingData: 'advertisingData',
  dailyVisits: 'dailyVisits',
  startupCount: 'startupCount',
  bonusLevelsAdCounters: 'bonusLevelsAdCounters',
  viewDates: 'viewDates',
} as const;

// ---- advertisements

export function getLastAdvertisingDates(): Record<string, number> {
  return readMap(keys.advertisingData);
}

export function updateLastAdvertisingDate(placement: AdvertisingPlacement): void {
  if (placement === 'gacha') return;
  // Both kinds of moves share one interval.
  const key = placement === 'alarm_clock_moves' ? 'moves' : placement;
  writeJson(keys.advertisingData, { ...getLastAdvertisingDates(), [key]: clock.now() });
}

export function getLastAdvertisingDate(placement: AdvertisingPlacement): number {
  return getLastAdvertisingDates()[placement] ?? 0;
}

export function resetAdvertisingDates(): void {
  storage.remove(keys.advertisingData);
}

// ---- starts of the game

/** Counts one start of today. */
export function incrementDailyVisits(): void {
  const today = beginningOfDay().getTime();
  const visits = readMap<number>(keys.dailyVisits);
  const count = visits.date === today ? (visits.count ?? 0) + 1 : 1;
  writeJson(keys.dailyVisits, { date: today, count });
}

export function loadDailyVisits(): number {
  return readMap<number>(keys.dailyVisits).count || 1;
}

export function resetDailyVisits(): void {
  storage.remove(keys.dailyVisits);
}

export function loadStartupCount(): number {
  return Number(storage.get(keys.startupCount)) || 0;
}

export function incrementStartupCount(): void {
  storage.set(keys.startupCount, String(loadStartupCount() + 1));
}

export function resetStartupCount(): void {
  storage.remove(keys.startupCount);
}

// ---- video ads that shorten the lock of a bonus level

export interface BonusLevelAdCounter {
  /** When the last full series of video ads ended; 0 if there was none. */
  date: number;
  counter: number;
}

type BonusLevelAdCounters = Record<string, BonusLevelAdCounter>;

let bonusLevelAdCounters: BonusLevelAdCounters | undefined;

export function getBonusLevelAdCounters(): BonusLevelAdCounters {
  bonusLevelAdCounters ??= readMap(keys.bonusLevelsAdCounters);
  return bonusLevelAdCounters;
}

export function setBonusLevelAdCounters(counters: BonusLevelAdCounters): void {
  bonusLevelAdCounters = counters;
  writeJson(keys.bonusLevelsAdCounters, counters);
}

export function getBonusLevelAdCounter(levelId: LevelId): number {
  return getBonusLevelAdCounters()[levelId]?.counter ?? 0;
}

function endsSeries(counter: number): boolean {
  return counter > 1 && counter % Config.bonusLevel.ad.count === 0;
}

export function incrementBonusLevelAdCounter(levelId: LevelId): void {
  const counters = getBonusLevelAdCounters();
  const before = counters[levelId] ?? { date: 0, counter: 0 };
  const counter = before.counter + 1;
  const date = endsSeries(counter) ? clock.now() : before.date;
  setBonusLevelAdCounters({ ...counters, [levelId]: { date, counter } });
}

/** The video ads watched in the current series; a full one counts until the next may begin. */
export function getBonusLevelAdNormalizedCounter(levelId: LevelId): number {
  const { count, availabilityInterval } = Config.bonusLevel.ad;
  const { date, counter } = getBonusLevelAdCounters()[levelId] ?? { date: 0, counter: 0 };
  if (!endsSeries(counter)) return counter % count;
  return clock.now() >= date + availabilityInterval * 1000 ? 0 : count;
}

export function removeBonusLevelAdCounter(levelId: LevelId): void {
  const { [levelId]: _, ...others } = getBonusLevelAdCounters();
  setBonusLevelAdCounters(others);
}

export function resetBonusLevelAdCounters(): void {
  bonusLevelAdCounters = undefined;
  storage.remove(keys.bonusLevelsAdCounters);
}

// ---- views

export function setLastViewDate(view: string): void {
  writeJson(keys.viewDates, { ...readMap(keys.viewDates), [view]: clock.now() });
}

export function getLastViewDate(view: string): number | undefined {
  return readMap<number>(keys.viewDates)[view];
}

export function isViewedToday(view: string): boolean {
  return (getLastViewDate(view) ?? 0) > beginningOfDay().getTime();
}

// ---- split tests

let splitGroups: Map<string, string | undefined> | undefined;

export function setSplitGroup(test: string, group: string): void {
  if (Config.debug) log.info('Transport.setSplitGroup', test, group);
  storage.set(test, group);
  splitGroups ??= new Map();
  splitGroups.set(test, group);
}

/** Storage is read only for the first test, before any group is known. */
export function getSplitGroup(test: string): string | undefined {
  if (!splitGroups) {
    splitGroups = new Map([[test, storage.get(test)]]);
    if (Config.debug) log.info('Transport.getSplitGroup', test, splitGroups.get(test));
  }
  return splitGroups.get(test);
}

/** Clears what is lost on a restart, or on a game server when another player enters. */
export function forgetLocalRecords(): void {
  bonusLevelAdCounters = undefined;
  splitGroups = undefined;
}
