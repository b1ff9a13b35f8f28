/** Two rings of light that spread under the next level, one after the other. */
import {
  call,
  fadeOut,
  forever,
  type Point,
  Sprite,
  scaleTo,
  sequence,
  together,
  wait,
} from '../../../engine';

/** s, from one ring to the next */
const delay = 0.3;

function createRing(place: Point, startsAfter: number): Sprite {
  const ring = new Sprite('map_base_glow.png');
  ring.position = place;
  const spread = sequence(
    scaleTo(0.5, 0.2),
    call(() => {
      ring.opacity = 255;
    }),
    together(scaleTo(1.4, 2), sequence(wait(0.8), fadeOut(0.6))),
    wait(0.5),
  );
  ring.run(
    sequence(
      wait(startsAfter),
      call(() => ring.run(forever(spread))),
    ),
  );
  return ring;
}

export const createGlowRings = (place: Point): readonly Sprite[] =>
  [0, delay].map((after) => createRing(place, after));
