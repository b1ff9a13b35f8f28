// The six ways in which two cells complete a line of three with a third. New colours are kept out of such
// lines and hints are found along them, so the table stands here once.

import type { PieceType } from '../codes';
import type { Level } from '../level';
import { isPositionValid } from './cells';

/** Steps from the third cell to the other two: [columns, rows, columns, rows]. */
export const triples = [
  [1, 0, 2, 0],
  [1, 0, -1, 0],
  [-1, 0, -2, 0],
  [0, 1, 0, 2],
  [0, 1, 0, -1],
  [0, -1, 0, -2],
] as const;

/** Whether a piece of the type on the cell would stand in a line of three; only the types count. */
export function completesTriple(level: Level, column: number, row: number, type: PieceType): boolean {
  const holds = (c: number, r: number) => isPositionValid(c, r) && level.elements[c][r]?.type === type;
  return triples.some(([c1, r1, c2, r2]) => holds(column + c1, row + r1) && holds(column + c2, row + r2));
}
