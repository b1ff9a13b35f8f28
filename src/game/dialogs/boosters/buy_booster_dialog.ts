/**
 * Sells one pack of a booster for coins, before a level or in the middle of one. The plate in the corner shows what
 * the player has. Whoever opened the dialog is notified of the purchase by its own event.
 */
import { backOut, call, Sprite, sequence, type TouchPhase, wait } from '../../../engine';
import { Button } from '../../components/buttons/button';
import type { CloseButton } from '../../components/buttons/close_button';
import { Label } from '../../components/label';
import { PriceInCoins } from '../../components/prices/price_in_coins';
import { GameEvents } from '../../events/game_events';
import { AnimationHelper } from '../../layout/animation_helper';
import { from, fromScreen } from '../../layout/places';
import {
  ingameBoosterInfo,
  type StartupBooster,
  startupBoosterInfo,
} from '../../match3_level/model/constants';
import type { LevelId } from '../../models/ids';
import { getCurrentPlayer } from '../../models/player/current_player';
import { t } from '../../platform/i18n';
import { services } from '../../platform/services/services';
import { buyForCoins } from '../../transport/actions/buy';
import { Dialog } from '../dialog';
import type { Looks } from '../parts';

/** A startup booster if the type is omitted. */
export type BoosterOnSale = (
  | { readonly type?: 'startup'; readonly name: StartupBooster }
  | { readonly type: 'ingame'; readonly name: keyof typeof ingameBoosterInfo }
) & {
  /** What the purchase is made for. */
  readonly levelId: LevelId;
  readonly revisionId?: number | undefined;
};

/** The keys of its texts. */
const textsOf = (booster: BoosterOnSale) =>
  booster.type === 'ingame'
    ? (`data.boosters.ingame.${booster.name}` as const)
    : (`data.boosters.startup.${booster.name}` as const);

const normal = {
  box: 'small',
  picture: from.top(-275, -202),
  description: { at: from.top(105, -202), room: 560 },
  descriptionSize: Label.sizes.medium,
  descriptionAlign: 'left',
  buy: { at: from.bottom(0, 120), size: Button.sizes.medium, minWidth: 300 },
  priceSize: Label.sizes.medium,
  coin: 'money_purchase.png',
  plate: { at: fromScreen.topLeft(10, -20), frame: 'header_money.png' },
  money: { at: from.bottomLeft(200, 42), fontSize: Label.sizes.medium },
} as const;

const settings = {
  normal,
  mobile: {
    ...normal,
    buy: { ...normal.buy, size: Button.sizes.big },
    priceSize: Label.sizes.medium_large,
  },
  vertical: {
    box: 'short',
    picture: from.top(0, -220),
    description: { at: from.top(0, -500), room: 700 },
    descriptionSize: Label.sizes.large,
    descriptionAlign: 'center',
    buy: { at: from.bottom(0, 150), size: Button.sizes.big, minWidth: 350 },
    priceSize: Label.sizes.medium_large,
    coin: 'money_shop.png',
    plate: { at: fromScreen.topLeft(10, -20), frame: 'vertical_header_money.png' },
    money: { at: from.bottomLeft(245, 56), fontSize: Label.sizes.medium_large },
  },
} as const satisfies Looks;

const plateSlide = { delay: 0.6, comeIn: 0.4, goOut: 0.2 } as const;

export class BuyBoosterDialog extends Dialog<typeof settings> {
  readonly player = getCurrentPlayer();
  private readonly type: 'startup' | 'ingame';
  /** coins */
  readonly price: number;
  private readonly moneyPlate = new Sprite();
  private readonly moneyLabel = new Label();
  private isLeaving = false;

  constructor(private readonly booster: BoosterOnSale) {
    super({ settings });
    const { name, type = 'startup' } = booster;
    this.type = type;
    const { amount, price } =
      booster.type === 'ingame' ? ingameBoosterInfo[booster.name] : startupBoosterInfo[booster.name];
    this.price = price;
    this.createMainBox();
    this.addCaption(t(`${textsOf(booster)}.name`));
    this.addCloseButton();
    const picture = new Sprite(`${type === 'startup' ? 'startup' : 'boost'}_${name}_big.png`);
    this.put(picture, 'picture');
    if (type === 'startup' || amount > 1) this.put(new Sprite('x3.png'), from.bottomRight(-40, 40), picture);
    this.draw(() => this.createDescription(), 'description');
    this.draw(() => this.createButton(), 'buy');
    this.moneyPlate.setAnchor(0, 1);
    this.moneyPlate.cascadeOpacity = true;
    this.put(this.moneyPlate, 'plate', this);
    this.put(this.moneyLabel, 'money', this.moneyPlate);
    this.updateMoneyLabel();
    this.displayDialog();
    const { delay, comeIn: duration } = plateSlide;
    AnimationHelper.slideInDown(this.moneyPlate, { delay, duration, easing: backOut() });
  }

  override onEnter(): void {
    super.onEnter();
    const leave = () => this.closeDialog();
    this.addCustomListener(GameEvents.startupBoosterPurchased, leave);
    this.addCustomListener(GameEvents.ingameBoosterPurchased, leave);
    this.addCustomListener(GameEvents.paymentSuccess, () => this.updateMoneyLabel());
  }

  private createDescription(): Label {
    const { descriptionSize, descriptionAlign } = this.currentSettings;
    const text = t(`${textsOf(this.booster)}.description`);
    return new Label(text, descriptionSize, Label.colors.dark, descriptionAlign);
  }

  private createButton(): Button {
    const { priceSize, coin } = this.currentSettings;
    const price = new PriceInCoins(this.price, { fontSize: priceSize, sprite: coin });
    return new Button(price).addClickEventListener(() => this.buyButtonEvent());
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
    void buyForCoins(this, () => (this.isClosed ? undefined : { eventName, price, data }));
  }

  // ---- closing without a purchase

  override onClickOutsideEvent(): void {
    this.close();
  }

  override closeButtonEvent(_sender: CloseButton, phase: TouchPhase): void {
    if (phase === 'ended') this.close();
  }

  /** The plate leaves first. */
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
