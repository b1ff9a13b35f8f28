import { events } from '../../../engine';
import { GameEvents } from '../../events/game_events';
import { getCurrentPlayer } from '../../models/player/current_player';

/** Takes the number of unread letters from a response of the game server and updates the map's letter box. */
export function takeInboxCount({ inboxCount }: { readonly inboxCount: number }): void {
  const player = getCurrentPlayer();
  if (inboxCount === player.inboxCount) return;
  player.setInboxCount(inboxCount);
  events.raise(GameEvents.inboxCountChanged);
}
