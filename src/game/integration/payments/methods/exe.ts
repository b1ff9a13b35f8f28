/** The desktop host's order box. It responds through the page's `exeApiCallback`. */
import { networkPage } from '../../network_pages';
import type { PaymentMethod } from './method';
import { PageBoxes } from './page';

const boxes = new PageBoxes();

export const onExePurchaseProcessed = boxes.paid;
export const onExePurchaseCancelled = boxes.cancelled;
export const onExePurchaseFailed = boxes.failed;

export const exe: PaymentMethod = {
  open(purchase) {
    const page = networkPage('exeApi');
    boxes.add(purchase);
    page.showOrderBox({ type: 'item', item: purchase.product.id });
  },
};
