/**
 * Presents a new item for the album. However the player closes such a dialog, the item is lifted out of the box and
 * carried to its page by the map's animation layer, while the dialog leaves. If there is nothing to carry, or no such
 * layer, the next dialog follows.
 */
import type { Node } from '../../../engine';
import type { AnimationLayer } from '../../episode_scene/animation_layer';
import { Dialog } from '../dialog';
import type { Looks } from '../parts';

export abstract class KeepsakeDialog<Settings extends Looks<object>> extends Dialog<Settings> {
  /** `carry` gets the layer, and a callback for when the item is out of the box. */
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
