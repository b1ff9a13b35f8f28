/**
 * The phone's store. From the report of a payment until the player has the goods, a purchase goes through these steps:
 *
 *     stored on the phone -> validated by the server -> consumed in the store -> goods delivered -> removed
 *
 * A purchase interrupted on the way, because there was no connection or the game was closed, continues at the next
 * start or when the game is in the foreground again. Every step can be repeated, and the goods are only delivered
 * while the purchase is stored.
 */
import { log } from '../../../../engine';
import { creditPackagesData } from '../../../data/credit_packages';
import { GameEvents } from '../../../events/game_events';
import { findCurrentPlayer, getCurrentPlayer } from '../../../models/player/current_player';
import { native, type ScriptObjects, type StorePurchase } from '../../../platform/native_bridge';
import { services } from '../../../platform/services/services';
import type { CreditPackageData } from '../../../platform/services/shop';
import { initiateEvent } from '../../../transport/actions/game_events';
import { endpoints } from '../../../transport/server/endpoints';
import { logPayment, refusePayment, rememberPackage } from '../purchase';
import { type PaidPurchase, unfinished } from '../unfinished';
import { OpenBoxes, type PaymentMethod } from './method';

const boxes = new OpenBoxes();

const storeKey = ({ real_key, key }: CreditPackageData): string => real_key || key;

export const store: PaymentMethod = {
  open(purchase) {
    boxes.add(purchase);
    native.InAppPurchases.purchase(storeKey(purchase.product));
  },
};

/** A store also reports earlier purchases again that were never consumed. */
function onPaid(receipt: StorePurchase): void {
  const known = unfinished.find(receipt.token);
  if (unfinished.isFinished(receipt.token)) native.InAppPurchases.consume(receipt.token);
  else if (known) proceed(known, false);
  else take(receipt);
}

/** Usually the player is waiting for it, but the game may have been closed before the payment was reported. */
function take(receipt: StorePurchase): void {
  const { token, productId, orderId } = receipt;
  const purchase = boxes.take(({ product }) => !productId || storeKey(product) === productId);
  purchase?.takeAnswer();
  const products = [...services.shop.creditPackages.packages, ...creditPackagesData];
  const product = purchase?.product ?? products.find((one) => storeKey(one) === productId);
  if (!product) {
    log.error('The store has sold something that the game has not', productId);
    return;
  }
  const payment = { ...(purchase?.payment ?? { package: product.id }), ...(orderId ? { orderId } : {}) };
  const paid = { id: token, playerId: findCurrentPlayer()?.id, product, payment, receipt };
  unfinished.keep(paid);
  proceed(paid, purchase !== undefined);
}

/** `isAwaited`: the player is notified if the server can't be reached */
function proceed(paid: PaidPurchase, isAwaited: boolean): void {
  // The store may respond before the game has started.
  if (!findCurrentPlayer()) return;
  rememberPackage(paid.product);
  if (paid.isValid) native.InAppPurchases.consume(paid.id);
  else check(paid, isAwaited);
}

function check({ id, receipt }: PaidPurchase, isAwaited: boolean): void {
  if (!receipt) return;
  const background = !isAwaited;
  endpoints.validatePayment(receipt, (end) => 'answer' in end && onChecked(id, end.answer), { background });
}

function onChecked(id: string, { result, orderId }: { result: boolean; orderId?: string }): void {
  const paid = unfinished.find(id);
  // It may have been requested twice.
  if (!paid || paid.isValid) return;
  if (!result) {
    unfinished.forget(id);
    refusePayment(paid.product);
    return;
  }
  const payment = { ...paid.payment, ...(orderId ? { orderId } : {}) };
  unfinished.keep({ ...paid, payment, isValid: true });
  native.InAppPurchases.consume(id);
}

const lastPaymentAt = (): number => getCurrentPlayer().lastPaymentAt ?? 0;

/**
 * The store doesn't say which purchase it has consumed, or why it can't: all those stored as valid are due, so the
 * oldest is first.
 */
function handOver(): CreditPackageData | undefined {
  unfinished.list().forEach(settleInterrupted);
  const due = unfinished.list().find(({ isValid }) => isValid);
  if (!due) return undefined;
  unfinished.keep({ ...due, lastPaymentAt: lastPaymentAt() });
  initiateEvent(GameEvents.paymentSuccess, due.payment);
  unfinished.finish(due.id);
  return due.product;
}

/** The game may crash in the middle of `handOver`. If the last payment's time has changed, the player has the goods. */
function settleInterrupted({ lastPaymentAt: before, ...paid }: PaidPurchase): void {
  if (before === undefined) return;
  if (before === lastPaymentAt()) unfinished.keep(paid);
  else unfinished.finish(paid.id);
}

export function resumeOnPhone(isAwaited = false): void {
  for (const paid of unfinished.list()) proceed(paid, isAwaited);
}

export const storeCallbacks = {
  purchaseJavaSuccessCallback: onPaid,
  purchaseJavaCancelledCallback: () => boxes.takeLast()?.cancel(),
  purchaseJavaFailedCallback: ({ error }) => boxes.takeLast()?.fail(error),
  consumeJavaSuccessCallback: () => void handOver(),
  consumeJavaFailedCallback(error) {
    const product = handOver();
    if (product) logPayment(product, 'ConsumeFailed', error);
  },
} satisfies Partial<ScriptObjects['Payments']>;
