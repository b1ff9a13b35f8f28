/**
 * The options for opening the map, mainly which dialogs open there first. All of them are optional; the map turns
 * them into its queue of dialogs in its own order.
 */
import type { MusicKey } from '../assets/audio_manager';
import type { EpisodeId, LevelId } from '../models/ids';
import type { RewardBundle } from '../models/player/reward';
import type { Sale } from '../platform/services/shop';
import type { OvertakeData } from '../transport/server/answers';

export interface MapEntryOptions {
  openInbox?: boolean | undefined;
  /** Whether a seasonal event should be announced. */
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
  /** The map stays where the player was, as given by `episodeToLoad`. */
  noAdjustCurrentEpisode?: boolean;
  episodeToLoad?: EpisodeId | undefined;

  // After a level.
  /** The episode completed by the last win. */
  episodeFinished?: EpisodeId;
  episodesFinished?: boolean;
  /** The level that gave it. */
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
