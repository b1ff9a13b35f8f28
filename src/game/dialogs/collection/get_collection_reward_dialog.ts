/** The reward for a collection. */
import type { RewardBundle } from '../../models/player/reward';
import { t } from '../../platform/i18n';
import { RewardDialog } from '../rewards/reward_dialog';

export class GetCollectionRewardDialog extends RewardDialog {
  constructor(reward: RewardBundle, callback: () => void) {
    super({ reward, caption: t('match3.your_reward'), showYourRewardText: false, callback });
  }
}
