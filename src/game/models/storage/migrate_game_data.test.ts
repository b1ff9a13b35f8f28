/*
 * Runs the steps that update an old save, singly and as a whole chain, against a simulated
 * storage. The chain is tested through the stored version and the log lines, the single steps
 * through the records they leave behind. For a single step, a helper fills the storage with a
 * save, calls the step by its version number and reads both records back. Clock, system language
 * and level sets are replaced where a step depends on them.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { provideLevels } from '../../levels/levels';
import { TestDevice } from '../../testing/device';
import { MigrateGameData } from './migrate_game_data';

const day = 86_400_000;
let device: TestDevice;
beforeEach(() => {
  device = new TestDevice();
});
afterEach(() => {
  device.close();
  vi.unstubAllGlobals();
});

/** Runs one step on a save and returns the resulting records. */
function migrate(version: number, save: { state?: object; progress?: object }) {
  // Removes what an earlier call in the same test left, so each call sees only its own save.
  device.texts.clear();
  // The default state applies only if the save brings none.
  for (const [key, record] of Object.entries({ state: { level: 1 }, ...save })) {
    device.texts.set(key, JSON.stringify(record));
  }
  const steps = MigrateGameData as unknown as Record<string, () => void>;
  // A version without a step does nothing here, so a wrong number shows up only as an unchanged
  // save.
  steps[`update_${version}_to_${version + 1}`]?.();
  return { state: device.stored('state'), progress: device.stored('progress') };
}

const language = (code: string) => vi.stubGlobal('navigator', { language: code });

test('a new save starts at the newest version', () => {
  // A missing, an empty and a null state all count as a new player: the version is stored, no step
  // runs and the state's text stays as it was.
  for (const text of [undefined, '{}', 'null']) {
    device.texts.clear();
    if (text) device.texts.set('state', text);
    MigrateGameData.checkGameDataMigrateVersion();
    expect(device.texts.get('migrate_schema_version')).toBe('13');
    expect(device.texts.get('state')).toBe(text);
  }
});

test('an old save goes through all steps, a current one none, a newer one is left alone', () => {
  // No version is stored beside this state, so it counts as version 0 and needs all 13 steps.
  device.texts.set('state', '{"level":4,"boosters":{}}');
  device.texts.set('trackedEvents', 'x');
  MigrateGameData.checkGameDataMigrateVersion();
  const lines = Array.from({ length: 13 }, (_, i) => `Game data updated to version ${i + 1}`);
  expect(device.logged).toEqual([...lines, 'Game data version is 13']);
  expect(device.texts.has('trackedEvents')).toBe(false);
  expect(device.texts.get('migrate_schema_version')).toBe('13');
  device.logged.length = 0;
  MigrateGameData.checkGameDataMigrateVersion();
  // There is no step from version 15, so the loop ends at once and the higher number is kept.
  device.texts.set('migrate_schema_version', '15');
  MigrateGameData.checkGameDataMigrateVersion();
  expect(device.logged).toEqual(['Game data version is 13', 'Game data version is 15']);
});

test('retired boosters are refunded', () => {
  // Three shuffles at 45 and one big bomb at 50 make 185 coins, added to the 10 in hand. The
  // hammer isn't retired and stays.
  const { state } = migrate(1, { state: { money: 10, boosters: { hammer: 2, shuffle: 3, big_bomb: 1 } } });
  expect(state).toEqual({ money: 195, boosters: { hammer: 2 } });
});

test('the last new-year level is compensated if it was won', () => {
  const progress = { event: { levels: { new_year_20: 2 } } };
  // Unlimited lives are still running for another second, so the extra day is added to their end;
  // in the empty state below it counts from now.
  const save = { money: 5, lives: 1, unlimitedLivesExpireAt: device.now + 1000, boosters: { hammer: 1 } };
  expect(migrate(3, { state: save, progress }).state).toEqual({
    money: 105,
    lives: 5,
    unlimitedLivesExpireAt: device.now + 1000 + day,
    boosters: { hammer: 2, crystal: 1 },
  });
  expect(migrate(3, { state: {}, progress }).state).toMatchObject({
    unlimitedLivesExpireAt: device.now + day,
  });
  expect(migrate(3, { state: save, progress: {} }).state).toEqual(save);
});

test('the language follows the system, with Turkish taking priority', () => {
  language('de-DE');
  expect(migrate(4, { state: { locale: 'ru' } }).state).toEqual({ locale: 'de' });
  expect(migrate(6, { state: { locale: 'en' } }).state).toEqual({ locale: 'en' });
  // For this language the step falls back to English.
  language('sv');
  expect(migrate(4, { state: { locale: 'ru' } }).state).toEqual({ locale: 'en' });
  language('tr');
  expect(migrate(6, { state: { locale: 'en' } }).state).toEqual({ locale: 'tr' });
  // Without a stored locale the step leaves the state alone, even on a Turkish system.
  expect(migrate(6, { state: { level: 1 } }).state).toEqual({ level: 1 });
});

test('a running regular event becomes a regatta', () => {
  // Months count from 0, so this is 5 March, and the id below carries the same 2 for the month.
  const end = new Date(2019, 2, 5, 12).getTime();
  device.now = end - 1;
  const save = { regularEventStartLevel: 30, regularEventExpireAt: end };
  expect(migrate(9, { state: save }).state).toMatchObject({ regattaStartLevelId: 30 });
  expect(device.texts.get('regatta_event_id')).toBe('5_2_2019');
  // An event that ends at this very moment is no longer running, so nothing is converted.
  device.now = end;
  expect(migrate(9, { state: save }).state).toEqual(save);
});

// Each bonus level is one item, and a complete set of three star rewards is one more; the highest
// threshold reached is stored. So 4 + 1 = 5 items give 3, 6 + 1 = 7 give 7, and 2 alone reach
// none.
test.each([
  [4, 3, 3],
  [6, 3, 7],
  [2, 3, 3],
  [2, 0, undefined],
])('%i bonus levels and %i star rewards count as the collection reward %s', (bonus, stars, reward) => {
  const levels = Object.fromEntries(Array.from({ length: bonus }, (_, i) => [`2_${i + 1}`, 0]));
  // Level 21 is an ordinary level and adds no item.
  const entry = { levels: { 21: 3, ...levels }, sum: 3, starsReward: [0, 1, 2].slice(0, stars) };
  const { progress } = migrate(10, { progress: { 2: entry } });
  expect((progress as Record<string, { collectionReward?: number }>)[2]?.collectionReward).toBe(reward);
});

test('the stars of the current board set move to the theater, those of earlier sets are removed', () => {
  const sets = ['one', 'two', 'three', 'four'];
  const fetch = async () => ({ levels: [] });
  provideLevels(Object.fromEntries(sets.map((set) => [`./theater/${set}.ts`, fetch])));
  // Three played sets make the fourth the current one. Its level ids lose the set's name, its 3 +
  // 2 stars become the new sum, and the entry of the second set is dropped.
  const { progress } = migrate(12, {
    state: { theaterPlayedSets: 3 },
    progress: {
      1: { levels: {}, sum: 0 },
      theater_two: { levels: { theater_two_1: 1 } },
      theater_four: { levels: { theater_four_1: 3, theater_four_2: 2 } },
    },
  });
  expect(progress).toEqual({
    1: { levels: {}, sum: 0 },
    theater: { levels: { theater_1: 3, theater_2: 2 }, sum: 5 },
  });
  // The level sets are shared by the whole module, so the made-up ones are taken out again.
  provideLevels({});
});
