/** Loads the game again: the only way to what a new release on the server has replaced. */
import { Integration } from './integration';
import { native } from './native_bridge';

export function restartGame(): void {
  if (Integration.isNative) native.restart();
  else location.reload();
}
