/** VK's order box: its desktop page responds through callbacks, on the mobile page each box returns a promise. */
import { networkPage } from '../../network_pages';
import type { PaymentMethod } from './method';
import { handIn, PageBoxes } from './page';

const boxes = new PageBoxes();

export const vk: PaymentMethod = {
  listen() {
    const page = networkPage('VK');
    page.addCallback('onOrderSuccess', boxes.paid);
    page.addCallback('onOrderCancel', boxes.cancelled);
    page.addCallback('onOrderFail', boxes.failed);
  },
  open(purchase) {
    const page = networkPage('VK');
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
