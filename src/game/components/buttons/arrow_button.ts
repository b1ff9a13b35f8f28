/** Turns pages. It forgives inaccurate taps: its touch area is much larger than its picture. */
import { PictureButton, type Point, type TouchPhase } from '../../../engine';
import { watchPointerByTint } from './feedback';

const sizes = { medium: 1, big: 2 } as const;
export type ArrowButtonSize = (typeof sizes)[keyof typeof sizes];

const directions = { left: 1, right: 2 } as const;
export type ArrowDirection = (typeof directions)[keyof typeof directions];

const pressedScale = 1.1;

export class ArrowButton extends PictureButton {
  static readonly sizes = sizes;
  static readonly directions = directions;

  private callback: (() => void) | undefined;
  /** Its scale before it was touched. */
  private restScale = 1;

  /** `area` is the width of its touch area; the height is twice that. */
  constructor(
    private readonly direction: ArrowDirection,
    size: ArrowButtonSize = sizes.medium,
    private readonly area = 200,
  ) {
    super();
    this.setSize(size);
    this.setTouchEnabled(false);
    watchPointerByTint(this);
    const shrink = () => {
      this.scale = this.restScale;
    };
    this.onTouch({
      began: (touch) => this.takesTouchAt(touch) && this.grow(),
      isButtonAt: (place) => this.takesTouchAt(place),
      ended: () => {
        shrink();
        this.callback?.();
      },
      cancelled: shrink,
      lost: shrink,
      lasting: true,
    });
  }

  setSize(size: ArrowButtonSize): this {
    const side = this.direction === directions.left ? 'left' : 'right';
    this.setFrame(`${size === sizes.big ? 'vertical_' : ''}arrow_${side}.png`);
    return this;
  }

  /** Called at the end of each touch, even while the arrow is disabled. Replaces the previous callback. */
  override addTouchEventListener(callback: (sender: this, phase: TouchPhase) => void): this {
    this.callback = () => callback(this, 'ended');
    return this;
  }

  /** Called at the end of each touch while the arrow is enabled. */
  override addClickEventListener(callback: (sender: this) => void): this {
    this.callback = () => {
      if (this.isEnabled) callback(this);
    };
    return this;
  }

  /** Around the lower left corner of its picture, once there is a listener. */
  private takesTouchAt({ x, y }: Point): boolean {
    const corner = this.worldPosition();
    const isNear = Math.abs(x - corner.x) <= this.area / 2 && Math.abs(y - corner.y) <= this.area;
    return isNear && this.callback !== undefined;
  }

  private grow(): true {
    this.restScale = this.scale;
    this.scale = this.restScale * pressedScale;
    return true;
  }
}
