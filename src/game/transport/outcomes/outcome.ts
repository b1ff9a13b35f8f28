/**
 * An outcome applies a granted action to the player, raises the notices of what changed, and returns what the
 * action's own event carries in addition to the response.
 */
import type { Player } from '../../models/player/player';
import type { ActionAnswer, ActionName, AppliedFields } from '../actions/actions';

export type Outcome<Name extends ActionName> = (
  player: Player,
  answer: ActionAnswer<Name>,
) => Record<never, never> extends AppliedFields<Name>
  ? // biome-ignore lint/suspicious/noConfusingVoidType: most outcomes have nothing to add
    AppliedFields<Name> | void
  : AppliedFields<Name>;

/** Actions without an outcome don't change the player. */
export type Outcomes = { readonly [Name in ActionName]?: Outcome<Name> };
