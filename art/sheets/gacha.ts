/** The wheel of fortune. */
import type { Frames } from '../lib/sources';
import * as fortune from '../motifs/ui/prizes/fortune';

export default {
  'gacha_wheel.png': { draw: fortune.wheelRim, overhang: true },
  'gacha_light.png': fortune.lamp,
  'gacha_prizes.png': fortune.prizeDisc,
  'gacha_pointer.png': fortune.pointerArm,
  'gacha_pointer_cap.png': { draw: fortune.pointerDrop, overhang: true },
  'gacha_star.png': fortune.hubStar,
} satisfies Frames;
