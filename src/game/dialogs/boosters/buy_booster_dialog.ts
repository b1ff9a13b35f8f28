/**
 * Sells one pack of a booster for coins, before a level or in the middle of one. The plate in the corner shows what the
 * player has. Whoever opened the dialog hears of the purchase by its own event.
 */
import { backOut, call, Sprite, sequence, type TouchPhase, wait } from '../../../engine';
import { Button, type ButtonSize } from '../../components/buttons/button';
import type { CloseButton } from '../../components/buttons/close_button';
import { Label, type LabelSize } from '../../components/label';
import { PriceInCoins } from '../../components/prices/price_in_coins';
import type { Pair } from '../../data/layout/table';
import { GameEvents } from '../../events/game_events';
import { AnimationHelper } from '../../layout/animation_helper';
import { type DialogSizeName, positions } from '../../layout/positions';
import type { RelayoutOptions } from '../../layout/relayout';
import { UIHelper } from '../../layout/ui_helper';
import {
  ingameBoosterInfo,
  type StartupBooster,
  startupBoosterInfo,
} from '../../match3_level/model/constants';
import type { LevelId } from '../../models/ids';
import { getCurrentPlayer } from '../../models/player/current_player';
import { t } from '../../platform/i18n';
import { services } from '../../platform/services/services';
import { buyForCoins } from '../../transport/buy';
import { Dialog, type Looks } from '../dialog';

/** A startup booster when the type is left out. */
export type BoosterOnSale = (
  | { readonly type?: 'startup'; readonly name: StartupBooster }
  | { readonly type: 'ingame'; readonly name: keyof typeof ingameBoosterInfo }
) & {
  /** What the purchase is made for. */
  readonly levelId: LevelId;
  readonly revisionId?: number | undefined;
};

/** The group of its texts. */
const textsOf = (booster: BoosterOnSale) =>
  booster.type === 'ingame'
    ? (`data.boosters.ingame.${booster.name}` as const)
    : (`data.boosters.startup.${booster.name}` as const);

/** Picture and text count from the middle of the upper edge, the button from that of the lower one. */
interface Look {
  readonly box: DialogSizeName;
  readonly picture: Pair;
  readonly description: Pair;
  readonly descriptionSize: LabelSize;
  readonly descriptionAlign: 'left' | 'center';
  readonly descriptionWidth: number;
  readonly button: Pair;
  readonly buttonSize: ButtonSize;
  readonly buttonWidth: number;
  readonly priceSize: LabelSize;
  readonly coin: string;
  readonly plate: string;
  /** From the plate's lower left corner. */
  readonly money: Pair;
  readonly moneySize: LabelSize;
}

const normal: Look = {
  box: Dialog.sizes.small,
  picture: [-275, -202],
  description: [105, -202],
  descriptionSize: Label.sizes.medium,
  descriptionAlign: 'left',
  descriptionWidth: 560,
  button: [0, 120],
  buttonSize: Button.sizes.medium,
  buttonWidth: 300,
  priceSize: Label.sizes.medium,
  coin: 'money_purchase.png',
  plate: 'header_money.png',
  money: [200, 42],
  moneySize: Label.sizes.medium,
};

const looks = {
  normal,
  mobile: { ...normal, buttonSize: Button.sizes.big, priceSize: Label.sizes.medium_large },
  vertical: {
    box: Dialog.sizes.short,
    picture: [0, -220],
    description: [0, -500],
    descriptionSize: Label.sizes.large,
    descriptionAlign: 'center',
    descriptionWidth: 700,
    button: [0, 150],
    buttonSize: Button.sizes.big,
    buttonWidth: 350,
    priceSize: Label.sizes.medium_large,
    coin: 'money_shop.png',
    plate: 'vertical_header_money.png',
    money: [245, 56],
    moneySize: Label.sizes.medium_large,
  },
} as const satisfies Looks<Look>;

/** From the upper left corner of the screen. */
const plateOffset: Pair = [10, -20];
/** From the lower right corner of the booster's picture. */
const packBadgeOffset: Pair = [-40, 40];
const plateSlide = { delay: 0.6, comeIn: 0.4, goOut: 0.2 } as const;

export class BuyBoosterDialog extends Dialog<Look> {
  readonly player = getCurrentPlayer();
  private readonly type: 'startup' | 'ingame';
  /** coins */
  readonly price: number;
  private readonly picture: Sprite;
  private description: Label | undefined;
  private button: Button | undefined;
  private readonly moneyPlate = new Sprite();
  private readonly moneyLabel = new Label();
  private isLeaving = false;

  constructor(private readonly booster: BoosterOnSale) {
    super();
    const { name, type = 'startup' } = booster;
    this.type = type;
    const { amount, price } =
      booster.type === 'ingame' ? ingameBoosterInfo[booster.name] : startupBoosterInfo[booster.name];
    this.price = price;
    this.createMainBox(this.currentSettings.box);
    this.addCaption(t(`${textsOf(booster)}.name`));
    this.addCloseButton();
    this.picture = new Sprite(`${type === 'startup' ? 'startup' : 'boost'}_${name}_big.png`);
    if (type === 'startup' || amount > 1) this.addPackBadge();
    this.moneyPlate.setAnchor(0, 1);
    this.moneyPlate.cascadeOpacity = true;
    this.moneyPlate.addChild(this.moneyLabel);
    this.addChild(this.moneyPlate);
    this.updateMoneyLabel();
    this.updateView();
    this.displayDialog();
    const { delay, comeIn: duration } = plateSlide;
    AnimationHelper.slideInDown(this.moneyPlate, { delay, duration, easing: backOut() });
  }

  protected override get settings() {
    return looks;
  }

  override onEnter(): void {
    super.onEnter();
    const leave = () => this.closeDialog();
    this.addCustomListener(GameEvents.startupBoosterPurchased, leave);
    this.addCustomListener(GameEvents.ingameBoosterPurchased, leave);
    this.addCustomListener(GameEvents.paymentSuccess, () => this.updateMoneyLabel());
  }

  // ---- layout

  override updateView(options: RelayoutOptions = {}): void {
    this.setSize(this.currentSettings.box);
    this.placePicture();
    this.placeDescription();
    this.placeButton();
    this.placeMoney();
    super.updateView(options);
  }

  private addPackBadge(): void {
    const badge = new Sprite('x3.png');
    const [x, y] = packBadgeOffset;
    badge.setPosition(this.picture.width + x, y);
    this.picture.addChild(badge);
  }

  private placePicture(): void {
    const [x, y] = this.currentSettings.picture;
    this.put(this.picture, [x, y + this.bgSize.height / 2]);
  }

  private placeDescription(): void {
    const { description, descriptionSize, descriptionAlign, descriptionWidth } = this.currentSettings;
    this.description?.removeFromParent();
    const text = t(`${textsOf(this.booster)}.description`);
    this.description = new Label(text, descriptionSize, Label.colors.dark, descriptionAlign);
    const [x, y] = description;
    this.put(UIHelper.shrinkToFit(this.description, descriptionWidth), [x, y + this.bgSize.height / 2]);
  }

  private placeButton(): void {
    const { button, buttonSize, buttonWidth, priceSize, coin } = this.currentSettings;
    this.button?.removeFromParent();
    this.button = new Button(new PriceInCoins(this.price, { fontSize: priceSize, sprite: coin }))
      .setName('buy')
      .setSize(buttonSize)
      .setMinWidth(buttonWidth)
      .addClickEventListener(() => this.buyButtonEvent());
    const [x, y] = button;
    this.put(this.button, [x, y - this.bgSize.height / 2]);
  }

  private placeMoney(): void {
    const { plate, money, moneySize } = this.currentSettings;
    const { x, y } = positions.screenTopLeft();
    this.moneyPlate.stopAllActions();
    this.moneyPlate.opacity = 255;
    this.moneyPlate.setFrame(plate);
    this.moneyPlate.setPosition(x + plateOffset[0], y + plateOffset[1]);
    this.moneyLabel.setSize(moneySize);
    this.moneyLabel.setPosition(...money);
  }

  updateMoneyLabel(): void {
    this.moneyLabel.setString(this.player.money);
  }

  // ---- buying

  buyButtonEvent(): void {
    const { type, price } = this;
    const { name, levelId, revisionId } = this.booster;
    services.analytics.logScreen(`/level/${levelId}/boosts/${type}/${name}/purchase/${price}`);
    const eventName = type === 'startup' ? GameEvents.buyStartupBooster : GameEvents.buyIngameBooster;
    const data = { booster: name, levelId, ...(revisionId === undefined ? {} : { revisionId }) };
    void buyForCoins(this, () => ({ eventName, price, data }));
  }

  // ---- closing without a purchase

  override onClickOutsideEvent(): void {
    this.close();
  }

  override closeButtonEvent(_sender: CloseButton, phase: TouchPhase): void {
    if (phase === 'ended') this.close();
  }

  /** The plate goes first. */
  close(): void {
    if (this.isLeaving) return;
    this.isLeaving = true;
    this.pauseInput();
    const { goOut: duration } = plateSlide;
    this.moneyPlate.stopAllActions();
    AnimationHelper.slideOutUp(this.moneyPlate, { duration, easing: backOut() });
    this.run(
      sequence(
        wait(duration),
        call(() => this.closeDialog(() => this.onClose())),
      ),
    );
  }
}
