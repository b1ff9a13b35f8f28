/*
 * Checks the small per-device records through their public functions, with a simulated clock and
 * storage. Each test starts with a new device and mostly moves the time to just before and exactly
 * onto a limit, where the result changes. Some tests also look at the stored text itself, or
 * restart the device to see what survives.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { TestDevice } from '../../testing/device';
import * as records from './local_records';

const day = 86_400_000;
let device: TestDevice;
beforeEach(() => {
  device = new TestDevice();
});
afterEach(() => device.close());

test('the starts of a day are counted from one', () => {
  // Nothing is stored yet, and a missing count reads as 1.
  expect(records.loadDailyVisits()).toBe(1);
  // The first two starts fall on the same day and give 1 and 2; a day later the stored date no
  // longer matches, so the count begins again at 1.
  const counts = [0, 0, day].map((pause) => {
    device.advance(pause);
    records.incrementDailyVisits();
    return records.loadDailyVisits();
  });
  expect(counts).toEqual([1, 2, 1]);
  for (let i = 0; i < 3; i += 1) records.incrementStartupCount();
  expect([records.loadStartupCount(), device.texts.get('startupCount')]).toEqual([3, '3']);
});

test('both kinds of moves share the time of their last video ad, the wheel has none', () => {
  // This placement returns before anything is written, so not even an empty record appears.
  records.updateLastAdvertisingDate('gacha');
  expect(device.texts.has('advertisingData')).toBe(false);
  records.updateLastAdvertisingDate('alarm_clock_moves');
  expect(records.getLastAdvertisingDates()).toEqual({ moves: device.now });
  expect(records.getLastAdvertisingDate('lives')).toBe(0);
});

test('video ads for a bonus level come in series of three with an hour in between', () => {
  const watch = () => {
    records.incrementBonusLevelAdCounter('1_2');
    return records.getBonusLevelAdNormalizedCounter('1_2');
  };
  expect([watch(), watch(), watch()]).toEqual([1, 2, 3]);
  // The third ad ended the series and set its date. One ms before the hour is over it still counts
  // as full; at the full hour the result drops to 0.
  device.advance(3_599_999);
  expect(records.getBonusLevelAdNormalizedCounter('1_2')).toBe(3);
  device.advance(1);
  expect(records.getBonusLevelAdNormalizedCounter('1_2')).toBe(0);
  // The total is never set back: the fourth ad makes it 4, and 4 % 3 = 1 is the place in the new
  // series.
  expect([watch(), records.getBonusLevelAdCounter('1_2')]).toEqual([1, 4]);
  device.restart();
  expect(records.getBonusLevelAdCounter('1_2')).toBe(4);
  records.removeBonusLevelAdCounter('1_2');
  expect(device.texts.get('bonusLevelsAdCounters')).toBe('{}');
});

test('a view counts for today from just after midnight', () => {
  const midnight = new Date(device.now).setHours(0, 0, 0, 0);
  expect(records.isViewedToday('PiggyBankDialog')).toBe(false);
  // The comparison is strict, so a view at exactly 00:00:00.000 doesn't count for today, but one a
  // minute later does.
  device.now = midnight;
  records.setLastViewDate('PiggyBankDialog');
  expect(records.isViewedToday('PiggyBankDialog')).toBe(false);
  device.now = midnight + 60_000;
  records.setLastViewDate('PiggyBankDialog');
  expect(records.isViewedToday('PiggyBankDialog')).toBe(true);
});

test('a split test keeps its group after a restart', () => {
  expect(records.getSplitGroup('ShopPackages')).toBeUndefined();
  records.setSplitGroup('ShopPackages', 'cheap');
  expect(records.getSplitGroup('ShopPackages')).toBe('cheap');
  device.restart();
  expect(records.getSplitGroup('ShopPackages')).toBe('cheap');
});

test('damaged records count as missing', () => {
  for (const key of ['dailyVisits', 'viewDates', 'bonusLevelsAdCounters', 'advertisingData']) {
    device.texts.set(key, '{"a":');
  }
  // The unreadable record counts as empty, so this start is the first of the day and replaces the
  // damaged text.
  records.incrementDailyVisits();
  expect(records.loadDailyVisits()).toBe(1);
  expect([records.getLastViewDate('x'), records.getBonusLevelAdCounter('1_2')]).toEqual([undefined, 0]);
});
