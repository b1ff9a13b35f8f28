/** How the payment box of one platform is opened, and its responses are received. */
import { log } from '../../../../engine';
import type { Purchase } from '../purchase';

export interface PaymentMethod {
  /** Called once at startup. */
  listen?(): void;
  /** Called when the player is known: picks up purchases that were paid while the game was closed. */
  recall?(): void;
  /** Called during the tap on a price: browsers only allow opening windows then. */
  open(purchase: Purchase): void;
}

/** The purchases still waiting for a response. */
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

  /** A response that doesn't identify its purchase belongs to the box opened last. */
  takeLast(): Purchase | undefined {
    if (this.isEmpty) log.warn('An answer to a payment that nobody waits for');
    return this.take(() => true);
  }
}
