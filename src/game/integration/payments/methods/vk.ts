/** VK's order box: its desktop page responds through callbacks, on the mobile page each box returns a promise. */
import { networkPage, vkPage } from '../../network_pages';
import type { PaymentMethod } from './method';
import { handIn, PageBoxes } from './page';

const boxes = new PageBoxes();
const callbacks = { onOrderSuccess: boxes.paid, onOrderCancel: boxes.cancelled, onOrderFail: boxes.failed };

export const vk: PaymentMethod = {
  listen: () => void vkPage(callbacks),
  open(purchase) {
    const page = vkPage(callbacks);
    boxes.add(purchase);
    page.callMethod('showOrderBox', { type: 'item', item: String(purchase.product.id) });
  },
};

const isPaid = ({ success, status }: Record<string, unknown>): boolean =>
  Boolean(success) || status === 'charged' || status === 'success';

export const vkMobile: PaymentMethod = {
  open(purchase) {
    const box = { type: 'item', item: purchase.product.id };
    networkPage('vkBridge')
      .send('VKWebAppShowOrderBox', box)
      .then(
        (answer) => (isPaid(answer) ? void handIn(purchase) : purchase.fail()),
        () => purchase.fail(),
      );
  },
};
