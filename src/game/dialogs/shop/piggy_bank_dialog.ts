/**
 * Shows the piggy bank and what is in it, once a day. A stand-in until the shop opens, where the bank can be broken: the
 * real one takes over this file, the class's name and its argument.
 */
import { Button } from '../../components/buttons/button';
import { Label } from '../../components/label';
import { PriceInCoins } from '../../components/prices/price_in_coins';
import { PiggyBank } from '../../components/progress/piggy_bank';
import { getCurrentPlayer } from '../../models/player/current_player';
import { setLastViewDate } from '../../models/storage/local_records';
import { t } from '../../platform/i18n';
import { Dialog } from '../dialog';

export class PiggyBankDialog extends Dialog {
  /** `closed` comes in place of the next queued dialog. */
  constructor(private readonly closed?: () => void) {
    super();
    setLastViewDate(this.className);
    this.createMainBox(Dialog.sizes.medium);
    this.addCaption(t('common.bonus'));
    this.addCloseButton();
    const pig = this.put(new PiggyBank(), [0, 90]);
    pig.scale = 0.5;
    const money = getCurrentPlayer().piggyBankMoney ?? 0;
    this.put(new PriceInCoins(money, { fontSize: Label.sizes.large, color: Label.colors.dark }), [0, -175]);
    const button = this.put(new Button(t('common.continue')), [0, -275]);
    button.addClickEventListener(() => this.closeDialog(() => this.onClose()));
    this.displayDialog(() => pig.setAnimation('oink'));
  }

  override onClose(): void {
    if (this.closed) this.closed();
    else this.runNextDialog();
  }
}
