/** Makes the skeletons of the game by name: gift boxes, chests, the piggy bank, the spider of the board. */
import { loader, Skeleton } from '../../../engine';
import { resources } from '../../assets/resource_manager';

export type SkeletonName = 'gift_opening' | 'gift_ready' | 'chest' | 'piggy' | 'spidey';

export class SpineAnimation extends Skeleton {
  constructor(name: SkeletonName) {
    // Where no files have been chosen, as in tests, a skeleton goes by its bare name.
    super(loader.json(resources.path(`${name}_json`) ?? name));
  }

  static create(name: SkeletonName): SpineAnimation {
    return new SpineAnimation(name);
  }

  /** Puts the box round its rest pose with the lower left corner at a place, wherever its own origin lies. */
  placeCorner(x: number, y: number): void {
    const box = this.boundingBox();
    this.setPosition(this.x + x - box.x, this.y + y - box.y);
  }
}
