/**
 * The boxes of the stand-in store and the stand-in networks. Nothing leaves this machine: the player decides how a
 * purchase or a request ends, so that every outcome can be tested, including failures.
 */
import { timers } from '../engine';
import { type CardButton, type CardContent, showCard } from './card';

const faults = {
  failed: 'Let it fail',
  refused: 'Refuse it',
  late: 'Answer late',
  silent: 'Never answer',
} as const;
type Fault = keyof typeof faults;

/** ms, longer than any screen waits */
const lateness = 7000;

interface Question extends Pick<CardContent, 'title' | 'text'> {
  readonly accept: string;
}

/** `late` also ends as `done`, after a while. */
export async function askForEnd<Offered extends Fault>(
  { title, text, accept }: Question,
  offered: readonly Offered[],
): Promise<'done' | 'cancelled' | Exclude<Offered, 'late'>> {
  const buttons: CardButton[] = [{ label: accept, primary: true }, { label: 'Cancel' }];
  const faulty = offered.map((fault) => ({ label: faults[fault], small: true }));
  const choice = await showCard({ title, text, buttons: [...buttons, ...faulty] });
  const fault = offered[choice - buttons.length];
  if (fault === 'late') await new Promise<void>((resolve) => void timers.after(lateness, resolve));
  else if (fault) return fault as Exclude<Offered, 'late'>;
  return choice === 0 || fault === 'late' ? 'done' : 'cancelled';
}

export const askForPayment = <Offered extends Fault>(product: string, offered: readonly Offered[]) =>
  askForEnd(
    {
      title: 'Test purchase',
      text: `${product}\nNobody pays: this box is a stand-in.`,
      accept: 'Buy',
    },
    offered,
  );
