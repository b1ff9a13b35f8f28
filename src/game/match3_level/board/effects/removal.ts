/** Pieces that leave the board shrink away. */
import { removeSelf, scaleTo, sequence } from '../../../../engine';
import type { Element } from '../../model/objects/element';
import { pause } from '../clock';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { timing } from '../timing';
import { motions } from './motions';

/** Resolves when the picture is gone; the piece drops its reference immediately. */
export async function runElementRemoveAction(view: Match3ElementsLayer, element: Element): Promise<void> {
  const { sprite } = element;
  if (!sprite) return;
  element.setSprite(null);
  // A ribbon is on the board next to the piece, not a child of it.
  element.blockingDecoratorSprite?.removeFromParent();
  element.setBlockingDecoratorSprite(null);
  const { scale, easing } = motions.removal;
  sprite.stopAllActions();
  sprite.run(sequence(scaleTo(timing.scaleDuration, scale).ease(easing), removeSelf()));
  await pause(view, timing.scaleDuration);
}
