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

/** The purchases whose answers are still to come. */
export class OpenBoxes {
  private waiting: readonly Purchase[] = [];

  get isEmpty(): boolean {
    return this.waiting.length === 0;
  }

  add(purchase: Purchase): void {
    this.waiting = [...this.waiting, purchase];
  }

  take(fits: (purchase: Purchase) => boolean): Purchase | undefined {
    const taken = this.waiting.findLast(fits);
    this.waiting = this.waiting.filter((purchase) => purchase !== taken);
    return taken;
  }

  /** An answer that doesn't say which purchase it means belongs to the box opened last. */
  takeLast(): Purchase | undefined {
    if (this.isEmpty) log.warn('An answer to a payment that nobody waits for');
    return this.take(() => true);
  }
}
