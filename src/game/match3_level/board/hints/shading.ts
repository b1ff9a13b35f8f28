/** Darkens the cells that a step of a tutorial doesn't let the player use. */
import type { Match3ElementsLayer } from '../match3_elements_layer';

export class Shading {
  constructor(readonly view: Match3ElementsLayer) {}
  add(_cells: readonly string[]): void {}
  remove(): void {}
}
