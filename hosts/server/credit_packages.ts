/** What the stand-in networks sell: the game's own packages and those of the sales, priced in the page's currency. */
import { creditPackagesData } from '../../src/game/data/credit_packages';
import type { CreditPackageData } from '../../src/game/platform/services/shop';
import dollars from '../../src/native/store_prices.json';

const all = (count: number) => ({ hammer: count, balloon: count, crossed_arrows: count, crystal: count });
const day = 86_400;

/** In dollars. */
type Priced = CreditPackageData & { readonly cost: number };

/** There are no ads to turn off. */
const always: readonly Priced[] = creditPackagesData
  .filter(({ type }) => type !== 'ads_off')
  .map((product) => ({ ...product, cost: dollars[product.key as keyof typeof dollars] }));

const onSale = (
  sale: string,
  products: readonly Pick<Priced, 'id' | 'key' | 'amount' | 'boosters' | 'lives' | 'cost'>[],
): Priced[] =>
  products.map((product) => ({ ...product, sale, type: 'money', translation_key: 'coins_boosters' }));

const ofSales: readonly Priced[] = [
  ...onSale('black_friday_sale', [
    { id: 201, key: 'v2_black_friday_coins_1500', amount: 1500, cost: 9.99 },
    { id: 202, key: 'v2_black_friday_coins_500_boosters', amount: 500, boosters: all(3), cost: 4.99 },
  ]),
  ...onSale('new_year_sale_2019', [
    { id: 203, key: 'v2_new_year_coins_1000_boosters', amount: 1000, boosters: all(3), cost: 9.99 },
    {
      id: 204,
      key: 'v2_new_year_coins_400_lives_boosters',
      amount: 400,
      boosters: { hammer: 3 },
      lives: 2 * day,
      cost: 4.99,
    },
  ]),
  ...onSale('ok_friday_sale', [
    { id: 205, key: 'ok_friday_boosters', boosters: all(3), cost: 2.99 },
    { id: 206, key: 'ok_friday_coins_350_boosters', amount: 350, boosters: all(1), cost: 3.99 },
  ]),
  ...onSale('vk_friday_sale', [
    { id: 207, key: 'vk_friday_coins_1500', amount: 1500, cost: 9.99 },
    { id: 208, key: 'vk_friday_coins_500_boosters', amount: 500, boosters: all(1), cost: 4.99 },
  ]),
];

/** A dollar buys seven of the networks' own coins. */
const rate = 7;

/** As the host page passes them to the shop. */
export const creditPackagesIn = (currency?: string): readonly CreditPackageData[] =>
  [...always, ...ofSales].map(({ cost, ...product }) => {
    const price = Math.round(cost * rate);
    return { ...product, price, real_money_price: Math.round(currency === 'USD' ? cost * 100 : price * 100) };
  });
