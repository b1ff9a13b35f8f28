/** What something costs in the game's own coins. */
import { Node, Sprite } from '../../../engine';
import { UIHelper } from '../../layout/ui_helper';
import { Label, type LabelColor, type LabelSize } from '../label';

export interface PriceInCoinsOptions {
  readonly gap: number;
  readonly fontSize: LabelSize;
  readonly color: LabelColor;
  readonly sprite: string;
}

const defaults: PriceInCoinsOptions = {
  gap: 10,
  fontSize: Label.sizes.medium,
  color: Label.colors.light,
  sprite: 'money_purchase.png',
};

export class PriceInCoins extends Node {
  static readonly default = defaults;

  readonly options: PriceInCoinsOptions;
  readonly coin: Sprite;
  readonly price: Label;

  constructor(value: string | number, options: Partial<PriceInCoinsOptions> = {}) {
    super();
    this.setAnchor(0.5, 0.5);
    this.cascadeOpacity = true;
    this.options = { ...defaults, ...options };
    this.coin = new Sprite(this.options.sprite);
    this.price = new Label(value, this.options.fontSize, this.options.color);
    this.placeChildren();
  }

  placeChildren(): void {
    this.coin.removeFromParent();
    this.price.removeFromParent();
    UIHelper.placeInHorizontalLayout(this, [this.coin, this.price], this.options.gap);
  }
}
