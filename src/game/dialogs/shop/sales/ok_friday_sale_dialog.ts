/** A network's Friday sale: boosters, or coins with boosters. Buyers take part in its prize draw; a link explains it. */
import { resources } from '../../../assets/resource_manager';
import { Button } from '../../../components/buttons/button';
import { ImageButton } from '../../../components/buttons/image_button';
import { Label } from '../../../components/label';
import type { ResourceKey } from '../../../data/resources/files';
import { positions } from '../../../layout/positions';
import { dialogs } from '../../../platform/registry';
import { openUrl } from '../../../transport/server/links';
import type { Looks } from '../../parts';
import type { Payment } from '../money_dialog';
import { SaleDialog, saleFrame } from './sale_dialog';

const infoUrl = 'https://tidewend.example/friday';
const packs = ['ok_friday_boosters', 'ok_friday_coins_350_boosters'] as const;

const settings = {
  normal: {
    ...saleFrame,
    poster: 'ok_friday_sale_bg',
    shop: { at: positions.saleDialogShopButton, size: Button.sizes.medium, width: 320 },
    shopIcon: 'shop_icon.png',
    textSize: Label.sizes.medium,
  },
  vertical: {
    ...saleFrame,
    poster: 'ok_friday_sale_bg_vertical',
    shop: { at: positions.saleDialogShopButton, size: Button.sizes.big, width: 420 },
    shopIcon: 'vertical_shop_icon.png',
    textSize: Label.sizes.medium_large,
  },
} as const satisfies Looks;

export class OkFridaySaleDialog extends SaleDialog<typeof settings> {
  constructor(isAuto = false) {
    super(settings, packs, isAuto);
  }

  protected override pictures(): readonly ResourceKey[] {
    return [...super.pictures(), 'ok_friday_sale_text'];
  }

  protected override build(): void {
    super.build();
    this.addForPacks((pack) => this.createOffer(pack), positions.blackFridaySaleDialogPackButton);
    this.draw(() => this.createShop(), 'shop');
    const link = new ImageButton(resources.path('ok_friday_sale_text'));
    this.put(link, positions.saleDialogLinkButton).addClickEventListener(() => openUrl(infoUrl));
  }

  private createShop(): Button {
    const { shopIcon, textSize } = this.currentSettings;
    return this.createShopButton(shopIcon, textSize, () =>
      this.closeDialog(() => void dialogs.open('ShopDialog', 'ok_friday_sale_dialog')),
    );
  }

  /** One purchase is enough for the draw. */
  protected override paid(payment: Payment): void {
    this.showFirstPurchaseGift(payment);
    this.closeDialog();
  }
}
