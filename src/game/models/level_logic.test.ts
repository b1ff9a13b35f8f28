/*
 * Checks how `LevelLogic` reads level ids: kind, episode, collection numbers, theater sets and the
 * availability of ads. The id rules are pure and run on tables of examples, while the last group
 * needs records, provided sets and a current player. All tests share the global `levelData`, so it
 * is emptied before each test and refilled afterwards. A test must therefore add every record it
 * relies on.
 */
import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { addLevels, levelData } from '../data/level_data';
import { provideLevels } from '../levels/levels';
import type { LevelRecord } from '../match3_level/model/record';
import { TestDevice } from '../testing/device';
import type { LevelId } from './ids';
import { LevelLogic } from './level_logic';
import { Player } from './player/player';

let device: TestDevice;
let loaded: Record<string, LevelRecord>;
beforeEach(() => {
  device = new TestDevice();
  // Copied before the loop, which empties the shared object in place; `LevelLogic` holds that same
  // object, so replacing it wouldn't work.
  loaded = { ...levelData };
  for (const key of Object.keys(levelData)) delete levelData[key];
});
afterEach(() => {
  // Removes the test's own records first, or they would stay among the restored ones.
  for (const key of Object.keys(levelData)) delete levelData[key];
  addLevels(loaded);
  provideLevels({});
  device.close();
});

/**
 * The cast permits a record with nothing but settings, which is all the advertising check reads.
 */
const record = (settings?: object) => ({ settings }) as LevelRecord;

// Regular ids round up: 21 / 20 is 1.05, so episode 2. The string "41" has no "_", and "x1_2" has
// a digit in its name, so neither matches the pattern.
test.each<[LevelId, unknown]>([
  [20, 1],
  [21, 2],
  [580, 29],
  [581, 30],
  ['3_2', 3],
  ['new_year_5', 'new_year'],
  ['march_eight_10', 'march_eight'],
  ['theater_3', 'theater'],
  ['theater_four_3', 'theater_four'],
  ['41', undefined],
  ['x1_2', undefined],
])('the episode of %s is %s', (id, episode) => {
  expect(LevelLogic.episodeByLevel(id)).toBe(episode);
});

test.each<[LevelId, string]>([
  [41, 'regular'],
  ['3_2', 'bonus'],
  ['new_year_5', 'event'],
  ['theater_3', 'theater'],
  ['theater_four_3', 'theater'],
  ['41', ''],
])('%s is only a level of kind "%s"', (id, kind) => {
  const kinds = [
    LevelLogic.isPrimaryLevel(id) && 'regular',
    LevelLogic.isBonusLevel(id) && 'bonus',
    LevelLogic.isEventLevel(id) && 'event',
    LevelLogic.isTheaterLevel(id) && 'theater',
  ];
  // An id that matched two kinds would give a joined text such as "bonus,event" and fail; the
  // string "41" matches none and gives "".
  expect(kinds.filter(Boolean).join()).toBe(kind);
});

test('bonus and event levels give facts and souvenirs', () => {
  // Methods can be passed to `map` unbound because they refer to `LevelLogic` and not to `this`.
  expect(['7_1', '7_2', '7_4', '7_5'].map(LevelLogic.factNumber)).toEqual([1, 2, 3, 4]);
  expect(LevelLogic.factLevelByNumber(7, 3)).toBe('7_4');
  const souvenirs = ['7_3', '7_6', 'halloween_15', 'march_eight_9', 'halloween_7'];
  // Events of 20 levels give a souvenir every 5 levels, so "halloween_7" is 7 / 5 = 1.4. The
  // shorter "march_eight" gives one every 3, so 9 is the third.
  expect(souvenirs.map(LevelLogic.souvenirNumber)).toEqual([1, 2, 3, 3, 1.4]);
  expect(LevelLogic.souvenirLevelByNumber(5, 3)).toBe('5_9');
  expect(LevelLogic.souvenirLevelByNumber('valentines_day', 2)).toBe('valentines_day_6');
  expect(LevelLogic.souvenirLevelByNumber('new_year', 4)).toBe('new_year_20');
  const giving = ['new_year_20', 'new_year_6', 'valentines_day_6', 'valentines_day_5', '4_3', '4_4', 15];
  expect(giving.filter(LevelLogic.isSouvenirLevel)).toEqual(['new_year_20', 'valentines_day_6', '4_3']);
});

test('the last level of an episode', () => {
  // A travel episode answers with the number counted across the game, 3 * 20 = 60, the others with
  // their own number of levels.
  expect([3, 'halloween', 'march_eight', 'theater'].map(LevelLogic.lastLevelByEpisode)).toEqual([
    60, 20, 10, 5,
  ]);
  expect([39, 40].map(LevelLogic.levelIndexInEpisode)).toEqual([19, 0]);
});

describe('records', () => {
  test('the theater plays its board sets in turn', () => {
    const sets = ['one', 'two', 'three', 'four'];
    // Only the paths matter for counting the sets; the levels themselves are added by hand below.
    const fetch = async () => ({ levels: [] });
    provideLevels(Object.fromEntries(sets.map((set) => [`./theater/${set}.ts`, fetch])));
    addLevels({ theater_four_theater_four_2: record() });
    // Four sets are provided, so the count wraps: 4 % 4 is 0, "one", and 9 % 4 is 1, "two".
    expect([0, 3, 4, 9].map(LevelLogic.getTheaterSetPrefix)).toEqual(['one', 'four', 'one', 'two']);
    Player.createCurrentPlayer().theaterPlayedSets = 3;
    expect(LevelLogic.getTheaterLevelData('theater_3')).toEqual({ set: 'four', id: 'theater_four_3' });
    expect(LevelLogic.getLevelData('theater_2')).toBe(levelData.theater_four_theater_four_2);
    // Records are found by the map's id only. An id that already names the set would get it
    // inserted a second time, and no record has that key.
    expect(LevelLogic.getLevelData('theater_four_2')).toBeUndefined();
  });

  test('video ads are available in episodes 1 to 28, where the record allows them', () => {
    Player.createCurrentPlayer();
    addLevels({
      '28_560': record(),
      '28_559': record({ no_ads: true }),
      '28_28_1': record(),
      '29_561': record(),
      '29_29_1': record(),
      new_year_new_year_3: record(),
    });
    // Level 559 fails by its setting and episode 29 by its number. Undefined, event and theater
    // episodes turn into NaN, which is never within the limit.
    const ids = [undefined, 560, 559, '28_1', 561, '29_1', 'new_year_3', 'theater_1'];
    expect(ids.filter(LevelLogic.isAdvertisingAvailableForLevel)).toEqual([560, '28_1']);
  });
});
