/**
 * What the phone's shop sells. These products are requested from the store at startup: those it knows are offered at
 * its prices. The pages of the social networks have their own lists.
 */
import type { CreditPackageData } from '../platform/services/shop';

const all = (count: number) => ({ hammer: count, balloon: count, crossed_arrows: count, crystal: count });
const oneEach = { hammer: 1, balloon: 1, crossed_arrows: 1 };

const coins = { type: 'money', translation_key: 'coins' } as const;
const coinsWithBoosters = { type: 'money', translation_key: 'coins_boosters' } as const;
const coinsWithLives = { translation_key: 'coins_boosters_lives', lives: 1800 } as const;

/** In the order of their ids; `order` is their position in the shop. */
export const creditPackagesData: readonly CreditPackageData[] = [
  { id: 120, key: 'v4_coins_60', ...coins, amount: 60, order: 1 },
  { id: 121, key: 'v4_coins_350', ...coins, amount: 350, order: 2 },
  { id: 122, key: 'v4_coins_1000', ...coins, amount: 1000, order: 3 },
  { id: 123, key: 'v4_coins_3000', ...coins, amount: 3000, order: 4 },
  {
    id: 124,
    key: 'v4_coins_60_boosters',
    ...coinsWithBoosters,
    amount: 60,
    boosters: oneEach,
    discount: 20,
    tag: 'tourist_pack',
    order: 6,
  },
  {
    id: 125,
    key: 'v4_coins_130_boosters',
    ...coinsWithBoosters,
    amount: 130,
    boosters: oneEach,
    discount: 20,
    tag: 'safe_travel',
    order: 7,
  },
  {
    id: 126,
    key: 'v4_coins_300_boosters_lives',
    type: 'money',
    ...coinsWithLives,
    amount: 300,
    boosters: { crystal: 3 },
    discount: 20,
    tag: 'super_set',
    order: 8,
  },
  {
    id: 127,
    key: 'v4_coins_700_boosters',
    ...coinsWithBoosters,
    amount: 700,
    boosters: all(3),
    discount: 20,
    tag: 'travel_kit',
    order: 5,
  },
  {
    id: 128,
    key: 'v4_coins_6000_boosters',
    ...coinsWithBoosters,
    amount: 6000,
    boosters: all(3),
    discount: 50,
    tag: 'mega_set',
    order: 9,
  },
  {
    id: 129,
    key: 'v4_coins_11500_boosters',
    ...coinsWithBoosters,
    amount: 11_500,
    boosters: all(20),
    discount: 60,
    tag: 'all_inclusive',
    order: 10,
  },
  {
    id: 130,
    key: 'v4_newbie_pack',
    type: 'newbie_pack',
    ...coinsWithLives,
    amount: 120,
    boosters: all(1),
    discount: 70,
  },
  { id: 131, key: 'v4_piggy_bank', type: 'piggy_bank', translation_key: 'piggy_bank' },
  { id: 132, key: 'v4_unlimited_lives', type: 'lives', translation_key: 'lives', lives: 43_200 },
  { id: 133, key: 'v4_ads_off', type: 'ads_off', translation_key: 'ads_off' },
];
