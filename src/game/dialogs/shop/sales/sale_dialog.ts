/**
 * The base of the dialogs of one sale each: two packages on a poster. It opens only while the sale runs, both packages are
 * on offer and the player hasn't bought all that a sale allows; otherwise the next queued dialog comes in its place.
 */
import { type Node, type Point, Sprite } from '../../../../engine';
import { Button } from '../../../components/buttons/button';
import { Label, type LabelSize } from '../../../components/label';
import { positions, type Sized } from '../../../layout/positions';
import { t } from '../../../platform/i18n';
import { services } from '../../../platform/services/services';
import type { CreditPackage } from '../../../platform/services/shop';
import type { Looks } from '../../parts';
import type { Payment } from '../money_dialog';
import { PosterDialog, type PosterLook } from '../poster_dialog';

/** Where poster and cross of every sale are. */
export const saleFrame = {
  place: positions.saleDialog,
  close: positions.saleDialogCloseButton,
} as const;

const buyButtonWidth = 270;
const shopIconScale = 0.85;

/** An accessor of `positions`. */
type PackPlace = (poster: Sized, index: 0 | 1) => Point;

export abstract class SaleDialog<Settings extends Looks<PosterLook>> extends PosterDialog<Settings> {
  protected readonly packs: readonly CreditPackage[];

  /** `keys`: of the packages, in the order of their places. `isAuto`: the map has opened it, not the player. */
  constructor(settings: Settings, keys: readonly [string, string], isAuto: boolean) {
    super({ settings });
    const { creditPackages, sales } = services.shop;
    this.packs = keys.flatMap((key) => creditPackages.findByKey(key) ?? []);
    if (!this.player.salePurchasesAvailable() || this.packs.length < keys.length) {
      this.runNextDialog();
      return;
    }
    services.analytics.logScreen(`/sale/${sales.current()?.key}/open/${isAuto ? 'auto' : 'manual'}`);
    void this.open();
  }

  protected override build(): void {
    this.hideMenus();
  }

  /** Puts something of each package on the poster. */
  protected addForPacks(create: (pack: CreditPackage) => Node, place: PackPlace): void {
    for (const index of [0, 1] as const) {
      const pack = this.packs[index];
      if (pack) this.put(create(pack), (poster) => place.call(positions, poster, index));
    }
  }

  /** Counted from its lower edge, so that a higher one stays on its board. */
  protected createOffer(pack: CreditPackage): Button {
    return this.createBuyButton(pack, Label.sizes.medium_large).setWidth(buyButtonWidth).setAnchor(0.5, 0);
  }

  protected createShopButton(icon: string, fontSize: LabelSize, open: () => void): Button {
    const stall = new Sprite(icon);
    stall.scale = shopIconScale;
    return new Button()
      .setColor(Button.colors.blue)
      .setComplexLabel([stall, new Label(t('common.shop'), fontSize)])
      .addClickEventListener(open);
  }

  /** Stays while the sale has something left for the player. */
  protected afterPurchase(payment: Payment): void {
    if (this.player.salePurchasesAvailable()) this.showFirstPurchaseGift(payment);
    else this.leaveAfter(payment);
  }
}
