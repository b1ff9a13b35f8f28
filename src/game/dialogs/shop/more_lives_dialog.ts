/**
 * The ways to get more lives, one per row: all five for coins, twelve hours of unlimited lives for money, and one for
 * a video ad or from friends. The last row only exists if one is available; the box grows with it.
 */
import { Node, Sprite } from '../../../engine';
import { Button, type ButtonSize } from '../../components/buttons/button';
import { Label, type LabelSize } from '../../components/label';
import { GameEvents } from '../../events/game_events';
import { positions } from '../../layout/positions';
import type { RelayoutOptions } from '../../layout/relayout';
import { Player } from '../../models/player/player';
import { type TextKey, t } from '../../platform/i18n';
import { Integration } from '../../platform/integration';
import { dialogs } from '../../platform/registry';
import { services } from '../../platform/services/services';
import type { CreditPackage } from '../../platform/services/shop';
import { buyForCoins } from '../../transport/actions/buy';
import { Dialog } from '../dialog';
import type { BoxSize, Look, Looks } from '../parts';
import { MoneyDialog } from './money_dialog';

/**
 * What differs between the three looks besides the parts of a row, which `rowParts` supplies.
 */
interface LivesLook extends Look {
  /** The size for two rows; `box` is the one for three. */
  readonly shortBox: BoxSize;
  /**
   * Applied to the rows only while there are two; with three they have their full size.
   */
  readonly shortRowScale: number;
  readonly priceSize: LabelSize;
  readonly coinScale: number;
}

/** On each row. */
const rowParts = (iconScale: number, room: number, size: ButtonSize, fontSize: LabelSize) => ({
  icon: { at: () => positions.moreLivesGrid(0), scale: iconScale },
  text: { at: () => positions.moreLivesGrid(1), room },
  button: { at: () => positions.moreLivesGrid(2), size, fontSize },
});

const { medium, medium_large, large } = Label.sizes;
/**
 * `satisfies` checks the looks without widening them, so the class knows the exact parts. On
 * `mobile` both boxes have the same size, so a third row changes only the layout inside.
 */
const settings = {
  normal: {
    box: Dialog.sizes.medium,
    shortBox: Dialog.sizes.small,
    shortRowScale: 0.92,
    priceSize: medium_large,
    coinScale: 0.7,
    ...rowParts(0.6, 340, Button.sizes.medium, medium),
  },
  mobile: {
    box: Dialog.sizes.medium,
    shortBox: Dialog.sizes.medium,
    shortRowScale: 1,
    priceSize: large,
    coinScale: 1,
    ...rowParts(0.8, 290, Button.sizes.big, medium_large),
  },
  vertical: {
    box: Dialog.sizes.level,
    shortBox: Dialog.sizes.short,
    shortRowScale: 1,
    priceSize: large,
    coinScale: 1,
    ...rowParts(1, 360, Button.sizes.big, large),
  },
} as const satisfies Looks<LivesLook>;

const catAngle = -20;
/**
 * One constant for the label, the analytics and the purchase, so the price shown is the price
 * charged.
 */
const { fiveLives: price } = Player.prices;

export class MoreLivesDialog extends MoneyDialog<typeof settings> {
  private readonly cat = new Sprite('cat_and_star.png');
  /** The third is for a free life, if there is one. */
  private readonly rows: Node[] = [];

  constructor() {
    super({ settings, darkensToBuy: true });
    // A function, because the number of rows isn't known yet: none has been added here, and the
    // free one may come much later.
    this.createMainBox(() => this.currentSettings[this.isShort ? 'shortBox' : 'box']);
    this.addCaption(t('more_lives.title'));
    this.addCloseButton();
    const hasPhoneView = Integration.isSupported('mobile_view');
    // With a phone view the cat is attached to the dialog itself instead of the default parent,
    // and tilted.
    this.put(this.cat, () => positions.moreLivesMeme(this.bgSize), hasPhoneView ? this : undefined);
    if (hasPhoneView) this.cat.rotation = catAngle;

    this.addRow(0, 'lives_x_5.png', 'more_lives.instant_refill', () => this.createRefillButton());
    this.addRow(1, 'lives_unlimited.png', 'more_lives.unlimited_lives', () => this.createUnlimitedButton());
    // Has to follow the two fixed rows, since `isShort` goes by the number of rows.
    this.offerFreeLife();
    this.displayDialog();
  }

  /**
   * `index` is the row's place from the top, 0 to 2, and has to match the order of the calls. The
   * button comes from a function because its content can change while the dialog is open, for
   * example when the store's prices arrive.
   */
  private addRow(index: number, icon: string, text: TextKey, createButton: () => Button): void {
    const row = new Node();
    this.rows.push(row);
    this.put(row, (box) => positions.moreLivesGridBlocks(box, index, this.isShort));
    this.put(new Sprite(icon), 'icon', row);
    this.put(this.createText(t(text)), 'text', row);
    this.draw(() => createButton().setWidth(positions.moreLivesButtonWidth()), 'button', row);
  }

  /**
   * Also tells whether the free row is still missing, since the other two are always added.
   */
  private get isShort(): boolean {
    return this.rows.length < 3;
  }

  override updateView(options?: RelayoutOptions): void {
    this.cat.visible = !positions.isVerticalOrientation();
    // Set before the layout below. When the third row arrives, the first two go back from 0.92 to
    // 1 in the normal look.
    for (const row of this.rows) row.scale = this.isShort ? this.currentSettings.shortRowScale : 1;
    super.updateView(options);
  }

  override onEnter(): void {
    super.onEnter();
    services.analytics.logScreen('/refill_lives');
    this.addCustomListener(GameEvents.livesUpdated, () => this.livesUpdated());
    this.addCustomListener(GameEvents.productRequestSuccess, () => {
      // The store's products have arrived, so the second row can show a real price instead of the
      // general button.
      if (!this.isClosed) this.updateView();
    });
    // After a failed video the dialog closes without any new lives.
    this.addCustomListener(GameEvents.advertisingFailed, () => this.dismiss());
    this.addCustomListener(GameEvents.advertisingCheck, () => {
      // With three rows the free one is there already, and offering it again would add a fourth.
      if (this.isClosed || !this.isShort) return;
      // The row has to exist before the update, which picks the larger box and the scale by the
      // number of rows.
      this.offerFreeLife();
      this.updateView();
    });
  }

  /** Wherever they came from, there is nothing left to offer. */
  private livesUpdated(): void {
    if (this.isClosed) return;
    // The picture is added to the scene and not to the dialog, so it flies on while the dialog
    // closes.
    this.animatePurchase('lives');
    this.dismiss();
  }

  // ---- all lives for coins

  private needsLives(): boolean {
    // False for unlimited lives and for a full set: with 4 of 5 lives a refill makes sense, with 5
    // it doesn't.
    return !this.player.hasUnlimitedLives() && !this.player.hasMaxLives();
  }

  private createRefillButton(): Button {
    const { priceSize, coinScale } = this.currentSettings;
    const coin = new Sprite('money.png');
    coin.scale = coinScale;
    return new Button()
      .setComplexLabel([coin, new Label(price, priceSize)])
      .setName('refill')
      .setEnabled(this.needsLives())
      .addClickEventListener(() => this.refill());
  }

  private refill(): void {
    services.analytics.logScreen(`/refill_lives/purchase/${price}`);
    // They are still wanted after the dialog has closed in favour of the offer of coins.
    const offer = () => (this.needsLives() ? { eventName: GameEvents.buyLives, price, data: {} } : undefined);
    // `next` is what follows once this dialog has closed, such as the offer of coins.
    void buyForCoins(this, offer, (next) => this.closeDialog(next));
  }

  // ---- unlimited lives for some hours

  private createUnlimitedButton(): Button {
    // Only the first product of this type is sold here.
    const [product] = services.shop.creditPackages.byType('lives');
    if (product) return this.createBuyButton(product, large);
    // Without a product there is no price and nothing to buy, so the button opens the offline
    // dialog, which is given a way to load the products again.
    return new Button(t('common.buy')).setName('unlimited').addClickEventListener(() => {
      dialogs.open('ShopOfflineDialog', () => services.payments.refresh());
    });
  }

  protected override buy(product: CreditPackage): void {
    // Logged before the base class checks its lock, so this counts taps and not payments.
    services.analytics.logScreen(`/refill_lives/unlimited/${product.real_money_price}`);
    super.buy(product);
  }

  protected override storeUnreachable(): void {
    dialogs.open('ShopOfflineDialog');
  }

  // ---- a free life

  private offerFreeLife(): void {
    // The index is fixed at 2, so this may add a row only once per dialog.
    const addRow = (icon: string, label: TextKey, action: () => void) =>
      this.addRow(2, icon, 'more_lives.free_lives', () =>
        new Button(t(label)).setColor(Button.colors.blue).setName('free').addClickEventListener(action),
      );
    // A video comes before friends. It needs a player without unlimited lives, while the friends'
    // row only asks that the lives aren't at their maximum.
    if (this.needsLives() && services.advertising.checkRewarded('lives')) {
      addRow('clapperboard_lives.png', 'more_lives.watch_video', () =>
        services.advertising.showRewarded('lives'),
      );
    } else if (!this.player.hasMaxLives() && canAskFriends()) {
      addRow('friend_lives.png', 'more_lives.ask_friends', () => this.askFriends());
    }
  }

  private askFriends(): void {
    services.analytics.logScreen('/refill_lives/ask');
    // The dialog for friends opens after this one has closed.
    this.closeDialog(() => dialogs.open('AskFriendsDialog', 'ask_live'));
  }
}

/**
 * Being a constant, it exists only once the module has run to this line. That is early enough, as
 * it is first called when a dialog is created.
 */
const canAskFriends = (): boolean =>
  Integration.isSupported('social') && !Integration.isPlatform('vk_mobile');
