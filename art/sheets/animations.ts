/** The static parts of the big gift box, used both by its skeleton and by screens without skeletons. */
import type { Frames } from '../lib/sources';
import { giftBody, giftBow, giftLid } from '../motifs/ui/prizes/gift';

export default {
  'present_big2.png': { size: [500, 348], draw: giftBody, trim: false },
  'present_big1.png': { size: [500, 312], draw: giftLid, trim: false },
  'present_big_2.png': { size: [300, 180], draw: giftBow, trim: false },
} satisfies Frames;
