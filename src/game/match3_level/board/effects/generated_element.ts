/** A special piece comes into being. */
import type { Element } from '../../model/objects/element';
import type { Match3ElementsLayer } from '../match3_elements_layer';

/** Grows the piece's sprite to its full size from whatever size it has; ends when it has settled. */
export async function animateGeneratedElement(_view: Match3ElementsLayer, element: Element): Promise<void> {
  if (element.sprite) element.sprite.scale = 1;
}
