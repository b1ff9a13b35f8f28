/**
 * The frame around the cells of a level. The shape can be any set of cells, with holes and notches, so the frame is
 * put together from straight pieces along the edges, joints over their seams, and corners. This file only decides
 * which piece goes where; `Match3TilesLayer` draws them.
 *
 * Top and bottom edges also show the player whether pieces can fall through them.
 */
import type { Point } from '../../../engine';
import { fieldSize } from '../model/board/cells';
import type { Level } from '../model/level';
import { type Pair, type Side, sides } from './sides';

/** The part of a level that its frame depends on. */
export type BoardShape = Pick<Level, 'tileByPosition' | 'columnBottoms' | 'sources'>;

export interface FramePiece {
  readonly frame: `${'frame' | 'angle'}_${string}.png`;
  /** In cells; a half is on the border between two. */
  readonly column: number;
  readonly row: number;
  /** The point of the picture that goes there, so that pieces are outside the cells whatever their size. */
  readonly anchor: Pair;
  readonly flipped?: boolean;
}

const corners = [
  ['left', 'top'],
  ['left', 'bottom'],
  ['right', 'top'],
  ['right', 'bottom'],
] as const;

/** The anchor of a piece along an edge: it extends away from the cell. */
const outside = ([x, y]: Pair): Pair => [(1 - x) / 2, (1 - y) / 2];

export const isOuterCorner = ({ frame }: FramePiece): boolean => /^angle_(top|bottom)/.test(frame);

export function boardFrame(shape: BoardShape): FramePiece[] {
  const isPlayable = (column: number, row: number) => shape.tileByPosition(column, row)?.isEmpty() === false;

  const isClosed = (column: number, row: number) => shape.tileByPosition(column, row)?.isClosed() === true;

  const isBorder = (column: number, row: number, side: Side) => {
    const [x, y] = sides[side];
    return isPlayable(column, row) !== isPlayable(column + x, row + y);
  };

  const straightPiece = (column: number, row: number, side: Side): FramePiece['frame'] => {
    if (side === 'bottom') {
      const letsFall = !isClosed(column, row) && shape.columnBottoms[column] !== row;
      return letsFall ? 'frame_bottom_open.png' : 'frame_bottom.png';
    }
    if (side !== 'top') return 'frame_side.png';
    let above = row + 1;
    while (above < fieldSize && !isPlayable(column, above)) above++;
    const letsIn = above < fieldSize ? !isClosed(column, above) : shape.sources[column];
    return letsIn ? 'frame_top_open.png' : 'frame_top.png';
  };

  /** Between the cell and the next one up or to the right. */
  const addJoints = (column: number, row: number, next: Pair, along: readonly Side[]) => {
    const [x, y] = next;
    if (!isPlayable(column + x, row + y)) return;
    for (const side of along) {
      if (!isBorder(column, row, side) || !isBorder(column + x, row + y, side)) continue;
      const [sideX, sideY] = sides[side];
      joints.push({
        frame: x > 0 ? 'frame_bottom_small.png' : 'frame_side_small.png',
        column: column + (x + sideX) / 2,
        row: row + (y + sideY) / 2,
        anchor: outside(sides[side]),
      });
    }
  };

  const addCorners = (column: number, row: number) => {
    for (const [side, end] of corners) {
      if (!isBorder(column, row, side) || !isBorder(column, row, end)) continue;
      const [x] = sides[side];
      const [, y] = sides[end];
      const place = { column: column + x / 2, row: row + y / 2 };
      if (!isPlayable(column, row)) {
        // Shadows always fall downwards, so only left and right are mirrored.
        const frame = end === 'top' ? 'angle_inner.png' : 'angle_inner_bottom.png';
        turns.push({ frame, ...place, anchor: [(1 + x) / 2, (1 + y) / 2], flipped: side === 'right' });
      } else if (!isPlayable(column + x, row + y)) {
        turns.push({ frame: `angle_${end}_${side}.png`, ...place, anchor: [0.5, 0.5] });
      }
    }
  };

  const straights: FramePiece[] = [];
  const joints: FramePiece[] = [];
  const turns: FramePiece[] = [];
  for (let column = 0; column < fieldSize; column++) {
    for (let row = 0; row < fieldSize; row++) {
      addCorners(column, row);
      if (!isPlayable(column, row)) continue;
      for (const side of Object.keys(sides) as Side[]) {
        if (!isBorder(column, row, side)) continue;
        const [x, y] = sides[side];
        straights.push({
          frame: straightPiece(column, row, side),
          column: column + x / 2,
          row: row + y / 2,
          anchor: outside(sides[side]),
        });
      }
      addJoints(column, row, sides.top, ['left', 'right']);
      addJoints(column, row, sides.right, ['top', 'bottom']);
    }
  }
  return [...straights, ...joints, ...turns];
}

/** Radius of the frame's corners on the side of the cells, in design units, as they are drawn. */
const rounding = 26;
const arc = [0, 22.5, 45, 67.5, 90].map((degrees) => (degrees * Math.PI) / 180);

/**
 * The bits of board outside the cells, where the frame rounds off a missing cell's corner. Each is an outline around
 * its corner, for whatever covers the board.
 */
export function boardFillets(shape: BoardShape, tileSize: number): Point[][] {
  return boardFrame(shape)
    .filter(({ frame }) => frame.startsWith('angle_inner'))
    .map(({ column, row, anchor }) => {
      // Towards the missing cell.
      const [x, y] = [rounding * (1 - 2 * anchor[0]), rounding * (1 - 2 * anchor[1])];
      const corner = { x: column * tileSize, y: row * tileSize };
      const round = arc.map((angle) => ({
        x: corner.x + x * (1 - Math.cos(angle)),
        y: corner.y + y * (1 - Math.sin(angle)),
      }));
      return [corner, ...round];
    });
}
