import { events } from '../../engine';
import { GameEvents } from '../events/game_events';
import { getCurrentPlayer } from '../models/player/current_player';

/** How many letters wait, as an answer of the game server tells; the map's letter box follows. */
export function takeInboxCount({ inboxCount }: { readonly inboxCount: number }): void {
  const player = getCurrentPlayer();
  if (inboxCount === player.inboxCount) return;
  player.setInboxCount(inboxCount);
  events.raise(GameEvents.inboxCountChanged);
}
