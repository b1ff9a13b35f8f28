/** A player who waits is shown a swap: its pieces wobble. */
import type { Match3ElementsLayer } from '../match3_elements_layer';

export class Hints {
  constructor(readonly view: Match3ElementsLayer) {}
  enable(_enabled: boolean): void {}
  run(_seconds: number): void {}
}
