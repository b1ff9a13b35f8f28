/**
 * A satin ribbon that slides in at the lower left corner of the screen while something is for sale: it announces a
 * present or leads to another offer. This is what they have in common; each kind has its own picture.
 */
import {
  call,
  easeIn,
  easeOut,
  fadeIn,
  fadeOut,
  moveTo,
  type Node,
  type Point,
  point,
  Sprite,
  scaleTo,
  sequence,
  together,
} from '../../../engine';
import { positions } from '../../layout/positions';
import { Label } from '../label';

export interface RibbonOptions {
  readonly text?: string;
  /** What a tap does. */
  readonly callback?: () => void;
}

const outside = point(-1100, 0);
/** s and fractions of its width */
const slide = { comeIn: 0.6, stretch: 0.4, stretched: 1.3, text: 0.3, goOut: 0.3, fade: 0.15 } as const;

export abstract class OfferRibbon extends Sprite {
  isShowing = false;
  protected readonly text: Label;

  constructor(
    text: string | undefined,
    protected readonly textPlace: Point,
  ) {
    super('first_purchase_ribbon.png');
    this.setAnchor(0, 0);
    this.cascadeOpacity = true;
    this.position = outside;
    this.text = this.addText(text);
  }

  protected addText(text: string | undefined): Label {
    const label = new Label(text);
    label.setAnchor(0, 0.5);
    label.position = this.textPlace;
    label.opacity = 0;
    this.addChild(label);
    return label;
  }

  /** Taps on it count as taps on the ribbon. */
  protected abstract readonly picture: Node;

  protected abstract tapped(): void;

  override onEnter(): void {
    super.onEnter();
    const isOnRibbon = (place: Point) =>
      this.containsScreenPoint(place) || this.picture.containsScreenPoint(place);
    this.onTouch({ began: isOnRibbon, isButtonAt: isOnRibbon, ended: () => this.tapped() });
  }

  show(): void {
    if (this.isShowing) return;
    this.isShowing = true;
    this.stopAllActions();
    this.opacity = 255;
    this.run(
      sequence(
        together(
          moveTo(slide.comeIn, positions.screenBottomLeft().x, 0).ease(easeOut(2)),
          sequence(scaleTo(slide.stretch, slide.stretched, 1).ease(easeIn(2)), scaleTo(slide.stretch, 1, 1)),
        ),
        call(() => void this.text.run(fadeIn(slide.text))),
      ),
    );
  }

  /** Fades while it moves, since the shop screen may be gone before it is out of view. */
  hide(): void {
    if (!this.isShowing) return;
    this.isShowing = false;
    this.stopAllActions();
    this.run(
      sequence(
        together(moveTo(slide.goOut, outside.x, outside.y), fadeOut(slide.fade)),
        call(() => this.reset()),
      ),
    );
  }

  /** Restores everything to where `show` expects it. */
  protected reset(): void {
    this.text.stopAllActions();
    this.text.position = this.textPlace;
    this.text.opacity = 0;
  }
}
