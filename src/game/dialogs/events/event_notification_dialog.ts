/**
 * A seasonal event is running: a short trip to a place that is only available now. If it begins while the game is being
 * played, its picture still has to be fetched.
 */
import { Sprite } from '../../../engine';
import { resources } from '../../assets/resource_manager';
import { Button } from '../../components/buttons/button';
import { VisualLoader } from '../../components/waiting/visual_loader';
import { positions } from '../../layout/positions';
import { type EventEpisode, Locations } from '../../models/locations';
import { t } from '../../platform/i18n';
import { Dialog } from '../dialog';

export class EventNotificationDialog extends Dialog {
  constructor() {
    super();
    const event = Locations.eventEpisode();
    if (event) void this.invite(event);
    else this.runNextDialog();
  }

  private async invite(event: EventEpisode): Promise<void> {
    const picture = resources.path(`event_${event}_bg`);
    const isThere = await VisualLoader.fetch(this, picture ? [picture] : []);
    if (!this.bgParent.isRunning) return;
    if (!isThere) {
      this.runNextDialog();
      return;
    }
    this.createMainBoxFromSprite(new Sprite(picture));
    this.addCaption(t(`event_dialog.${event}.title`));
    this.addCloseButton();
    this.put(this.createText(t(`event_dialog.${event}.text`)), positions.eventDialogText);
    const button = new Button(t('match3.play')).setName('play').setSize(Button.sizes.big);
    this.put(button, positions.eventDialogPlayButton);
    button.addClickEventListener(() => this.closeDialog(() => this.play()));
    this.displayDialog();
  }

  private play(): void {
    if (!this.map.enterEventEpisode?.()) this.runNextDialog();
  }

  override onClose(): void {
    this.runNextDialog();
  }
}
