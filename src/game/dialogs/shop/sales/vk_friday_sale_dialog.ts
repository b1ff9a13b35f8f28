/** A network's Friday sale: lots of gold, or coins with boosters. Buyers take part in the network's prize draw. */
import { Button } from '../../../components/buttons/button';
import { ComponentHelper } from '../../../components/component_helper';
import { Label } from '../../../components/label';
import { from } from '../../../layout/places';
import type { RelayoutOptions } from '../../../layout/relayout';
import { services } from '../../../platform/services/services';
import { DialogManager } from '../../dialog_manager';
import type { Looks } from '../../parts';
import type { Payment } from '../money_dialog';
import { SaleDialog, saleFrame } from './sale_dialog';

const { medium, medium_large } = Label.sizes;
const packs = ['vk_friday_coins_1500', 'vk_friday_coins_500_boosters'] as const;

const settings = {
  normal: {
    ...saleFrame,
    poster: 'vk_friday_sale_bg',
    text: { at: from.top(0, -132), fontSize: medium },
    textString: 'Соверши покупку и участвуй в\nрозыгрыше 300 000 голосов от ВК!',
    first: { at: from.bottom(340, 548), size: Button.sizes.medium },
    second: { at: from.bottom(340, 318), size: Button.sizes.medium },
    timer: from.bottom(0, 222),
    shop: { at: from.bottom(0, 116), size: Button.sizes.medium, width: 420 },
    shopIcon: 'shop_icon.png',
  },
  vertical: {
    ...saleFrame,
    poster: 'vk_friday_sale_bg_vertical',
    text: { at: from.top(0, -190), fontSize: medium_large },
    textString: 'Соверши покупку и\nучаствуй в розыгрыше\n300 000 голосов от ВК!',
    first: { at: from.bottom(210, 800), size: Button.sizes.big },
    second: { at: from.bottom(210, 388), size: Button.sizes.big },
    timer: from.bottom(0, 300),
    shop: { at: from.bottom(0, 160), size: Button.sizes.big, width: 420 },
    shopIcon: 'vertical_shop_icon.png',
  },
} as const satisfies Looks;

export class VkFridaySaleDialog extends SaleDialog<typeof settings> {
  private readonly text = new Label('');

  constructor(isAuto = false) {
    super(settings, packs, isAuto);
  }

  protected override build(): void {
    super.build();
    this.put(this.text, 'text');
    for (const [index, name] of (['first', 'second'] as const).entries()) {
      const pack = this.packs[index];
      if (pack) this.put(this.createOffer(pack), name);
    }
    this.draw(() => this.createShop(), 'shop');
    ComponentHelper.addTimer({
      component: this,
      label: this.put(new Label('', medium_large), 'timer'),
      getDurationCallback: () => services.shop.sales.current()?.timeLeft(),
      removeCallback: () => this.closeDialog(),
    });
  }

  private createShop(): Button {
    const { shopIcon } = this.currentSettings;
    return this.createShopButton(shopIcon, medium_large, () =>
      this.closeDialog(() => {
        DialogManager.addToQueue('ShopDialog', { args: 'vk_friday_sale_dialog', begin: true });
        this.runNextDialog();
      }),
    );
  }

  override updateView(options?: RelayoutOptions): void {
    this.text.setString(this.currentSettings.textString);
    super.updateView(options);
  }

  protected override paid(payment: Payment): void {
    this.showFirstPurchaseGift(payment);
    if (!this.player.salePurchasesAvailable()) this.closeDialog();
  }
}
