/** A network's box that lies over the game: the developer decides how it ends. */
import { showCard } from '../../../src/native/card';
import { askForPayment } from '../../../src/native/payment_card';

export type Outcome = 'done' | 'cancelled' | 'failed';

export async function openBox(title: string, text: string, accept = 'Send'): Promise<Outcome> {
  const choice = await showCard({
    title,
    text: `${text}\n\nA stand-in: nothing leaves this machine.`,
    buttons: [{ label: accept, primary: true }, { label: 'Cancel' }, { label: 'Let it fail' }],
  });
  return (['done', 'cancelled', 'failed'] as const)[choice] ?? 'cancelled';
}

const ends = { paid: 'done', cancelled: 'cancelled', failed: 'failed' } as const;

/** A silent network takes no money. */
export async function openPaymentBox(product: unknown): Promise<Outcome> {
  const end = await askForPayment(`Product ${product}`, ['failed', 'late', 'silent']);
  return end === 'silent' ? new Promise<never>(() => {}) : ends[end];
}
