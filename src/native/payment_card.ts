/**
 * The payment box of the stand-in store and of the stand-in networks. Nobody pays: whoever plays decides how the purchase
 * ends, so that every way through the game can be tried, the bad ones too.
 */
import { timers } from '../engine';
import { type CardButton, showCard } from './card';

const faults = {
  failed: 'Let it fail',
  refused: 'Refuse it',
  late: 'Answer late',
  silent: 'Never answer',
} as const;
type Fault = keyof typeof faults;

/** ms, longer than any screen waits */
const lateness = 7000;

/** `paid` comes also for `late`, after a while. */
export async function askForPayment<Offered extends Fault>(
  product: string,
  offered: readonly Offered[],
): Promise<'paid' | 'cancelled' | Exclude<Offered, 'late'>> {
  const buttons: CardButton[] = [{ label: 'Buy', primary: true }, { label: 'Cancel' }];
  const choice = await showCard({
    title: 'Test purchase',
    text: `${product}\nNobody pays: this box is a stand-in.`,
    buttons: [...buttons, ...offered.map((fault) => ({ label: faults[fault], small: true }))],
  });
  const fault = offered[choice - buttons.length];
  if (fault === 'late') await new Promise<void>((resolve) => void timers.after(lateness, resolve));
  else if (fault) return fault as Exclude<Offered, 'late'>;
  return choice === 0 || fault === 'late' ? 'paid' : 'cancelled';
}
