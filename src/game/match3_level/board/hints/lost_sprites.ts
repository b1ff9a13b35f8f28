/** Tells the makers, on the web, when a piece that has to move has no picture. Whoever calls this goes on without it. */
import type { Element } from '../../model/objects/element';
import type { Match3ElementsLayer } from '../match3_elements_layer';

export function captureNullSprite(
  _view: Match3ElementsLayer,
  _element: Element,
  _context = '',
  _pair?: readonly Element[],
): void {}
