/**
 * The result of a level could not be reported. The player can retry; otherwise the level doesn't count. Only players
 * who are offline are asked to check their connection: a server that refuses isn't their fault.
 */
import { Sprite } from '../../../engine';
import { AudioManager } from '../../assets/audio_manager';
import { Button } from '../../components/buttons/button';
import { t } from '../../platform/i18n';
import { Dialog } from '../dialog';

export class ReportFailedDialog extends Dialog {
  constructor(
    private readonly answer: (again: boolean) => void,
    isOffline = true,
  ) {
    super({ sound: AudioManager.sounds.negativeDialog });
    this.createMainBox(Dialog.sizes.small);
    this.addCaption(t('offline_dialog.common.title'));
    this.addCloseButton();
    if (isOffline) this.put(this.createText(t('internet_required_dialog.title')), [0, 50]);
    else this.put(new Sprite('broken_heart.png'), { at: [0, 50], scale: 0.7 });
    const button = new Button(t('internet_required_dialog.button')).setName('again');
    this.put(button, [0, -130]);
    button.addClickEventListener(() => this.closeDialog(() => answer(true)));
    this.displayDialog();
  }

  override onClose(): void {
    this.answer(false);
  }
}
