/**
 * The game actions and their data: the request from the screen, what the rules add to it, and what is added while the
 * response is applied to the player. One table of types, so that screens, rules and outcomes agree on every field,
 * whether the rules on the device decide or a game server.
 */
import type { LocaleCode } from '../../../locales/languages';
import type { LevelRecord } from '../../match3_level/model/record';
import type { EpisodeId, LevelId, TimedEventName } from '../../models/ids';
import type { TimedEventsData } from '../../models/player/player_record';
import type { RewardBundle } from '../../models/player/reward';
import type { AdvertisingKind, AdvertisingPlacement } from '../../platform/services/advertising';
import type { SaleData } from '../../platform/services/shop';
import type { OvertakeData } from '../server/answers';

type Nothing = Record<never, never>;

/** Bonus level to the time it unlocks: s with fraction, device clock. */
export type BonusLevelLocks = Record<string, number>;

/** Server time, ms. Web pages omit it: their game server has its own clock. */
interface Timed {
  currentTime?: number;
}

interface PlayedLevel {
  levelId: LevelId;
  revisionId?: number | null;
  score: number;
  /** The level's record of its moves. */
  matchData?: unknown;
}

interface TimedEventDue {
  registeredEvent?: TimedEventName;
  /** ms, player clock */
  time?: number;
}

/** Where in the game a purchase was made. */
export interface PaymentContext {
  levelId?: LevelId;
  revisionId?: number | null;
  source?: string;
}

export interface PaymentData extends PaymentContext {
  /** The credit package's id. */
  package: number | string;
  orderId?: string;
  order_id?: string | number;
}

export interface AdvertisingOutcome {
  advertisingTarget: AdvertisingPlacement;
  advertisingType: AdvertisingKind;
}

interface GachaSpin {
  reward: { key: string; item: RewardBundle };
}

interface BuyBooster {
  booster: string;
  levelId?: LevelId;
  revisionId?: number | null;
}

interface BuyMoves {
  /** How often moves have already been bought in this level. */
  times: number;
  levelId?: LevelId;
  revisionId?: number | null;
  alarmClockEnded?: boolean;
}

export interface GameActions {
  start_level: {
    /** The startup boosters' names, joined with ",". */
    request: { levelId: LevelId; startupBoosters?: string };
    answer: {
      bonusLevelUnlocker?: BonusLevelLocks;
      /** "advertising_" and the booster's name; null if the level allows none. */
      randomStartupBooster?: string | null;
      /** s, device clock */
      piggyBankExpireAt?: number;
      piggyBankMoney?: number;
      piggyBankRejected?: boolean;
      /** Only game servers send the level to play. */
      levelData?: LevelRecord;
    };
    /** The boosters that were used up. */
    applied: { startupBoosters: string[] };
  };
  win_level: {
    request: PlayedLevel & Timed & { stars: number };
    answer: TimedEventDue & {
      lives?: number;
      lastHighscore?: number;
      /** s, server time */
      lastWonLevelAt?: number;
      isWonLevelsToday?: boolean;
      /** ms, player clock */
      newbiePackExpiredAt?: number;
      bonusLevelUnlocker?: BonusLevelLocks;
      regattaEventReward?: RewardBundle;
      theaterEventReward?: RewardBundle;
      theaterFirstLevelCompleted?: boolean;
      money?: number;
      /** ms */
      unlimitedLivesDuration?: number;
      boosterPack?: readonly string[];
      piggyBankMoney?: number;
      /** Only game servers send these three. */
      splitTestData?: { test_key: string; variation: unknown };
      collectionAvailableRewards?: unknown;
      overtakeData?: OvertakeData;
    };
    applied: {
      additionalStars: number;
      firstSuccess: boolean;
      /** The level opened a new episode. */
      changedEpisode: boolean;
      /** The booster unlocked by the frontier level, and how many. */
      boosterGift?: readonly [name: string, count: number];
    };
  };
  lose_level: {
    request: PlayedLevel & { context?: { completedGoalsRate: number } };
    answer: TimedEventDue & {
      lives?: number;
      /** ms, player clock */
      firstTimeLivesEndedAt?: number;
    };
    applied: Nothing;
  };
  use_booster: {
    request: { levelId: LevelId; revisionId?: number | null; booster: string; column: number; row: number };
    answer: Nothing;
    applied: Nothing;
  };
  buy_startup_booster: { request: BuyBooster; answer: Nothing; applied: Nothing };
  buy_ingame_booster: { request: BuyBooster; answer: Nothing; applied: Nothing };
  buy_lives: { request: Nothing; answer: Nothing; applied: Nothing };
  buy_moves: { request: BuyMoves; answer: Nothing; applied: Nothing };
  buy_alarm_clock_moves: { request: BuyMoves; answer: Nothing; applied: Nothing };
  bonus_level_remove_timelock: { request: { levelId: LevelId }; answer: Nothing; applied: Nothing };
  collect_stars_reward: {
    /** `starsIndex`: 0 to 2 */
    request: { episode: EpisodeId; starsIndex: number };
    answer: { reward?: RewardBundle; collectionAvailableRewards?: unknown };
    applied: Nothing;
  };
  get_collection_reward: {
    request: { episode: EpisodeId; itemsCount: number };
    answer: { reward?: RewardBundle };
    applied: Nothing;
  };
  spin_gacha: {
    request: Timed;
    answer: GachaSpin & { gachaFreeSpinAvailable: boolean; gachaLastSpinAt: number };
    applied: Nothing;
  };
  spin_gacha_for_advertising: {
    request: Timed;
    answer: GachaSpin & {
      attributes: {
        gachaAdvertisingSpinCount: number;
        gachaAdvertisingSpinAvailable: boolean;
        gachaAdvertisingSpinAt?: number;
      };
    };
    applied: Nothing;
  };
  get_daily_reward: {
    request: Timed;
    answer: { reward: RewardBundle; otherRewards: readonly RewardBundle[] };
    applied: Nothing;
  };
  get_reward_for_ads: {
    request: Timed;
    answer: { reward: RewardBundle; attributes?: { rewardForAdsGainedAt: number } };
    applied: Nothing;
  };
  update_progressive_reward: {
    request: Timed;
    answer: { progressiveRewardAvailableCount: number; progressiveRewardStartAt?: number };
    applied: Nothing;
  };
  get_progressive_reward: {
    request: Timed;
    answer: {
      rewards: readonly RewardBundle[];
      progressiveRewardGainedCount: number;
      progressiveRewardAvailableCount?: number;
    };
    applied: Nothing;
  };
  collect_friends_bonus: {
    request: Nothing;
    answer: { friendsBonusCollected: number; reward: RewardBundle };
    applied: Nothing;
  };
  show_friends_bonus: { request: Nothing; answer: Nothing; applied: Nothing };
  initiate_payment: { request: PaymentData; answer: Nothing; applied: Nothing };
  payment_success: {
    request: PaymentData;
    answer: Nothing;
    applied: {
      firstPurchaseGiftGained?: boolean;
      /** The coins in a bought piggy bank. */
      money?: number;
    };
  };
  advertising_success: { request: AdvertisingOutcome; answer: Nothing; applied: Nothing };
  advertising_failed: { request: AdvertisingOutcome; answer: Nothing; applied: Nothing };
  gain_advertising_startup_booster: { request: Nothing; answer: Nothing; applied: Nothing };
  newbie_pack_rejected: { request: Nothing; answer: Nothing; applied: Nothing };
  piggy_bank_rejected: { request: Nothing; answer: Nothing; applied: Nothing };
  toggle_music: { request: { music: boolean }; answer: Nothing; applied: Nothing };
  toggle_sound: { request: { sound: boolean }; answer: Nothing; applied: Nothing };
  change_locale: { request: { locale: LocaleCode }; answer: Nothing; applied: Nothing };
  learn_tutorial: { request: { step: string }; answer: Nothing; applied: Nothing };
  rate_game: { request: { stars: number }; answer: Nothing; applied: Nothing };
  time_loaded: { request: { currentTime: number }; answer: Nothing; applied: Nothing };
  events_data_loaded: {
    /** `time` and `eventStartAfter`: s */
    request: {
      time: number;
      eventStartAfter?: number;
      events?: TimedEventsData;
      currentSale?: SaleData | null;
    };
    answer: Nothing;
    applied: Nothing;
  };
}

export type ActionName = keyof GameActions;
export type ActionRequest<Name extends ActionName> = GameActions[Name]['request'];
/** What the rules add to the request. */
export type RuleAnswer<Name extends ActionName> = GameActions[Name]['answer'];
/** The response to a granted action: the request plus what the rules added. */
export type ActionAnswer<Name extends ActionName> = ActionRequest<Name> & RuleAnswer<Name>;
export type AppliedFields<Name extends ActionName> = GameActions[Name]['applied'];
/** What listeners of the action's own event receive. */
export type ActionData<Name extends ActionName> = Omit<ActionAnswer<Name>, keyof AppliedFields<Name>> &
  AppliedFields<Name>;

/** Why the rules refused an action, with whatever the player's side needs to know. */
export type Refusal =
  | { failure: 'not_enough_money'; target: string }
  | { failure: 'not_enough_lives' }
  | { failure: 'gacha_unavailable'; gachaFreeSpinAvailable?: boolean; isWonLevelsToday?: boolean }
  | { failure: 'daily_reward_unavailable' }
  | { failure: 'progressive_reward_update_unavailable' }
  | { failure: 'progressive_reward_unavailable' }
  | { failure: 'bonus_level_unavailable'; bonusLevelUnlocker?: BonusLevelLocks };
export type Failure = Refusal['failure'];

/** A response as transmitted: `failure` is empty if the action is granted. */
export type AnswerRecord = Record<string, unknown> & { failure?: string | null };

/** The response to an action, in the same format from the rules on the device and from the game server. */
export interface GameEventResponse {
  event_type?: string;
  eventName: ActionName;
  data: AnswerRecord;
}
