/** One step of a cascade: its chains go off one after another, each with the effect of its kind. */
import type { Chain } from '../../model/matches/chain';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { animateElementExplosions } from './element_explosions';

/** Ends when every chain has. */
export async function animateMatchedElements(
  view: Match3ElementsLayer,
  chains: readonly Chain[],
): Promise<void> {
  const animatedCells = new Set<number>();
  await Promise.all(chains.map((chain) => animateElementExplosions(view, chain, animatedCells)));
}
