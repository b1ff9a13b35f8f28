/** Runs actions on many nodes at once, by the board's own clock: see `effects/pause`. */
import type { Action, Node } from '../../../engine';
import { pause } from './effects/pause';

export type Play = readonly [node: Node, action: Action];

/** Ends with the longest, at once when there is none. */
export async function playAll(board: Node, plays: readonly Play[]): Promise<void> {
  if (plays.length === 0) return;
  for (const [node, action] of plays) node.run(action);
  await pause(board, Math.max(...plays.map(([, { duration }]) => duration)));
}
