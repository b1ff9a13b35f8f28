/**
 * Luggage belts. Their arrows are on the edge between two cells, half in each, where no piece covers them. All are
 * drawn running to the right, or around the lower left corner; the board rotates them.
 */
import {
  across,
  circle,
  clipped,
  type Drawing,
  down,
  path,
  polar,
  rect,
  stroke,
  through,
  turned,
} from '../../lib/svg';

const cell = 'M-60 -60H60V60H-60Z';
const rubber = '#3d4a68';
const rib = '#2a3450';

const arrow = (x: number): Drawing =>
  path(`M${x - 9} -19L${x + 7} 0L${x - 9} 19L${x - 17} 19L${x - 3} 0L${x - 17} -19Z`, '#ffc93a');

const rail = (y: number): Drawing => [
  rect(-60, y, 120, 11, down('#f4f8ff', '#a3b2cc', '#66769a')),
  [-38, 0, 38].map((x) => circle(x, y + 5.5, 2.4, '#4a587a')),
];

const roller = (x: number): Drawing => [
  rect(x - 9.5, -57, 19, 114, across('#8493b4', '#f4f8ff', '#6c7ca0'), 8, { stroke: rib, strokeWidth: 3 }),
  [-30, 0, 30].map((y) => rect(x - 4, y - 8, 8, 16, '#ffc93a', 3)),
];

/** `end` adds a roller: on the left for the first cell, on the right for the last. */
export const belt = (end?: 'left' | 'right'): Drawing =>
  clipped(
    end === 'left' ? 'M-57 -57H60V57H-57Z' : end === 'right' ? 'M-60 -57H57V57H-60Z' : cell,
    path(cell, rubber),
    [-38, -19, 0, 19, 38, 57, -57].map((x) => stroke(`M${x} -46V46`, rib, 3)),
    end !== 'left' && arrow(-50),
    end !== 'right' && arrow(64),
    rail(-57),
    rail(46),
    end && roller(end === 'left' ? -47 : 47),
  );

/** Comes in from the left and leaves at the bottom. */
export function beltCorner(): Drawing {
  const ring = (radius: number, colour: string, width: number): Drawing =>
    circle(-57, 57, radius, 'none', { stroke: colour, strokeWidth: width });
  return clipped(
    cell,
    circle(-57, 57, 114, rubber),
    [0, 15, 30, 45, 60, 75, 90].map((angle) =>
      stroke(through([polar(-angle, 12, -57, 57), polar(-angle, 102, -57, 57)]), rib, 3),
    ),
    arrow(-50),
    turned(90, arrow(64)),
    ring(108.5, '#66769a', 11),
    ring(110, '#a3b2cc', 8),
    ring(111.5, '#f4f8ff', 3),
    circle(-57, 57, 11, '#a3b2cc'),
    circle(-57, 57, 6, '#f4f8ff'),
  );
}
