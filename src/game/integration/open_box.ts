/** The boxes of the host networks lie over the page: for payments, requests to friends and invitations. */
import { log, view } from '../../engine';

/** They would be hidden behind a game in full screen. `failed` is called when the page has no such box. */
export function openBox(open: () => void, failed: (error: unknown) => void = () => {}): void {
  if (view.isFullScreen) void view.exitFullScreen();
  try {
    open();
  } catch (error) {
    log.error("The network's box can not be opened", error);
    failed(error);
  }
}
