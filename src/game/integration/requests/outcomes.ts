/**
 * The outcome of a request to a friend, as reported to the screens. Most networks don't say which request they mean;
 * it is then the latest, as a network shows one box at a time.
 */
import { events } from '../../../engine';
import type { RequestContext } from '../../events/event_values';
import { GameEvents } from '../../events/game_events';
import { tellScreens } from '../tell_screens';

let latest: RequestContext | null = null;

export function rememberRequest(context: RequestContext): void {
  latest = context;
}

export function onRequestSuccess(context: RequestContext | null = latest): void {
  tellScreens(() => events.raise(GameEvents.requestSuccess, context));
}

/** `error`: from the network, if it provides one */
export function onRequestFail(error?: unknown): void {
  tellScreens(() => events.raise(GameEvents.requestFailed, error));
}

export function onRequestCancel(): void {
  tellScreens(() => events.raise(GameEvents.requestCancelled));
}
