/** Prizes, offers, the piggy bank and everything about friends. */
import { finished } from '../lib/light';
import type { DrawFrame, Frames, SizedFrame } from '../lib/sources';
import { at, type Drawing } from '../lib/svg';
import * as friends from '../motifs/ui/friends';
import { boosters, startupBoosters } from '../motifs/ui/level/boosters';
import { giftBox, openedGift } from '../motifs/ui/prizes/gift';
import * as offers from '../motifs/ui/prizes/offers';
import * as treasures from '../motifs/ui/prizes/treasures';

const loose = (draw: DrawFrame): SizedFrame => ({ draw, overhang: true });

const bigPrizes = (table: Readonly<Record<string, () => Drawing>>, prefix: string): Frames =>
  Object.fromEntries(
    Object.entries(table).map(([name, draw]) => [
      `${prefix}_${name}_big.png`,
      loose(() => offers.sparkling(at(0, 0, 1.78, draw()))),
    ]),
  );

/** A reward on its plate, in both sizes. */
const rewardPlates = (name: string, prize: () => Drawing): Frames => ({
  [`reward_${name}.png`]: loose(() => offers.rewardPlate(prize())),
  [`reward_${name}_small.png`]: loose(() => at(0, 0, 110 / 150, offers.rewardPlate(prize()))),
});

const pale = '.42 .42 .2 0 .2  .4 .46 .2 0 .2  .36 .4 .3 0 .24  0 0 0 1 0';

export default {
  'money_big.png': loose(() => offers.sparkling(at(0, 6, 0.98, offers.coinHeaps.large()))),
  'lives_unlimited_big.png': loose(() => treasures.endlessHeart(300)),
  ...bigPrizes(boosters, 'boost'),
  ...bigPrizes(startupBoosters, 'startup'),

  'reward_money.png': loose(() => offers.rewardPlate(at(0, 2, 0.74, offers.coinHeaps.small()))),
  ...rewardPlates('unlimited_lives', () => treasures.endlessHeart(90)),
  ...Object.fromEntries(
    Object.entries(boosters).flatMap(([name, draw]) =>
      Object.entries(rewardPlates(`boost_${name}`, () => at(0, 0, 0.8, draw()))),
    ),
  ),

  'bg_gifts.png': loose(() => offers.giftNiche(280, 300)),
  'star_gifts.png': () => at(0, 0, 0.56, treasures.star('won')),
  'gift_open_big.png': loose(() => openedGift(150)),
  'gift_big_off.png': loose(() => finished({ matrix: pale }, giftBox(152))),
  'gift_big.png': loose(() => [giftBox(152), treasures.sparkles('-70 -52 15, 72 -58 11, 74 34 13')]),
  'lives_unlimited.png': loose(() => treasures.endlessHeart(206)),
  'lives_x_5.png': loose(offers.fiveHearts),
  'clapperboard_lives.png': loose(offers.clapperWithHeart),
  'friend_lives.png': loose(friends.givingFriend),
  'coins.png': loose(() => at(0, 0, 0.98, offers.coinHeaps.small())),
  'purchase_bg.png': loose(() => offers.offerStrip(720, 140)),
  'first_purchase_ribbon.png': () => offers.offerRibbon(1100, 120),
  'tv.png': loose(() => at(0, 0, 0.5, offers.television())),
  'tv_big.png': loose(offers.television),
  'piggybank_timer.png': loose(() => offers.hangingClock(420, 110)),
  'piggybank_amount.png': loose(() => offers.woodenPlate(300, 90)),
  'piggybank_hammer.png': loose(() => at(0, 0, 0.66, boosters.hammer())),

  'ask_friends.png': loose(() => friends.couple(treasures.heart(44))),
  'send_live_icon.png': loose(friends.flyingHeart),
  'life_gift.png': loose(friends.lifeWithBow),
  'message_friend.png': loose(friends.wavingFriend),
  'message_male.png': loose(() => friends.writer('man')),
  'message_female.png': loose(() => friends.writer('woman')),
  'inbox_block_bg.png': () => friends.blockPanel(false),
  'inbox_text_bg.png': () => friends.blockPanel(true),
  'tabs_bg.png': () => friends.listPanel(900, 380),
  'tab_active.png': () => friends.tab(300, 66, true),
  'tab_inactive.png': () => friends.tab(300, 66, false),
  'search.png': () => friends.searchField(262, 50),
  'label_bg_dark.png': () => friends.linePlate(760, 72),
  'friends_number.png': friends.friendSign,
  'crown.png': loose(friends.crown),
  'overtaken_by_level.png': loose(() =>
    friends.overtakenOnPath({
      width: 570,
      height: 310,
      portrait: 100,
      places: [
        [102, 254],
        [458, 116],
      ],
    }),
  ),
  'overtaken_by_points.png': loose(() =>
    friends.overtakenOnPodium({
      width: 400,
      height: 400,
      portrait: 100,
      places: [
        [84, 306],
        [319, 342],
      ],
    }),
  ),
} satisfies Frames;
