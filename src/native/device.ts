/** What the phone reports to the game about itself: here, that the window was resized or rotated. */
import { events } from '../engine';

export function watchDevice(): void {
  window.addEventListener('resize', () => events.raise('orientation_changed'));
}
