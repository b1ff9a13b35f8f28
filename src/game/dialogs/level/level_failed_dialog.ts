/**
 * A level was lost. Whether the player tries again or has enough for now, the way leads over the map; only when
 * trying again does the map open the level's start dialog at once.
 */
import { Sprite } from '../../../engine';
import { AudioManager, audioManager } from '../../assets/audio_manager';
import { Button, type ButtonSize } from '../../components/buttons/button';
import { Label, type LabelSize } from '../../components/label';
import type { MapEntryOptions } from '../../episode_scene/map_entry_options';
import { type DialogSizeName, positions } from '../../layout/positions';
import type { RelayoutOptions } from '../../layout/relayout';
import type { Level } from '../../match3_level/model/level';
import { LevelLogic } from '../../models/level_logic';
import { Locations } from '../../models/locations';
import { getCurrentPlayer } from '../../models/player/current_player';
import { t } from '../../platform/i18n';
import { scenes } from '../../platform/registry';
import { services } from '../../platform/services/services';
import { needShowNoAdsDialog } from '../../transport/interstitials';
import { Dialog, type Looks } from '../dialog';

interface Look {
  readonly dialogSize: DialogSizeName;
  readonly buttonSize: ButtonSize;
  /** Of the text when it stands alone. */
  readonly textSize: LabelSize;
  readonly showMeme: boolean;
  readonly lifeLostSprite: string;
  readonly unlimitedLivesSprite: string;
  readonly unlimitedLivesScale: number;
}

const looks = {
  normal: {
    dialogSize: Dialog.sizes.small,
    buttonSize: Button.sizes.medium,
    textSize: Label.sizes.medium,
    showMeme: true,
    lifeLostSprite: 'life_lost.png',
    unlimitedLivesSprite: 'lives_unlimited.png',
    unlimitedLivesScale: 0.85,
  },
  vertical: {
    dialogSize: Dialog.sizes.short,
    buttonSize: Button.sizes.big,
    textSize: Label.sizes.medium_large,
    showMeme: false,
    lifeLostSprite: 'life_lost_big.png',
    unlimitedLivesSprite: 'lives_unlimited_big.png',
    unlimitedLivesScale: 1,
  },
} as const satisfies Looks<Look>;

/** From this one on the curtain of the theater was open and has to fall. */
const curtainLevel = 4;

export class LevelFailedDialog extends Dialog<Look> {
  readonly player = getCurrentPlayer();
  private readonly picture = new Sprite();
  private readonly text = new Label(t('level_failed.text'), Label.sizes.medium, Label.colors.dark);
  private readonly note = new Label(t('level_failed.unlimited_lives'), Label.sizes.medium, Label.colors.dark);
  private readonly replayButton = new Button(t('level_failed.replay')).setName('replay');
  private readonly meme = new Sprite('sad_girl.png');

  constructor(readonly level: Level) {
    super({ isHard: LevelLogic.isHardLevel(level.id) });
    const box = this.createMainBox(this.currentSettings.dialogSize);
    this.addCaption(t('level_failed.title'));
    this.addCloseButton();
    for (const part of [this.picture, this.text, this.note, this.replayButton, this.meme]) box.addChild(part);
    this.replayButton.addClickEventListener(() => this.replay());
    this.updateView();
    this.displayDialog();
  }

  protected override get settings() {
    return looks;
  }

  override playDisplaySound(): void {
    const { theaterFail, defeat } = AudioManager.sounds;
    audioManager.playSound(LevelLogic.isTheaterLevel(this.level.id) ? theaterFail : defeat);
  }

  override onEnter(): void {
    super.onEnter();
    services.analytics.logScreen(`/level/${this.level.id}/defeat`);
  }

  override updateView(options: RelayoutOptions = {}): void {
    const look = this.currentSettings;
    const hasUnlimitedLives = this.player.hasUnlimitedLives();
    this.setSize(look.dialogSize);
    const { bgSize } = this;
    this.picture.setFrame(hasUnlimitedLives ? look.unlimitedLivesSprite : look.lifeLostSprite);
    this.picture.scale = hasUnlimitedLives ? look.unlimitedLivesScale : 1;
    this.picture.position = hasUnlimitedLives
      ? positions.levelFailedLivesUnlimited(bgSize)
      : positions.levelFailedLifeLost(bgSize);
    this.note.visible = hasUnlimitedLives;
    this.note.position = positions.levelFailedNote(bgSize);
    this.text.setSize(hasUnlimitedLives ? Label.sizes.medium : look.textSize);
    this.fitText(this.text);
    this.fitText(this.note);
    this.text.position = positions.levelFailedText(bgSize);
    this.replayButton.setSize(look.buttonSize);
    this.replayButton.position = positions.levelFailedReplayButton(bgSize);
    this.meme.visible = look.showMeme;
    this.meme.position = positions.levelFailedGirl();
    super.updateView(options);
  }

  private replay(): void {
    services.analytics.logScreen(`/level/${this.level.id}/defeat/replay`);
    this.closeDialog(() => this.onClose(true));
  }

  override onClose(isReplay = false): void {
    const params = this.mapEntryOptions(isReplay);
    services.advertising.showInterstitial('level', () => void scenes.run('EpisodeScene', params));
  }

  private mapEntryOptions(isReplay: boolean): MapEntryOptions {
    const { player, level } = this;
    const isTheater = Locations.isTheaterEpisode(player.currentEpisode);
    const params: MapEntryOptions = {
      dailyRewardAvailable: player.dailyRewardAvailable,
      rewardForReturn: player.rewardForReturn,
    };
    if (isReplay && !isTheater && level.id !== undefined) params.levelId = level.id;
    if (needShowNoAdsDialog()) params.noAdsDialog = true;
    params.openGacha = player.needShowGachaAfterLevel();
    if (isTheater) {
      const number = LevelLogic.eventLevelNumber(String(level.id));
      params.closeCurtain = !player.isEpisodeCompleted(Locations.theaterEpisode) && number >= curtainLevel;
      params.music = AudioManager.music.theaterMap;
    }
    return params;
  }
}
