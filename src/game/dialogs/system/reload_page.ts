/** Reloads the page when the game can't continue. Does nothing on a phone, which has no page. */
import { Integration } from '../../platform/integration';

export function reloadPage(): void {
  if (!Integration.isNative) location.reload();
}
