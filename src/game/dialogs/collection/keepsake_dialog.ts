/**
 * Presents something new for the album. Whichever way the player leaves such a dialog, the thing itself is lifted out of
 * the box and carried to its page by the map's animation layer, while the dialog goes. Where there is nothing to carry,
 * or nobody to do it, the next dialog comes.
 */
import type { Node } from '../../../engine';
import type { AnimationLayer } from '../../episode_scene/animation_layer';
import { Dialog } from '../dialog';
import type { Looks } from '../parts';

export abstract class KeepsakeDialog<Settings extends Looks<object>> extends Dialog<Settings> {
  /** `carry` is given the layer, and what is to be called when the thing is out of the box. */
  protected handOver(
    keepsake: Node | undefined,
    carry: (layer: AnimationLayer, keepsake: Node, lifted: () => void) => void,
  ): void {
    const { animationLayer } = this.map;
    if (!keepsake || !animationLayer) {
      this.closeDialog(() => this.runNextDialog());
      return;
    }
    this.pauseInput();
    animationLayer.z = this.z + 1;
    carry(animationLayer, keepsake, () => this.closeDialog());
  }
}
