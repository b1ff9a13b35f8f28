import { afterEach, describe, expect, test } from 'vitest';
import { coordinatesByIndex, indexByCoordinates } from './board/cells';
import { bonusLevelRewardByEpisode } from './constants';
import { connectBoard, plainEnvironment } from './environment';
import { Level } from './level';
import { board } from './testing/board';
import { randomRecord } from './testing/random_record';

afterEach(() => connectBoard(plainEnvironment));

const record = { ...randomRecord(1), colors: { 4: 2, 6: 0, 9: 1 }, sources: [1, 0, true, 1, 1, 1, 1, 1, 1] };

describe('a new level', () => {
  test('picks colours by weight, and knows which columns have a source', () => {
    const level = new Level({ data: record });
    expect(level.colors).toEqual([4, 4, 9]);
    expect(level.sources).toEqual([true, false, false, true, true, true, true, true, true]);
    expect([level.id, level.moves, level.movesIncrementTimes]).toEqual([undefined, record.moves, 0]);
  });

  test('finds its record by its id, and uses the id it is played under', () => {
    connectBoard({
      levelRecord: (id) => (id === 'theater_2' ? record : undefined),
      playedLevelId: (id) => String(id).replace('_', '_four_'),
    });
    expect(new Level({ id: 'theater_2' })).toMatchObject({ id: 'theater_four_2', data: record });
    expect(() => new Level({ id: 3 })).toThrow('Level 3');
  });

  test('lists the random startup booster in the statistics only', () => {
    const level = new Level({
      data: record,
      startupBoosters: ['balloon'],
      randomStartupBooster: 'advertising_crystal',
    });
    expect(level.progressData.startupBoosters).toEqual(['balloon']);
    expect(level.stats.startupBoosters).toEqual(['balloon', 'advertising_crystal']);
  });
});

test('a move counts down moves and alarm clocks; any top-up counts as five bought moves', () => {
  const level = board('rk g bk[1]', { moves: 1, alarm_clock_moves: 1 });
  const clocks = () => level.alarmClocks().map((clock) => clock.alarmClockMoves);
  level.updateMoves();
  expect([level.moves, level.totalMoves, clocks()]).toEqual([0, 1, [0, 0]]);
  level.incrementMoves(2);
  level.incrementAlarmClockMoves();
  expect([level.moves, clocks(), level.movesIncrementTimes, level.movesPurchased()]).toEqual([
    2,
    [5, 5],
    2,
    10,
  ]);
});

test('stars depend on the score, once the goals are met', () => {
  const level = board('r g b', { goals: [[9, 1, null]], points: [100, 200, 300] });
  level.score = 300;
  expect(level.stars()).toBe(0);
  level.goals[0].increment();
  const stars = [99, 100, 200, 299, 300].map((score) => {
    level.score = score;
    return level.stars();
  });
  expect(stars).toEqual([0, 1, 2, 2, 3]);
});

test('special pieces waiting to fire: the first is the lowest of the right-most column', () => {
  const level = board(`
    ro . *
    r↕ * r↔~
    .  . r+[1]`);
  expect(level.getNotBlockedSpecials()).toEqual([
    level.at(0, 1),
    level.at(0, 2),
    level.at(1, 1),
    level.at(2, 2),
  ]);
  expect(level.getFirstNotBlockedSpecial()).toBe(level.at(2, 2));
});

test('a compass is worn down only by a match it points at, whatever is on it or in between', () => {
  const level = board(
    `
    . @~ .
    r r  r`,
    { compassDirection: 180, horizontalWalls: { '8_1': 74 } },
  );
  expect(level.mutableNeighbours(1, 0)).toEqual([level.at(1, 1)]);
  level.compassDirection = 90;
  expect(level.mutableNeighbours(1, 0)).toEqual([]);
});

test('cell keys, and the reward of bonus levels by episode', () => {
  expect([indexByCoordinates(0, 8), coordinatesByIndex(37)]).toEqual([8, { column: 3, row: 7 }]);
  expect([0, 1, '3', 6, 29].map(bonusLevelRewardByEpisode)).toEqual([undefined, 10, 15, 20, 25]);
});
