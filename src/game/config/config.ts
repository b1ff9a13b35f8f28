/**
 * The tunable settings of the whole game, with their defaults. Readers take a value whenever they need it; it
 * may be replaced at any time: on the native build by the build information and the remote configuration
 * (`ConfigManager`), on the web builds by the host page. `Config` is never saved.
 */
export interface GameConfig {
  /** Enables extra log lines, the developer's button, and the game-data file instead of the saved records. */
  debug: boolean;
  versionCode: number;
  versionName: string;
  projectName: string;
  /** ms since the epoch */
  firstInstallTime: number;
  /** ms since the epoch; equal to `firstInstallTime` on a fresh install */
  lastUpdateTime: number;
  /** Versions below which an update is offered (`soft`) or forced (`hard`). */
  appUpdatePolicy: { soft?: number; hard?: number };
  licenseAgreementVersion: number;
  advertisingInterstitialEnabled: boolean;
  advertisingRewardedEnabled: boolean;
  /** player level */
  advertisingMinLevel: number;
  notifications: {
    /** s */
    dayDuration: number;
    /** s: a notification due sooner than this is cancelled */
    absencePeriod: number;
    enabled: boolean;
  };
  integrationEnabled: { adjustAnalytics: boolean; devtodevAnalytics: boolean; facebookAnalytics: boolean };
  /** Minimum time between two ads of a placement, s. */
  appLovinMediator: { intervals: Record<string, number> };
  enableTheaterEvent: boolean;
  enableRegattaEvent: boolean;
  enableGacha: boolean;
  enableGachaAdvertising: boolean;
  /** s: the period in which `gachaAdvertisingSpinLimit` spins for video ads are available */
  gachaAdvertisingInterval: number;
  gachaAdvertisingSpinLimit: number;
  /** s */
  rewardForAdsInterval: number;
  /** ms */
  newbieOfferDuration: number;
  piggyBank: {
    /** ms */
    duration: number;
    /** ms: from the start of one bank to the start of the next */
    refillDuration: number;
    /** coins */
    defaultCapacity: number;
    capacityPerAdvertising: number;
    moneyPerStar: number;
    advertisingMaxCount: number;
    /** player level */
    startLevel: number;
  };
  progressiveReward: {
    /** ms: each opened reward is ready this long after the previous one */
    waitingTime: number;
    /** player level above which new rewards are offered */
    minLevel: number;
  };
  bonusLevel: {
    ad: {
      count: number;
      /** s taken off the lock for each video ad */
      reductionTime: number;
      /** s between two series of video ads */
      availabilityInterval: number;
    };
    unlock: {
      /** s */
      time: number;
      /** coins */
      price: number;
    };
  };
  /** Base URL of the server-time, event-schedule and payment-validation requests; empty for no server. */
  serverUrl: string;
  /** Every "%s" is replaced by the rating in stars. */
  feedbackMessageUrl: string;
  officialGroupUrl: string;
  rateAppUrl: string;
  privacyUrl: string;
  termsUrl: string;
  supportUrl: string;
  /** Test key to variation. */
  splitTests: Record<string, string>;
}

export function defaultConfig(): GameConfig {
  return {
    debug: false,
    versionCode: 0,
    versionName: '',
    projectName: 'unknown',
    firstInstallTime: 0,
    lastUpdateTime: 0,
    appUpdatePolicy: {},
    licenseAgreementVersion: 2,
    advertisingInterstitialEnabled: false,
    advertisingRewardedEnabled: false,
    advertisingMinLevel: 15,
    notifications: { dayDuration: 86_400, absencePeriod: 21_600, enabled: true },
    integrationEnabled: { adjustAnalytics: true, devtodevAnalytics: true, facebookAnalytics: true },
    appLovinMediator: {
      intervals: { lives: 1200, moves: 1200, level: 300, ingameBooster: 1200, startupBooster: 3600 },
    },
    enableTheaterEvent: true,
    enableRegattaEvent: true,
    enableGacha: true,
    enableGachaAdvertising: true,
    gachaAdvertisingInterval: 14_400,
    gachaAdvertisingSpinLimit: 5,
    rewardForAdsInterval: 14_400,
    newbieOfferDuration: 86_400_000,
    piggyBank: {
      duration: 604_800_000,
      refillDuration: 2_592_000_000,
      defaultCapacity: 300,
      capacityPerAdvertising: 20,
      moneyPerStar: 5,
      advertisingMaxCount: 5,
      startLevel: 15,
    },
    progressiveReward: { waitingTime: 7_200_000, minLevel: 16 },
    bonusLevel: {
      ad: { count: 3, reductionTime: 1800, availabilityInterval: 3600 },
      unlock: { time: 28_800, price: 50 },
    },
    serverUrl: 'https://play.tidewend.example',
    feedbackMessageUrl: 'mailto:support@tidewend.example?subject=%5B%s%20stars%5D%20Feedback',
    officialGroupUrl: 'https://tidewend.example/community',
    rateAppUrl: 'https://tidewend.example/app',
    privacyUrl: 'https://tidewend.example/privacy',
    termsUrl: 'https://tidewend.example/terms',
    supportUrl: 'mailto:support@tidewend.example',
    splitTests: {},
  };
}

export const Config: GameConfig = defaultConfig();
