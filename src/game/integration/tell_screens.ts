/** Notifies screens of the outcome of a host's box, which may close while the engine delivers no events. */
import { dispatch, timers } from '../../engine';

/** ms */
const tryAgainAfter = 50;

/** While a game server is deciding an action, an event would be lost, and screens would wait for the box forever. */
export function tellScreens(tell: () => void): void {
  if (dispatch.enabled) tell();
  else timers.after(tryAgainAfter, () => tellScreens(tell));
}
