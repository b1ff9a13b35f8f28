/** A paint can gives its piece another colour. */
import type { Element } from '../../model/objects/element';
import { updateElement } from '../building/pieces';
import type { Match3ElementsLayer } from '../match3_elements_layer';

export async function updateElementColor(view: Match3ElementsLayer, element: Element): Promise<void> {
  updateElement(view, element);
}
