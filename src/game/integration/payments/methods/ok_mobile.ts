/**
 * The payment frame of OK's mobile site. It responds with a message to the window or, if the player has paid in
 * another window, with a note in the shared storage. Both may arrive, as well as unrelated messages.
 */
import { storage, watchStorage } from '../../../../engine';
import { readJson, writeJson } from '../../../models/storage/json_record';
import { networkPage } from '../../network_pages';
import { isFromOk } from '../../ok_messages';
import type { Purchase } from '../purchase';
import { type PaidPurchase, unfinished } from '../unfinished';
import type { PaymentMethod } from './method';
import { productName } from './ok';
import { PageBoxes, recordOf } from './page';

const noteKey = 'ok_mobile_payment_status';
/** The purchase whose frame was opened last, for a page that was closed while the player paid elsewhere. */
const openedKey = 'okMobilePayment';
const frame = 'okMobilePaymentFrame';

const byMessage = new PageBoxes();
const byNote = new PageBoxes();

function onMessage(event: MessageEvent<unknown>): void {
  const { data } = event;
  if (!isFromOk(event) || typeof data !== 'string' || !data.startsWith('payment=') || byMessage.isEmpty)
    return;
  networkPage('OKSDK').Payment.closePaymentFrame(frame);
  if (data === 'payment=ok') byMessage.paid();
  else if (data === 'payment=cancel') byMessage.cancelled();
  else byMessage.failed();
}

/** The note is left for the window that is waiting for it. */
function onNote(): void {
  const note = storage.get(noteKey);
  if (note === undefined || byNote.isEmpty) return;
  storage.remove(noteKey);
  if (note === 'ok_payment_ok') byNote.paid();
  else if (note === 'ok_payment_cancel') byNote.cancelled();
}

export const okMobile: PaymentMethod = {
  listen() {
    window.addEventListener('message', onMessage);
    watchStorage(onNote);
  },
  recall() {
    const opened = readJson<PaidPurchase>(openedKey);
    if (opened && storage.get(noteKey) === 'ok_payment_ok') unfinished.keep(opened);
    storage.remove(noteKey);
  },
  open(purchase: Purchase) {
    const { id, price } = purchase.product;
    const { Payment } = networkPage('OKSDK');
    // A note from an earlier payment would be taken for this one's.
    storage.remove(noteKey);
    writeJson(openedKey, recordOf(purchase));
    byMessage.add(purchase);
    byNote.add(purchase);
    Payment.show(productName(purchase.product), price, id);
  },
};
