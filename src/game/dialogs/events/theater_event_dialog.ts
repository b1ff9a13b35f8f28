/** The theater: five levels on a separate map, to be won in a row. */
import { Sprite } from '../../../engine';
import { resources } from '../../assets/resource_manager';
import { Button } from '../../components/buttons/button';
import { Caption } from '../../components/caption';
import { from } from '../../layout/places';
import type { RelayoutOptions } from '../../layout/relayout';
import { Locations } from '../../models/locations';
import { t } from '../../platform/i18n';
import type { Looks } from '../parts';
import { StartLevelDialog } from '../start_level/start_level_dialog';
import { TimedEventDialog } from './timed_event_dialog';

const { medium, big } = Button.sizes;
const settings = {
  normal: {
    dialogSprite: 'theater_bg',
    captionMargin: 300,
    cross: from.topRight(-50, -10),
    timer: [0, 0],
    text: [0, -160],
    obstacle: [0, -110],
    play: { at: [0, -280], size: medium },
    tryAgain: { at: [0, -280], size: medium },
  },
  vertical: {
    dialogSprite: 'theater_bg_vertical',
    captionMargin: 340,
    cross: from.topRight(-90, -10),
    timer: [0, 50],
    text: [0, -160],
    obstacle: [0, -110],
    play: { at: [0, -310], size: big },
    tryAgain: { at: [0, -310], size: medium },
  },
} as const satisfies Looks;

export class TheaterEventDialog extends TimedEventDialog<typeof settings> {
  private readonly stage = new Sprite();

  constructor() {
    super('theater', settings);
    this.createMainBoxFromSprite(this.stage);
    this.addCaption(t('theater_event_dialog.title'), Caption.sizes.medium);
    this.addCloseButton(undefined, 'cross');
    const { obstacle } = this;
    if (obstacle === undefined) {
      const text = this.isCompleted ? t('match3.reward_collected') : t('theater_event_dialog.text');
      this.put(this.createText(text), 'text');
      this.put(this.createCountdown('timer_bg_big.png', [30, -15]), 'timer');
    } else this.put(this.createText(obstacle), 'obstacle');
    const button = this.createPlayButton(t('theater_event_dialog.button'));
    this.put(button, this.needsInternet ? 'tryAgain' : 'play');
    this.displayDialog();
  }

  private get isCompleted(): boolean {
    return this.player.isEpisodeCompleted(Locations.theaterEpisode);
  }

  override updateView(options: RelayoutOptions = {}): void {
    this.stage.setFrame(resources.path(this.currentSettings.dialogSprite));
    super.updateView(options);
  }

  protected override play(): void {
    const { player } = this;
    const level = this.isCompleted ? undefined : player.currentTheaterLevel();
    if (this.needsMinLevel) this.playLevelOfJourney();
    else if (!Locations.isTheaterEpisode(player.currentEpisode)) this.map.enterTheaterEpisode?.();
    else if (level) StartLevelDialog.create(level);
    else this.runNextDialog();
  }
}
