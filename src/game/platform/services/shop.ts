/**
 * What real money buys, and the campaigns that change the offers for a while. A host page hands the lists over at
 * start; on a phone the store says which products it knows, and the server's time brings the sale.
 */
import type { RewardBundle } from '../../models/player/reward';

/** A product as the host page or the phone's table lists it. */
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
  /** As the buy button shows it: on a phone "USD 0.99", on the web hundredths of the page's currency. */
  readonly real_money_price?: string | number;
  readonly boosters?: Readonly<Record<string, number>>;
  readonly startup_boosters?: Readonly<Record<string, number>>;
  /** The key of the sale that it belongs to. */
  readonly sale?: string;
  /** The store's product to buy in place of `key`. */
  readonly real_key?: string;
  /** s of unlimited lives */
  readonly lives?: number;
  /** ISO code; phones only */
  readonly currency?: string;
  /** The price as a number, in currency units; phones only. */
  readonly revenue?: number;
  /** The product's name among the texts of `data.credit_packages`. */
  readonly translation_key?: string;
  /** Its place in the shop, ascending; the shop leaves out what has none. */
  readonly order?: number;
}

export interface CreditPackage extends CreditPackageData {
  /** What the buyer gets. */
  reward(): RewardBundle;
  /** Whether it brings coins and nothing else. */
  hasOnlyMoney(): boolean;
}

export interface CreditPackages {
  /** Every package known, those of other sales included: a payment may arrive after its sale has ended. */
  readonly packages: readonly CreditPackage[];
  /** Takes the place of all packages known so far. */
  populate(packages: readonly CreditPackageData[]): void;
  /** Those of the running sale, perhaps none; no list without a sale. */
  salePackages(): readonly CreditPackage[] | undefined;
  /** Those on offer: the running sale's first, then those of no sale. */
  all(): readonly CreditPackage[];
  /** Those on offer of one type, in the order of `all`. */
  byType(type: CreditPackage['type']): readonly CreditPackage[];
  /** The one on offer with this key. */
  findByKey(key: string): CreditPackage | undefined;
  findById(id: number): CreditPackage | undefined;
}

/** A campaign as the host page or the server's time brings it. */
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
  /** Empty for a campaign that the texts don't know. */
  name(): string;
  description(): string;
};
/** Brings packages of its own. */
export type Sale = Campaign<SaleData>;
/** Changes only which screens and ribbons are shown. */
export type Promotion = Campaign<PromotionData>;

export interface Campaigns<Data> {
  /** Takes the place of all campaigns known so far. One without data never runs. */
  populate(campaigns: readonly (Data | undefined)[]): void;
  /** The first of the list while it runs; the others never count. */
  current(): Campaign<Data> | undefined;
  /** Whether the one with this key runs now. */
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
