/** A rule decides one game action and returns what to add to the request, or why it is refused. */
import type { ActionName, ActionRequest, Refusal, RuleAnswer } from '../../../transport/actions/actions';
import type { EventServer } from '../event_server';

export type Rule<Name extends ActionName> = (
  player: EventServer,
  request: ActionRequest<Name>,
) => RuleAnswer<Name> | Refusal;

/** Actions without a rule are granted unchanged. */
export type Rules = { readonly [Name in ActionName]?: Rule<Name> };

/** The server time requested by the screen beforehand; without one, the device clock as corrected by the server. */
export const timeOf = (player: EventServer, { currentTime }: { currentTime?: number }): number =>
  currentTime ?? player.serverTime();
