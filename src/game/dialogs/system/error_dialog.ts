/** The server has reported an error, so the game's page should be reloaded. */
import { AudioManager } from '../../assets/audio_manager';
import { Button } from '../../components/buttons/button';
import { Label } from '../../components/label';
import { t } from '../../platform/i18n';
import { restartOnWeb } from '../../platform/restart_game';
import { Dialog } from '../dialog';

export class ErrorDialog extends Dialog {
  constructor() {
    super({ sound: AudioManager.sounds.negativeDialog });
    this.createMainBox(Dialog.sizes.small);
    this.addCaption(t('error_dialog.title'));
    this.addCloseButton();
    this.put(this.createText(t('error_dialog.text')), [0, 100]);
    this.put(new Button(t('error_dialog.reload')).addClickEventListener(restartOnWeb), [0, -80]);
    this.put(this.createText(t('error_dialog.note'), Label.sizes.small), [0, -200]);
    this.displayDialog();
  }
}
