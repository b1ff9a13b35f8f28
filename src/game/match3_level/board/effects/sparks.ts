/** Bursts and flying points of particles, in the colour of a piece. */
import { type Action, call, sequence } from '../../../../engine';
import { Particle, type ParticleColors } from '../../../assets/particles';
import type { Element } from '../../model/objects/element';
import type { Match3ElementsLayer } from '../match3_elements_layer';

const colors: Readonly<Record<string, ParticleColors>> = Particle.colors;

/** Tints the particles by a piece's type, or by name; types without a colour keep the particles' own. */
function tintParticles(particles: readonly Particle[], type: string | number): void {
  const pair = colors[type];
  if (!pair) return;
  for (const particle of particles) {
    particle.setStartColor(pair[0]);
    particle.setEndColor(pair[1]);
  }
}

export function runExplodeActions(particles: readonly Particle[], type?: string | number): void {
  if (type !== undefined) tintParticles(particles, type);
  for (const particle of particles) particle.resetSystem();
}

/** A burst at the piece's cell, if it is visible. */
export function runElementExplodeAction(view: Match3ElementsLayer, element: Element): void {
  if (!element.sprite) return;
  runExplodeActions(view.getParticleSet('explosion', view.positionForElement(element)), element.type);
}

/** They leave a trail and go out at the end of the path. */
export function fly(particles: readonly Particle[], way: Action): void {
  for (const particle of particles) {
    const goOut = call(() => particle.stopSystem());
    particle.runAction(sequence(way, goOut));
  }
}

export function putOut(particles: readonly Particle[]): void {
  for (const particle of particles) particle.stopSystem();
}
