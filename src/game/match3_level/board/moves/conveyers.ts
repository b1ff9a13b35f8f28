/** The belts carry everything on them one cell on. */
import type { ConveyerMove } from '../../model/moves/conveyers';
import type { Match3ElementsLayer } from '../match3_elements_layer';

export async function animateConveyers(
  view: Match3ElementsLayer,
  moves: readonly ConveyerMove[],
): Promise<void> {
  for (const { element } of moves)
    if (element.sprite) element.sprite.position = view.positionForElement(element);
}
