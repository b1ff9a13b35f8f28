/**
 * The base of the sale dialogs: two packages on a poster. It only opens while the sale is running, both packages are
 * on offer and the player hasn't bought everything the sale allows; otherwise the next queued dialog opens instead.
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

/** Where every sale's poster and cross are. */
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

  /** `keys`: of the packages, in order of position. `isAuto`: opened by the map, not by the player. */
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

  /** Adds a node for each package to the poster. */
  protected addForPacks(create: (pack: CreditPackage) => Node, place: PackPlace): void {
    for (const index of [0, 1] as const) {
      const pack = this.packs[index];
      if (pack) this.put(create(pack), (poster) => place.call(positions, poster, index));
    }
  }

  /** Positioned by its lower edge, so that a taller one stays on its board. */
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

  /** Stays open while the sale has something left for the player. */
  protected afterPurchase(payment: Payment): void {
    if (this.player.salePurchasesAvailable()) this.showFirstPurchaseGift(payment);
    else this.leaveAfter(payment);
  }
}
