/** The boxes of the host networks cover the page: for payments, requests to friends and invitations. */
import { log, view } from '../../engine';

/** Leaves full screen first, which would hide the box. `failed` is called if the page has no such box. */
export function openBox(open: () => void, failed: (error: unknown) => void = () => {}): void {
  if (view.isFullScreen) void view.exitFullScreen();
  try {
    open();
  } catch (error) {
    log.error("The network's box can not be opened", error);
    failed(error);
  }
}
