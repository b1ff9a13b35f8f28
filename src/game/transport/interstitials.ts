/** Counts the advertisements between levels, to offer a game without them to a player who sees many. */
import { getCurrentPlayer } from '../models/player/current_player';

/** Those shown in this run of the program. */
export const interstitials = { shown: 0 };

export function needShowNoAdsDialog(): boolean {
  return interstitials.shown > 1 && !getCurrentPlayer().isPaying();
}

export function resetNoAdsDialog(): void {
  interstitials.shown = 0;
}
