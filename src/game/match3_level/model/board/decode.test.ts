import { describe, expect, test } from 'vitest';
import { Level, type LevelArgs } from '../level';
import { seededRandom } from '../random';
import type { LevelRecord } from '../record';
import { board } from '../testing/board';

const grid = <T>(value: (d: number, c: number) => T) =>
  Array.from({ length: 9 }, (_, d) => Array.from({ length: 9 }, (_, c) => value(d, c)));

/** A field of random pieces; grids and cells as in a record, top row first. */
function decode(record: object = {}, args: LevelArgs = {}, seed = 1): Level {
  const data = {
    colors: { 4: 1, 5: 1, 6: 1, 9: 1, 10: 1 },
    moves: 20,
    points: [1000, 2000, 3000],
    goals: [],
    tiles: grid(() => 1),
    backings: grid(() => 0),
    elements: grid(() => 3),
    decorators: grid(() => []),
    wrappers: grid(() => 0),
    startup_boosters: {},
    ingame_boosters: {},
    ...record,
  };
  const level = new Level({ ...args, data: data as unknown as LevelRecord }, seededRandom(seed));
  level.generateInitialElements();
  return level;
}

/** A grid that is empty except for one value. */
const only = (row: number, column: number, value: unknown, rest: unknown = 0) =>
  grid((d, c) => (d === row && c === column ? value : rest));

test('the top row of a record is row 8 of the board', () => {
  const level = decode({
    elements: only(0, 3, 18, 3),
    backings: only(8, 3, 39),
    wrappers: only(1, 0, 37),
    sands: only(2, 5, 69),
  });
  expect(level.elementByPosition(3, 8)?.type).toBe(18);
  expect(level.tileByPosition(3, 0)?.backing).toBe(39);
  expect(level.wrapperByPosition(0, 7)?.type).toBe(37);
  expect(level.elementByPosition(0, 7)?.active).toBe(false);
  expect([level.sandByPosition(5, 6), level.sandByPosition(5, 5), level.sandByPosition(9, 0)]).toEqual([
    true,
    false,
    null,
  ]);
});

test('a horizontal wall is above its cell of the record, a vertical one to the left, even on the edges', () => {
  const level = decode({
    horizontalWalls: { '0_4': 74, '9_4': 75, '3_3': 76 },
    verticalWalls: { '2_0': 74, '2_9': 75 },
  });
  expect(level.topWall(4, 8)?.type).toBe(74);
  expect(level.bottomWall(4, 0)?.type).toBe(75);
  expect(level.leftWall(0, 6)?.type).toBe(74);
  expect(level.rightWall(8, 6)?.type).toBe(75);
  const wall = level.wallBetweenCoordinates(3, 5, 3, 6);
  expect(wall).toBe(level.topWall(3, 5));
  expect([level.wallBetweenCoordinates(3, 5, 4, 6), level.wallBetweenCoordinates(3, 5, 3, 7)]).toEqual([
    null,
    null,
  ]);
  expect(level.wallsByCoordinates(3, 6)).toEqual([wall]);
});

test('nothing is placed where there is no cell', () => {
  const level = decode({ tiles: only(8, 0, 0, 1), backings: only(8, 0, 23), wrappers: only(8, 0, 35) });
  expect([level.elements[0][0], level.wrappers[0][0], level.tiles[0][0].backing]).toEqual([null, null, 0]);
  expect([level.isEmptySpace(0, 0), level.isEmptySpace(-1, 0)]).toEqual([false, true]);
});

test('of two modifiers the later one counts; decorators keep their order', () => {
  const level = decode({
    elements: only(8, 0, 9, 3),
    decorators: grid((d, c) => (d === 8 && c === 0 ? [31, 30, 34, 24] : [])),
    alarm_clock_moves: 7,
  });
  expect(level.elementByPosition(0, 0)).toMatchObject({
    modifier: 34,
    decorators: [30, 24],
    alarmClockMoves: 7,
  });
});

test('bosses know their apples, their order and their other cells', () => {
  const level = board('B % .\n% % .', { bosses: { '7_0': { count: 12, index: 3 } } });
  const boss = level.at(0, 1);
  expect(boss).toMatchObject({ bossAppleCount: 12, bossInitialAppleCount: 12, bossIndex: 3 });
  expect(level.getBossPlaceholders(boss).map((part) => part?.boss)).toEqual([boss, boss, boss]);
});

test("random pieces don't form lines with given ones", () => {
  for (let seed = 0; seed < 30; seed++) {
    const elements = grid((d, c) => (d === 4 && (c === 3 || c === 4) ? 9 : 3));
    const level = decode({ elements }, {}, seed);
    expect(level.detectMatches({ sandbox: true })).toEqual([]);
    expect(level.allElements().every(({ type }) => type !== 3)).toBe(true);
  }
});

describe('startup boosters', () => {
  const special = (level: Level) =>
    level.startupBoosterData.map(([name, column, row]) => {
      const element = level.elementByPosition(column, row);
      return [name, element?.type === 17 ? 17 : element?.modifier];
    });

  test('become special pieces in the order they were chosen', () => {
    const level = decode(
      {},
      { startupBoosters: ['crystal', 'arrows', 'balloon'], randomStartupBooster: 'advertising_arrows' },
    );
    expect(special(level)).toEqual([
      ['crystal', 17],
      ['crystal', 17],
      ['arrows', 34],
      ['arrows', 32],
      ['balloon', 34],
      ['balloon', 34],
      ['advertising_arrows', 32],
    ]);
    expect(level.startupBoosters).toEqual([]);
    const crystals = level.possibleSwaps.filter((pair) => pair.some(({ type }) => type === 17));
    expect(crystals.length).toBeGreaterThan(0);
  });

  test('need plain uncovered pieces; any without one are left over', () => {
    const level = decode(
      {
        elements: grid((d, c) => (d === 8 && c < 4 ? [9, 4, 22, 10][c] : 18)),
        decorators: grid((d, c) => (d === 8 && c === 0 ? [24] : [])),
        wrappers: only(8, 1, 35),
      },
      { startupBoosters: ['balloon'] },
    );
    expect(level.startupBoosterData).toEqual([['balloon', 3, 0]]);
    expect(level.startupBoosters).toEqual(['balloon']);
  });
});
