/** Rewards that get larger every day and come by air mail, for portrait screens and for phones in landscape. */
import type { DrawFrame, Frames, SizedFrame } from '../lib/sources';
import { at, type Drawing } from '../lib/svg';
import { boosters } from '../motifs/ui/level/boosters';
import { timePlate } from '../motifs/ui/map/icons';
import * as letters from '../motifs/ui/prizes/letters';
import { coinHeaps } from '../motifs/ui/prizes/offers';
import { endlessHeart } from '../motifs/ui/prizes/treasures';
import { badge } from '../motifs/ui/widgets/counters';
import { clock } from '../motifs/ui/widgets/icons';

const loose = (draw: DrawFrame): SizedFrame => ({ draw, overhang: true });

/** The possible contents of a slot, 100 wide. */
const rewards: Readonly<Record<string, () => Drawing>> = {
  boost_hammer: () => at(0, 0, 0.92, boosters.hammer()),
  boost_balloon: () => at(0, 0, 0.92, boosters.balloon()),
  boost_crystal: () => at(0, 0, 0.92, boosters.crystal()),
  money_big: () => at(0, 0, 0.44, coinHeaps.large()),
  lives_unlimited: () => endlessHeart(96),
};

const slots = (layout: 'vertical' | 'mobile', size: number, reward: number): Frames => ({
  [`progressive_reward_bg_${layout}.png`]: () => letters.rewardCard(size, false),
  [`progressive_reward_collected_bg_${layout}.png`]: () => letters.rewardCard(size, true),
  [`progressive_reward_letter_${layout}.png`]: loose(letters.letterByAir),
  ...Object.fromEntries(
    Object.entries(rewards).map(([name, draw]) => [
      `progressive_reward_${name}_${layout}.png`,
      loose(() => at(0, 0, reward / 104, draw())),
    ]),
  ),
});

export default {
  ...slots('vertical', 260, 196),
  ...slots('mobile', 228, 172),
  'progressive_reward_letter_big.png': loose(letters.shiningLetter),
  'progressive_reward_amount_bg_mobile.png': () => badge(150, 52),
  'progressive_reward_timer_bg_mobile.png': loose(() => timePlate(330, 88, true)),
  'progressive_reward_alarm_clock_mobile.png': loose(() => clock(64)),
} satisfies Frames;
