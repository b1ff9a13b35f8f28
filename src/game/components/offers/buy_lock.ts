/**
 * Stops a shop screen from selling something twice: from the tap on a price until the payment has an outcome, or for
 * some seconds if there is none. The waiting overlay takes every touch meanwhile. The lock is a node of the shop
 * screen, so it leaves with it, including the overlay.
 *
 *     if (this.buyLock.lock()) services.payments.purchase(id, this.paymentContext());
 */
import { events, Node, type Scheduled } from '../../../engine';
import { GameEvents } from '../../events/game_events';
import { RequestLoader } from '../waiting/request_loader';

const outcomes = [
  GameEvents.paymentSuccess,
  GameEvents.paymentFailed,
  GameEvents.paymentCancelled,
  GameEvents.paymentValidationFailed,
];

export class BuyLock extends Node {
  /** s without an outcome */
  static readonly longest = 5;

  /** Absent if the screen was already covered. */
  private overlay: Node | undefined;
  private end: Scheduled | undefined;

  constructor(private readonly withBackdrop = false) {
    super();
  }

  get isLocked(): boolean {
    return this.end !== undefined;
  }

  /** Returns false while a purchase is in progress: nothing can be bought then. */
  lock(): boolean {
    if (this.isLocked) return false;
    this.overlay = RequestLoader.showWithDelay(this.withBackdrop) && RequestLoader.shown;
    this.end = this.scheduleOnce(() => this.unlock(), BuyLock.longest);
    return true;
  }

  unlock(): void {
    this.overlay?.removeFromParent();
    this.overlay = undefined;
    this.unschedule(this.end);
    this.end = undefined;
  }

  override onEnter(): void {
    super.onEnter();
    for (const outcome of outcomes) events.on(outcome, () => this.unlock(), this);
  }

  override onExit(): void {
    events.offAll(this);
    this.unlock();
    super.onExit();
  }
}
