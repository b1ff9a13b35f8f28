/**
 * Tells the player that the coins don't suffice. A stand-in until the shop opens: the real one offers a pack of coins,
 * calls `onPaid` when it was bought, and takes over this file, the class's name and its arguments.
 */
import { Sprite } from '../../../engine';
import { AudioManager, audioManager } from '../../assets/audio_manager';
import { Button } from '../../components/buttons/button';
import { t } from '../../platform/i18n';
import { Dialog } from '../dialog';

export class NotEnoughMoneyDialog extends Dialog {
  constructor(
    readonly opener: unknown,
    readonly price: number,
    readonly onPaid?: () => void,
  ) {
    super();
    this.createMainBox(Dialog.sizes.small);
    this.addCaption(t('not_enough_money.title'));
    this.addCloseButton();
    this.put(new Sprite('coins.png'), [0, 50]);
    const button = this.put(new Button(t('common.continue')), [0, -150]);
    button.addClickEventListener(() => this.closeDialog(() => this.onClose()));
    this.displayDialog();
  }

  override playDisplaySound(): void {
    audioManager.playSound(AudioManager.sounds.negativeDialog);
  }

  override onClose(): void {
    this.runNextDialog();
  }
}
