/** Sizes and positions in the inbox: on a desktop page, on a phone in landscape, and in portrait. */
import { Button, type ButtonSize } from '../../components/buttons/button';
import { Label, type LabelSize } from '../../components/label';
import type { Pair } from '../../data/layout/table';
import type { Looks } from '../parts';

export interface InboxLook {
  /** Slots for blocks, from the top of the box. */
  readonly blocksCount: number;
  /** Letters per line. */
  readonly headerLength: number;
  readonly textLength: number;
  readonly textSize: LabelSize;
  readonly buttonSize: ButtonSize;
  readonly buttonMaxWidth: number;
  readonly avatarBlock: {
    readonly size: Pair;
    readonly icon: Pair;
    /** From the upper left corner. */
    readonly header: Pair;
    /** From the lower right corner. */
    readonly button: Pair;
  };
  readonly inviteBlock: {
    readonly size: Pair;
    /** The middle of the text, from the upper edge. */
    readonly text: number;
    /** The bottom of the button, from the lower edge. */
    readonly button: number;
    readonly buttonTextSize: LabelSize;
    readonly heartScale: number;
  };
  readonly messageBlock: {
    readonly size: Pair;
    /** From the middle of the box. */
    readonly place: Pair;
    /** From the upper edge. */
    readonly header: number;
    readonly icon: Pair;
    /** The middles of text and buttons, from the lower edge. */
    readonly text: number;
    readonly buttons: number;
  };
}

export const inboxLooks: Looks<InboxLook> = {
  normal: {
    blocksCount: 3,
    headerLength: 100,
    textLength: 60,
    textSize: Label.sizes.small,
    buttonSize: Button.sizes.medium,
    buttonMaxWidth: 500,
    avatarBlock: { size: [992, 214], icon: [30, 92], header: [96, -18], button: [-28, 28] },
    inviteBlock: {
      size: [1130, 182],
      text: -34,
      button: 22,
      buttonTextSize: Label.sizes.medium,
      heartScale: 0.6,
    },
    messageBlock: {
      size: [1040, 340],
      place: [0, 108],
      header: -50,
      icon: [40, 104],
      text: 196,
      buttons: 70,
    },
  },
  mobile: {
    blocksCount: 2,
    headerLength: 40,
    textLength: 35,
    textSize: Label.sizes.medium,
    buttonSize: Button.sizes.big,
    buttonMaxWidth: 500,
    avatarBlock: { size: [992, 270], icon: [30, 92], header: [96, -24], button: [-28, 28] },
    inviteBlock: {
      size: [1130, 300],
      text: -76,
      button: 40,
      buttonTextSize: Label.sizes.medium_large,
      heartScale: 0.8,
    },
    messageBlock: {
      size: [1040, 400],
      place: [0, 170],
      header: -50,
      icon: [40, 210],
      text: 250,
      buttons: 90,
    },
  },
  vertical: {
    blocksCount: 3,
    headerLength: 30,
    textLength: 25,
    textSize: Label.sizes.medium,
    buttonSize: Button.sizes.big,
    buttonMaxWidth: 380,
    avatarBlock: { size: [718, 300], icon: [34, 92], header: [36, -24], button: [-24, 28] },
    inviteBlock: {
      size: [844, 300],
      text: -76,
      button: 26,
      buttonTextSize: Label.sizes.medium_large,
      heartScale: 0.8,
    },
    messageBlock: { size: [790, 500], place: [0, 150], header: -56, icon: [56, 290], text: 296, buttons: 96 },
  },
};
