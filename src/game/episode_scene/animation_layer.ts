/** Lies over the map and its menus: what flies across the screen is here, such as the clouds between two episodes. */
import { Layer } from '../../engine';
import { positions } from '../layout/positions';

export class AnimationLayer extends Layer {
  updateView(): void {
    this.contentSize = positions.screenSize();
  }

  /** What was in flight when the player left the map doesn't come back with it. */
  override onExit(): void {
    this.removeAllChildren();
    super.onExit();
  }
}
