/** Luggage belts; the board rotates them. */
import type { Frames } from '../lib/sources';
import { belt, beltCorner } from '../motifs/board/belts';

export default {
  'conveyer.png': () => belt(),
  'conveyer_angle.png': beltCorner,
  'conveyer_end_left.png': () => belt('left'),
  'conveyer_end_right.png': () => belt('right'),
} satisfies Frames;
