/** Cells and frame of the board. */
import { cellColours } from '../../lib/palette';
import type { Frames } from '../../lib/sources';
import { rect } from '../../lib/svg';

export default {
  'tile_0.png': () => rect(-57, -57, 114, 114, cellColours[0]),
  'tile_1.png': () => rect(-57, -57, 114, 114, cellColours[1]),
} satisfies Frames;
