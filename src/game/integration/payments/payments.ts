/**
 * Every purchase with real money works like this, on every platform: the purchase is announced, the platform's own
 * payment box opens, and its response becomes one of the events that the shop screens wait for. The player has the
 * goods before "payment_success" is raised.
 */
import { events, log } from '../../../engine';
import { Config } from '../../config/config';
import { GameEvents } from '../../events/game_events';
import { getCurrentPlayer } from '../../models/player/current_player';
import { Integration, platforms } from '../../platform/integration';
import { native, scriptObjects } from '../../platform/native_bridge';
import type { PaymentsService } from '../../platform/services/payments';
import { services } from '../../platform/services/services';
import type { CreditPackage } from '../../platform/services/shop';
import type { ActionData } from '../../transport/actions';
import { initiateEvent } from '../../transport/game_events';
import { openBox } from '../open_box';
import { productCallbacks, requestProducts } from './products';
import { logPayment, Purchase, packageOf, tellCancelled } from './purchase';
import { exe } from './roads/exe';
import { facebook } from './roads/facebook';
import { ok } from './roads/ok';
import { okMobile } from './roads/ok_mobile';
import { resumeInPage } from './roads/page';
import type { Road } from './roads/road';
import { resumeOnPhone, store, storeCallbacks } from './roads/store';
import { vk, vkMobile } from './roads/vk';
import { unfinished } from './unfinished';

const roads = new Map<string | undefined, Road>([
  [platforms.native, store],
  [platforms.vk, vk],
  [platforms.vkMobile, vkMobile],
  [platforms.ok, ok],
  [platforms.okMobile, okMobile],
  [platforms.facebook, facebook],
  [platforms.exe, exe],
]);

const ownRoad = (): Road | undefined => roads.get(Integration.platform);

/** Its store doesn't allow other payment methods. */
const isIOS = (): boolean =>
  typeof navigator !== 'undefined' && /^(iPad|iPhone|iPod)( Simulator)?$/.test(navigator.platform);

/** These can only be owned once: a second payment would get the player nothing. */
const single: readonly CreditPackage['type'][] = ['piggy_bank', 'ads_off'];
let lastSingle: Purchase | undefined;

/** The last one may already be paid for, with the response still on its way. */
const isBeingBought = ({ id }: CreditPackage): boolean =>
  (lastSingle?.product.id === id && !lastSingle.isAnswered) ||
  unfinished.list().some(({ product }) => product.id === id);

function pay(purchase: Purchase): void {
  openBox(
    () => {
      const road = ownRoad();
      if (road) road.open(purchase);
      else {
        log.info('payment dialog');
        purchase.cancel();
      }
    },
    () => purchase.fail(),
  );
}

/** Handles a success before any screen does, so that they see the updated number of purchases in the sale. */
function onSuccess({ package: id, firstPurchaseGiftGained }: ActionData<'payment_success'>): void {
  const product = packageOf(Number(id));
  if (product) logPayment(product, 'Complete');
  if (product?.sale && services.shop.sales.current()) getCurrentPlayer().incrementSalePurchases();
  if (firstPurchaseGiftGained) events.raise(GameEvents.firstPaymentMoneySuccess);
}

export const payments: PaymentsService = {
  init() {
    events.offAll(payments);
    events.on(GameEvents.paymentSuccess, onSuccess, payments);
    if (Integration.isNative) {
      scriptObjects.Payments = { ...storeCallbacks, ...productCallbacks };
      if (Config.debug) native.InAppPurchases.enableDebug();
    }
    payments.refresh();
    ownRoad()?.listen?.();
  },

  purchase(packageId, context = {}) {
    const payment = { package: packageId, ...context };
    initiateEvent(GameEvents.initiatePayment, payment, undefined, { background: true });
    const product = services.shop.creditPackages.findById(packageId);
    const isSingle = product && single.includes(product.type);
    if (!product || (isSingle && isBeingBought(product))) {
      tellCancelled();
      return;
    }
    const purchase = new Purchase(product, payment);
    if (isSingle) lastSingle = purchase;
    logPayment(product, 'Initiate');
    if (Integration.isPlatform(platforms.vkMobile) && isIOS()) purchase.fail();
    else pay(purchase);
  },

  refresh() {
    if (Integration.isNative) requestProducts();
  },

  packageOf,

  async resume() {
    ownRoad()?.recall?.();
    if (Integration.isNative) resumeOnPhone();
    else await resumeInPage();
  },
};
