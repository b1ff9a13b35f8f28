/**
 * The board's own clock. What a step of the turn waits for ends by it and not by pictures: one that is missing, was made
 * anew or has left early keeps nobody waiting, and nothing can end twice. Off stage the clock stands still, and nobody
 * waits either.
 */
import type { Action, Node } from '../../../engine';

/** 0 seconds means the next frame. */
export function pause(board: Node, seconds: number): Promise<void> {
  return new Promise((resolve) => {
    board.scheduleOnce(resolve, seconds);
  });
}

export type Play = readonly [node: Node, action: Action];

/** Runs each action on its node. Ends with the longest, at once when there is none. */
export async function playAll(board: Node, plays: readonly Play[]): Promise<void> {
  if (plays.length === 0) return;
  for (const [node, action] of plays) node.run(action);
  await pause(board, Math.max(...plays.map(([, { duration }]) => duration)));
}
