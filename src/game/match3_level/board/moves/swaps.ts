/** Two pieces change places, try to, or slide onto each other. The piece chosen first passes over the other. */
import { moveBy, moveTo, type Point, sequence } from '../../../../engine';
import { AudioManager, audioManager } from '../../../lib/audio_manager';
import { pieceTypes } from '../../model/codes';
import type { Element } from '../../model/objects/element';
import { captureNullSprite } from '../hints/lost_sprites';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { motions, timing } from '../timing';
import { type PieceSprite, zOrders } from '../view_nodes';

type Pair = readonly Element[];

const slide = (seconds: number, { x, y }: Point) => moveTo(seconds, x, y);

/** The pair's sprites, the first above the other. A missing one is reported, and then nothing moves. */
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

/** In the rules the pair has changed places already. */
export async function animateSwap(view: Match3ElementsLayer, pair: Pair): Promise<void> {
  const sprites = spritesOf(view, pair, 'animateSwap');
  if (!sprites) return;
  await Promise.all(
    sprites.map((sprite, index) =>
      sprite.run(slide(timing.swapDuration, view.positionForElement(pair[index]))),
    ),
  );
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
    const { stepDuration, reach, way } = motions.wallShake;
    const [dx, dy] = wall.isVertical ? [reach, 0] : [0, reach];
    await wall.sprite.run(sequence(...way.map((share) => moveBy(stepDuration, share * dx, share * dy))));
    return;
  }
  audioManager.playSound(AudioManager.sounds.elementSwapFailed);
  const places = pair.map((element) => view.positionForElement(element));
  await Promise.all(
    sprites.map((sprite, index) =>
      sprite.run(
        sequence(slide(timing.swapDuration, places[1 - index]), slide(timing.swapDuration, places[index])),
      ),
    ),
  );
}

/** A special piece goes back to its own cell from a crystal, which is what its effect starts from. */
export async function animateMerge(view: Match3ElementsLayer, pair: Pair): Promise<void> {
  const sprites = spritesOf(view, pair, 'animateMerge');
  if (!sprites) return;
  const [first, second] = pair;
  const slideOnto = (element: Element) =>
    slide(timing.mergeDuration, view.positionForElement(element)).ease(motions.mergeEasing);
  const goesBack = second.type === pieceTypes.crystal && first.type !== pieceTypes.crystal;
  await sprites[0].run(goesBack ? sequence(slideOnto(second), slideOnto(first)) : slideOnto(second));
}
