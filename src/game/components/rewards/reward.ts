/** A small prize on a plate, with its amount written below. */
import { Sprite } from '../../../engine';
import { UIHelper } from '../../layout/ui_helper';
import { Label } from '../label';

const sizes = { small: 1, big: 2 } as const;
export type RewardSize = (typeof sizes)[keyof typeof sizes];

const looks: Readonly<Record<RewardSize, { readonly ending: string; readonly captionHeight: number }>> = {
  1: { ending: '_small', captionHeight: 16 },
  2: { ending: '', captionHeight: 22 },
};
/** The total width of the plate's rim. */
const rim = 20;

export class Reward extends Sprite {
  static readonly sizes = sizes;

  /** `background` identifies the prize, such as "boost_hammer" or "unlimited_lives". */
  constructor(background: string, text: unknown, size: RewardSize = sizes.big) {
    const { ending, captionHeight } = looks[size];
    super(`reward_${background}${ending}.png`);
    this.cascadeOpacity = true;
    const caption = new Label(text, Label.sizes.small);
    UIHelper.shrinkToFit(caption, this.width - rim);
    caption.setPosition(this.width / 2, captionHeight);
    this.addChild(caption);
  }
}
