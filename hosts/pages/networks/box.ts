/** A network's boxes, which cover the game: the developer decides how each ends. */
import { showCard } from '../../../src/native/card';
import { askForEnd, askForPayment } from '../../../src/native/test_box';
import { nameOf, personOf } from '../../people';

export type Outcome = 'done' | 'cancelled' | 'failed';

const faults = ['failed', 'late', 'silent'] as const;

/** A silent network doesn't respond, and takes no money. */
const unlessSilent = async (end: Promise<Outcome | 'silent'>): Promise<Outcome> => {
  const outcome = await end;
  return outcome === 'silent' ? new Promise<never>(() => {}) : outcome;
};

export const openPaymentBox = (product: unknown): Promise<Outcome> =>
  unlessSilent(askForPayment(`Product ${product}`, faults));

export const openRequestBox = (receiver: unknown, message: unknown): Promise<Outcome> =>
  unlessSilent(
    askForEnd(
      {
        title: `To ${nameOf(personOf(receiver))}`,
        text: `“${message}”\nNobody gets it: this box is a stand-in.`,
        accept: 'Send',
      },
      faults,
    ),
  );

/** For boxes whose outcome the game doesn't wait for. */
export async function openOtherBox(title: string, text = ''): Promise<Outcome> {
  await showCard({ title, text, buttons: [{ label: 'Close', primary: true }] });
  return 'done';
}
