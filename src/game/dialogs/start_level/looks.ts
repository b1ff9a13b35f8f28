/**
 * How the start dialog looks in landscape and in portrait. Places count from the middle of the card's upper edge unless
 * their comment names another point.
 */
import { Button, type ButtonSize } from '../../components/buttons/button';
import { Label, type LabelSize } from '../../components/label';
import { GoalSprite, type GoalSpriteSize } from '../../components/progress/goal_sprite';
import type { Pair } from '../../data/layout/table';
import type { Looks } from '../dialog';
import type { CardLook } from '../level/level_card';

/** A title with a dotted line, and the middle of what stands below it. */
interface Block {
  readonly title: Pair;
  readonly menu: Pair;
}

export interface StartLevelLook extends CardLook {
  /** While a bonus level waits, with and without the button for a film. */
  readonly bonusLockedAdsBoxSize: Pair;
  readonly bonusLockedBoxSize: Pair;
  readonly titleSize: LabelSize;
  /** from the title */
  readonly underlineOffset: Pair;
  readonly stars: Pair;
  readonly goals: Block;
  readonly goalSize: GoalSpriteSize;
  readonly countSize: LabelSize;
  /** from 100 on */
  readonly smallCountSize: LabelSize;
  /** middle of the lower edge */
  readonly playButton: Pair;
  readonly buttonSize: ButtonSize;
  /** Of "Play", at least. */
  readonly playButtonWidth: number;

  readonly boosters: Block & {
    readonly rowSize: Pair;
    /** By the number of boosters, in the row. */
    readonly slots: { readonly 3: readonly Pair[]; readonly 4: readonly Pair[] };
    /** lower left corner of the booster's button */
    readonly amount: Pair;
    /** Of the one that is won by watching an advertisement. */
    readonly advertisingSprite: string;
  };

  readonly reward: Block & {
    /** middle of the picture's lower edge */
    readonly amount: Pair;
    readonly hammerSprite: string;
    readonly arrowsSprite: string;
    readonly textSize: LabelSize;
    readonly amountSize: LabelSize;
  };

  readonly lock: {
    /** middle of the lower edge */
    readonly place: Pair;
    readonly ribbonSize: Pair;
    readonly textSize: LabelSize;
    readonly smallTextSize: LabelSize;
    readonly buttonWidth: number;
    readonly coin: string;
  };
}

export const looks = {
  normal: {
    spritePrefix: '',
    boxSize: [553, 752],
    hardBoxSize: [553, 852],
    hardRegattaBoxSize: [553, 852],
    bonusLockedAdsBoxSize: [553, 840],
    bonusLockedBoxSize: [553, 740],
    socialOffset: [-212, 0],
    regattaOffset: [112, 0],
    hardRibbon: [0, 100],
    hardRegattaRibbon: [0, 100],
    ribbonText: [0, 16],
    ribbonSize: Label.sizes.medium,
    titleSize: Label.sizes.medium,
    underlineOffset: [0, -30],
    stars: [0, -172],
    goals: { title: [0, -282], menu: [0, -378] },
    goalSize: GoalSprite.sizes.medium,
    countSize: Label.sizes.small,
    smallCountSize: Label.sizes.tiny,
    playButton: [0, 8],
    buttonSize: Button.sizes.medium,
    playButtonWidth: 280,
    boosters: {
      title: [0, -492],
      menu: [0, -606],
      rowSize: [470, 120],
      slots: {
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
      amount: [100, 10],
      advertisingSprite: 'present.png',
    },
    reward: {
      title: [0, -92],
      menu: [0, -192],
      amount: [0, 16],
      hammerSprite: 'reward_boost_hammer_small.png',
      arrowsSprite: 'reward_boost_crossed_arrows_small.png',
      textSize: Label.sizes.small,
      amountSize: Label.sizes.small,
    },
    lock: {
      place: [0, 40],
      ribbonSize: [644, 68],
      textSize: Label.sizes.medium,
      smallTextSize: Label.sizes.small,
      buttonWidth: 420,
      coin: 'money_purchase.png',
    },
  },
  vertical: {
    spritePrefix: 'vertical_',
    boxSize: [843, 1134],
    hardBoxSize: [843, 1274],
    hardRegattaBoxSize: [843, 1134],
    bonusLockedAdsBoxSize: [843, 1184],
    bonusLockedBoxSize: [843, 1050],
    socialOffset: [0, 170],
    regattaOffset: [0, 130],
    hardRibbon: [0, 240],
    hardRegattaRibbon: [0, -45],
    ribbonText: [0, 24],
    ribbonSize: Label.sizes.medium_large,
    titleSize: Label.sizes.large,
    underlineOffset: [0, -40],
    stars: [0, -244],
    goals: { title: [0, -384], menu: [0, -518] },
    goalSize: GoalSprite.sizes.big,
    countSize: Label.sizes.medium,
    smallCountSize: Label.sizes.small,
    playButton: [0, 120],
    buttonSize: Button.sizes.big,
    playButtonWidth: 420,
    boosters: {
      title: [0, -674],
      menu: [0, -834],
      rowSize: [740, 180],
      slots: {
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
      amount: [150, 25],
      advertisingSprite: 'gift_big.png',
    },
    reward: {
      title: [0, -122],
      menu: [0, -248],
      amount: [0, 22],
      hammerSprite: 'reward_boost_hammer.png',
      arrowsSprite: 'reward_boost_crossed_arrows.png',
      textSize: Label.sizes.medium,
      amountSize: Label.sizes.medium,
    },
    lock: {
      place: [0, 80],
      ribbonSize: [980, 104],
      textSize: Label.sizes.medium_large,
      smallTextSize: Label.sizes.medium,
      buttonWidth: 500,
      coin: 'money_shop.png',
    },
  },
} as const satisfies Looks<StartLevelLook>;
