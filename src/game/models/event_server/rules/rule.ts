/** The form of a rule: it decides one game action and says what to add to the request, or why it is refused. */
import type { ActionName, ActionRequest, Refusal, RuleAnswer } from '../../../transport/actions';
import type { EventServer } from '../event_server';

export type Rule<Name extends ActionName> = (
  player: EventServer,
  request: ActionRequest<Name>,
) => RuleAnswer<Name> | Refusal;

/** Actions without a rule are granted as they are. */
export type Rules = { readonly [Name in ActionName]?: Rule<Name> };

/** The server time that the screen asked for first; without one, the device clock as the server corrected it. */
export const timeOf = (player: EventServer, { currentTime }: { currentTime?: number }): number =>
  currentTime ?? player.serverTime();
