/** The regatta: a balloon race over the next levels of the journey, with a present at some of them. */
import { Sprite } from '../../../engine';
import { resources } from '../../assets/resource_manager';
import { Caption } from '../../components/caption';
import { RegattaEventProgress } from '../../components/progress/regatta_event_progress';
import { from } from '../../layout/places';
import { t } from '../../platform/i18n';
import type { Looks } from '../parts';
import { TimedEventDialog } from './timed_event_dialog';

const common = {
  box: 'small',
  picture: [0, 0],
  obstacle: [0, 60],
  text: [10, 130],
  timer: [0, 0],
  play: [0, -150],
} as const;
const settings = {
  normal: { ...common, track: from.left(-100, 0) },
  vertical: { ...common, track: from.bottom(0, -60) },
} as const satisfies Looks;

export class RegattaEventDialog extends TimedEventDialog<typeof settings> {
  constructor() {
    super('regatta', settings);
    this.createMainBox();
    this.put(new Sprite(resources.path('regatta_event_bg')), 'picture');
    this.addCaption(t('regatta_event_dialog.title'), Caption.sizes.medium);
    const { obstacle } = this;
    if (obstacle === undefined) {
      this.put(this.createText(t('regatta_event_dialog.text')), 'text');
      this.put(this.createCountdown('timer_bg.png', [37, -12]), 'timer');
    } else this.put(this.createText(obstacle), 'obstacle');
    this.put(this.createPlayButton(t('match3.play')), 'play');
    this.draw(() => this.createTrack(), 'track');
    this.addCloseButton();
    this.displayDialog();
  }

  /** On a phone the box is enlarged, but the track is already nearly as high as the window. */
  private createTrack(): RegattaEventProgress {
    const track = new RegattaEventProgress(this.player.regattaPlayedLevels());
    track.scale = 1 / (this.background?.scale ?? 1);
    return track;
  }

  protected override play(): void {
    this.playLevelOfJourney();
  }
}
