/** The base of seasonal sales: a title between two stars, and coins as the main item, which are counted up. */
import { Node, Sprite } from '../../../../engine';
import { Label, type LabelSize } from '../../../components/label';
import { CoinCounter } from '../../../components/offers/coin_counter';
import { PriceInCoins } from '../../../components/prices/price_in_coins';
import type { Place } from '../../../layout/places';
import { positions } from '../../../layout/positions';
import type { RelayoutOptions } from '../../../layout/relayout';
import type { CreditPackage } from '../../../platform/services/shop';
import { SaleDialog, saleFrame } from './sale_dialog';

const starScale = 0.7;
const starTurn = 10;
/** The maximum width of the text on the tag. */
export const tagRoom = 185;

/** `poster`: the key of its landscape picture. */
export const seasonalLooks = (poster: 'black_friday_sale_bg' | 'new_year_sale_2019_bg') => ({
  normal: { ...saleFrame, poster, title: { at: [0, 0], room: 560 } } as const,
  vertical: { ...saleFrame, poster: `${poster}_vertical`, title: { at: [0, 0], room: 500 } } as const,
});

export abstract class SeasonalSaleDialog extends SaleDialog<ReturnType<typeof seasonalLooks>> {
  protected readonly counter = new CoinCounter(() => !this.isClosed);

  protected override build(): void {
    super.build();
    this.put(this.counter, positions.saleDialogMoneyBg, this);
  }

  protected addTitle(text: string): void {
    const caption = this.put(new Node(), positions.saleDialogCaption);
    const title = this.put(new Label(text, Label.sizes.large), 'title', caption);
    const starPlace = (side: -1 | 1) => () => {
      const { width, height } = title.boundingBox();
      const beside = positions.saleDialogStar({ x: 0, y: 0, width, height }, side);
      const outermost = positions.saleDialogStarFixed(side);
      return Math.abs(beside.x) < Math.abs(outermost.x) ? beside : outermost;
    };
    for (const side of [-1, 1] as const) {
      const star = this.put(new Sprite('level_star.png'), starPlace(side), caption);
      star.scale = starScale;
      star.rotation = side * starTurn;
    }
  }

  protected addText(text: string, size: LabelSize, at: Place, room?: number): void {
    this.put(new Label(text, size), { at, room });
  }

  /** Named after the id of its package. */
  protected createAmount({ id, amount = 0 }: CreditPackage): PriceInCoins {
    const coins = new PriceInCoins(amount, { fontSize: Label.sizes.large_giant, sprite: 'money.png' });
    coins.name = String(id);
    return coins;
  }

  override displayDialog(): void {
    super.displayDialog();
    this.dropIn(this.counter);
  }

  override updateView(options?: RelayoutOptions): void {
    this.counter.updateView();
    super.updateView(options);
  }
}
