/** Rewards: stars, collection, the wheel, daily gifts, video ads; and the rating, which is stored once. */
import { Config } from '../../../config/config';
import { services } from '../../../platform/services/services';
import type { Refusal, RuleAnswer } from '../../../transport/actions/actions';
import { PlayerOffers } from '../../player/offers';
import type { EventServer } from '../event_server';
import { rewardForAds } from '../tables';
import { type Rules, timeOf } from './rule';

export const rewardRules = {
  // Index 0 gives 10 coins, index 1 gives 25 and one booster of either kind, index 2 gives 60 and
  // one of each kind.
  collect_stars_reward: (player, { episode, starsIndex }) => ({
    reward: player.getStarsReward(episode, starsIndex),
  }),

  get_collection_reward(player, { episode, itemsCount }) {
    const reward = player.getCollectionReward(episode, itemsCount);
    // No reward isn't a refusal: the action still succeeds with an empty addition. Seven items,
    // for example, need six won bonus levels and the star reward with index 2.
    return reward ? { reward } : {};
  },

  spin_gacha(player, request) {
    // Taken once and used for both checks, the stamp and a possible refusal, so that they can't
    // disagree around midnight.
    const time = timeOf(player, request);
    if (!player.isGachaFreeSpinAvailable(time) || !player.isWonLevelsTodayBy(time))
      return noSpin(player, time);
    return { reward: player.getGachaReward(), gachaFreeSpinAvailable: false, gachaLastSpinAt: time };
  },

  spin_gacha_for_advertising(player, request) {
    const time = timeOf(player, request);
    const limit = Config.gachaAdvertisingSpinLimit;
    const left = player.getGachaAdvertisingRemainingSpins(time);
    if (left <= 0) return noSpin(player, time);
    // With a limit of 5 and 3 left, 2 spins are used, so the count becomes 3 and more remain. With
    // 1 left it becomes 5 and the spin is no longer available.
    const attributes: RuleAnswer<'spin_gacha_for_advertising'>['attributes'] = {
      gachaAdvertisingSpinCount: limit - left + 1,
      gachaAdvertisingSpinAvailable: left > 1,
    };
    // Only the first spin of a series sets the time; later ones leave it alone.
    if (left === limit) attributes.gachaAdvertisingSpinAt = time;
    return { attributes, reward: player.getGachaReward() };
  },

  get_daily_reward(player, request) {
    const time = timeOf(player, request);
    if (!player.isDailyRewardAvailable(time)) return { failure: 'daily_reward_unavailable' };
    return player.getDailyReward(time);
  },

  get_reward_for_ads: (player, request) => ({
    reward: rewardForAds,
    attributes: { rewardForAdsGainedAt: timeOf(player, request) },
  }),

  update_progressive_reward(player, request) {
    const available = player.getProgressiveRewardAvailableCount();
    if (!player.isProgressiveRewardEnlargeAvailable()) {
      services.analytics.logDebugEvent('progressiveRewardWrongUpdate', {
        available: String(available),
        gained: String(player.getProgressiveRewardGainedCount()),
      });
      return { failure: 'progressive_reward_update_unavailable' };
    }
    // A new wait starts only when none is running. Otherwise the start time is left out of the
    // answer, so the current wait isn't prolonged.
    const startsWaiting = player.progressiveRewardTimeLeft() === 0;
    return {
      progressiveRewardAvailableCount: available + 1,
      ...(startsWaiting ? { progressiveRewardStartAt: timeOf(player, request) } : {}),
    };
  },

  get_progressive_reward(player, request) {
    if (player.progressiveRewardTimeLeft() > 0 || player.getProgressiveRewardPendingCount() <= 0) {
      return { failure: 'progressive_reward_unavailable' };
    }
    const available = player.getProgressiveRewardAvailableCount();
    // The rewards not handed out yet: with 2 gained and 5 available, those at indexes 2, 3 and 4.
    const rewards = PlayerOffers.progressiveRewards.slice(
      player.getProgressiveRewardGainedCount(),
      available,
    );
    // On a new day the pending rewards are still given, then both counters return to 0. On the
    // same day the gained count catches up with the available one, so no reward is given twice.
    return player.isProgressiveRewardNewDay(timeOf(player, request))
      ? { rewards, progressiveRewardGainedCount: 0, progressiveRewardAvailableCount: 0 }
      : { rewards, progressiveRewardGainedCount: available };
  },

  gain_advertising_startup_booster(player) {
    // Read and cleared by the next `start_level` that gets past its check of lives.
    player.advertisingStartupBoosterCharged = true;
    return {};
  },

  rate_game(player, { stars }) {
    // Compared with undefined and null rather than by truthiness, so a stored 0 would also count
    // as a rating. Later ratings succeed but change nothing.
    if (player.ratedAs === undefined || player.ratedAs === null) player.updateAttributes({ ratedAs: stars });
    return {};
  },
} satisfies Rules;

/**
 * Shared by both kinds of spin. The refusal carries the present state of the two free spin
 * conditions, so the receiver can update what it shows.
 */
function noSpin(player: EventServer, time: number): Refusal {
  return {
    failure: 'gacha_unavailable',
    gachaFreeSpinAvailable: player.isGachaFreeSpinAvailable(time),
    isWonLevelsToday: player.isWonLevelsTodayBy(time),
  };
}
