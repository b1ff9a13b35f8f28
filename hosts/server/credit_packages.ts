/** What the stand-in networks sell. */
import type { CreditPackageData } from '../../src/game/platform/services/shop';

const all = (count: number) => ({ hammer: count, balloon: count, crossed_arrows: count, crystal: count });

/** `price`: the network's coins */
const products: readonly CreditPackageData[] = [
  { id: 1, key: 'coins_60', type: 'money', translation_key: 'coins', amount: 60, price: 7, order: 1 },
  { id: 2, key: 'coins_350', type: 'money', translation_key: 'coins', amount: 350, price: 35, order: 2 },
  { id: 3, key: 'coins_1000', type: 'money', translation_key: 'coins', amount: 1000, price: 70, order: 3 },
  {
    id: 4,
    key: 'coins_700_boosters',
    type: 'money',
    translation_key: 'coins_boosters',
    amount: 700,
    boosters: all(3),
    discount: 20,
    tag: 'travel_kit',
    price: 90,
    order: 4,
  },
  {
    id: 5,
    key: 'newbie_pack',
    type: 'newbie_pack',
    translation_key: 'coins_boosters_lives',
    amount: 120,
    boosters: all(1),
    lives: 1800,
    discount: 70,
    price: 15,
  },
  { id: 6, key: 'piggy_bank', type: 'piggy_bank', translation_key: 'piggy_bank', price: 20 },
  {
    id: 7,
    key: 'unlimited_lives',
    type: 'lives',
    translation_key: 'lives',
    lives: 43_200,
    price: 15,
  },
];

/** As the host page hands them to the shop. */
export const creditPackages = products.map((product) => ({
  ...product,
  real_money_price: (product.price ?? 0) * 100,
}));
