/** What moves on the board while nobody does anything. */

import type { Sprite } from '../../../../engine';
import type { Element } from '../../model/objects/element';
import type { Wrapper } from '../../model/objects/wrapper';
import type { Match3ElementsLayer } from '../match3_elements_layer';

export function startIdleAnimationFor(
  _view: Match3ElementsLayer,
  _object: Element | Wrapper,
  _sprite: Sprite,
): void {}
