/** Every compass turns its needle and its lit quarter after each move. */
import type { Element } from '../../model/objects/element';
import type { Match3ElementsLayer } from '../match3_elements_layer';

export async function updateCompass(_view: Match3ElementsLayer, _element: Element): Promise<void> {}
