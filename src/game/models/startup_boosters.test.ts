/*
 * Checks that selection, level data and the player's stock together decide which startup boosters
 * a level starts with.
 */
import { afterEach, expect, test } from 'vitest';
import { addLevels, levelData } from '../data/level_data';
import { Level } from '../match3_level/model/level';
import type { LevelRecord } from '../match3_level/model/record';
import { TestDevice } from '../testing/device';
import { Player } from './player/player';
import { checkSelectedStartupBoosters } from './startup_boosters';

const device = new TestDevice();
/**
 * Level data is shared, so the original record is kept and put back after the test.
 */
const before = levelData['1_12'];
afterEach(() => {
  device.close();
  Level.resetStartupBoosters();
  if (before) addLevels({ '1_12': before });
});

test('a level starts with the selected boosters that it allows and the player owns', () => {
  const player = Player.createCurrentPlayer();
  player.startupBoosters = { arrows: 1, balloon: 2 };
  addLevels({
    '1_12': { startup_boosters: { arrows: true, balloon: true, crystal: true } } as unknown as LevelRecord,
  });
  Level.selectedStartupBoosters = { crystal: true, balloon: true, arrows: true };
  // The level allows crystal but the player has none; the others keep the order of selection, not
  // that of the stock.
  expect(checkSelectedStartupBoosters(12)).toEqual(['balloon', 'arrows']);
  expect(checkSelectedStartupBoosters(580)).toEqual([]);
});
