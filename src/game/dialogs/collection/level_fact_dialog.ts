/** "Did You Know?" After the first win of some bonus levels the player learns something about the place. */
import { type Node, Sprite } from '../../../engine';
import { AudioManager } from '../../assets/audio_manager';
import { Button } from '../../components/buttons/button';
import { positions } from '../../layout/positions';
import type { EpisodeId } from '../../models/ids';
import { LevelLogic } from '../../models/level_logic';
import { t } from '../../platform/i18n';
import { services } from '../../platform/services/services';
import type { Looks } from '../parts';
import { createFactCard } from './album_items';
import { hasAlbumPictures, loadAlbumPictures } from './album_pictures';
import { KeepsakeDialog } from './keepsake_dialog';

const parts = {
  box: 'medium',
  fact: positions.levelFactTextBg,
  continue: positions.levelFactContinueButton,
} as const;
const settings = {
  normal: { ...parts, guide: positions.levelFactMeme },
  vertical: { ...parts, guide: 'hidden' },
} as const satisfies Looks;

export class LevelFactDialog extends KeepsakeDialog<typeof settings> {
  private readonly episode: EpisodeId;
  private readonly fact: Node;

  constructor(readonly levelId: string) {
    super({ settings, sound: AudioManager.sounds.positiveDialog });
    this.episode = LevelLogic.episodeByLevel(levelId) ?? '';
    this.createMainBox();
    this.addCaption(t('level_fact.title'));
    this.put(new Sprite('guide.png'), 'guide');
    this.fact = this.put(createFactCard(this.episode, LevelLogic.factNumber(levelId)), 'fact');
    this.put(new Button(t('level_fact.button')), 'continue').addClickEventListener(() => this.dismiss());
    this.addCloseButton();
    this.displayDialog();
    // Loaded while the player is reading. Nobody waits for them.
    void loadAlbumPictures(this, this.episode, { inBackground: true });
  }

  override trackOpenDialog(): void {
    services.analytics.logScreen(`/level/${this.levelId}/fact/open`);
  }

  protected override dismiss(): void {
    this.animateFact();
  }

  animateFact(): void {
    const fact = hasAlbumPictures(this.episode) ? this.fact : undefined;
    this.handOver(fact, (layer, card, lifted) => layer.animateFact(this.levelId, card, lifted));
  }
}
