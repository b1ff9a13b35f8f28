/** Gives the player the rewards granted by the rules. */
import { events } from '../../../engine';
import { GameEvents } from '../../events/game_events';
import { recordClock } from '../../platform/time';
import type { Outcomes } from './outcome';

export const rewardOutcomes = {
  collect_stars_reward(player, { episode, starsIndex, reward, collectionAvailableRewards }) {
    if (reward) player.applyStarsReward(episode, starsIndex, reward);
    if (collectionAvailableRewards !== undefined) {
      player.setCollectionRewards(episode, collectionAvailableRewards);
    }
    events.raise(GameEvents.moneyUpdated);
    events.raise(GameEvents.starsRewardCollected);
  },

  get_collection_reward(player, { episode, itemsCount, reward }) {
    if (reward) player.applyCollectionReward(episode, itemsCount, reward);
  },

  spin_gacha(player, { reward, gachaFreeSpinAvailable, gachaLastSpinAt }) {
    player.updateAttributes({ gachaFreeSpinAvailable, gachaLastSpinAt });
    player.applyReward(reward.item, 'gacha_spin');
    player.setGachaShown(false);
  },

  spin_gacha_for_advertising(player, { reward, attributes }) {
    player.applyReward(reward.item, 'gacha_spin_advertising');
    player.updateAttributes(attributes);
    player.setGachaShown(false);
  },

  get_daily_reward(player, { reward }) {
    player.applyReward(reward, 'daily_reward');
    player.setDailyRewardAvailable(false);
  },

  get_reward_for_ads(player, { reward, attributes }) {
    player.applyReward(reward, 'reward_for_ads');
    if (attributes) player.updateAttributes(attributes);
  },

  update_progressive_reward(player, { progressiveRewardAvailableCount, progressiveRewardStartAt }) {
    player.updateAttributes({
      progressiveRewardAvailableCount,
      ...(progressiveRewardStartAt ? { progressiveRewardStartAt } : {}),
    });
  },

  get_progressive_reward(player, answer) {
    const { progressiveRewardGainedCount, progressiveRewardAvailableCount } = answer;
    player.updateAttributes({
      progressiveRewardGainedCount,
      ...(progressiveRewardAvailableCount !== undefined ? { progressiveRewardAvailableCount } : {}),
    });
    for (const reward of answer.rewards) player.applyReward(reward, 'progressive_reward');
  },

  collect_friends_bonus(player, { friendsBonusCollected, reward }) {
    player.updateAttributes({ friendsBonusCollected });
    player.applyReward(reward, `friends_bonus_${friendsBonusCollected}`);
    events.raise(GameEvents.moneyUpdated);
    events.raise(GameEvents.friendsBonusCollected);
  },

  show_friends_bonus(player) {
    player.updateAttributes({ friendsBonusShownAt: recordClock.now() });
  },
} satisfies Outcomes;
