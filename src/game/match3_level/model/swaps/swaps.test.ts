import { describe, expect, test } from 'vitest';
import type { LevelRecord } from '../record';
import { board, type PictureLevel } from '../testing/board';
import { detectDirectionBy } from './hints';

/** The possible swaps as "column,row-column,row". */
function swapsOf(level: PictureLevel): string[] {
  level.detectPossibleSwaps();
  return level.possibleSwaps.map((pair) => pair.map(({ column, row }) => `${column}${row}`).join('-'));
}

test.each<[string, string, string[], Partial<LevelRecord>?]>([
  ['a piece beside a gap', 'r r b r .', ['20-30']],
  ['nothing without a line', 'r b r b .', []],
  [
    'both pieces of a pair may make the line',
    `
    r r b . .
    b b r . .`,
    ['20-21'],
  ],
  [
    'three in a row across a wall still make a line',
    'r r b r .',
    ['20-30'],
    { verticalWalls: { '8_1': 74 } },
  ],
  ['a wall keeps the pair apart', 'r r b r .', [], { verticalWalls: { '8_3': 74 } }],
  [
    'pieces under jelly, a ribbon or a mouse stay',
    `
    r r b rj
    - - - -
    r r b r~
    - - - -
    r r b rm`,
    [],
  ],
  ['but they make a line for others', 'rj r~ b r .', ['20-30']],
  ['a covered piece does not', 'r[1] r b r .', []],
  ['a crystal goes with everything', '* b - * S1 - b *', ['00-10', '30-40', '60-70']],
  ['but a gift', '* G .', []],
  ['two special pieces', 'r↔ bo .', ['00-10']],
  ['a gift may be the piece that moves', 'r r G r .', ['20-30']],
  ['three stumps make no line', 'S1 S1 b S1 .', []],
])('swaps: %s', (_, picture, swaps, record) => {
  expect(swapsOf(board(picture, record))).toEqual(swaps);
});

describe('selection', () => {
  const select = (level: PictureLevel, ...columns: number[]) => {
    for (const column of columns) level.selectElement(level.at(column, 0));
  };

  test('one piece is selected, then a neighbour; the list of swaps decides', () => {
    const level = board('r r b r .');
    level.detectPossibleSwaps();
    select(level, 3);
    expect([level.swapStarted(), level.neighboursSelected()]).toEqual([true, false]);
    select(level, 2);
    expect([level.swapStarted(), level.neighboursSelected(), level.isSwapPossible()]).toEqual([
      false,
      true,
      true,
    ]);
    expect(level.clearSelection()).toBeNull();
    const pair = level.clearSwap();
    expect(pair).toEqual([level.at(3, 0), level.at(2, 0)]);
    expect(pair.some((element) => element.selected)).toBe(false);
    expect(level.performSwap(pair)).toBe(pair);
    expect(level).toShow('r r r b .');
  });

  test('selecting a piece again deselects it', () => {
    const level = board('r b .');
    select(level, 0, 0);
    expect(level.selectedElements).toEqual([]);
    select(level, 1);
    expect(level.clearSwap()).toEqual([]);
    expect(level.clearSelection()).toBe(level.at(1, 0));
  });

  test('forced clearing also clears a pair', () => {
    const level = board('r b .');
    select(level, 1, 0);
    expect(level.clearSelection(true)).toBe(level.at(1, 0));
    expect(level.selectedElements).toEqual([]);
  });

  test('two special pieces merge across a wall, though no swap is listed', () => {
    const level = board('r↔ bo .', { verticalWalls: { '8_1': 74 } });
    level.detectPossibleSwaps();
    select(level, 0, 1);
    expect([level.isSwapPossible(), level.isMergePossible()]).toEqual([false, true]);
  });
});

describe('hints', () => {
  test('name the piece to move and the two it joins, again and again', () => {
    const level = board(`
      . . r .
      r r b .`);
    level.detectPossibleSwaps();
    const hint = level.getElementsForHint();
    expect(hint.direction).toBe('down');
    expect(hint.elements).toEqual([level.at(2, 1), level.at(1, 0), level.at(0, 0)]);
    expect(level.getElementsForHint()).toEqual(hint);
    expect(level.hintIndex).toBe(0);
    level.resetHint();
    expect(level.hintIndex).toBeNull();
  });

  test('show the pair itself if it makes no line', () => {
    const level = board('r↔ bo .');
    level.detectPossibleSwaps();
    expect(level.getElementsForHint()).toEqual({
      direction: 'right',
      elements: [level.at(0, 0), level.at(1, 0)],
    });
  });

  test('forget a pair that is no longer in the list', () => {
    const level = board('r r b r .');
    level.detectPossibleSwaps();
    level.hintIndex = 7;
    expect(level.getElementsForHint().elements).toHaveLength(3);
  });

  test('directions', () => {
    const level = board(`
      r b
      g y`);
    const way = (from: [number, number], to: [number, number]) =>
      detectDirectionBy(level.at(...from), level.at(...to));
    expect([way([0, 0], [0, 1]), way([0, 1], [0, 0]), way([0, 0], [1, 0]), way([1, 0], [0, 0])]).toEqual([
      'top',
      'down',
      'right',
      'left',
    ]);
  });
});
