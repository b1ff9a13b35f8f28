/**
 * What can be bought for real money, and the campaigns that temporarily change the offers. A host page provides the
 * lists at startup; on a phone the store says which products it knows, and the server's time response includes the
 * sale.
 */
import type { RewardBundle } from '../../models/player/reward';

/** A product as listed by the host page or the phone's table. */
export interface CreditPackageData {
  readonly id: number;
  /** On a phone also the product's name in the store. */
  readonly key: string;
  readonly type: 'money' | 'newbie_pack' | 'piggy_bank' | 'lives' | 'ads_off';
  /** The label on the offer, as `shop.tags` has them. */
  readonly tag?: string;
  /** percent */
  readonly discount?: number;
  /** The host network's own coins. */
  readonly price?: number;
  /** coins */
  readonly amount?: number;
  /** As shown on the buy button: on a phone "USD 0.99", on the web hundredths of the page's currency. */
  readonly real_money_price?: string | number;
  readonly boosters?: Readonly<Record<string, number>>;
  readonly startup_boosters?: Readonly<Record<string, number>>;
  /** The key of the sale it belongs to. */
  readonly sale?: string;
  /** The store's product to buy instead of `key`. */
  readonly real_key?: string;
  /** s of unlimited lives */
  readonly lives?: number;
  /** ISO code; phones only */
  readonly currency?: string;
  /** The price as a number, in currency units; phones only. */
  readonly revenue?: number;
  /** The product's name among the texts of `data.credit_packages`. */
  readonly translation_key?: string;
  /** Its position in the shop, ascending; products without one aren't listed. */
  readonly order?: number;
}

export interface CreditPackage extends CreditPackageData {
  /** What the buyer gets. */
  reward(): RewardBundle;
  /** Whether it gives coins and nothing else. */
  hasOnlyMoney(): boolean;
}

export interface CreditPackages {
  /** Every known package, including those of other sales: a payment may arrive after its sale has ended. */
  readonly packages: readonly CreditPackage[];
  /** Replaces all packages known so far. */
  populate(packages: readonly CreditPackageData[]): void;
  /** Those of the current sale, possibly none; undefined without a sale. */
  salePackages(): readonly CreditPackage[] | undefined;
  /** Those on offer: the current sale's first, then those without a sale. */
  all(): readonly CreditPackage[];
  /** Those on offer of one type, in the order of `all`. */
  byType(type: CreditPackage['type']): readonly CreditPackage[];
  /** The one on offer with this key. */
  findByKey(key: string): CreditPackage | undefined;
  findById(id: number): CreditPackage | undefined;
}

/** A campaign as provided by the host page or the server's time response. */
export interface SaleData {
  readonly key: string;
  /** ms from now */
  readonly time_left?: number;
}

export interface PromotionData extends SaleData {
  /** Its own texts and address. */
  readonly args?: Readonly<Record<string, string>>;
}

/** A campaign ends by the device clock. */
type Campaign<Data> = Data & {
  /** ms; below zero once it is over */
  timeLeft(): number;
  isActive(): boolean;
  /** Empty for a campaign without a text. */
  name(): string;
  description(): string;
};
/** Has its own packages. */
export type Sale = Campaign<SaleData>;

export interface Campaigns<Data> {
  /** Replaces all campaigns known so far. One without data never runs. */
  populate(campaigns: readonly (Data | undefined)[]): void;
  /** The first of the list while it is running; the others are ignored. */
  current(): Campaign<Data> | undefined;
  /** Whether the one with this key is running now. */
  check(key: string): boolean;
}

export interface ShopService {
  creditPackages: CreditPackages;
  sales: Campaigns<SaleData>;
  promotions: Campaigns<PromotionData>;
}

/** Sells nothing. */
export const emptyShop = (): ShopService => ({
  creditPackages: {
    packages: [],
    populate() {},
    salePackages: () => undefined,
    all: () => [],
    byType: () => [],
    findByKey: () => undefined,
    findById: () => undefined,
  },
  sales: { populate() {}, current: () => undefined, check: () => false },
  promotions: { populate() {}, current: () => undefined, check: () => false },
});
