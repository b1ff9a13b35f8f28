/** A souvenir for the album: from a bonus level, an event level, or for all the stars of a place. */
import { Sprite } from '../../../engine';
import { AudioManager } from '../../assets/audio_manager';
import { Button } from '../../components/buttons/button';
import { positions } from '../../layout/positions';
import { LevelLogic } from '../../models/level_logic';
import { t } from '../../platform/i18n';
import { services } from '../../platform/services/services';
import type { Looks } from '../parts';
import { createSouvenirCard } from './album_items';
import { loadAlbumPictures } from './album_pictures';
import { KeepsakeDialog } from './keepsake_dialog';

const parts = {
  box: 'medium',
  text: positions.levelSouvenirText,
  souvenir: { at: positions.levelSouvenirPicture, scale: 0.8 },
  get: positions.levelSouvenirContinueButton,
} as const;
const settings = {
  normal: { ...parts, guide: positions.levelSouvenirMeme },
  vertical: { ...parts, guide: 'hidden' },
} as const satisfies Looks;

export class LevelSouvenirDialog extends KeepsakeDialog<typeof settings> {
  /** Missing if its picture can't be loaded. */
  private souvenir: Sprite | undefined;

  constructor(readonly levelId: string) {
    super({ settings, sound: AudioManager.sounds.positiveDialog });
    this.createMainBox();
    this.addCaption(t('level_souvenir.title'));
    this.addCloseButton();
    this.put(new Sprite('guide.png'), 'guide');
    this.put(this.createText(t('level_souvenir.text')), 'text');
    this.put(new Button(t('level_souvenir.get')), 'get').addClickEventListener(() => this.dismiss());
    this.displayDialog();
    void this.showSouvenir();
  }

  private async showSouvenir(): Promise<void> {
    const episode = LevelLogic.episodeByLevel(this.levelId) ?? '';
    if (!(await loadAlbumPictures(this, episode)) || this.isClosed) return;
    const souvenir = createSouvenirCard(episode, LevelLogic.souvenirNumber(this.levelId));
    this.souvenir = this.put(souvenir, 'souvenir');
  }

  override trackOpenDialog(): void {
    services.analytics.logScreen(`/level/${this.levelId}/souvenir/open`);
  }

  protected override dismiss(): void {
    this.animateSouvenir();
  }

  animateSouvenir(): void {
    this.handOver(this.souvenir, (layer, souvenir, lifted) =>
      layer.animateSouvenir(this.levelId, souvenir, lifted),
    );
  }
}
