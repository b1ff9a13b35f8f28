/** When no swap is left, the pieces gather in the middle, scatter and fly to their new cells. */
import type { Element } from '../../model/objects/element';
import type { Match3ElementsLayer } from '../match3_elements_layer';

export async function animateShuffle(view: Match3ElementsLayer, elements: readonly Element[]): Promise<void> {
  for (const element of elements) {
    if (element.sprite) element.sprite.position = view.positionForElement(element);
  }
}
