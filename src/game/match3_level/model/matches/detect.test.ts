import { describe, expect, test } from 'vitest';
import { board, type PictureLevel } from '../testing/board';
import { Chain } from './chain';

const types = Chain.types;

/** The chains' types with the cells of their pieces, as "column,row". */
function found(level: PictureLevel, options = {}): [string | undefined, string][] {
  return level.detectMatches({ sandbox: true, ...options }).map((chain) => [chain.typeName(), cells(chain)]);
}

function cells(chain: Chain): string {
  return chain.elements.map(({ column, row }) => `${column}${row}`).join(' ');
}

describe('runs', () => {
  test.each([
    ['three at the right end', '. . . . . . r r r', [['horizontal', '60 70 80']]],
    ['apples', 'a a a . .', [['horizontal', '00 10 20']]],
    ['pieces under a ribbon, jelly or a mouse', 'r~ rjj rm .', [['horizontal', '00 10 20']]],
    ['a covered piece ends a run', 'r r r[1] r .', []],
    ['a gift ends a run (and is collected at the bottom)', 'r r G r .', [['gift', '20']]],
    ['stumps never match', 'S1 S1 S1 .', []],
    ['crystals never match', '* * * .', []],
    [
      'two runs in one row',
      'r r r g g g g',
      [
        ['horizontal', '00 10 20'],
        ['horizontal', '30 40 50 60'],
      ],
    ],
  ])('%s', (_, picture, expected) => {
    expect(found(board(`. . . . . . . . .\n${picture}`))).toEqual(expected);
  });

  test('a run of five crossing one of three is not merged', () => {
    const level = board(`
      r . . . .
      r . . . .
      r r r r r`);
    expect(found(level)).toEqual([
      ['horizontal', '00 10 20 30 40'],
      ['vertical', '00 01 02'],
    ]);
  });

  test('a run crossed twice makes two shapes, and a run elsewhere stays', () => {
    const level = board(`
      r . r . g
      r . r . g
      r r r . g`);
    expect(found(level)).toEqual([
      ['vertical', '40 41 42'],
      ['corner', '00 10 20 01 02'],
      ['corner', '00 10 20 21 22'],
    ]);
  });

  test('runs made only of special pieces stay two runs', () => {
    const level = board(`
      r↕ . . .
      r↕ . . .
      r↕ r↕ r↕ .`);
    const shapes = level.detectMatches({ sandbox: true }).map((chain) => chain.type);
    expect(shapes.slice(0, 2)).toEqual([types.horizontal, types.vertical]);
  });

  test('the swapped piece in a run is its root; a run formed by falling has none', () => {
    const level = board(`
      . . r .
      r r b .`);
    const moved = level.at(2, 1);
    expect(level.swap([2, 1], [2, 0])[0].rootElement).toBe(moved);
    expect(board('r r r .').processMatches()[0].rootElement).toBeNull();
  });
});

describe('special pieces that fire', () => {
  test('an arrow in a run leaves the run out of its row', () => {
    const level = board(`
      . . .  .
      r r r↔ y`);
    expect(found(level)).toEqual([
      ['horizontal', '00 10 20'],
      ['row', '30'],
    ]);
  });

  test('an arrow counts covered neighbours of its colour as its run', () => {
    const withRun = board(`
      .    . r  .
      .    . r  .
      r[1] r r↔ b`);
    expect(found(withRun).at(-1)).toEqual(['row', '30']);
    expect(withRun.detectMatches({ sandbox: true }).at(-1)?.wrappers).toEqual([]);

    const withoutRun = board(`
      .    . r  .
      .    . r  .
      r[1] y r↔ b`);
    const row = withoutRun.detectMatches({ sandbox: true }).at(-1);
    expect(row && cells(row)).toBe('10 30');
    expect(row?.wrappers).toHaveLength(1);
  });

  test('a corner over an arrow merges, fires the rest of the row and leaves a balloon', () => {
    const level = board(`
      r  . . . .
      r  . . . .
      r↔ r r . .`);
    expect(found(level)).toEqual([
      ['corner', '00 10 20 01 02'],
      ['row', '30 40'],
    ]);
    level.processMatches({});
    expect(level.draw()[2]).toEqual(['ro', '_', '_', '_', '_']);
  });

  test('crossed arrows fire a row, then a column', () => {
    const level = board(`
      . . . .
      r r r+ .`);
    expect(found(level).map(([type]) => type)).toEqual(['horizontal', 'row', 'column']);
  });

  test('a special piece does not fire under jelly or when tied', () => {
    expect(found(board('r r r↔j .'))).toHaveLength(1);
    expect(found(board('r r r↔~ .'))).toHaveLength(1);
  });

  test('a piece reached twice fires once, and what it reaches fires after it', () => {
    const level = board(`
      . . . y↕ .
      . . . .  .
      r↔ r r y↕ .`);
    expect(found(level).map(([type]) => type)).toEqual(['horizontal', 'row', 'column', 'column']);
  });

  test('a balloon in a run takes everything around it', () => {
    const level = board(`
      . . . .
      r ro r .
      . . . .`);
    expect(found(level)[1]).toEqual(['square', '00 10 20 02 12 22']);
  });

  test('a crystal set off takes a colour of the level that is on the board', () => {
    const picture = `
      . b . .
      r↕ r r *`;
    const level = board(picture, { colors: { 4: 1, 9: 0, 10: 7 } });
    const chains = level.detectMatches({ sandbox: true, checkSpecials: true });
    expect(chains[0].typeName()).toBe('special');
    const color = chains.find((chain) => chain.type === types.color);
    expect(color && cells(color)).toBe('11');
  });

  test('a crystal without any colour of the level on the board takes nothing, and the step ends', () => {
    const level = board('. . *', { colors: { 10: 1 } });
    expect(found(level, { checkSpecials: true })).toEqual([['special', '20']]);
  });

  test('the forced special is the lowest one of the right-most column', () => {
    const level = board(`
      . . r↕ .
      r↕ . r↕ .
      . . .  .`);
    expect(found(level, { checkSpecials: true })[0]).toEqual(['special', '21']);
  });
});

test('a crystal swapped with a green piece takes every uncovered green one', () => {
  const level = board(`
    g . g[1] y
    . . g↔  y
    * g .   y[1]`);
  const chains = level.swap([0, 0], [1, 0]);
  expect(chains.map((chain) => [chain.typeName(), cells(chain)])).toEqual([
    ['color', '00 10 21 02'],
    ['row', '11 01 31'],
  ]);
  // The covers next to removed pieces are hit too.
  expect(level.draw()).toEqual([
    ['_', '.', 'g', 'y'],
    ['_', '_', '_', '_'],
    ['_', '_', '.', 'y[1]'],
  ]);
});

test('sandbox detection changes nothing', () => {
  const level = board(
    `
    W1 W2 #x .
    W3 W4 #  .
    r  r  r  .
    . . . .`,
    { sands: Array.from({ length: 9 }, () => [69, 0, 0, 0, 0, 0, 0, 0, 0]) },
  );
  const before = level.draw();
  const chains = level.detectMatches({ sandbox: true });
  expect(chains.map((chain) => chain.typeName())).toEqual(['horizontal', 'wheel']);
  expect(chains[0].sands).toHaveLength(2);
  expect(level.draw()).toEqual(before);
  expect(level.at(0, 3).wheelMatches).toBe(6);
  expect(level.sands?.[1][1]).toBe(0);
});
