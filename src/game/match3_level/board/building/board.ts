/** Puts a picture of everything on the board, once, before the level begins. */
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { zOrders } from '../view_nodes';
import { createSpriteForElement } from './pieces';

export function addSprites(view: Match3ElementsLayer): void {
  const { level } = view;
  for (const element of level.allElements()) {
    const sprite = createSpriteForElement(view, element);
    element.setSprite(sprite);
    view.elementsLayer.addChild(sprite, zOrders.piece);
  }
}
