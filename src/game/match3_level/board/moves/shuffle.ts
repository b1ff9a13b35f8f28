/** When no swap is left, the pieces gather in the middle, scatter, gather again and fly to their new cells. */
import {
  fadeOut,
  moveTo,
  type Point,
  random,
  removeSelf,
  Sprite,
  scaleTo,
  sequence,
  wait,
} from '../../../../engine';
import type { Element } from '../../model/objects/element';
import { type Play, playAll } from '../clock';
import { startIdleAnimationFor } from '../idle/idle_animations';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { motions, timing } from '../timing';
import { zOrders } from '../view_nodes';

const { shuffleDuration } = timing;
const { easing, scatter, caption } = motions.shuffle;

/** The pieces are already at their new cells in the rules. */
export async function animateShuffle(view: Match3ElementsLayer, elements: readonly Element[]): Promise<void> {
  if (elements.length === 0) return;
  const { middle } = view;
  showCaption(view);
  const flights: Play[] = [];
  const away = () => scatter * random.int(-view.tileSize, view.tileSize);
  const flyTo = ({ x, y }: Point) => moveTo(shuffleDuration, x, y).ease(easing);
  for (const element of elements) {
    if (!element.sprite) continue;
    element.sprite.z = zOrders.above;
    const flight = sequence(
      flyTo(middle),
      flyTo({ x: middle.x + away(), y: middle.y + away() }),
      flyTo(middle),
      flyTo(view.positionForElement(element)),
    );
    flights.push([element.sprite, flight]);
  }
  await playAll(view, flights);
  for (const element of elements) {
    if (!element.sprite) continue;
    element.sprite.z = zOrders.piece;
    startIdleAnimationFor(view, element, element.sprite);
  }
}

function showCaption(view: Match3ElementsLayer): void {
  const text = new Sprite('text_no_moves.png');
  text.position = view.middle;
  text.scale = caption.scale;
  text.run(
    sequence(
      scaleTo(shuffleDuration, 1).ease(caption.easing),
      wait(caption.stay),
      fadeOut(caption.fade),
      removeSelf(),
    ),
  );
  view.animationLayer.addChild(text);
}
