/**
 * The boxes of the stand-in store and the stand-in networks. Nothing leaves this machine: the player decides how a
 * purchase or a request ends, so that every outcome can be tested, including failures.
 */
import { timers } from '../engine';
import { t } from '../game/platform/i18n';
import { type CardButton, type CardContent, cardTexts, showCard } from './card';

type Fault = 'failed' | 'refused' | 'late' | 'silent';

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
  const buttons: CardButton[] = [{ label: accept, primary: true }, { label: t('common.cancel') }];
  const faulty = offered.map((fault) => ({ label: cardTexts()[fault], small: true }));
  const choice = await showCard({ title, text, buttons: [...buttons, ...faulty] });
  const fault = offered[choice - buttons.length];
  if (fault === 'late') await new Promise<void>((resolve) => void timers.after(lateness, resolve));
  else if (fault) return fault as Exclude<Offered, 'late'>;
  return choice === 0 || fault === 'late' ? 'done' : 'cancelled';
}

export const askForPayment = <Offered extends Fault>(product: string, offered: readonly Offered[]) =>
  askForEnd(
    {
      title: cardTexts().purchase,
      text: `${product}\n${cardTexts().purchaseText}`,
      accept: t('common.buy'),
    },
    offered,
  );
