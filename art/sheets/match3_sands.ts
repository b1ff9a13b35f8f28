/** Sand, and strips of it that spill over the next cells, centred 67 px from the centre of the sand cell. */
import type { Frames } from '../lib/sources';
import { at, type Drawing } from '../lib/svg';
import { sand, sandCorner, sandEdge } from '../motifs/board/floors';

const beyond = 67;
const above = (...drawing: Drawing[]): Drawing => at(0, beyond, 1, drawing);
const below = (...drawing: Drawing[]): Drawing => at(0, -beyond, 1, drawing);
const left = (...drawing: Drawing[]): Drawing => at(beyond, 0, 1, drawing);
const right = (...drawing: Drawing[]): Drawing => at(-beyond, 0, 1, drawing);

export default {
  'sand.png': sand,
  'sand_frame_top_1.png': () => above(sandEdge(0, 1)),
  'sand_frame_top_2.png': () => above(sandEdge(0, 2)),
  'sand_frame_right.png': () => right(sandEdge(1)),
  'sand_frame_bottom_1.png': () => below(sandEdge(2, 1)),
  'sand_frame_bottom_2.png': () => below(sandEdge(2, 2)),
  'sand_frame_left.png': () => left(sandEdge(3)),
  'sand_angle_top_right.png': () => above(right(sandCorner(0))),
  'sand_angle_bottom_right.png': () => below(right(sandCorner(1))),
  'sand_angle_bottom_left.png': () => below(left(sandCorner(2))),
  'sand_angle_top_left.png': () => above(left(sandCorner(3))),
} satisfies Frames;
