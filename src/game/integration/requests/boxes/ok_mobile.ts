/** The request box of OK's mobile site. It responds with a message to the window. */
import { crashReporter } from '../../../platform/crash_reporter';
import { networkPage } from '../../network_pages';
import { isFromOk } from '../../ok_messages';
import { onRequestCancel, onRequestFail, onRequestSuccess } from '../outcomes';
import type { RequestBox } from './box';

interface Answer {
  readonly code?: string;
  readonly message?: string;
}

function onMessage(event: MessageEvent<string>): void {
  if (!isFromOk(event)) return;
  window.removeEventListener('message', onMessage);
  let answer: Answer | null;
  try {
    answer = JSON.parse(event.data);
  } catch (error) {
    crashReporter.captureException(error);
    return;
  }
  if (answer?.code === 'OK') onRequestSuccess();
  else if (answer?.code === 'CANCELLED') onRequestCancel();
  else onRequestFail(answer?.message);
}

export const okMobile: RequestBox = {
  open({ receiver, key, message }) {
    const { Widgets } = networkPage('OKSDK');
    // The page only keeps one, however often it is added.
    window.addEventListener('message', onMessage);
    Widgets.suggest(undefined, {
      comment: message,
      target: [receiver],
      target_only: true,
      popup: true,
      state: { id: receiver, key },
    });
  },
};
