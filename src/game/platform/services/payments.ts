/** The one road by which a credit package is bought with real money, through the box of whoever runs the game. */
import type { PaymentContext } from '../../transport/actions';
import type { CreditPackage } from './shop';

export interface PaymentsService {
  /** Listens to the host's answers and counts purchases; on a phone it asks the store for its products. */
  init(): void;
  /**
   * Buys the package with this id. The outcome is an event: "payment_success" once the player has the goods,
   * "payment_cancelled", "payment_failed" or "payment_validation_failed".
   */
  purchase(packageId: number, context?: PaymentContext): void;
  /**
   * Asks the phone's store for its products again, which fills the shop. "product_request_success" or
   * "product_request_failure" follows. A web page has handed over all there is, so there nothing happens.
   */
  refresh(): void;
  /** One that was bought in this run, though the shop may no longer list it. */
  packageOf(packageId: number): CreditPackage | undefined;
  /** Goes on with purchases that were paid for and whose goods the player doesn't have yet. */
  resume(): Promise<void>;
}

/** Takes no money and never answers. */
export const noPayments = (): PaymentsService => ({
  init() {},
  purchase() {},
  refresh() {},
  packageOf: () => undefined,
  resume: () => Promise.resolve(),
});
