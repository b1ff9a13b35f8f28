/** New Year: coins with boosters, or with two days of unlimited lives and mallets. */
import { Label, type LabelSize } from '../../../components/label';
import { positions } from '../../../layout/positions';
import { characters, t } from '../../../platform/i18n';
import type { Payment } from '../money_dialog';
import { SeasonalSaleDialog, seasonalLooks, tagRoom } from './seasonal_sale_dialog';

const { medium_large, large, large_giant } = Label.sizes;
const settings = seasonalLooks('new_year_sale_2019_bg');
const packs = ['v2_new_year_coins_1000_boosters', 'v2_new_year_coins_400_lives_boosters'] as const;
/** The width of the plate under the golden heart. */
const heartRoom = 150;

export class NewYearSaleDialog extends SeasonalSaleDialog {
  constructor(isAuto = false) {
    super(settings, packs, isAuto);
  }

  protected override build(): void {
    super.build();
    this.addTitle(t('new_year_sale_dialog.caption'));
    this.addForPacks((pack) => this.createAmount(pack), positions.newYearSaleDialogPackAmount);
    this.addForPacks((pack) => this.createOffer(pack), positions.newYearSaleDialogPackButton);
    this.addText('+', large_giant, positions.newYearSaleDialogPlusSign);
    this.addText(t('new_year_sale_dialog.sale'), medium_large, positions.newYearSaleDialogText, tagRoom);
    const three = `${characters.multiply}3`;
    this.addBoosterLabel(0, t('timer.full_days', { count: 2 }), medium_large, heartRoom);
    this.addBoosterLabel(1, three, large);
    this.addBoosterLabel(2, three, large_giant);
  }

  private addBoosterLabel(index: 0 | 1 | 2, text: string, size: LabelSize, room?: number): void {
    this.addText(text, size, (poster) => positions.newYearSaleDialogBoosterLabel(poster, index), room);
  }

  protected override paid(payment: Payment): void {
    this.counter.showMoney();
    this.afterPurchase(payment);
  }
}
