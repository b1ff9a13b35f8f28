/** How the payment box of one platform is opened, and its answers heard. */
import { log } from '../../../../engine';
import type { Purchase } from '../purchase';

export interface Road {
  /** Once at start. */
  listen?(): void;
  /** When the player is known: purchases that were paid while the game was closed join the unfinished ones. */
  recall?(): void;
  /** Inside the tap on a price: browsers open windows only then. */
  open(purchase: Purchase): void;
}

/** The purchases whose answers are still to come. One that doesn't say more belongs to the box opened last. */
export class OpenBoxes {
  private waiting: readonly Purchase[] = [];

  get isEmpty(): boolean {
    return this.waiting.length === 0;
  }

  add(purchase: Purchase): void {
    this.waiting = [...this.waiting, purchase];
  }

  /** `fits` where an answer says a little more. */
  takeLast(fits: (purchase: Purchase) => boolean = () => true): Purchase | undefined {
    const last = this.waiting.findLast(fits);
    if (!last) log.warn('An answer to a payment that nobody waits for');
    this.waiting = this.waiting.filter((purchase) => purchase !== last);
    return last;
  }
}
