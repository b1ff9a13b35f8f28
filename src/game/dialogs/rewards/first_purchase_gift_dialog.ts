/** The present that comes with the player's first purchase. */
import { Player } from '../../models/player/player';
import { t } from '../../platform/i18n';
import { Integration } from '../../platform/integration';
import { RewardDialog } from './reward_dialog';

export class FirstPurchaseGiftDialog extends RewardDialog {
  /** Without a callback the next queued dialog follows. */
  constructor(callback?: () => void) {
    super({
      reward: Player.firstPurchaseGift,
      caption: t('first_purchase_gift.caption'),
      // Only phones have ads that appear unprompted.
      description: Integration.isNative ? t('first_purchase_gift.no_more_ads') : undefined,
      callback,
    });
  }
}
