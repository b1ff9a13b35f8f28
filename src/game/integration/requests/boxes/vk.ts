/** VK's request box: its desktop page responds through callbacks, on the mobile page each box returns a promise. */
import { isTestMode, networkPage, vkPage } from '../../network_pages';
import { onRequestCancel, onRequestFail, onRequestSuccess } from '../outcomes';
import type { RequestBox } from './box';

const callbacks = {
  onRequestSuccess: () => onRequestSuccess(),
  onRequestFail,
  onRequestCancel,
};

export const vk: RequestBox = {
  listen: () => void vkPage(callbacks),
  open({ receiver, key, message }) {
    vkPage(callbacks).callMethod('showRequestBox', receiver, message, key);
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
