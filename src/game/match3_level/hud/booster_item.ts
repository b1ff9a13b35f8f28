/**
 * One button of the booster bar, with the booster's picture and how many the player has. A selected one leaps until
 * it is used or put back. The hammer offered for a video ad looks the same except for a bow and its own badge.
 */
import {
  backOut,
  easeIn,
  forever,
  type MenuItem,
  moveBy,
  Sprite,
  scaleTo,
  sequence,
  together,
} from '../../../engine';
import { createBadge } from '../../components/badge';
import { MenuItemSprite } from '../../components/buttons/levels_menu';
import type { LabelSize } from '../../components/label';
import type { Pair } from '../../data/layout/table';
import { characters } from '../../platform/i18n';
import type { IngameBooster } from '../model/constants';

export interface BoosterLook {
  readonly suffix: string;
  readonly prefix: string;
  readonly badge: Pair;
  readonly amountSize: LabelSize;
  readonly infinitySize: LabelSize;
  readonly addFrame: string;
}

/** How far a button lifts its picture while the finger or mouse is over it. */
const lift = 2;
const leap = 8;
/** s, one half of a leap */
const leapDuration = 0.5;
/** s */
const stretchDuration = 0.22;
/** Relative to the width of the hammer. */
const bowSize = 0.5;

const rise = together(
  moveBy(leapDuration, 0, leap).ease(easeIn(0.5)),
  sequence(scaleTo(stretchDuration, 1, 1.1), scaleTo(stretchDuration, 1, 1)),
);
const fall = together(
  moveBy(leapDuration, 0, -leap).ease(backOut()),
  sequence(scaleTo(stretchDuration, 1, 1.05), scaleTo(stretchDuration, 1, 0.9)),
);

function images({ suffix }: BoosterLook): [normal: string, selected: string, disabled: string] {
  return [`boost_base${suffix}.png`, `boost_base_selected${suffix}.png`, `boost_locked${suffix}.png`];
}

export class BoosterItem extends MenuItemSprite {
  /** None for a locked booster. */
  private picture: Sprite | undefined;
  private badge: Sprite | undefined;

  constructor(
    readonly boosterName: IngameBooster,
    isUnlocked: boolean,
    private look: BoosterLook,
    onClick: (item: MenuItem) => void,
  ) {
    super(...images(look), onClick);
    this.name = boosterName;
    this.setEnabled(isUnlocked);
    if (isUnlocked) this.addPicture();
    this.selectedEffect = () => this.placePicture(lift);
    this.unselectedEffect = () => this.placePicture(0);
  }

  get isForVideoAd(): boolean {
    return this.boosterName === 'advertising';
  }

  setLook(look: BoosterLook): void {
    this.look = look;
    this.setPictures(...images(look));
    if (!this.isEnabled) return;
    const isLeaping = (this.picture?.runningActionCount ?? 0) > 0;
    this.picture?.removeFromParent();
    this.addPicture();
    this.placePicture(this.isCurrent() ? lift : 0);
    if (isLeaping) this.startLeaping();
  }

  private addPicture(): void {
    const { suffix } = this.look;
    this.picture = new Sprite(`boost_${this.isForVideoAd ? 'hammer' : this.boosterName}${suffix}.png`);
    this.addChild(this.picture, 1);
    this.placePicture(0);
    if (!this.isForVideoAd) return;
    const { width, height } = this.picture;
    const bow = new Sprite('bowknot_vertical.png');
    bow.scale = (width / bow.width) * bowSize;
    bow.setPosition(width * 0.3, height * 0.26);
    this.picture.addChild(bow);
  }

  private placePicture(height: number): void {
    this.picture?.setPosition(this.width / 2, this.height / 2 + height);
  }

  // ---- chosen or not

  choose(): void {
    this.selected();
    this.setCurrent(true);
    this.startLeaping();
  }

  release(): void {
    this.setCurrent(false);
    this.unselected();
    const { picture } = this;
    if (!picture) return;
    picture.stopAllActions();
    picture.scale = 1;
    this.placePicture(0);
  }

  private startLeaping(): void {
    this.picture?.run(forever(sequence(rise, fall)));
  }

  // ---- badges

  /** How many there are to use; `Infinity` where it costs nothing. */
  showAmount(amount: number): void {
    const { prefix, addFrame, amountSize, infinitySize } = this.look;
    if (amount === 0) {
      this.setBadge(new Sprite(addFrame), 2);
      return;
    }
    const isEndless = amount === Number.POSITIVE_INFINITY;
    const text = isEndless ? characters.infinity : amount;
    this.setBadge(createBadge(`${prefix}blue_circle.png`, text, isEndless ? infinitySize : amountSize), 2);
  }

  /** A video ad to watch, or a tick once it has been watched. */
  showVideoAd(isSeen: boolean): void {
    const frame = isSeen ? 'complete_circle' : 'clapperboard_small';
    this.setBadge(new Sprite(`${this.look.prefix}${frame}.png`), 1);
  }

  private setBadge(badge: Sprite, z: number): void {
    this.badge?.removeFromParent();
    this.badge = badge;
    badge.setPosition(...this.look.badge);
    this.addChild(badge, z);
  }
}
