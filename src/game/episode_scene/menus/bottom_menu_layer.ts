/** The bar along the lower edge of the map. */
import { Layer } from '../../../engine';

/** Its origin is the lower left corner of the screen. */
export class BottomMenuLayer extends Layer {
  updateView(): void {}

  /** The map shows another episode, or the same one has changed. */
  updateEpisode(): void {}
}
