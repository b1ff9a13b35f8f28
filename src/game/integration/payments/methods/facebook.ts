/** Facebook's payment box. The game server also gets its complete response, to check the payment with Facebook. */
import { clock } from '../../../../engine';
import { getCurrentPlayer } from '../../../models/player/current_player';
import { hostPage } from '../../../platform/host_page';
import { endpoints } from '../../../transport/server/endpoints';
import { networkPage } from '../../network_pages';
import type { PaymentMethod } from './method';
import { handIn } from './page';

export const facebook: PaymentMethod = {
  open(purchase) {
    const { id } = purchase.product;
    const box = {
      method: 'pay',
      action: 'purchaseitem',
      product: `${hostPage().callback_location}/credit_orders/${id}`,
      request_id: [clock.now(), getCurrentPlayer().id, id].join(':'),
    };
    networkPage('FB').ui(box, (answer) => {
      if (!answer?.payment_id) {
        purchase.fail();
        return;
      }
      void handIn(purchase, { order_id: answer.payment_id as string | number });
      endpoints.createCreditOrder(answer);
    });
  },
};
