/**
 * The ribbon for the first purchase, with its present. If the shop also offers an ad-free game, present and
 * television take turns, each with its text: any purchase turns the ads off.
 */
import {
  backOut,
  call,
  easeIn,
  fadeTo,
  moveBy,
  moveTo,
  type Node,
  place,
  point,
  Sprite,
  sequence,
  wait,
} from '../../../engine';
import { currentLocale, t } from '../../platform/i18n';
import { services } from '../../platform/services/services';
import { Label } from '../label';
import { SpineAnimation } from '../rewards/spine_animation';
import { OfferRibbon, type RibbonOptions } from './offer_ribbon';

const giftPlace = point(100, 0);
const giftScale = 0.3;
/** How far below its position it starts when the ribbon appears. */
const giftDepth = 200;
/** s */
const times = { rest: 0.6, rise: 0.3, turn: 3, change: 0.4 } as const;
const wordyLocales = ['es', 'it', 'fa', 'ja', 'tr'];

export class GiftRibbon extends OfferRibbon {
  protected readonly picture = SpineAnimation.create('gift_opening');
  private isGiftMoving = false;
  private isGiftsTurn = true;
  /** What the gift and its text take turns with. */
  private adsOff: { readonly picture: Node; readonly text: Label } | undefined;

  constructor(private readonly options: RibbonOptions = {}) {
    super(options.text ?? t('first_purchase_gift.ribbon'), point(240, 55));
    this.picture.scale = giftScale;
    this.picture.position = giftPlace;
    this.picture.onComplete = () => {
      this.isGiftMoving = false;
    };
    this.addChild(this.picture);
    if (services.shop.creditPackages.byType('ads_off').length > 0) this.addAdsOff();
  }

  private addAdsOff(): void {
    const picture = new Sprite('tv.png');
    picture.setAnchor(0.5, 0);
    picture.position = giftPlace;
    picture.opacity = 0;
    this.addChild(picture);
    const text = this.addText(t('first_purchase_gift.ribbon_ads_off'));
    if (wordyLocales.includes(currentLocale())) text.setSize(Label.sizes.small);
    this.adsOff = { picture, text };
    this.schedule(() => this.animateAdsOffRibbon(), times.turn);
  }

  override show(): void {
    if (this.isShowing) return;
    super.show();
    const { picture } = this;
    picture.setPosition(giftPlace.x, giftPlace.y - giftDepth);
    picture.run(
      sequence(
        wait(times.rest),
        call(() => this.moveGift('ready')),
        moveBy(times.rise, 0, giftDepth).ease(easeIn(3)),
      ),
    );
  }

  protected override reset(): void {
    super.reset();
    this.isGiftsTurn = true;
    this.picture.stopAllActions();
    const { picture, text } = this.adsOff ?? {};
    for (const [node, home] of [
      [picture, giftPlace],
      [text, this.textPlace],
    ] as const) {
      node?.stopAllActions();
      if (node) Object.assign(node, { position: home, opacity: 0 });
    }
  }

  private moveGift(animation: 'ready' | 'fade in' | 'fade out'): void {
    this.isGiftMoving = true;
    this.picture.play(animation);
  }

  private animateAdsOffRibbon(): void {
    if (!this.isShowing || !this.adsOff) return;
    this.isGiftsTurn = !this.isGiftsTurn;
    this.moveGift(this.isGiftsTurn ? 'fade in' : 'fade out');
    const { picture, text } = this.adsOff;
    this.exchange(picture, this.picture);
    this.exchange(text, this.text);
  }

  /** Both fall by their own height: one out of place, the other into place. */
  private exchange(ofAdsOff: Node, ofGift: Node): void {
    const [coming, going] = this.isGiftsTurn ? [ofGift, ofAdsOff] : [ofAdsOff, ofGift];
    const home = going.position;
    going.run(sequence(moveBy(times.change, 0, -going.boundingBox().height), place(home.x, home.y)));
    coming.setPosition(coming.x, home.y + coming.boundingBox().height);
    coming.run(moveTo(times.change, coming.x, home.y).ease(backOut()));
    // The gift's skeleton is faded separately.
    if (going !== this.picture) going.run(fadeTo(times.change, 0));
    if (coming !== this.picture) coming.run(fadeTo(times.change, 255));
  }

  /** A tap makes the present hop, unless it does something else here. */
  protected tapped(): void {
    const { callback } = this.options;
    if (callback) callback();
    else if (this.isGiftsTurn && !this.isGiftMoving) this.moveGift('ready');
  }
}
