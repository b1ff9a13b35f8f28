/** Video ads: which can be offered now, and showing them. Only phones have them. */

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
/** Where one is shown unprompted. */
export type InterstitialPlacement = 'level';
export type AdvertisingPlacement = RewardedPlacement | InterstitialPlacement;
export type AdvertisingKind = 'rewarded' | 'interstitial';

export interface AdvertisingService {
  init(): void;
  /** Whether a reward for a video ad can be offered now. Cheap enough to call at every layout. */
  checkRewarded(placement: RewardedPlacement): boolean;
  /**
   * Shows the ad over the running scene. The outcome is an event, "advertising_success" or "advertising_failed";
   * there is none if `checkRewarded` is false.
   */
  showRewarded(placement: RewardedPlacement): void;
  /** Shows an ad if one is due. The callback is called after it, or immediately. */
  showInterstitial(placement: InterstitialPlacement, ended: () => void): void;
}

export const noAdvertising = (): AdvertisingService => ({
  init() {},
  checkRewarded: () => false,
  showRewarded() {},
  showInterstitial: (_placement, ended) => ended(),
});
