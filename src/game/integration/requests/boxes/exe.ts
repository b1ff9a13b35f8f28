/** The desktop host's request box. It responds through the page's `exeApiCallback`. */
import { networkPage } from '../../network_pages';
import type { RequestBox } from './box';

export const exe: RequestBox = {
  open({ receiver, key, message }) {
    networkPage('exeApi').showRequestBox({ uid: receiver, text: message, request_key: key });
  },
};
