/**
 * The running mouse: ten steps each to the right, left, up and down. The frame between two runs belongs to both,
 * because that's where the mouse turns.
 */
import type { DrawFrame, Frames } from '../lib/sources';
import { type MouseView, mouse } from '../motifs/board/creatures';

const runs = ['right', 'left', 'behind', 'front'] as const satisfies readonly MouseView[];
const steps = 10;

/** The mouse between two runs; in the first frame it is ready to run. */
const turns = ['right', 'front', 'behind', 'front', 'front'] as const satisfies readonly MouseView[];

const draw = (i: number): DrawFrame => {
  const run = runs[Math.floor(i / steps)];
  // A run takes half a second, enough for two full strides.
  return i % steps === 0 || !run
    ? () => mouse(turns[i / steps], 0)
    : () => mouse(run, ((i % steps) * 2) / steps);
};

export default Object.fromEntries(
  Array.from({ length: runs.length * steps + 1 }, (_, i) => [
    `mouse_${String(i).padStart(4, '0')}.png`,
    draw(i),
  ]),
) satisfies Frames;
