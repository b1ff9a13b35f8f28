/** A wheel of soft golden rays that rotates behind something the player should notice. */
import { forever, rotateBy, Sprite } from '../../../engine';

/** s for a full turn */
const turn = 10;

export function createRays(scale: number): Sprite {
  const rays = new Sprite('gacha_prize_bg.png');
  rays.scale = scale;
  rays.run(forever(rotateBy(turn, 360)));
  return rays;
}
