/**
 * One purchase, from the tap on a price to the host's response. Each is a separate object and accepts one response,
 * so a late response never pays out another purchase and a second one is ignored.
 */
import { events, log } from '../../../engine';
import { GameEvents } from '../../events/game_events';
import { creditPackage } from '../../models/shop/credit_package';
import { dialogs } from '../../platform/registry';
import { services } from '../../platform/services/services';
import type { CreditPackage, CreditPackageData } from '../../platform/services/shop';
import type { PaymentData } from '../../transport/actions/actions';
import { newRequestId } from '../../transport/server/request_client';
import { tellScreens } from '../tell_screens';

export function logPayment(
  { key, real_money_price }: CreditPackageData,
  step: string,
  value: unknown = real_money_price,
): void {
  services.analytics.logEvent('Payments', step, key, value);
}

const bought = new Map<number, CreditPackage>();

/** The package of a purchase in progress or made in this session, even if the shop no longer lists it. */
export const packageOf = (packageId: number): CreditPackage | undefined => bought.get(packageId);

export function rememberPackage(product: CreditPackageData): void {
  bought.set(product.id, creditPackage(product));
}

export function tellCancelled(): void {
  tellScreens(() => events.raise(GameEvents.paymentCancelled));
}

/** The store or the network reports a payment, but the game server doesn't recognise it. */
export function refusePayment(product: CreditPackageData): void {
  logPayment(product, 'ValidationFailed');
  tellScreens(() => {
    events.raise(GameEvents.paymentValidationFailed);
    dialogs.open('PaymentValidationErrorDialog');
  });
}

export class Purchase {
  /** The id of the report to the game server, however often it is sent. */
  readonly id = newRequestId();
  isAnswered = false;

  constructor(
    readonly product: CreditPackage,
    readonly payment: PaymentData,
  ) {
    rememberPackage(product);
  }

  /** Returns true for the first response. */
  takeAnswer(): boolean {
    if (this.isAnswered) log.info(`One more answer to the purchase of ${this.product.key}`);
    const isFirst = !this.isAnswered;
    this.isAnswered = true;
    return isFirst;
  }

  cancel(): void {
    if (!this.takeAnswer()) return;
    logPayment(this.product, 'Cancelled');
    tellCancelled();
  }

  /** `message`: the error from a phone's store */
  fail(message?: string): void {
    if (!this.takeAnswer()) return;
    services.analytics.logEvent('Payments', 'Failed', this.product.key, message);
    tellScreens(() =>
      events.raise(GameEvents.paymentFailed, message === undefined ? undefined : { message }),
    );
  }
}
