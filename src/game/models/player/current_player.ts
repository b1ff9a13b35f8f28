/**
 * The one player of the running game. It stands apart from the class, so that whoever only asks for the player
 * doesn't load the player's rules.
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
