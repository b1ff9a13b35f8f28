/** Obstacles that take several hits: each shows what is left of it. */
import type { Element } from '../../model/objects/element';
import type { Match3ElementsLayer } from '../match3_elements_layer';

/** The piece's type has just changed; `oldType` tells from what. */
export function animateMutable(_view: Match3ElementsLayer, _element: Element): void {}

/** A layer of jelly bursts. */
export function animateJelly(_view: Match3ElementsLayer, _element: Element): void {}
