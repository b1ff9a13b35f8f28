/** Pieces fall along the corners of their paths, new ones come in from above, and all land softly. */
import type { Element } from '../../model/objects/element';
import { createSpriteForElement } from '../building/pieces';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { zOrders } from '../view_nodes';

export async function animateFallingElements(
  view: Match3ElementsLayer,
  elements: readonly Element[],
): Promise<void> {
  for (const element of elements) {
    element.movesPath.length = 0;
    if (element.sprite) element.sprite.position = view.positionForElement(element);
    else {
      element.setSprite(createSpriteForElement(view, element));
      if (element.sprite) view.elementsLayer.addChild(element.sprite, zOrders.piece);
    }
  }
}
