/** The store has accepted a payment that the game server doesn't recognise: only support can help now. */
import { AudioManager } from '../../assets/audio_manager';
import { t } from '../../platform/i18n';
import { Dialog } from '../dialog';

export class PaymentValidationErrorDialog extends Dialog {
  constructor() {
    super({ sound: AudioManager.sounds.negativeDialog });
    this.createMainBox(Dialog.sizes.small);
    this.addCaption(t('error_dialog.title'));
    this.addCloseButton();
    this.put(this.createText(t('payment_validation_error_dialog.text')), [0, 0]);
    this.displayDialog();
  }
}
