/** What is currently on offer. The lists come from the host page, the phone's store and the server's time response. */
import { clock } from '../../../engine';
import { findText } from '../../platform/i18n';
import type {
  Campaigns,
  CreditPackage,
  CreditPackageData,
  CreditPackages,
  PromotionData,
  SaleData,
  ShopService,
} from '../../platform/services/shop';
import { creditPackage } from './credit_package';

/**
 * Holds every known package and decides at each call which are on offer, so a sale that starts or
 * ends needs no update here.
 */
class PackagesOnOffer implements CreditPackages {
  packages: readonly CreditPackage[] = [];

  constructor(private readonly sales: Campaigns<SaleData>) {}

  populate(packages: readonly CreditPackageData[]): void {
    this.packages = packages.map(creditPackage);
  }

  /**
   * Undefined means that no sale is running; an empty list means that the running sale has no
   * packages.
   */
  salePackages(): readonly CreditPackage[] | undefined {
    const running = this.sales.current();
    return running && this.packages.filter(({ sale }) => sale === running.key);
  }

  /**
   * Packages of the running sale come first, then those without a sale. Packages of any other sale
   * are left out, and so the lookups below don't find them either.
   */
  all(): readonly CreditPackage[] {
    return [...(this.salePackages() ?? []), ...this.packages.filter(({ sale }) => !sale)];
  }

  byType(type: CreditPackage['type']): readonly CreditPackage[] {
    return this.all().filter((product) => product.type === type);
  }

  findByKey(key: string): CreditPackage | undefined {
    return this.all().find((product) => product.key === key);
  }

  findById(id: number): CreditPackage | undefined {
    return this.all().find((product) => product.id === id);
  }
}

/**
 * Only the first entry of a populated list is kept; populating again replaces it, or clears it if
 * the list is empty.
 */
function campaigns<Data extends SaleData>(): Campaigns<Data> {
  let first: ReturnType<Campaigns<Data>['current']>;
  const current = () => (first?.isActive() ? first : undefined);
  return {
    populate([data]) {
      // The remaining time becomes a fixed end on the device clock; a missing time ends the
      // campaign at once.
      const expireAt = clock.now() + (data?.time_left ?? 0);
      const timeLeft = () => expireAt - clock.now();
      const text = (kind: string) => findText(`data.sales.${data?.key}.${kind}`) ?? '';
      first = data && {
        ...data,
        timeLeft,
        isActive: () => timeLeft() > 0,
        name: () => text('name'),
        description: () => text('description'),
      };
    },
    current,
    // Uses the closure instead of `this`, so it can be passed around as a plain function.
    check: (key) => current()?.key === key,
  };
}

export function openShop(): ShopService {
  const sales = campaigns<SaleData>();
  // The packages hold the same sales object that callers populate.
  return { creditPackages: new PackagesOnOffer(sales), sales, promotions: campaigns<PromotionData>() };
}
