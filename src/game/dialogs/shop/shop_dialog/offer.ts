/** What the shop offers and in which order: packages of coins, and a game without ads for who has never paid. */
import { Integration, platforms } from '../../../platform/integration';
import type { CreditPackage, CreditPackages } from '../../../platform/services/shop';

export interface ShopOffer {
  readonly packages: ReadonlyMap<string, CreditPackage>;
  /** The keys of the packages, place by place. One that isn't among them leaves its place empty. */
  readonly order: readonly string[];
  /** The order that holds as soon as the player has paid, while it is another. */
  readonly laterOrder?: readonly string[];
}

/** The place that a game without ads takes from the packages of coins: the last of the small ones. */
const lastSmall = 3;
/** In coins of the network, whose box for phones sells nothing from there on. */
const limitOnVkMobile = 400;

export function chooseOffer(shop: CreditPackages, hasPaid: boolean): ShopOffer {
  const coins = shop.byType('money');
  const adsOff = hasPaid ? undefined : shop.byType('ads_off')[0];
  const ranked = coins.filter(({ order }) => order).toSorted((a, b) => (a.order ?? 0) - (b.order ?? 0));
  const order = ranked.map(({ key }) => key);
  const isSold = ({ price }: CreditPackage) =>
    !Integration.isPlatform(platforms.vkMobile) || (price !== undefined && price < limitOnVkMobile);
  const offered = [...coins, ...(adsOff ? [adsOff] : [])].filter(isSold);
  const packages = new Map(offered.map((product) => [product.key, product]));
  if (!adsOff) return { packages, order };
  return { packages, order: [adsOff.key, ...order.toSpliced(lastSmall, 1)], laterOrder: order };
}
