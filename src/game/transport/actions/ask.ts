/**
 * Requests an action from the rules while the player waits: the asker's input is paused under the waiting overlay,
 * and both are restored whatever the result, right before the promise resolves. Every screen that waits for an
 * action's response does it through this, so none of them can get stuck behind its overlay.
 */
import { director, type Node } from '../../../engine';
import { services } from '../../platform/services/services';
import { requestFailures } from '../server/request_client';
import type { ActionName, ActionRequest } from './actions';
import { type ActionEnd, type ActionRequestOptions, initiateEvent } from './game_events';

/** Shows the waiting overlay and pauses the asker's input until the returned function is called. */
export function holdScreen(asker: Node | undefined): () => void {
  asker?.pauseInput();
  services.requestLoader.showWithDelay();
  return () => {
    services.requestLoader.hide();
    asker?.resumeInput();
  };
}

/**
 * `asker` is the node whose input is paused: a dialog passes itself, a level can omit it. A `quiet` asker informs the
 * player about a failed request itself; otherwise the game's own notices do.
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

/** The rules have refused. Any other failure happened on the way there, and the player may try again. */
export const isRefusal = (failure: string): boolean => !requestFailures.some((one) => one === failure);
