/** Video ads: which may be offered now, and showing them. Only phones have any. */

/** Where the player chooses to watch one for a reward. */
export type RewardedPlacement =
  | 'lives'
  | 'moves'
  | 'alarm_clock_moves'
  | 'gacha'
  | 'startupBooster'
  | 'dailyReward'
  | 'piggyBank'
  | 'starsReward'
  | 'progressiveReward'
  | 'rewardForAds'
  | 'ingameBooster'
  | 'bonusLevel';
/** Where one comes unasked. */
export type InterstitialPlacement = 'level';
export type AdvertisingPlacement = RewardedPlacement | InterstitialPlacement;
export type AdvertisingKind = 'rewarded' | 'interstitial';

export interface AdvertisingService {
  init(): void;
  /** Whether the player can be offered something for a video ad now. Cheap enough to ask at each layout. */
  checkRewarded(placement: RewardedPlacement): boolean;
  /**
   * Shows the ad over the running scene. The outcome is an event, "advertising_success" or "advertising_failed"; none
   * comes when `checkRewarded` says no.
   */
  showRewarded(placement: RewardedPlacement): void;
  /** Shows an ad when one is due. The callback comes after it, or at once. */
  showInterstitial(placement: InterstitialPlacement, ended: () => void): void;
}

export const noAdvertising = (): AdvertisingService => ({
  init() {},
  checkRewarded: () => false,
  showRewarded() {},
  showInterstitial: (_placement, ended) => ended(),
});
