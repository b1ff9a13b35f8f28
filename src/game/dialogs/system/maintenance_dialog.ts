/** The server is being updated; the player is asked to come back in a while. */
import { Sprite } from '../../../engine';
import { AudioManager } from '../../assets/audio_manager';
import { resources } from '../../assets/resource_manager';
import { Label } from '../../components/label';
import { positions } from '../../layout/positions';
import { t } from '../../platform/i18n';
import { Dialog } from '../dialog';

export class MaintenanceDialog extends Dialog {
  constructor() {
    super({ sound: AudioManager.sounds.negativeDialog });
    this.createMainBoxFromSprite(new Sprite(resources.path('maintenance_bg')));
    this.put(this.createText(t('common.maintenance.title')), positions.maintenanceDialogTitle);
    const text = this.createText(t('common.maintenance.text').replace('<br/>', '\n'), Label.sizes.small);
    this.put(text, positions.maintenanceDialogText);
    this.displayDialog();
  }
}
