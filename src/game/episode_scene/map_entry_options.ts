/**
 * What whoever opens the map wants of it, above all which dialogs open there first. Every key may be missing; the
 * map turns them into its queue of dialogs in an order of its own.
 */
import type { MusicKey } from '../assets/audio_manager';
import type { EpisodeId, LevelId } from '../models/ids';
import type { RewardBundle } from '../models/player/reward';
import type { Sale } from '../platform/services/shop';
import type { OvertakeData } from '../transport/answers';

export interface MapEntryOptions {
  openInbox?: boolean | undefined;
  /** A seasonal event has something to offer. */
  eventNotification?: boolean;
  currentSale?: Sale | undefined;
  currentPromotion?: { readonly key: string } | undefined;
  openGacha?: boolean;
  showRegattaEvent?: boolean;
  showTheaterEvent?: boolean;
  showNewbieOffer?: boolean;
  showPiggyBank?: boolean;
  /** The start dialog of the player's next level. */
  showStartLevelDialog?: boolean;
  /** The start dialog of this level. */
  levelId?: LevelId;
  rewardForReturn?: RewardBundle | undefined;
  dailyRewardAvailable?: boolean | undefined;
  /** The map stays where the player was, which `episodeToLoad` names. */
  noAdjustCurrentEpisode?: boolean;
  episodeToLoad?: EpisodeId | undefined;

  // After a level.
  /** The episode that the last win has completed. */
  episodeFinished?: EpisodeId;
  episodesFinished?: boolean;
  /** The level that brought it. */
  souvenir?: string;
  fact?: string;
  friendsBonus?: boolean;
  /** The avatar walks to the next level, whose start dialog opens. */
  levelFirstSuccess?: boolean;
  boosterGift?: readonly [name: string, count: number] | undefined;
  overtakeData?: OvertakeData;
  showRateDialog?: boolean;
  theaterEventReward?: RewardBundle;
  regattaEventReward?: RewardBundle;
  noAdsDialog?: boolean;
  openCurtain?: boolean;
  closeCurtain?: boolean;
  music?: MusicKey;
}
