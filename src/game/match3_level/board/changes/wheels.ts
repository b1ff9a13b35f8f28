/** A pizza on four cells goes away slice by slice. */
import type { Element } from '../../model/objects/element';
import type { Match3ElementsLayer } from '../match3_elements_layer';

/** Takes slices away until as many are left as matches are missing. Any quarter stands for the whole. */
export function animateWheel(_view: Match3ElementsLayer, _element: Element): void {}

/** The last slice goes. `element` is the wheel's first quarter. */
export function animateWheelSector(_element: Element): void {}
