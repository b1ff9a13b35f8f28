/**
 * The three gifts for the stars of a place: one per 20. A gift that is reached can be collected with the button or by
 * touching it; the earliest one is always first. The third gift also includes a souvenir.
 */
import { type Node, Sprite } from '../../../engine';
import { AudioManager } from '../../assets/audio_manager';
import { resources } from '../../assets/resource_manager';
import { Button } from '../../components/buttons/button';
import { ImageButton } from '../../components/buttons/image_button';
import { Label } from '../../components/label';
import { ProgressBar } from '../../components/progress/progress_bar';
import { SpineAnimation } from '../../components/rewards/spine_animation';
import { GameEvents } from '../../events/game_events';
import { putOn } from '../../layout/places';
import { positions } from '../../layout/positions';
import { episodeStars } from '../../match3_level/model/constants';
import type { EpisodeId } from '../../models/ids';
import { LevelLogic } from '../../models/level_logic';
import { getCurrentPlayer } from '../../models/player/current_player';
import { Player } from '../../models/player/player';
import { t } from '../../platform/i18n';
import { dialogs } from '../../platform/registry';
import { services } from '../../platform/services/services';
import { ask, isRefusal } from '../../transport/actions/ask';
import { Dialog } from '../dialog';
import { DialogManager } from '../dialog_manager';
import type { Looks } from '../parts';

const parts = {
  shelf: positions.starsRewardBackground,
  progress: positions.starsRewardProgress,
  text: positions.starsRewardText,
} as const;
const settings = {
  normal: {
    ...parts,
    box: 'medium',
    shelfPicture: 'gifts_bg',
    niche: 'bg_gifts.png',
    bar: ProgressBar.types.horizontal,
    button: positions.starsRewardButton,
  },
  vertical: {
    ...parts,
    box: 'level',
    shelfPicture: 'vertical_gifts_bg',
    niche: 'bg_gifts_vert.png',
    bar: ProgressBar.types.vertical,
    button: 'hidden',
  },
} as const satisfies Looks;

/** The more stars a gift needs, the larger it is. */
const giftScales = [0.8, 0.9, 1];
/** The scale of the animated gift, which is drawn larger. */
const readyScale = 0.28;

type GiftStatus = 'opened' | 'ready' | 'closed';

export class StarsRewardDialog extends Dialog<typeof settings> {
  readonly player = getCurrentPlayer();
  /** The index of the gift that can be collected now. */
  readonly starsIndex: number | undefined;

  constructor(readonly episode: EpisodeId = getCurrentPlayer().currentEpisode) {
    const starsIndex = getCurrentPlayer().getFirstStarsRewardIndex(episode);
    const { positiveDialog, neutralDialog } = AudioManager.sounds;
    super({ settings, sound: starsIndex === undefined ? neutralDialog : positiveDialog });
    this.starsIndex = starsIndex;
    this.createMainBox();
    this.addCaption(t('stars_reward.title'));
    this.draw(() => new Sprite(resources.path(this.currentSettings.shelfPicture)), 'shelf');
    this.draw(() => this.createProgressBar(), 'progress');
    for (const index of episodeStars.keys()) {
      this.draw(
        () => this.createNiche(index),
        () => positions.starsRewardSouvenirBackground(index),
      );
    }
    this.put(this.createText(this.textFor(starsIndex)), 'text');
    const label = starsIndex === undefined ? t('stars_reward.close') : t('stars_reward.collect');
    this.put(new Button(label), 'button').addClickEventListener(() => this.buttonEvent());
    this.addCloseButton();
    this.displayDialog();
  }

  override trackOpenDialog(): void {
    services.analytics.logScreen(`/episode/${this.episode}/stars_reward/open`);
  }

  private get stars(): number {
    return this.player.starsCountByEpisode(this.episode);
  }

  private textFor(starsIndex: number | undefined): string {
    const { player, episode } = this;
    const gender = player.getGender();
    if (starsIndex !== undefined)
      return t(`stars_reward.text.${gender}`, { stars: episodeStars[starsIndex] });
    return player.allStarsRewardCollectedFor(episode)
      ? t(`stars_reward.reward_collected.${gender}`)
      : t('stars_reward.left_stars', { count: player.leftStarsForReward(episode) });
  }

  private createProgressBar(): ProgressBar {
    const progress = Math.min(1, this.stars / Player.maxEpisodeStarCount);
    return new ProgressBar(this.currentSettings.bar, { progress });
  }

  // ---- the gifts

  private statusOf(index: number): GiftStatus {
    if (this.player.starsRewardCollectedFor(this.episode, index)) return 'opened';
    return this.stars >= (episodeStars[index] ?? 0) ? 'ready' : 'closed';
  }

  private createNiche(index: number): Node {
    const status = this.statusOf(index);
    const picture = this.currentSettings.niche;
    const niche =
      status === 'ready'
        ? new ImageButton(picture).addClickEventListener(() => void this.collectReward())
        : new Sprite(picture);
    niche.name = `gift${index + 1}`;
    putOn(niche, createGift(status, giftScales[index]), (holder) =>
      positions.starsRewardSouvenir(holder, status),
    );
    if (status === 'opened') return niche;
    putOn(niche, new Sprite('star_gifts.png'), positions.starsRewardSouvenirStar);
    putOn(niche, new Label(`${this.stars}/${episodeStars[index]}`), positions.starsRewardSouvenirLabel);
    return niche;
  }

  // ---- taking one

  private buttonEvent(): void {
    if (this.starsIndex === undefined) this.dismiss();
    else void this.collectReward();
  }

  private async collectReward(): Promise<void> {
    const { episode, starsIndex } = this;
    if (starsIndex === undefined || this.statusOf(starsIndex) !== 'ready') return;
    const end = await ask(GameEvents.collectStarsReward, { episode, starsIndex }, this);
    if (!end.granted && !isRefusal(end.failure)) return;
    const reward = end.granted ? end.data.reward : undefined;
    if (!reward) {
      this.dismiss();
      return;
    }
    this.closeDialog(() => dialogs.open('GetStarsRewardDialog', reward, () => this.rewardCollected()));
  }

  private rewardCollected(): void {
    const { player, episode } = this;
    if (player.isSouvenirUnlocked(episode, 3)) {
      const args = LevelLogic.souvenirLevelByNumber(episode, 3);
      DialogManager.addToQueue('LevelSouvenirDialog', { args, begin: true });
    }
    this.onClose();
  }

  override onClose(): void {
    this.runNextDialog();
  }
}

function createGift(status: GiftStatus, scale = 1): Node {
  if (status !== 'ready') {
    const gift = new Sprite(status === 'opened' ? 'gift_open_big.png' : 'gift_big_off.png');
    gift.scale = scale;
    return gift;
  }
  const gift = SpineAnimation.create('gift_ready');
  gift.scale = readyScale * scale;
  gift.play('ready', true);
  return gift;
}
