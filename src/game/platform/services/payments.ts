/** The only way to buy a credit package with real money, through the host's own payment box. */
import type { PaymentContext } from '../../transport/actions/actions';
import type { CreditPackage } from './shop';

export interface PaymentsService {
  /** Listens to the host's responses and counts purchases; on a phone it requests the store's products. */
  init(): void;
  /**
   * Buys the package with this id. The outcome is an event: "payment_success" once the player has the goods,
   * "payment_cancelled", "payment_failed" or "payment_validation_failed".
   */
  purchase(packageId: number, context?: PaymentContext): void;
  /**
   * Requests the products from the phone's store again, which fills the shop. "product_request_success" or
   * "product_request_failure" follows. A web page has already provided everything, so there it does nothing.
   */
  refresh(): void;
  /** A package bought in this session, even if the shop no longer lists it. */
  packageOf(packageId: number): CreditPackage | undefined;
  /** Resumes purchases that were paid for but not yet delivered. */
  resume(): Promise<void>;
}

/** Takes no money and never responds. */
export const noPayments = (): PaymentsService => ({
  init() {},
  purchase() {},
  refresh() {},
  packageOf: () => undefined,
  resume: () => Promise.resolve(),
});
