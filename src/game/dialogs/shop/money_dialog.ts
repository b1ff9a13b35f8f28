/**
 * The base of the dialogs that sell for real money. `buy` stops the player from buying twice while a payment is in
 * progress, `paid` is only called for purchases made here, and a ribbon in the corner of the screen announces a
 * present for the first purchase or leads to a network's prize draw.
 *
 *     this.put(this.createBuyButton(product, Label.sizes.large), 'buy');
 */
import {
  call,
  director,
  easeIn,
  moveTo,
  removeSelf,
  Sprite,
  scaleTo,
  sequence,
  together,
  wait,
} from '../../../engine';
import { resources } from '../../assets/resource_manager';
import { Button } from '../../components/buttons/button';
import type { LabelSize } from '../../components/label';
import { BuyLock } from '../../components/offers/buy_lock';
import { GiftRibbon } from '../../components/offers/gift_ribbon';
import type { OfferRibbon } from '../../components/offers/offer_ribbon';
import { SpriteRibbon } from '../../components/offers/sprite_ribbon';
import { Price } from '../../components/prices/price';
import { GameEvents } from '../../events/game_events';
import { positions } from '../../layout/positions';
import { getCurrentPlayer } from '../../models/player/current_player';
import { Integration } from '../../platform/integration';
import { dialogs } from '../../platform/registry';
import { services } from '../../platform/services/services';
import type { CreditPackage } from '../../platform/services/shop';
import type { ActionData } from '../../transport/actions/actions';
import { Dialog, type DialogOptions } from '../dialog';
import { DialogManager, type QueuedDialog } from '../dialog_manager';
import type { Looks } from '../parts';

export type Payment = ActionData<'payment_success'>;

interface MoneyDialogOptions<Settings> extends DialogOptions<Settings> {
  /** Whether the screen darkens while a payment is in progress. */
  readonly darkensToBuy?: boolean;
}

/** A phone store's error without a connection. */
const unreachable = 'Network Unreachable';
/** The z of dialogs: above this one, which was there first, and below those opened later. */
const ribbonZ = 1;
/** s and fractions of the picture's size */
const flight = { rest: 0.2, duration: 0.7, start: 2, end: 0.8 } as const;

export abstract class MoneyDialog<Settings extends Looks<object> = Looks<object>> extends Dialog<Settings> {
  protected readonly player = getCurrentPlayer();
  protected readonly buyLock: BuyLock;
  protected ribbon: OfferRibbon | undefined;
  /** The ids of everything sold here since it was opened: a payment may take a while. */
  private readonly offered = new Set<number>();

  constructor({ darkensToBuy, ...options }: MoneyDialogOptions<Settings> = {}) {
    super(options);
    this.buyLock = new BuyLock(darkensToBuy);
    this.addChild(this.buyLock);
  }

  // ---- buying

  /** With the price on it. */
  protected createBuyButton(product: CreditPackage, fontSize: LabelSize): Button {
    this.offered.add(product.id);
    return new Button()
      .setLabel(Price(product.real_money_price ?? '', fontSize))
      .setName(product.key)
      .addClickEventListener(() => this.buy(product));
  }

  protected buy(product: CreditPackage): void {
    if (this.isClosed || !this.buyLock.lock()) return;
    services.payments.purchase(product.id, this.paymentContext());
  }

  override onEnter(): void {
    super.onEnter();
    this.addCustomListener(GameEvents.paymentSuccess, (payment) => {
      if (!this.isClosed && this.isOwn(payment)) void this.paid(payment);
    });
    this.addCustomListener(GameEvents.paymentFailed, (failure) => {
      if (!this.isClosed && failure?.message === unreachable) this.storeUnreachable();
    });
  }

  /** Whether it was for something that is or was for sale here. */
  protected isOwn({ package: id }: Payment): boolean {
    return this.offered.has(Number(id));
  }

  /** Called when the player already has the goods. */
  protected paid(_payment: Payment): void | Promise<void> {}

  /** Called when the phone is offline. */
  protected storeUnreachable(): void {}

  /** On a phone the store's products are needed first. */
  paymentsNeedRefresh(): boolean {
    return Integration.isNative && services.shop.creditPackages.byType('money').length === 0;
  }

  /** Returns whether this was the first payment, which comes with a present. It is followed by `next`, or the queue. */
  protected showFirstPurchaseGift({ firstPurchaseGiftGained }: Payment, next?: () => void): boolean {
    return Boolean(firstPurchaseGiftGained && dialogs.open('FirstPurchaseGiftDialog', next));
  }

  /** Closes in favour of the present for a first purchase, or whatever comes after this dialog. */
  protected leaveAfter(payment: Payment): void {
    if (this.showFirstPurchaseGift(payment)) this.closeDialog();
    else this.closeDialog(() => this.onClose());
  }

  override onClose(): void {
    this.runNextDialog();
  }

  /** The purchase flies to its counter. */
  animatePurchase(type: 'money' | 'lives', callback: () => void = () => {}): void {
    const picture = new Sprite(type === 'money' ? 'money.png' : 'life.png');
    picture.scale = flight.start;
    picture.position = positions.screenCenter();
    director.scene?.addChild(picture, 1);
    const { x, y } = positions.rewardDestination();
    picture.run(
      sequence(
        wait(flight.rest),
        together(moveTo(flight.duration, x, y).ease(easeIn(0.7)), scaleTo(flight.duration, flight.end)),
        call(callback),
        removeSelf(),
      ),
    );
  }

  // ---- the ribbon

  showRibbon(): void {
    this.ribbon ??= this.initRibbon();
    this.ribbon?.show();
  }

  hideRibbon(): void {
    this.ribbon?.hide();
  }

  /** There is none for a player who has paid before, unless a network has a prize draw. */
  private initRibbon(): OfferRibbon | undefined {
    const ribbon = this.createRibbon();
    if (ribbon) this.bgParent.addChild(ribbon, ribbonZ);
    return ribbon;
  }

  private createRibbon(): OfferRibbon | undefined {
    const { promotions, sales } = services.shop;
    const isDrawOn = promotions.check('ok_game_friday');
    if (isDrawOn || sales.check('ok_friday_sale')) {
      return new SpriteRibbon({
        sprite: resources.path('ok_game_friday_logo'),
        text: 'Розыгрыш 1 000 000 ОК!',
        callback: () => this.giveWayTo(isDrawOn ? 'OkGameFridayDialog' : 'OkFridaySaleDialog'),
      });
    }
    if (sales.check('vk_friday_sale')) {
      return new GiftRibbon({
        text: 'Розыгрыш 300 000 голосов от ВК!',
        callback: () => this.giveWayTo('VkFridaySaleDialog'),
      });
    }
    return this.player.spentMoney ? undefined : new GiftRibbon();
  }

  private giveWayTo(dialog: QueuedDialog): void {
    this.closeDialog(() => {
      DialogManager.addToQueue(dialog, { begin: true });
      this.runNextDialog();
    });
  }

  protected override beginClosing(): boolean {
    const begins = super.beginClosing();
    if (begins) this.hideRibbon();
    return begins;
  }

  override onExit(): void {
    this.ribbon?.removeFromParent();
    this.ribbon = undefined;
    super.onExit();
  }
}
