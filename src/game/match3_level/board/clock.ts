/**
 * The board's own clock. Whatever a step of the turn waits for is timed by it, not by pictures: one that is missing,
 * was replaced or left early keeps nobody waiting, and nothing can end twice. Off stage the clock stops, and nobody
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

/** Runs each action on its node. Resolves with the longest one, or immediately if there are none. */
export async function playAll(board: Node, plays: readonly Play[]): Promise<void> {
  if (plays.length === 0) return;
  for (const [node, action] of plays) node.run(action);
  await pause(board, Math.max(...plays.map(([, { duration }]) => duration)));
}
