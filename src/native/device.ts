/** What the phone tells the game of itself: here, that the window has changed its size or was turned. */
import { events } from '../engine';

export function watchDevice(): void {
  window.addEventListener('resize', () => events.raise('orientation_changed'));
}
