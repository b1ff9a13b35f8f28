/**
 * Asks the rules for an action while the player waits: the asker's input sleeps under the waiting overlay, and both
 * are given back whatever comes of it, right before the promise resolves. Every screen that waits for an action's
 * answer asks through here, so none of them can be left dead behind its overlay.
 */
import { director, type Node } from '../../engine';
import { services } from '../platform/services/services';
import type { ActionName, ActionRequest } from './actions';
import { type ActionEnd, type ActionRequestOptions, initiateEvent } from './game_events';
import { requestFailures } from './request_client';

/** Until the function is called that it gives back, the waiting overlay lies over the screen and the asker's input sleeps. */
export function holdScreen(asker: Node | undefined): () => void {
  asker?.pauseInput();
  services.requestLoader.showWithDelay();
  return () => {
    services.requestLoader.hide();
    asker?.resumeInput();
  };
}

/**
 * `asker` is whose input sleeps: a dialog gives itself, a level needs not say it. A `quiet` one tells the player itself
 * of a failed request; otherwise the game's own notices do.
 */
export function ask<Name extends ActionName>(
  eventName: Name,
  data?: ActionRequest<Name>,
  asker: Node | undefined = director.scene,
  options?: ActionRequestOptions,
): Promise<ActionEnd<Name>> {
  const release = holdScreen(asker);
  return new Promise((resolve) => {
    const ended = (end: ActionEnd<Name>) => {
      release();
      resolve(end);
    };
    initiateEvent(eventName, data, ended, options);
  });
}

/** The rules have said no. Any other failure is one of the way there, and the player may try again. */
export const isRefusal = (failure: string): boolean => !requestFailures.some((one) => one === failure);
