/** A word of praise after a big cascade. */
import type { Match3ElementsLayer } from '../match3_elements_layer';

export class Praise {
  lastText = '';
  constructor(readonly view: Match3ElementsLayer) {}
  animate(_chainsCount: number, _chainElementsCount: number): void {}
}
