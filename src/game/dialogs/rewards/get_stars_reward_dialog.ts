/** The reward for a place's stars, and more coins for watching a video ad. */
import { Player } from '../../models/player/player';
import type { RewardBundle } from '../../models/player/reward';
import { t } from '../../platform/i18n';
import { VideoBonusDialog } from './video_bonus_dialog';

export class GetStarsRewardDialog extends VideoBonusDialog {
  protected readonly placement = 'starsReward';

  constructor(reward: RewardBundle, callback: () => void) {
    super({
      reward,
      caption: t('stars_reward.title'),
      showYourRewardText: false,
      additionalMoney: Player.starsRewardAdditionalMoney,
      additionalMoneyText: t('get_stars_reward_dialog.increase_reward'),
      callback,
    });
  }
}
