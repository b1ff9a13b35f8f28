/** Finds boards whose shape the player has seen before, also mirrored, upside down or moved by a line. */
import type { LevelId } from '../../match3_level/model/record';
import { type LevelPage, readLevel } from '../page';

type Shape = readonly (readonly boolean[])[];

/** Two shapes should differ by at least this many cells. */
const fewestCells = 5;

interface Twin {
  readonly id: LevelId;
  readonly cells: number;
}

/** For each level the closest of the levels before it, if there is one that it could be mistaken for. */
export function findTwins(levels: ReadonlyMap<LevelId, LevelPage>): Map<LevelId, Twin> {
  const twins = new Map<LevelId, Twin>();
  const seen: { id: LevelId; shape: Shape }[] = [];
  for (const [id, page] of levels) {
    const shape = shapeOf(page);
    const positions = [shape, mirrored(shape), shape.toReversed(), mirrored(shape.toReversed())];
    let cells = fewestCells;
    for (const other of seen) {
      for (const position of positions) {
        const difference = differenceOf(position, other.shape, cells);
        if (difference >= cells) continue;
        cells = difference;
        twins.set(id, { id: other.id, cells });
      }
    }
    seen.push({ id, shape });
  }
  return twins;
}

const mirrored = (shape: Shape): Shape => shape.map((line) => line.toReversed());

/** Which cells there are, without the empty lines around them. */
function shapeOf(page: LevelPage): Shape {
  const cells = readLevel(page).tiles.map((line) => line.map((tile) => tile !== 0));
  const isUsed = cells[0].map((_, column) => cells.some((line) => line[column]));
  const [left, right] = [isUsed.indexOf(true), isUsed.lastIndexOf(true)];
  const top = cells.findIndex((line) => line.includes(true));
  const bottom = cells.findLastIndex((line) => line.includes(true));
  return cells.slice(top, bottom + 1).map((line) => line.slice(left, right + 1));
}

/** Counts up to `most`, which also stands for shapes of different size. */
function differenceOf(one: Shape, other: Shape, most: number): number {
  if (one.length !== other.length || one[0].length !== other[0].length) return most;
  let count = 0;
  for (let row = 0; row < one.length; row++) {
    for (let column = 0; column < one[row].length; column++) {
      if (one[row][column] !== other[row][column] && ++count === most) return most;
    }
  }
  return count;
}
