/** Counts the ads between levels, to offer an ad-free game to players who see many. */
import { getCurrentPlayer } from './player/current_player';

/** The number shown in this session. */
export const interstitials = { shown: 0 };

export function needShowNoAdsDialog(): boolean {
  return interstitials.shown > 1 && !getCurrentPlayer().isPaying();
}

export function resetNoAdsDialog(): void {
  interstitials.shown = 0;
}
