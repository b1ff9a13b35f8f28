import { expect, test } from 'vitest';
import type { LevelRecord } from '../record';
import { board } from '../testing/board';

/** From left to right along the lowest row. */
const line = [{ '8_0': 66, '8_1': 66, '8_2': 66 }] as const;
/** Clockwise around four cells. */
const loop = [{ '7_0': 66, '7_1': 64, '8_1': 65, '8_0': 63 }] as const;

test.each<[string, string, string, Partial<LevelRecord>]>([
  ['an open line brings its last piece back to the start', 'r g b', 'b r g', { conveyers: line }],
  ['covers, jelly and mice ride along', 'r[2] gjj bm', 'bm r[2] gjj', { conveyers: line }],
  ['holes ride along too', 'r _ b', 'b r _', { conveyers: line }],
  [
    'a closed loop turns',
    `
    r g
    b y`,
    `
    b r
    y g`,
    { conveyers: loop },
  ],
  ['ground holds the line', 'r # b', 'r # b', { conveyers: line }],
  ['so does a ribbon', 'r g~ b', 'r g~ b', { conveyers: line }],
  ['so does a wall across it', 'r g b', 'r g b', { conveyers: line, verticalWalls: { '8_1': 74 } }],
])('%s', (_, before, after, record) => {
  const level = board(before, record);
  level.updateElementsOnConveyers();
  expect(level).toShow(after);
});

test('each piece and cover gets its move; at the ends of a line only its own direction counts', () => {
  const level = board('r g[1] b', { conveyers: line });
  const [first, second, cover, last] = level.updateElementsOnConveyers();
  expect(first).toEqual({
    element: level.at(1, 0),
    moveTo: [1, 0],
    direction: [1, 0],
    previousDirection: [1, 0],
    nextDirection: [1, 0],
    isOnBlockedPath: false,
    isOnLastConveyer: false,
  });
  expect([second.element, cover.element]).toEqual([level.at(2, 0), level.wrappers[2][0]]);
  expect(last).toMatchObject({ moveTo: [0, 0], direction: [-2, 0], isOnLastConveyer: true });
});

test('a blocked line reports its pieces and leaves them', () => {
  const moves = board('r # b', { conveyers: line }).updateElementsOnConveyers();
  expect(moves.map((move) => move.isOnBlockedPath)).toEqual([true, true, true]);
  expect(board('r g b').updateElementsOnConveyers()).toEqual([]);
});

test('a line that doubles back along itself stays one line', () => {
  const level = board(
    `
    r g b
    y c p`,
    // Along the upper row to the right, down, and back along the lower one.
    { conveyers: [{ '7_0': 66, '7_1': 66, '7_2': 64, '8_2': 65, '8_1': 65, '8_0': 65 }] },
  );
  level.updateElementsOnConveyers();
  expect(level).toShow(`
    y r g
    c p b`);
});

test('a corner that backs onto another stretch follows the right one', () => {
  const level = board(
    `
    r g b
    y c p`,
    // Up the left column, right, down, right, up: the second last cell has the first column's end behind it.
    { conveyers: [{ '8_0': 63, '7_0': 66, '7_1': 64, '8_1': 66, '8_2': 63, '7_2': 63 }] },
  );
  level.updateElementsOnConveyers();
  expect(level).toShow(`
    y r p
    b g c`);
});

test('pictures: ends, corners and their direction', () => {
  const pictures = (conveyers: LevelRecord['conveyers']) =>
    [...board('r g b\nr g b', { conveyers }).conveyers[0].values()].map((conveyer) => {
      const { sprite, angle, mirror } = conveyer.getSpriteData();
      return `${sprite} ${angle}${mirror ? ' mirrored' : ''}`;
    });
  expect(pictures(line)).toEqual(['conveyer_end_left.png 0', 'conveyer.png 0', 'conveyer_end_right.png 0']);
  // By cell: bottom left (up), top left (right), bottom right (left), top right (down).
  expect(pictures(loop)).toEqual([
    'conveyer_angle.png -180',
    'conveyer_angle.png -90',
    'conveyer_angle.png 90',
    'conveyer_angle.png 0',
  ]);
  const counterClockwise = [{ '7_0': 64, '8_0': 66, '8_1': 63, '7_1': 65 }] as const;
  expect(pictures(counterClockwise).every((picture) => picture.endsWith('mirrored'))).toBe(true);
});
