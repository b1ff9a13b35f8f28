/**
 * Tells the player that the coins don't suffice. A stand-in until the shop opens: the real one offers a pack of coins,
 * calls `onPaid` when it was bought, and takes over this file, the class's name and its arguments.
 */
import { Sprite } from '../../../engine';
import { AudioManager } from '../../assets/audio_manager';
import { Button } from '../../components/buttons/button';
import { t } from '../../platform/i18n';
import { Dialog } from '../dialog';

export class NotEnoughMoneyDialog extends Dialog {
  constructor(
    readonly opener: unknown,
    readonly price: number,
    readonly onPaid?: () => void,
  ) {
    super({ sound: AudioManager.sounds.negativeDialog });
    this.createMainBox(Dialog.sizes.small);
    this.addCaption(t('not_enough_money.title'));
    this.addCloseButton();
    this.put(new Sprite('coins.png'), [0, 50]);
    const button = this.put(new Button(t('common.continue')), [0, -150]);
    button.addClickEventListener(() => this.closeDialog(() => this.onClose()));
    this.displayDialog();
  }

  override onClose(): void {
    this.runNextDialog();
  }
}
