/** How screens are told what a host's box has brought: it may close while the engine delivers no events. */
import { dispatch, timers } from '../../engine';

/** ms */
const tryAgainAfter = 50;

/** While a game server decides an action, an event would be lost: screens that wait for the box would wait for ever. */
export function tellScreens(tell: () => void): void {
  if (dispatch.enabled) tell();
  else timers.after(tryAgainAfter, () => tellScreens(tell));
}
