/** What a package would cost without its discount, rounded up to a typical shop price. */
import { Integration } from '../../../platform/integration';
import type { CreditPackageData } from '../../../platform/services/shop';

/** Both prices in the smallest unit that the new one needs. */
interface Rule {
  /** The lowest old price it applies to. */
  readonly from: number;
  isFor(price: number): boolean;
  round(old: number): number;
}

const up = (value: number, step: number) => Math.ceil(value / step) * step;

/** A round price stays round. */
const roundBy = (from: number, step: number): Rule => ({
  from,
  isFor: (price) => price % step === 0,
  round: (old) => up(old, step),
});

/** The first match is used. */
const rules: readonly Rule[] = [
  roundBy(100_000, 10_000),
  roundBy(50_000, 5000),
  roundBy(15_000, 1000),
  roundBy(5000, 500),
  roundBy(1000, 100),
  roundBy(500, 50),
  { from: 500, isFor: (price) => price % 50 === 49, round: (old) => up(old, 50) - 1 },
  { from: 20, isFor: (price) => price % 10 === 9, round: (old) => up(old - 9, 10) + 9 },
  roundBy(50, 10),
  roundBy(15, 5),
];

/** `price` and the result are in units on a phone and in hundredths on the web. `percent` is the discount. */
export function prettifyDiscount(price: number, percent: number): number {
  const { isNative } = Integration;
  const hundredths = isNative ? Math.round(price * 100) : price;
  const unit = hundredths % 100 === 0 ? 100 : 1;
  const shown = hundredths / unit;
  const old = Math.round((shown * 100) / (100 - percent));
  const rule = rules.find(({ from, isFor }) => old >= from && isFor(shown));
  const pretty = (rule?.round(old) ?? old) * unit;
  return isNative ? pretty / 100 : pretty;
}

/** In the format of the price widget. */
export function oldPriceOf(product: CreditPackageData): string | number {
  const { discount = 0, revenue = 0, currency = '', real_money_price } = product;
  if (!Integration.isNative) return prettifyDiscount(Number(real_money_price), discount);
  return `${currency} ${prettifyDiscount(revenue, discount)}`;
}
