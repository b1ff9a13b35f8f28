/**
 * Points of light that fly over the board and leave a trail: along a run, out of a three-line blast, from a crystal
 * to its targets. A path is given by its start and an offset.
 */
import { moveBy, type Point } from '../../../../../engine';
import type { Particle, ParticleSetName } from '../../../../assets/particles';
import { pause } from '../../clock';
import type { Match3ElementsLayer } from '../../match3_elements_layer';
import { timing } from '../../timing';
import { motions } from '../motions';
import { fly, runExplodeActions } from '../sparks';

/** Counter-clockwise from the right: sparks fly back along the path. */
function angleBehind(dx: number, dy: number): number {
  if (dx > 0) return 180;
  if (dy < 0) return 90;
  return dy > 0 ? -90 : 0;
}

function launchComet(
  view: Match3ElementsLayer,
  name: ParticleSetName,
  place: Point,
  [dx, dy]: readonly [number, number],
  duration: number,
  type?: number,
): void {
  const particles = view.getParticleSet(name, place);
  for (const particle of particles) particle.setAngle(angleBehind(dx, dy));
  runExplodeActions(particles, type);
  fly(particles, moveBy(duration, dx, dy));
}

/** From the middle of a run to one of its ends, in the colour of a piece. */
export function runChainExplodeAction(
  view: Match3ElementsLayer,
  type: number,
  place: Point,
  dx: number,
  dy: number,
): void {
  launchComet(view, 'projectile', place, [dx, dy], motions.runTrail, type);
}

export function runArrowProjectileAction(
  view: Match3ElementsLayer,
  place: Point,
  dx: number,
  dy: number,
): void {
  const duration = Math.hypot(dx, dy) * timing.arrowProjectileDuration;
  launchComet(view, 'arrow_projectile', place, [dx, dy], duration);
}

/** Resolves when the ray has arrived. It still glows then: the caller stops the particles. */
export async function runCrystalProjectileAction(
  view: Match3ElementsLayer,
  place: Point,
  dx: number,
  dy: number,
): Promise<readonly Particle[]> {
  const particles = view.getParticleSet('crystal_projectile', place);
  runExplodeActions(particles);
  const duration = Math.hypot(dx, dy) * timing.crystalProjectileDuration;
  for (const particle of particles) particle.runAction(moveBy(duration, dx, dy));
  await pause(view, duration);
  return particles;
}
