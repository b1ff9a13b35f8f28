/** Pieces that leave the board shrink away. */
import { removeSelf, scaleTo, sequence } from '../../../../engine';
import type { Element } from '../../model/objects/element';
import { pause } from '../clock';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { timing } from '../timing';
import { motions } from './motions';

/** Ends when the picture is gone; the piece lets go of it at once. */
export async function runElementRemoveAction(view: Match3ElementsLayer, element: Element): Promise<void> {
  const { sprite } = element;
  if (!sprite) return;
  element.setSprite(null);
  // A ribbon lies on the board beside the piece.
  element.blockingDecoratorSprite?.removeFromParent();
  element.setBlockingDecoratorSprite(null);
  const { scale, easing } = motions.removal;
  sprite.stopAllActions();
  sprite.run(sequence(scaleTo(timing.scaleDuration, scale).ease(easing), removeSelf()));
  await pause(view, timing.scaleDuration);
}
