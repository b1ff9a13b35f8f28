/** Buried finds, named by their length and height in cells. */
import type { Frames } from '../lib/sources';
import { chest, coin, key, mask, ship } from '../motifs/board/finds';

export default {
  'hidden_item_2_1.png': key,
  'hidden_item_2_2.png': coin,
  'hidden_item_3_3.png': mask,
  'hidden_item_4_2.png': ship,
  'hidden_item_4_3.png': chest,
} satisfies Frames;
