/**
 * What the rules around the levels ask of other areas of the game: advertisements, the shop, analytics,
 * notifications, the social networks, the phone's native part. The rules know these small interfaces only, so
 * they run without screens; start-up puts the real services in with `provideServices`. Until then the
 * stand-ins below answer "not available" and report nothing.
 */
import type { RewardBundle } from './models/player/reward';

export type AdvertisingPlacement =
  | 'lives'
  | 'moves'
  | 'alarm_clock_moves'
  | 'level'
  | 'gacha'
  | 'startupBooster'
  | 'dailyReward'
  | 'piggyBank'
  | 'starsReward'
  | 'progressiveReward'
  | 'rewardForAds'
  | 'ingameBooster'
  | 'bonusLevel';

export interface CreditPackageRecord {
  readonly id: number | string;
  readonly key: string;
  readonly type: string;
  /** coins */
  readonly amount?: number;
  readonly boosters?: Readonly<Record<string, number>>;
  readonly startup_boosters?: Readonly<Record<string, number>>;
  /** s of unlimited lives */
  readonly lives?: number;
  readonly sale?: unknown;
  reward(): RewardBundle;
}

export interface SaleRecord {
  readonly key: string;
  readonly type: string;
  readonly theme?: string;
}

export type LevelResult = 'start' | 'drop' | 'fail' | 'win';
type LevelId = number | string;
type Details = Record<string, unknown>;

/** The reports of the native build; the web builds send none of them. */
export interface AndroidAnalyticsService {
  logLevel(result: LevelResult, levelId: LevelId): void;
  logBonus(startupBooster: string, levelId: LevelId): void;
  logStars(stars: number, levelId: LevelId): void;
  logLevelFirstSuccess(level: number): void;
  logBooster(booster: string, levelId: LevelId): void;
  logCollection(episode: number | string): void;
  logPurchase(creditPackage: CreditPackageRecord, payment: Details): void;
  logFirstPurchase(creditPackage: CreditPackageRecord, payment: Details): void;
  logGainedMoney(target: string | undefined, amount: number): void;
  logSpentMoney(target: string, amount: number): void;
  logLives(kind: 'real' | 'hard_currency' | 'advertising', placement: string, revenue?: number): void;
}

export interface AnalyticsService {
  /** A screen has been opened; its path begins with a slash. */
  logScreen(path: string): void;
  exec(event: string, parameters: Details): void;
  logDebugEvent(event: string, parameters?: Details): void;
  setDimension(name: string, value: string): void;
  setUserProperty(key: string, value: string): void;
}

/** A user record as a social network gives it; its members differ from network to network. */
export type NetworkUser = Readonly<Record<string, unknown>>;
type Done = () => void;

/** The operations of the social network that the game runs on. */
export interface SocialNetwork {
  /** Asks for the players' profiles; calls back with an error or their records. */
  fetchUsersInfo(
    ids: readonly (string | number)[],
    fields: string,
    callback: (error: unknown, users?: readonly NetworkUser[]) => void,
  ): void;
  /** Reports the player's friends who play to the game server. */
  updateInstalledFriends(playerId: string | number | undefined, callback?: Done): void;
  /** Reports the friends who do not play. */
  updateUninstalledFriends(playerId: string | number | undefined, similarAppIds: readonly unknown[]): void;
}

/** The phone's remote configuration; all records travel as JSON texts. */
export interface RemoteConfigService {
  getBuildInfo(): string;
  fetch(keyToKind: string): string;
  /** Ends with a call of `ConfigManager.updateJavaCallback`. */
  update(): void;
}

/** The shop's lists, as start-up fills them from the host page or a server's answer. */
export interface CommerceService {
  populateCreditPackages(packages: readonly object[]): void;
  populateSales(sales: readonly (object | undefined)[]): void;
  populatePromotions(promotions: readonly object[]): void;
  currentPromotion(): { readonly key: string } | undefined;
  /** Asks the phone's store for its products again. */
  refreshProducts(): void;
}

export interface GameServices {
  requestLoader: {
    /** Shows the waiting overlay over the whole screen. */
    showWithDelay(backdrop?: boolean): unknown;
    hide(): unknown;
  };
  advertising: {
    /** Whether the player can be offered something for a film now. */
    checkRewarded(placement: AdvertisingPlacement): boolean;
    /** Shows the film; its outcome is an action of its own. Without one `unavailable` is called at once. */
    showRewarded(placement: AdvertisingPlacement, unavailable?: () => void): void;
    /** Shows an advertisement when one is due. The callback comes after it, or at once. */
    showInterstitial(placement: AdvertisingPlacement, ended: () => void): void;
  };
  creditPackages: {
    /** Every package known. */
    readonly packages: readonly CreditPackageRecord[];
    /** Those on offer. */
    byType(type: string): readonly CreditPackageRecord[];
  };
  sale: { current(): SaleRecord | undefined };
  commerce: CommerceService;
  analytics: AnalyticsService;
  /** How long something took, ms. Only the host pages' analytics takes it. */
  logTiming(category: string, variable: string, time: number, label?: string): void;
  androidAnalytics: AndroidAnalyticsService;
  notifications: {
    /** `time`: ms */
    scheduleEvents(time: number): void;
    /** `time`: ms */
    scheduleRewardForReturn(time: number): void;
  };
  /** Plans the tips of the first days after the installation. */
  scheduleAfterInstall(): void;
  /** Reports the player's new profile to the game server. */
  updateSocialData(user: NetworkUser): void;
  /** Absent on platforms without a social network. */
  socialNetwork: SocialNetwork | undefined;
  /** Opens the network's box that asks a friend for something or gives a friend something, with a word to the friend. */
  sendRequest(receiver: string | number, key: 'ask_live' | 'send_live' | 'invite', message?: string): void;
  /** Opens the network's box for inviting friends. */
  showInvitation(): void;
  remoteConfig: RemoteConfigService;
  /** The native part's answer whether the network can be reached. */
  networkReachable(): boolean;
  /** Shows an address outside the game: in a new window, or where the phone opens its links. */
  openLink(address: string): void;
  /** Starts the game anew with its page. */
  reloadPage(): void;
  /** The record of the debug game-data file; `undefined` when there is no such file. Rejects when unreadable. */
  debugGameData(): Promise<unknown> | undefined;
}

const nothing = (): void => {};

/** Addresses also come from servers and pages; one that carries a script must not run in the game's page. */
function openWindow(address: string): void {
  if (typeof window === 'undefined' || !URL.canParse(address, window.location.href)) return;
  const { protocol } = new URL(address, window.location.href);
  if (protocol !== 'javascript:' && protocol !== 'data:') window.open(address, '_blank', 'noopener');
}

function standIns(): GameServices {
  return {
    requestLoader: { showWithDelay: nothing, hide: nothing },
    advertising: {
      checkRewarded: () => false,
      showRewarded: (_, unavailable) => unavailable?.(),
      showInterstitial: (_, ended) => ended(),
    },
    creditPackages: { packages: [], byType: () => [] },
    sale: { current: () => undefined },
    commerce: {
      populateCreditPackages: nothing,
      populateSales: nothing,
      populatePromotions: nothing,
      currentPromotion: () => undefined,
      refreshProducts: nothing,
    },
    logTiming: nothing,
    analytics: {
      logScreen: nothing,
      exec: nothing,
      logDebugEvent: nothing,
      setDimension: nothing,
      setUserProperty: nothing,
    },
    androidAnalytics: {
      logLevel: nothing,
      logBonus: nothing,
      logStars: nothing,
      logLevelFirstSuccess: nothing,
      logBooster: nothing,
      logCollection: nothing,
      logPurchase: nothing,
      logFirstPurchase: nothing,
      logGainedMoney: nothing,
      logSpentMoney: nothing,
      logLives: nothing,
    },
    notifications: { scheduleEvents: nothing, scheduleRewardForReturn: nothing },
    scheduleAfterInstall: nothing,
    updateSocialData: nothing,
    socialNetwork: undefined,
    sendRequest: nothing,
    showInvitation: nothing,
    remoteConfig: { getBuildInfo: () => '{}', fetch: () => '{}', update: nothing },
    networkReachable: () => false,
    openLink: openWindow,
    reloadPage: () => {
      if (typeof location !== 'undefined') location.reload();
    },
    debugGameData: () => undefined,
  };
}

export const services: GameServices = standIns();

export function provideServices(provided: Partial<GameServices>): void {
  Object.assign(services, provided);
}

/** For tests: back to the stand-ins. */
export function resetServices(): void {
  Object.assign(services, standIns());
}
