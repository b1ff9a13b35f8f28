/**
 * The title plate on top of a dialog box. A long title gets smaller letters, and if it is still too wide in the
 * smallest, it is scaled down to fit.
 */
import { frames, log, NineSlice } from '../../engine';
import { positions } from '../layout/positions';
import { UIHelper } from '../layout/ui_helper';
import { Label, type LabelSize } from './label';

const sizes = { medium: 1, big: 2 } as const;
export type CaptionSize = (typeof sizes)[keyof typeof sizes];

const looks: Readonly<
  Record<CaptionSize, { readonly stem: string; readonly inset: number; readonly titleSize: LabelSize }>
> = {
  1: { stem: 'caption', inset: 44, titleSize: Label.sizes.medium_large },
  2: { stem: 'vertical_caption', inset: 58, titleSize: Label.sizes.large },
};

/** The letters are a little above the middle of the plate. */
const titleLift = 4;
/** The rim of the letters on the dark red plate of hard levels. */
const hardRim = 0x5f0420;

export class Caption extends NineSlice {
  static readonly sizes = sizes;
  /** The total margin of the title on both sides of the plate. */
  static readonly indent = 100;
  /** The possible letter sizes of a title, smallest first. */
  static readonly allowedFontSizes: readonly LabelSize[] = [
    Label.sizes.medium,
    Label.sizes.medium_large,
    Label.sizes.large,
  ];

  private readonly title: Label;
  private size: CaptionSize = sizes.medium;

  constructor(
    text: unknown,
    size?: CaptionSize,
    private readonly isHard = false,
  ) {
    super('caption.png', looks[sizes.medium].inset);
    this.cascadeOpacity = true;
    this.title = new Label(text, Label.sizes.medium_large);
    if (isHard) this.title.setRim(hardRim);
    this.addChild(this.title);
    this.setSize(size ?? this.getDefaultSize());
  }

  /** Also restores the title's original letter size, which otherwise only gets smaller. */
  setSize(size: CaptionSize): void {
    const isKnown = looks[size] !== undefined;
    if (!isKnown) log.warn(`Wrong Caption size "${size}", default will be used`);
    this.size = isKnown ? size : this.getDefaultSize();
    const { stem, inset, titleSize } = looks[this.size];
    const frame = `${stem}${this.isHard ? '_hard' : ''}.png`;
    this.setFrame(frame, { left: inset, right: inset, top: inset, bottom: inset });
    this.setContentSize(this.width, frames.size(frame)?.height ?? this.height);
    this.title.setSize(titleSize);
    this.placeTitle();
  }

  getSize(): CaptionSize {
    return this.size;
  }

  getDefaultSize(): CaptionSize {
    return positions.isVerticalOrientation() || positions.isMobileOrientation() ? sizes.big : sizes.medium;
  }

  setWidth(width: number): void {
    this.setContentSize(width, this.height);
    this.updateText();
  }

  setString(text: unknown): void {
    this.title.setString(text);
    this.updateText();
  }

  /** Fits the title into the plate. */
  updateText(): void {
    const { title } = this;
    const room = this.width - Caption.indent;
    const ladder = Caption.allowedFontSizes;
    for (let step = ladder.indexOf(title.getSize()) - 1; step >= 0 && title.width > room; step--) {
      title.setSize(ladder[step] ?? Label.sizes.medium);
    }
    UIHelper.shrinkToFit(title, room);
    this.placeTitle();
  }

  private placeTitle(): void {
    this.title.setPosition(this.width / 2, this.height / 2 + titleLift);
  }
}
