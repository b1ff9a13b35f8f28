/**
 * The server can't be reached. A game in a page has lost contact with the server that stores its player, so however
 * the dialog is closed there, the page is reloaded; on a phone the game continues.
 */
import { AudioManager } from '../../assets/audio_manager';
import { Button } from '../../components/buttons/button';
import { t } from '../../platform/i18n';
import { Integration } from '../../platform/integration';
import { restartOnWeb } from '../../platform/restart_game';
import { Dialog } from '../dialog';

export interface ConnectionLost {
  /** What was going on, which determines the texts; "common" by default. */
  readonly context?: 'common' | 'downloader';
}

export class OfflineDialog extends Dialog {
  readonly context: 'common' | 'downloader';

  constructor({ context }: ConnectionLost = {}) {
    super({ sound: AudioManager.sounds.negativeDialog });
    this.context = context ?? 'common';
    this.createMainBox(Dialog.sizes.small);
    this.addCaption(t(`offline_dialog.${this.context}.title`));
    this.addCloseButton();
    const text = this.createText(t(`offline_dialog.${this.context}.text`));
    if (Integration.isNative) this.put(text, [0, -30]);
    else {
      this.put(text, [0, 60]);
      this.put(new Button(t('offline_dialog.reload')).addClickEventListener(restartOnWeb), [0, -130]);
    }
    this.displayDialog();
  }

  override onClose(): void {
    restartOnWeb();
  }
}
