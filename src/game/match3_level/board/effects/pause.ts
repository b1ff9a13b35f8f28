/**
 * The board's own clock. What a step waits for ends by it and not by pictures: one that is missing, was made anew or has
 * left early keeps nobody waiting, and nothing can end twice. Off stage the clock stands still, and nobody waits either.
 */
import type { Node } from '../../../../engine';

/** 0 seconds means the next frame. */
export function pause(board: Node, seconds: number): Promise<void> {
  return new Promise((resolve) => {
    board.scheduleOnce(resolve, seconds);
  });
}
