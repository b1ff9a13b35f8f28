/**
 * The one player of the running game. It is separate from the class, so that code that only needs the player doesn't
 * load the player's rules.
 */
import type { Player } from './player';

let currentPlayer: Player | undefined;

/** The current player, or nothing before one was created or loaded. */
export function findCurrentPlayer(): Player | undefined {
  return currentPlayer;
}

export function getCurrentPlayer(): Player {
  if (!currentPlayer) throw new Error('No player has been created or loaded yet');
  return currentPlayer;
}

export function keepCurrentPlayer(player: Player | undefined): void {
  currentPlayer = player;
}
