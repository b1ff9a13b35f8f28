/**
 * What whoever opens the map wants of it, above all which dialogs open there first. Every key may be missing; the
 * map turns them into its queue of dialogs in an order of its own.
 */
import type { EpisodeId, LevelId } from '../models/ids';
import type { RewardBundle } from '../models/player/reward';
import type { SaleRecord } from '../services';

export interface MapEntryOptions {
  openInbox?: boolean | undefined;
  /** A seasonal event has something to offer. */
  eventNotification?: boolean;
  currentSale?: SaleRecord | undefined;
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
  /** The map shows `episodeToLoad` and fetches its pictures itself. */
  noAdjustCurrentEpisode?: boolean;
  episodeToLoad?: EpisodeId | undefined;
}
