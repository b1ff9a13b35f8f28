/** The round cross in the corner of a dialog, red on the dialogs of hard levels. */
import { log } from '../../../engine';
import { positions } from '../../layout/positions';
import { ImageButton } from './image_button';

const sizes = { medium: 1, big: 2 } as const;
export type CloseButtonSize = (typeof sizes)[keyof typeof sizes];

const frameStems: Readonly<Record<CloseButtonSize, string>> = { 1: 'close', 2: 'vertical_close' };

export class CloseButton extends ImageButton {
  static readonly sizes = sizes;
  private size: CloseButtonSize = sizes.medium;

  constructor(
    size?: CloseButtonSize,
    private readonly isHard = false,
  ) {
    super();
    this.setSize(size ?? this.getDefaultSize());
  }

  setSize(size: CloseButtonSize): this {
    const isKnown = frameStems[size] !== undefined;
    if (!isKnown) log.warn(`Wrong CloseButton size "${size}", default will be used`);
    this.size = isKnown ? size : this.getDefaultSize();
    this.fileName = `${frameStems[this.size]}${this.isHard ? '_hard' : ''}.png`;
    this.setFrame(this.fileName);
    return this;
  }

  getSize(): CloseButtonSize {
    return this.size;
  }

  getDefaultSize(): CloseButtonSize {
    return positions.isVerticalOrientation() || positions.isMobileOrientation() ? sizes.big : sizes.medium;
  }
}
