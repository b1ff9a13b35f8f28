import { afterEach, describe, expect, test } from 'vitest';
import { connectBoard, plainEnvironment } from '../environment';
import { passesChance } from '../random';
import type { LevelRecord } from '../record';
import { board } from '../testing/board';
import { fillHolesVertically } from './refill';

afterEach(() => connectBoard(plainEnvironment));

/** No new pieces, so that a picture shows where the old ones went. */
const dry: Partial<LevelRecord> = { sources: [0, 0, 0, 0, 0, 0, 0, 0, 0] };

test.each<[string, string, string, Partial<LevelRecord>?]>([
  [
    'pieces fall straight down and keep their order',
    `
    r .
    g _
    _ _
    _ .`,
    `
    _ _
    _ _
    r .
    g .`,
  ],
  [
    'pieces fall over a gap in the field',
    `
    r
    -
    _`,
    `
    _
    -
    r`,
  ],
  [
    'a tied piece stays, and what lies under it is filled from the side',
    `
    r g~ .
    y _  .`,
    `
    _ g~ .
    y r  .`,
  ],
  [
    'a cover lets nothing in, out or through',
    `
    r
    _[1]
    g[2]
    _`,
    `
    r
    _[1]
    g[2]
    _`,
  ],
  [
    'a closed cell takes a piece and keeps it',
    `
    r
    g
    _!
    _`,
    `
    _
    r
    g!
    _`,
  ],
  [
    'jelly, gifts and stumps fall; ice cream does not',
    `
    rj G S2 I1
    _  _ _  _`,
    `
    _  _ _  I1
    rj G S2 _`,
  ],
  [
    'of two pieces that could slide in, the left one does',
    `
    r g~ b
    y _  y`,
    `
    _ g~ b
    y r  y`,
  ],
  [
    'a wall beside the hole keeps the left one out',
    `
    r g~ b
    y _  y`,
    `
    r g~ _
    y b  y`,
    { verticalWalls: { '8_1': 74 } },
  ],
  [
    'a wall under a piece holds it',
    `
    r g~
    _ y`,
    `
    r g~
    _ y`,
    { horizontalWalls: { '8_0': 74 } },
  ],
])('%s', (_, before, after, record) => {
  const level = board(before, { ...dry, ...record });
  level.fall();
  expect(level).toShow(after);
});

describe('new pieces', () => {
  test('only enter at the top of source columns, the lowest hole first', () => {
    const level = board(
      `
      _ - _
      _ - _
      _ - .`,
      { colors: { 10: 1 }, sources: [1, 0] },
    );
    const moved = level.fall();
    expect(level).toShow(`
      y - _
      y - _
      y - .`);
    expect(moved.map(({ column, row }) => [column, row])).toEqual([
      [0, 0],
      [0, 1],
      [0, 2],
    ]);
  });

  const emptyField = Array.from({ length: 9 }, () => '_ _ _ _ _ _ _ _ _').join('\n');

  test.each([
    ['stamps', [24, 12, 6], 6],
    ['gifts', [22, 3, null], 3],
  ] as const)('bring no more %s than the goal asks for or allows at once', (_, goal, most) => {
    const level = board(emptyField, { goals: [goal] });
    level.fall();
    const wanted = level
      .allElements()
      .filter(({ type, decorators }) => type === 22 || decorators.includes(24));
    expect(wanted).toHaveLength(most);
    level.goals[0].increment(100);
    for (const column of level.elements) column.fill(null);
    level.fall();
    expect(level.allElements().some(({ type, decorators }) => type === 22 || decorators.includes(24))).toBe(
      false,
    );
  });

  test('turn into stumps up to their maximum number', () => {
    const level = board(emptyField, { stumps: { drop_rate: 100, max_amount: 5, selected: [44] } });
    level.fall();
    expect(level.allElements().filter(({ type }) => type === 44)).toHaveLength(5);
  });

  test('a chance of 33 passes for 34 of the 101 numbers, a chance of 0 for one', () => {
    const passed = (percent: number) =>
      Array.from({ length: 101 }, (_, i) => passesChance(() => (i + 0.5) / 101, percent)).filter(Boolean)
        .length;
    expect([passed(33), passed(0), passed(100)]).toEqual([34, 1, 101]);
  });
});

describe('portals', () => {
  const picture = `
    r - -
    g - _
    _ - _`;
  const portals = [{ '8_0': 67, '7_2': 68 }] as const;

  test("a path continues from the other end, and the piece's path includes the jump", () => {
    const level = board(picture, { ...dry, portals });
    expect(level.paths.map((path) => path.map(({ column, row }) => `${column}${row}`).join(' '))).toEqual([
      '02 01 00 21 20',
    ]);
    level.fillHoles(() => {});
    expect(level).toShow(`
      _ - -
      _ - r
      _ - g`);
    expect(level.at(2, 0).movesPath).toEqual([
      [0, 1],
      [0, 0],
      [2, 1, 'portal'],
      [2, 0],
    ]);
  });

  test('a wall over the exit or a cover on the entry closes it', () => {
    for (const record of [{ horizontalWalls: { '7_2': 74 } } as const, {}]) {
      const level = board(picture.replace('_ - _', record.horizontalWalls ? '_ - _' : '_[1] - _'), {
        ...dry,
        ...record,
        portals,
      });
      level.fall();
      expect(level.elements[2].every((element) => element === null)).toBe(true);
    }
  });

  test('after 81 pieces in one refill the entry closes', () => {
    const level = board(picture, { ...dry, portals });
    const exit = level.getPortalAt(2, 1);
    for (let i = 0; i < 80; i++) exit?.incrementFallingCounter();
    fillHolesVertically(level, []);
    expect(level).toShow(`
      _ - -
      _ - _
      r - g`);
  });

  test('portals that feed each other leave cells outside all paths, which is reported', () => {
    const warnings: string[] = [];
    connectBoard({ warn: (text) => warnings.push(text) });
    const level = board(
      `
      .
      .`,
      { portals: [{ '8_0': 67, '7_0': 68 }] },
    );
    expect(level.paths).toEqual([]);
    expect(warnings).toEqual(['Found field cells outside any fall path! 1, 0']);
  });
});

test('a long refill yields to the engine after 5 ms and ends later', () => {
  const slices: (() => void)[] = [];
  let time = 0;
  connectBoard({ now: () => (time += 6), later: (next) => slices.push(next) });
  const level = board(
    `
    r g~ g~ g~
    r _  _  _
    r _  _  _`,
    { sources: [1] },
  );
  let moved = 0;
  level.fillHoles((elements) => {
    moved = elements.length;
  });
  expect(moved).toBe(0);
  let count = 0;
  for (let next = slices.shift(); next !== undefined; next = slices.shift(), count++) next();
  expect(count).toBeGreaterThan(1);
  expect(moved).toBeGreaterThan(0);
});
