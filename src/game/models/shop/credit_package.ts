/** A product bought with real money, and what the buyer gets. */
import type { CreditPackage, CreditPackageData } from '../../platform/services/shop';
import { Player } from '../player/player';
import type { RewardBundle } from '../player/reward';

/** Product lists come from outside: any other fields are ignored. */
const fields = [
  'id',
  'key',
  'type',
  'tag',
  'discount',
  'price',
  'amount',
  'real_money_price',
  'boosters',
  'startup_boosters',
  'sale',
  'real_key',
  'lives',
  'currency',
  'revenue',
  'translation_key',
  'order',
] as const satisfies readonly (keyof CreditPackageData)[];

/** ms; a package can define its own duration */
function unlimitedLives({ type, sale, lives }: CreditPackageData): number | undefined {
  if (lives) return lives * 1000;
  if (type !== 'lives') return undefined;
  return Player.unlimitedLivesDuration * (sale === 'double_purchase' ? 2 : 1);
}

function rewardOf(product: CreditPackageData): RewardBundle {
  const duration = unlimitedLives(product);
  const { amount, boosters, startup_boosters } = product;
  return {
    ...(amount ? { money: amount } : {}),
    ...(duration ? { unlimitedLives: duration } : {}),
    ...(boosters ? { boosterPack: Object.entries(boosters) } : {}),
    ...(startup_boosters ? { startupBoosterPack: Object.entries(startup_boosters) } : {}),
  };
}

export function creditPackage(data: CreditPackageData): CreditPackage {
  // Servers write `null` for missing values.
  const known = fields.filter((field) => (data[field] ?? undefined) !== undefined);
  const product = Object.fromEntries(
    known.map((field) => [field, data[field]]),
  ) as unknown as CreditPackageData;
  const { type, amount, lives, boosters, startup_boosters } = product;
  return {
    ...product,
    reward: () => rewardOf(product),
    hasOnlyMoney: () => Boolean(amount) && !lives && !boosters && !startup_boosters && type !== 'lives',
  };
}
