/**
 * Gives the player the hammer won by watching a video ad in a level. It is never added to the player's stock: the
 * level's booster bar holds it ready for the next tap on the board.
 */
import { Label } from '../../components/label';
import { t } from '../../platform/i18n';
import { RewardDialog } from '../rewards/reward_dialog';

export class GetAdvertisingIngameBoosterDialog extends RewardDialog {
  constructor(callback: () => void) {
    super({
      reward: { ingameBooster: ['hammer', 1] },
      caption: t('get_advertising_ingame_booster_dialog.description'),
      showYourRewardText: false,
      callback,
    });
  }

  override addControlsAfterReward(): void {
    super.addControlsAfterReward();
    const text = t('get_advertising_ingame_booster_dialog.button');
    this.continueButton?.setLabel(new Label(text, Label.sizes.medium_large));
  }

  override continueButtonEvent(): void {
    this.closeDialog(() => this.onClose());
  }

  override collectReward(): void {}
}
