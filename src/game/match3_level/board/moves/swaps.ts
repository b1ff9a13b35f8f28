/** Two pieces swap, try to, or slide onto each other. The piece selected first passes over the other. */
import { type Action, moveBy, moveTo, type Point, sequence } from '../../../../engine';
import { AudioManager, audioManager } from '../../../assets/audio_manager';
import { pieceTypes } from '../../model/codes';
import type { Element } from '../../model/objects/element';
import { type Play, playAll } from '../clock';
import { captureNullSprite } from '../hints/lost_sprites';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { motions, timing } from '../timing';
import { type PieceSprite, zOrders } from '../view_nodes';

type Pair = readonly Element[];

const slide = (seconds: number, { x, y }: Point) => moveTo(seconds, x, y);

/** The pair's sprites, the first one on top. A missing one is reported, and nothing moves. */
function spritesOf(view: Match3ElementsLayer, pair: Pair, context: string): PieceSprite[] | undefined {
  const lost = pair.find((element) => !element.sprite);
  if (lost) {
    captureNullSprite(view, lost, context, pair);
    return undefined;
  }
  const sprites = pair.map((element) => element.sprite).filter((sprite) => sprite !== null);
  const [first, second] = sprites;
  first.z = zOrders.above;
  second.z = zOrders.piece;
  return sprites;
}

/** The pair has already been swapped in the rules. */
export async function animateSwap(view: Match3ElementsLayer, pair: Pair): Promise<void> {
  const sprites = spritesOf(view, pair, 'animateSwap');
  if (!sprites) return;
  const slides = sprites.map((sprite, index): Play => {
    return [sprite, slide(timing.swapDuration, view.positionForElement(pair[index]))];
  });
  await playAll(view, slides);
  for (const element of pair) {
    if (element.sprite) element.sprite.z = zOrders.piece;
    else captureNullSprite(view, element, 'finishSwap', pair);
  }
}

export async function animateFailSwap(view: Match3ElementsLayer, pair: Pair): Promise<void> {
  const sprites = spritesOf(view, pair, 'animateFailSwap');
  if (!sprites) return;
  const [first, second] = pair;
  const wall = view.level.wallBetweenElements(first, second);
  if (wall?.sprite) {
    await playAll(view, [[wall.sprite, shake(wall.isVertical)]]);
    return;
  }
  audioManager.playSound(AudioManager.sounds.elementSwapFailed);
  const slideTo = (element: Element) => slide(timing.swapDuration, view.positionForElement(element));
  await playAll(view, [
    [sprites[0], sequence(slideTo(second), slideTo(first))],
    [sprites[1], sequence(slideTo(first), slideTo(second))],
  ]);
}

/** A wall between two pieces shakes sideways. */
function shake(isVertical: boolean): Action {
  const { stepDuration, reach, way } = motions.wallShake;
  const [dx, dy] = isVertical ? [reach, 0] : [0, reach];
  return sequence(...way.map((share) => moveBy(stepDuration, share * dx, share * dy)));
}

/** A special piece merged with a crystal goes back to its own cell, where its effect starts. */
export async function animateMerge(view: Match3ElementsLayer, pair: Pair): Promise<void> {
  const sprites = spritesOf(view, pair, 'animateMerge');
  if (!sprites) return;
  const [first, second] = pair;
  const slideOnto = (element: Element) =>
    slide(timing.mergeDuration, view.positionForElement(element)).ease(motions.mergeEasing);
  const goesBack = second.type === pieceTypes.crystal && first.type !== pieceTypes.crystal;
  const way = goesBack ? sequence(slideOnto(second), slideOnto(first)) : slideOnto(second);
  await playAll(view, [[sprites[0], way]]);
}
