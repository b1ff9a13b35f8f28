/** The short column at the right edge of the map. */
import { Node } from '../../../engine';

/** Its origin is the screen's upper right corner, moved by the map's `rightMenuOffset`. */
export class RightMenuLayer extends Node {
  constructor() {
    super();
    this.setAnchor(1, 1);
  }

  updateView(): void {}
}
