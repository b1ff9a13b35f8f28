/** What a place's stars have brought, and more coins for watching a video ad. */
import type { Scheduled } from '../../../engine';
import { GameEvents } from '../../events/game_events';
import { Player } from '../../models/player/player';
import type { RewardBundle } from '../../models/player/reward';
import { t } from '../../platform/i18n';
import { services } from '../../platform/services/services';
import { RewardDialog } from './reward_dialog';

const placement = 'starsReward';
/** s without an outcome */
const patience = 5;

export class GetStarsRewardDialog extends RewardDialog {
  private adWait: Scheduled | undefined;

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

  override isAdvertisingAvailable(): boolean {
    return services.advertising.checkRewarded(placement);
  }

  override advertisingButtonEvent(): void {
    this.disableButtons();
    this.adWait = this.scheduleOnce(() => this.enableButtons(), patience);
    services.advertising.showRewarded(placement);
  }

  override onEnter(): void {
    super.onEnter();
    this.addCustomListener(GameEvents.advertisingSuccess, ({ advertisingTarget }) => {
      if (advertisingTarget !== placement || this.isClosed) return;
      this.unschedule(this.adWait);
      this.animateAdditionalMoney();
      this.enableButtons();
    });
    this.addCustomListener(GameEvents.advertisingFailed, () => this.dismiss());
  }
}
