/** Black Friday: lots of gold, or less of it with boosters, for half the price. The coins rain into the counter. */
import { type ParticleColor, ParticleLayer } from '../../../assets/particles';
import { Label } from '../../../components/label';
import { PriceInCoins } from '../../../components/prices/price_in_coins';
import { positions } from '../../../layout/positions';
import { t } from '../../../platform/i18n';
import type { CreditPackage } from '../../../platform/services/shop';
import type { Payment } from '../money_dialog';
import { SeasonalSaleDialog, seasonalLooks, tagRoom } from './seasonal_sale_dialog';

const { large, large_giant } = Label.sizes;
const settings = seasonalLooks('black_friday_sale_bg');
const packs = ['v2_black_friday_coins_1500', 'v2_black_friday_coins_500_boosters'] as const;
const coin = { frame: 'money.png', scale: 0.6 } as const;
/** Above the poster. */
const glitterZ = 4;
const yellow: ParticleColor = [255, 255, 51];

export class BlackFridaySaleDialog extends SeasonalSaleDialog {
  /** Only one purchase is animated at a time. */
  private isRaining = false;

  constructor(isAuto = false) {
    super(settings, packs, isAuto);
  }

  protected override build(): void {
    super.build();
    this.addTitle(t('data.sales.black_friday_sale.name'));
    this.addForPacks((pack) => this.createAmount(pack), positions.blackFridaySaleDialogPackAmount);
    this.addForPacks((pack) => this.createOffer(pack), positions.blackFridaySaleDialogPackButton);
    this.addText('+', large_giant, positions.blackFridaySaleDialogPlusSign);
    this.addText(t('black_friday_sale_dialog.sale'), large, positions.blackFridaySaleDialogText, tagRoom);
    this.addText('50%', large_giant, positions.blackFridaySaleDialogPercentage);
    this.addGlitter();
  }

  private addGlitter(): void {
    const layer = this.put(new ParticleLayer(), positions.blackFridaySaleDialogParticle, this);
    layer.z = glitterZ;
    layer.addParticleEffects();
    const glitter = layer.getParticle('coins_glow', { x: 0, y: 0 });
    glitter.setStartColor(yellow);
    glitter.setEndColor(yellow);
    glitter.resetSystem();
  }

  protected override buy(pack: CreditPackage): void {
    if (!this.isRaining) super.buy(pack);
  }

  protected override async paid(payment: Payment): Promise<void> {
    const pack = this.packs.find(({ id }) => id === Number(payment.package));
    const amount = this.poster.childByName(String(payment.package));
    if (amount instanceof PriceInCoins) {
      this.isRaining = true;
      await this.counter.animateMoney(amount.coin, pack?.amount ?? 0, coin);
      this.isRaining = false;
    }
    this.afterPurchase(payment);
  }
}
