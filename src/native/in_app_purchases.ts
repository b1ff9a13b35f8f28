/**
 * The phone's store. Every purchase is a test purchase and says so: nobody pays, and the player chooses how it
 * ends, so that each road of the game can be tried.
 */
import { clock } from '../engine';
import { type NativePart, type StoreProduct, scriptObjects } from '../game/platform/native_bridge';
import { showCard } from './card';
import prices from './store_prices.json';

const currency = 'USD';
const priceOf = (key: string): number => (prices as Readonly<Record<string, number>>)[key] ?? 0.99;

let orders = 0;

export const InAppPurchases: NativePart['InAppPurchases'] = {
  async purchase(productKey) {
    const choice = await showCard({
      title: 'Test purchase',
      text: `${productKey}\n${currency} ${priceOf(productKey).toFixed(2)}\nNobody pays: this store is a stand-in.`,
      buttons: [{ label: 'Buy', primary: true }, { label: 'Let it fail' }, { label: 'Cancel' }],
    });
    const { Payments } = scriptObjects;
    if (choice === 0) {
      orders += 1;
      const order = `test-${clock.now()}-${orders}`;
      Payments?.purchaseJavaSuccessCallback({
        orderId: order,
        token: order,
        productId: productKey,
        test: true,
      });
    } else if (choice === 1) Payments?.purchaseJavaFailedCallback({ error: 'The test purchase failed' });
    else Payments?.purchaseJavaCancelledCallback();
  },

  consume(token) {
    queueMicrotask(() => scriptObjects.Payments?.consumeJavaSuccessCallback({ token }));
  },

  update(productKeys) {
    const products = productKeys.split(',').map(
      (name): StoreProduct => ({
        name,
        currency,
        price_amount_micros: Math.round(priceOf(name) * 1_000_000),
      }),
    );
    queueMicrotask(() => scriptObjects.Payments?.refreshJavaSuccessCallback(products));
  },

  enableDebug() {},

  /** The stand-in brings its own server along, so only a browser that says so is offline. */
  networkReachable: () => typeof navigator === 'undefined' || navigator.onLine !== false,
};
