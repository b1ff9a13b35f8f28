/**
 * Reports to a game server what must not get lost, such as a won level or a payment: it is sent until it is accepted
 * or the player gives up. It is the same request each time, so a server that already has it counts it once.
 */
import { dialogs } from '../../platform/registry';
import type { ActionName, ActionRequest } from './actions';
import { ask } from './ask';
import type { ActionEnd } from './game_events';

/** Resolves to the result of the last attempt. */
export async function report<Name extends ActionName>(
  name: Name,
  data: ActionRequest<Name>,
  id: string,
): Promise<ActionEnd<Name>> {
  for (;;) {
    const end = await ask(name, data, undefined, { quiet: true, id });
    if (end.granted || !(await wantsToTryAgain(end.failure === 'connection_lost'))) return end;
  }
}

const wantsToTryAgain = (isOffline: boolean): Promise<boolean> =>
  new Promise((answer) => void dialogs.open('ReportFailedDialog', answer, isOffline));
