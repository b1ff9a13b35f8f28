/**
 * What the pages of two networks call in the game, under names that they have fixed: OK tells by `API_callback` how one of
 * its boxes was closed, the desktop host gives the answers of its page object to `exeApiCallback`.
 */
import { log } from '../../engine';
import { type NetworkCallbacks, pageEvents } from './network_pages';
import { onExePurchaseCancelled, onExePurchaseFailed, onExePurchaseProcessed } from './payments/roads/exe';
import { onOkPaymentCancelled, onOkPaymentFailed } from './payments/roads/ok';

const tellPage = (event: string, detail?: unknown) =>
  void pageEvents.dispatchEvent(new CustomEvent(event, { detail }));

/** By the name of the box that was closed. */
const okBoxes = {
  showPayment(result: string, data?: unknown) {
    if (result === 'ok') tellPage('payment.received', data);
    else if (result === 'cancel') onOkPaymentCancelled();
    else onOkPaymentFailed();
  },
};

/** By the name of the operation that answers. */
const exeAnswers = {
  showOrderBox({ result }: Record<string, unknown>) {
    if (result === 'success') onExePurchaseProcessed();
    else if (result === 'cancel') onExePurchaseCancelled();
    else if (result === 'fail') onExePurchaseFailed();
  },
};

/** The names come from outside: what isn't in the table is nobody's. */
const ownMember = <Table extends object>(table: Table, name: string): Table[keyof Table] | undefined =>
  Object.hasOwn(table, name) ? table[name as keyof Table] : undefined;

export function provideHostCallbacks(): void {
  const page = globalThis as NetworkCallbacks;
  page.API_callback = (method, result, data) => {
    log.info(`API_callback: ${method}`);
    ownMember(okBoxes, method)?.(result, data);
  };
  page.exeApiCallback = (method, data) => ownMember(exeAnswers, method)?.(data);
}
