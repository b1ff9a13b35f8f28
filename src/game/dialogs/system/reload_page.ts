/** The way out when the game can't go on: its page is loaded anew. A phone has no page, there nothing happens. */
import { Integration } from '../../platform/integration';

export function reloadPage(): void {
  if (!Integration.isNative) location.reload();
}
