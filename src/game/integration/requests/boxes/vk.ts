/** VK's request box: its desktop page responds through callbacks, on the mobile page each box returns a promise. */
import { isTestMode, networkPage } from '../../network_pages';
import { onRequestCancel, onRequestFail, onRequestSuccess } from '../outcomes';
import type { RequestBox } from './box';

export const vk: RequestBox = {
  listen() {
    const page = networkPage('VK');
    page.addCallback('onRequestSuccess', () => onRequestSuccess());
    page.addCallback('onRequestFail', onRequestFail);
    page.addCallback('onRequestCancel', onRequestCancel);
  },
  open({ receiver, key, message }) {
    networkPage('VK').callMethod('showRequestBox', receiver, message, key);
  },
};

/** Doesn't distinguish a closed box from one that failed. */
export const vkMobile: RequestBox = {
  open({ receiver: uid, key: requestKey, message }) {
    const params = { uid, message, requestKey, test_mode: isTestMode() };
    networkPage('vkBridge')
      .send('VKWebAppShowRequestBox', { params })
      .then(({ success }) => (success === true ? onRequestSuccess() : onRequestFail()), onRequestFail);
  },
};
