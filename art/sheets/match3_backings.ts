/** Tiles under the pieces. */
import type { Frames } from '../lib/sources';
import { hidingTile, road } from '../motifs/board/floors';

export default {
  'road_tile.png': () => road(1),
  'road_tile_2.png': () => road(2),
  'road_tile_3.png': () => road(3),
  'hiding_tile.png': () => hidingTile(1),
  'hiding_tile_2.png': () => hidingTile(2),
} satisfies Frames;
