/** Asks the phone's store which of the game's products it knows, and offers those at its prices. */
import { events } from '../../../engine';
import { creditPackagesData } from '../../data/credit_packages';
import { GameEvents } from '../../events/game_events';
import { native, type ScriptObjects, type StoreProduct } from '../../platform/native_bridge';
import { services } from '../../platform/services/services';

const micros = 1_000_000;

export function requestProducts(): void {
  native.InAppPurchases.update(creditPackagesData.map(({ key }) => key).join(','));
}

function priceOf({ currency, price_amount_micros }: StoreProduct) {
  const revenue = price_amount_micros / micros;
  return { real_money_price: `${currency} ${revenue}`, currency, revenue };
}

export const productCallbacks = {
  refreshJavaSuccessCallback(products) {
    const known = creditPackagesData.flatMap((row) => {
      const product = products.find(({ name }) => name === row.key);
      return product ? [{ ...row, ...priceOf(product) }] : [];
    });
    services.shop.creditPackages.populate(known);
    events.raise(GameEvents.productRequestSuccess);
  },
  refreshJavaFailedCallback({ error }) {
    services.shop.creditPackages.populate([]);
    services.analytics.logEvent('Payments', 'RefreshFailed', 'error', error);
    events.raise(GameEvents.productRequestFailure, error);
  },
} satisfies Partial<ScriptObjects['Payments']>;
