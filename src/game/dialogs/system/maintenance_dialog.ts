/** The server is being updated; the player is asked to come back in a while. */
import { Sprite } from '../../../engine';
import { AudioManager, audioManager } from '../../assets/audio_manager';
import { resources } from '../../assets/resource_manager';
import { Label } from '../../components/label';
import { positions } from '../../layout/positions';
import { t } from '../../platform/i18n';
import { Dialog } from '../dialog';

/** The texts stand beside the heroine, who fills the left of the box. */
const textWidth = 560;

export class MaintenanceDialog extends Dialog {
  constructor() {
    super();
    const box = this.createMainBoxFromSprite(new Sprite(resources.path('maintenance_bg')));
    const title = this.createText(t('common.maintenance.title'), Label.sizes.medium, textWidth);
    title.position = positions.maintenanceDialogTitle(box);
    const words = t('common.maintenance.text').replace('<br/>', '\n');
    const text = this.createText(words, Label.sizes.small, textWidth);
    text.position = positions.maintenanceDialogText(box);
    for (const label of [title, text]) box.addChild(label);
    this.displayDialog();
  }

  override playDisplaySound(): void {
    audioManager.playSound(AudioManager.sounds.negativeDialog);
  }
}
