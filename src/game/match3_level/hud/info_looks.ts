/**
 * Where the parts of the head-up display are and how large: beside the board, larger there on phones, and above the
 * board in portrait. Positions on the panel are relative to the middle of its lower edge, stars to its lower left
 * corner, goals to the display's position.
 */
import type { LabelColor, LabelSize } from '../../components/label';
import { Label } from '../../components/label';
import { GoalSprite, type GoalSpriteSize } from '../../components/progress/goal_sprite';
import type { ProgressStarSize } from '../../components/progress/progress_star';
import type { Pair } from '../../data/layout/table';

/** A heading and the number below it. */
interface Reading {
  readonly caption: Pair;
  readonly value: Pair;
  /** The maximum width. */
  readonly room: number;
}

export interface InfoLook {
  readonly block: { readonly suffix: string; readonly position: Pair };
  readonly captionSize: LabelSize;
  readonly valueSize: LabelSize;
  readonly movesColor: LabelColor;
  readonly moves: Reading;
  readonly score: Reading;
  readonly stars: {
    readonly position: Pair;
    readonly hardPosition: Pair;
    readonly places: readonly [Pair, Pair, Pair];
    readonly scales: readonly [number, number, number];
    readonly size: ProgressStarSize;
  };
  readonly goals: {
    readonly position: Pair;
    readonly hardPosition: Pair;
    /** From one goal to the next; the first one is a step away too. */
    readonly step: Pair;
    readonly icon: Pair;
    readonly counter: Pair;
    readonly mark: Pair;
    readonly size: GoalSpriteSize;
    readonly scale: number;
    readonly counterSize: LabelSize;
    readonly markFrame: string;
  };
}

const { small, medium, medium_large, large } = Label.sizes;

const normal: InfoLook = {
  block: { suffix: '', position: [40, 180] },
  captionSize: small,
  valueSize: medium,
  movesColor: Label.colors.light,
  moves: { caption: [0, 90], value: [0, 47], room: 150 },
  score: { caption: [0, 615], value: [0, 573], room: 184 },
  stars: {
    position: [32, 680],
    hardPosition: [42, 680],
    places: [
      [0, -10],
      [78, 8],
      [154, -10],
    ],
    scales: [0.8, 1, 0.8],
    size: 'normal',
  },
  goals: {
    position: [-80, 370],
    hardPosition: [-80, 350],
    step: [0, -114],
    icon: [84, 0],
    counter: [169, 0],
    mark: [169, 0],
    size: GoalSprite.sizes.medium,
    scale: 0.85,
    counterSize: medium,
    markFrame: 'complete.png',
  },
};

const mobile: InfoLook = {
  block: { suffix: '_mobile', position: [-50, 160] },
  captionSize: medium,
  valueSize: large,
  movesColor: Label.colors.light,
  moves: { caption: [0, 126], value: [0, 66], room: 200 },
  score: { caption: [0, 840], value: [0, 780], room: 216 },
  stars: {
    position: [26, 930],
    hardPosition: [50, 928],
    places: [
      [18, 0],
      [120, 28],
      [222, 0],
    ],
    scales: [0.6, 0.8, 0.6],
    size: 'big',
  },
  goals: {
    position: [-186, 440],
    hardPosition: [-186, 440],
    step: [0, -160],
    icon: [84, 0],
    counter: [200, 0],
    mark: [200, 0],
    size: GoalSprite.sizes.big,
    scale: 0.75,
    counterSize: medium_large,
    markFrame: 'vertical_complete.png',
  },
};

const vertical: InfoLook = {
  block: { suffix: '_vertical', position: [0, 0] },
  captionSize: medium,
  valueSize: large,
  movesColor: Label.colors.dark,
  moves: { caption: [-374, 156], value: [-374, 96], room: 160 },
  score: { caption: [360, 156], value: [360, 96], room: 196 },
  stars: {
    position: [284, 305],
    hardPosition: [284, 305],
    places: [
      [80, 0],
      [220, 24],
      [360, 0],
    ],
    scales: [0.8, 1, 0.8],
    size: 'big',
  },
  goals: {
    position: [-394, 0],
    hardPosition: [-394, 0],
    step: [150, 0],
    icon: [94, 22],
    counter: [94, -66],
    mark: [94, -66],
    size: GoalSprite.sizes.big,
    scale: 0.75,
    counterSize: medium,
    markFrame: 'vertical_complete.png',
  },
};

export const infoLooks = { normal, mobile, vertical };
