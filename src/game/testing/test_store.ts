/** The phone's store in a test, which decides when the player pays. Receipts are validated and consumed immediately. */
import { setHttp } from '../../engine';
import { payments } from '../integration/payments/payments';
import { native, scriptObjects } from '../platform/native_bridge';
import { services } from '../platform/services/services';

export class TestStore {
  /** The products that the player was asked to pay for. */
  readonly boxes: string[] = [];
  isOnline = true;
  private orders = 0;

  constructor() {
    const store = native.InAppPurchases;
    store.purchase = (key) => {
      this.boxes.push(key);
      if (!this.isOnline) this.fail('Network Unreachable');
    };
    store.consume = () => scriptObjects.Payments?.consumeJavaSuccessCallback();
    store.networkReachable = () => this.isOnline;
    store.update = (keys) => {
      const products = keys
        .split(',')
        .map((name) => ({ name, currency: 'USD', price_amount_micros: 990_000 }));
      if (this.isOnline) scriptObjects.Payments?.refreshJavaSuccessCallback(products);
      else scriptObjects.Payments?.refreshJavaFailedCallback({ error: 'Network Unreachable' });
    };
    const text = JSON.stringify({ event_type: 'credit_order_validated', result: true });
    setHttp(async () => ({ status: 200, text, headers: {} }));
    services.payments = payments;
    payments.init();
  }

  pay(productId = this.boxes.at(-1)): void {
    this.orders += 1;
    scriptObjects.Payments?.purchaseJavaSuccessCallback({ token: `order ${this.orders}`, productId });
  }

  cancel(): void {
    scriptObjects.Payments?.purchaseJavaCancelledCallback();
  }

  fail(error: string): void {
    scriptObjects.Payments?.purchaseJavaFailedCallback({ error });
  }

  close(): void {
    setHttp();
  }
}
