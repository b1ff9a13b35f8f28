/** The column of buttons along the left edge of the map. */
import { Layer } from '../../../engine';

/** Its origin is the upper left corner of the screen. */
export class LeftMenuLayer extends Layer {
  updateView(): void {}

  /** Works out again which buttons there are, and takes away those that must go. */
  updateButtonList(): void {}
}
