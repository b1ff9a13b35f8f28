/** The result of a level could not be handed in. The player may try again; otherwise the level counts for nothing. */
import { Button } from '../../components/buttons/button';
import { AudioManager, audioManager } from '../../lib/audio_manager';
import { t } from '../../lib/i18n';
import { Dialog } from '../dialog';

export class ReportFailedDialog extends Dialog {
  constructor(private readonly answer: (again: boolean) => void) {
    super();
    this.createMainBox(Dialog.sizes.small);
    this.addCaption(t('offline_dialog.common.title'));
    this.addCloseButton();
    this.put(this.createText(t('internet_required_dialog.title')), [0, 50]);
    const button = new Button(t('internet_required_dialog.button')).setName('again');
    this.put(button, [0, -100]);
    button.addClickEventListener(() => this.closeDialog(() => answer(true)));
    this.displayDialog();
  }

  override playDisplaySound(): void {
    audioManager.playSound(AudioManager.sounds.negativeDialog);
  }

  override onClose(): void {
    this.answer(false);
  }
}
