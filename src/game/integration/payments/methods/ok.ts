/** OK's payment box. It responds through the page's `API_callback`. */
import { Player } from '../../../models/player/player';
import { findText } from '../../../platform/i18n';
import type { CreditPackage } from '../../../platform/services/shop';
import { networkPage, pageEvents } from '../../network_pages';
import type { PaymentMethod } from './method';
import { PageBoxes } from './page';

const hourMs = 3_600_000;

/** As shown in the box. */
export const productName = ({ translation_key, amount, key }: CreditPackage): string =>
  findText(`data.credit_packages.${translation_key}`, {
    amount,
    count: Player.unlimitedLivesDuration / hourMs,
  }) ?? key;

const boxes = new PageBoxes();

export const onOkPaymentCancelled = boxes.cancelled;
export const onOkPaymentFailed = boxes.failed;

export const ok: PaymentMethod = {
  listen: () => pageEvents.addEventListener('payment.received', boxes.paid),
  open(purchase) {
    const { UI } = networkPage('FAPI');
    const { id, price } = purchase.product;
    const name = productName(purchase.product);
    boxes.add(purchase);
    UI.showPayment(name, name, id, price, null, null, 'ok', 'true');
  },
};
