/** What a chain did to its pieces and to the obstacles beside them. */
import type { Chain } from '../../model/matches/chain';
import { updateElement } from '../building/pieces';
import { updateTileBacking } from '../changes/backings';
import type { Match3ElementsLayer } from '../match3_elements_layer';

/** Ends when every piece counted for the chain has. `animatedCells` are those that the step has shown already. */
export async function animateElementExplosions(
  view: Match3ElementsLayer,
  chain: Chain,
  _animatedCells: Set<number>,
): Promise<void> {
  for (const [tile] of chain.backings) updateTileBacking(view, tile);
  const { generatedElement, elements, mutableNeighbours } = chain;
  for (const element of [...elements, ...mutableNeighbours, generatedElement]) {
    if (!element) continue;
    if (view.level.elementByPosition(element.column, element.row) === element) updateElement(view, element);
    else {
      element.sprite?.removeFromParent();
      element.setSprite(null);
    }
  }
}
