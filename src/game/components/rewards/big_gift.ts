/**
 * The big gift box. It drops in, hops, shakes and bursts open, all played by one skeleton. Whoever starts an
 * animation is notified of its end a moment later, unless another one has been started by then.
 */
import { type Listener, Node, type Scheduled } from '../../../engine';
import { SpineAnimation } from './spine_animation';

type Callback = () => void;

const wrapperSize = { width: 500, height: 510 } as const;
/** s, between the end of an animation and what follows it */
const pause = 0.2;
/** s, from the first shake until the lid flies off */
const burst = 1;

export class BigGift extends Node {
  /** Whether it is hopping. */
  isAnimating = false;
  /** Whether the mouse is over the box. */
  isHovering = false;
  readonly spineGift = SpineAnimation.create('gift_opening');

  private spineCallback: Callback | undefined;
  /** The remaining callbacks of the previous animation. */
  private pending: Scheduled[] = [];
  private hoverListener: Listener | undefined;
  private clickListener: Listener | undefined;

  constructor() {
    super();
    this.setAnchor(0.5, 0.5);
    this.setContentSize(wrapperSize.width, wrapperSize.height);
    this.cascadeOpacity = true;
    this.spineGift.placeCorner((wrapperSize.width - this.spineGift.width) / 2, 0);
    this.spineGift.onComplete = () => this.completed();
    this.addChild(this.spineGift);
  }

  /** Called once each time the mouse enters the box; never where there is no mouse. */
  setHoverListener(listener: Callback): void {
    this.removeListener(this.hoverListener);
    this.hoverListener = this.onMouseMove((place) => {
      const wasHovering = this.isHovering;
      this.isHovering = this.containsScreenPoint(place);
      if (this.isHovering && !wasHovering) listener();
    }, true);
  }

  /** Called when a touch that began on the box ends, wherever that is. */
  setClickListener(listener: Callback): void {
    this.removeListener(this.clickListener);
    this.clickListener = this.onTouch({
      began: (touch) => this.containsScreenPoint(touch),
      isButtonAt: (place) => this.containsScreenPoint(place),
      ended: listener,
      lasting: true,
    });
  }

  runJumpAnimation(finishCallback?: Callback): void {
    this.play('ready', finishCallback);
    this.isAnimating = true;
  }

  /** Hops until something else is played. */
  runReadyAnimation(): void {
    this.runJumpAnimation(() => this.runReadyAnimation());
  }

  runDropAnimation(finishCallback?: Callback): void {
    this.play('opening', finishCallback);
  }

  /** `openCallback` is called as the lid flies off, when the prizes appear. */
  runOpenAnimation(openCallback?: Callback, finishCallback?: Callback): void {
    this.play('opening2', finishCallback);
    if (openCallback) this.pending.push(this.scheduleOnce(openCallback, burst));
  }

  runDropOpenAnimation(openCallback?: Callback, finishCallback?: Callback): void {
    this.runDropAnimation(() => this.runOpenAnimation(openCallback, finishCallback));
  }

  private play(animation: 'ready' | 'opening' | 'opening2', finishCallback: Callback | undefined): void {
    for (const call of this.pending) this.unschedule(call);
    this.pending = [];
    this.isAnimating = false;
    this.spineCallback = finishCallback;
    this.spineGift.play(animation);
  }

  private completed(): void {
    this.isAnimating = false;
    if (this.spineCallback) this.pending.push(this.scheduleOnce(this.spineCallback, pause));
    this.spineCallback = undefined;
  }
}
