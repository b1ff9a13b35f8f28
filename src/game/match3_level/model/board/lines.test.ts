import { expect, test } from 'vitest';
import type { InteractionsMap } from '../matches/chain';
import { Tile } from '../objects/tile';
import { board, type PictureLevel } from '../testing/board';
import { horizontalInteraction, threeColumnsInteraction, threeRowsInteraction } from './lines';

/** Each line as its cells; an empty cell in brackets. */
function show(map: InteractionsMap): string[] {
  return map.map((line) =>
    line
      .map((object) =>
        object instanceof Tile ? `(${object.column}${object.row})` : `${object.column}${object.row}`,
      )
      .join(' '),
  );
}

function rightOf(level: PictureLevel, column: number): string {
  const map: InteractionsMap = [];
  horizontalInteraction(level, column, 0, map);
  return show(map)[1];
}

test.each([
  ['runs to the edge of the field', '. r . . . . . . .', '10 20 30 40 50 60 70 80'],
  ['takes a leaf and stops', '. r . .[l] . . . . .'.replace('.[l]', 'g[l]'), '10 20 30'],
  ['takes ground and stops', '. r # . . . . . .', '10 20'],
  ['passes an empty cell', '. r _ . # . . . .', '10 (20) 30 40'],
  ['goes on from a leaf or ground in the centre', '. # . # . . . . .', '10 20 30'],
  ['is empty when the centre is a compass', '. @ . . . . . . .', ''],
])('a line %s', (_, picture, expected) => {
  expect(rightOf(board(picture, { compassDirection: 270 }), 1)).toBe(expected);
});

test('a line takes a compass that points back and continues; any other compass stops it', () => {
  const level = board('. r @ . -', { compassDirection: 270 });
  expect(rightOf(level, 1)).toBe('10 20 30 (40) (50) (60) (70) (80)');
  level.compassDirection = 0;
  expect(rightOf(level, 1)).toBe('10');
});

test('a wall stops a line before a piece, not before an empty cell', () => {
  const verticalWalls = { '8_3': 74, '8_6': 74 } as const;
  expect(rightOf(board('. r . . . . . . .', { verticalWalls }), 1)).toBe('10 20');
  expect(rightOf(board('. r . _ . . . . .', { verticalWalls }), 1)).toBe('10 20 (30) 40 50');
});

test('side lines start from the centre if there is something next to it', () => {
  const level = board(`
    . . .
    r . .
    . . .`);
  const columns: InteractionsMap = [];
  threeColumnsInteraction(level, level.at(0, 1), columns);
  expect(show(columns).map((line) => line.slice(0, 11))).toEqual([
    '01 00',
    '01 02 (03) ',
    '01 11 11 10',
    '01 11 11 12',
  ]);

  level.elements[0][2] = null;
  const rows: InteractionsMap = [];
  threeRowsInteraction(level, level.at(0, 1), rows);
  expect(show(rows).map((line) => line.slice(0, 10))).toEqual([
    '01 00 00',
    '01 00 00 1',
    '01',
    '01 11 21 (',
    '(02)',
    '(02) 12 22',
  ]);
});
