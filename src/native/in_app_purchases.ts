/**
 * The phone's store. Every purchase is a test purchase and says so. Like a real store, it keeps purchases until the
 * game has consumed them, and reports them again whenever its products are requested.
 */
import { clock, storage } from '../engine';
import {
  type NativePart,
  type StoreProduct,
  type StorePurchase,
  scriptObjects,
} from '../game/platform/native_bridge';
import prices from './store_prices.json';
import { askForPayment } from './test_box';

const currency = 'USD';
const priceOf = (key: string): number => (prices as Readonly<Record<string, number>>)[key] ?? 0.99;

/** The stand-in includes its own server, so it is only offline if the browser says so. */
export const isOnline = (): boolean => typeof navigator === 'undefined' || navigator.onLine !== false;
const offline = { error: 'Network Unreachable' };

const ordersKey = 'native_store_orders';
const readOrders = () => JSON.parse(storage.get(ordersKey) ?? '[]') as readonly StorePurchase[];
const keepOrders = (orders: readonly StorePurchase[]) => void storage.set(ordersKey, JSON.stringify(orders));

const report = (order: StorePurchase) => scriptObjects.Payments?.purchaseJavaSuccessCallback(order);

export const InAppPurchases: NativePart['InAppPurchases'] = {
  async purchase(productId) {
    if (!isOnline()) {
      queueMicrotask(() => scriptObjects.Payments?.purchaseJavaFailedCallback(offline));
      return;
    }
    const price = `${currency} ${priceOf(productId).toFixed(2)}`;
    const end = await askForPayment(`${productId}\n${price}`, ['failed', 'refused', 'late', 'silent']);
    const { Payments } = scriptObjects;
    if (end === 'cancelled') Payments?.purchaseJavaCancelledCallback();
    else if (end === 'failed') Payments?.purchaseJavaFailedCallback({ error: 'The test purchase failed' });
    else {
      const token = `test-${clock.now()}`;
      const order = { orderId: token, token, productId, test: true, isRefused: end === 'refused' };
      // A refused payment is refunded.
      if (end !== 'refused') keepOrders([...readOrders(), order]);
      if (end !== 'silent') report(order);
    }
  },

  consume(token) {
    const orders = readOrders();
    const left = orders.filter((order) => order.token !== token);
    keepOrders(left);
    queueMicrotask(() => {
      if (left.length < orders.length) scriptObjects.Payments?.consumeJavaSuccessCallback({ token });
      else scriptObjects.Payments?.consumeJavaFailedCallback('The purchase was used up before');
    });
  },

  update(productKeys) {
    const products = productKeys.split(',').map(
      (name): StoreProduct => ({
        name,
        currency,
        price_amount_micros: Math.round(priceOf(name) * 1_000_000),
      }),
    );
    queueMicrotask(() => {
      if (!isOnline()) {
        scriptObjects.Payments?.refreshJavaFailedCallback(offline);
        return;
      }
      scriptObjects.Payments?.refreshJavaSuccessCallback(products);
      for (const order of readOrders()) report(order);
    });
  },

  enableDebug() {},

  networkReachable: isOnline,
};
