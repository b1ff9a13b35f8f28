/** A network's box that lies over the game: the developer decides how it ends. */
import { showCard } from '../../../src/native/card';

export type Outcome = 'done' | 'cancelled' | 'failed';

export async function openBox(title: string, text: string, accept = 'Send'): Promise<Outcome> {
  const choice = await showCard({
    title,
    text: `${text}\n\nA stand-in: nothing leaves this machine.`,
    buttons: [{ label: accept, primary: true }, { label: 'Cancel' }, { label: 'Let it fail' }],
  });
  return (['done', 'cancelled', 'failed'] as const)[choice] ?? 'cancelled';
}

export const openPaymentBox = (product: unknown): Promise<Outcome> =>
  openBox('Test purchase', `Product ${product}`, 'Buy');
