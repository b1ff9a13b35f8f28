/** How the start dialog looks in landscape and in portrait. */
import { Button } from '../../components/buttons/button';
import { Label } from '../../components/label';
import { GoalSprite } from '../../components/progress/goal_sprite';
import { from } from '../../layout/places';
import { cardLooks } from '../level/level_card';

const normal = {
  ...cardLooks.normal,
  /** The prefix of the discs with numbers and symbols. */
  discPrefix: '',
  /** While a bonus level is locked, with and without the button for a video ad. */
  bonusLockedAdsBoxSize: [553, 840],
  bonusLockedBoxSize: [553, 740],
  socialOffset: [-212, 0],
  regattaOffset: [112, 0],
  hardRibbon: from.bottom(0, 100),
  hardRegattaRibbon: from.bottom(0, 100),
  stars: from.top(0, -172),
  titleSize: Label.sizes.medium,
  /** From the title. */
  underline: [0, -30],

  goalsTitle: from.top(0, -282),
  goals: from.top(0, -378),
  goalSize: GoalSprite.sizes.medium,
  count: from.bottom(0, 0),
  countSize: Label.sizes.small,
  /** For counts from 100 on. */
  smallCountSize: Label.sizes.tiny,

  boostersTitle: from.top(0, -492),
  boosters: from.top(0, -606),
  boostersSize: [470, 120],
  /** By the number of boosters in the row. */
  boosterSlots: {
    3: [
      [100, 60],
      [235, 60],
      [370, 60],
    ],
    4: [
      [55, 60],
      [175, 60],
      [295, 60],
      [415, 60],
    ],
  },
  boosterAmount: from.bottomLeft(100, 10),
  advertisingSprite: 'present.png',
  play: { at: from.bottom(0, 8), size: Button.sizes.medium, minWidth: 280 },

  rewardTitle: from.top(0, -92),
  reward: from.top(0, -192),
  prizes: ['reward_boost_hammer_small.png', 'reward_boost_crossed_arrows_small.png'],
  prizeAmount: from.bottom(0, 16),
  prizeTextSize: Label.sizes.small,

  lock: from.bottom(0, 40),
  lockRibbonSize: [644, 68],
  lockTextSize: Label.sizes.medium,
  smallLockTextSize: Label.sizes.small,
  lockButton: { size: Button.sizes.medium, width: 420 },
  coin: 'money_purchase.png',
} as const;

export const settings = {
  normal,
  /** On a phone in landscape the small discs would be unreadable. */
  mobile: {
    ...normal,
    discPrefix: 'vertical_',
    goals: from.top(0, -373),
    count: from.bottom(0, 12),
    countSize: Label.sizes.medium,
    smallCountSize: Label.sizes.small,
    boosterAmount: from.bottomLeft(94, 18),
  },
  vertical: {
    ...cardLooks.vertical,
    discPrefix: 'vertical_',
    bonusLockedAdsBoxSize: [843, 1184],
    bonusLockedBoxSize: [843, 1050],
    socialOffset: [0, 170],
    regattaOffset: [0, 130],
    hardRibbon: from.bottom(0, 240),
    hardRegattaRibbon: from.bottom(0, -45),
    stars: from.top(0, -244),
    titleSize: Label.sizes.large,
    underline: [0, -40],

    goalsTitle: from.top(0, -384),
    goals: from.top(0, -514),
    goalSize: GoalSprite.sizes.big,
    count: from.bottom(0, 14),
    countSize: Label.sizes.medium,
    smallCountSize: Label.sizes.small,

    boostersTitle: from.top(0, -674),
    boosters: from.top(0, -834),
    boostersSize: [740, 180],
    boosterSlots: {
      3: [
        [150, 90],
        [370, 90],
        [590, 90],
      ],
      4: [
        [88, 90],
        [276, 90],
        [464, 90],
        [652, 90],
      ],
    },
    boosterAmount: from.bottomLeft(150, 25),
    advertisingSprite: 'gift_big.png',
    play: { at: from.bottom(0, 120), size: Button.sizes.big, minWidth: 420 },

    rewardTitle: from.top(0, -122),
    reward: from.top(0, -248),
    prizes: ['reward_boost_hammer.png', 'reward_boost_crossed_arrows.png'],
    prizeAmount: from.bottom(0, 22),
    prizeTextSize: Label.sizes.medium,

    lock: from.bottom(0, 80),
    lockRibbonSize: [980, 104],
    lockTextSize: Label.sizes.medium_large,
    smallLockTextSize: Label.sizes.medium,
    lockButton: { size: Button.sizes.big, width: 500 },
    coin: 'money_shop.png',
  },
} as const;

export type StartLevelLook = (typeof settings)[keyof typeof settings];
