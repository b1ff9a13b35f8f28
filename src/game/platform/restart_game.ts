/** For a game that can't continue as it is. */
import { Integration } from './integration';
import { native } from './native_bridge';

/** The only way to what a new release on the server has replaced. */
export function restartGame(): void {
  if (Integration.isNative) native.restart();
  else location.reload();
}

/** After trouble with the server, which stores a page's player. On a phone the game continues. */
export function restartOnWeb(): void {
  if (!Integration.isNative) restartGame();
}
