/** Creates the skeletons of the game by name: gift boxes, chests, the piggy bank, the spider of the board. */
import { loader, Skeleton } from '../../../engine';
import { resources } from '../../assets/resource_manager';

export type SkeletonName = 'gift_opening' | 'gift_ready' | 'chest' | 'piggy' | 'spidey';

export class SpineAnimation extends Skeleton {
  constructor(name: SkeletonName) {
    // Without a set of files, as in tests, a skeleton is looked up by its plain name.
    super(loader.json(resources.path(`${name}_json`) ?? name));
  }

  static create(name: SkeletonName): SpineAnimation {
    return new SpineAnimation(name);
  }

  /** Positions the lower left corner of its rest pose, wherever its own origin is. */
  placeCorner(x: number, y: number): void {
    const box = this.boundingBox();
    this.setPosition(this.x + x - box.x, this.y + y - box.y);
  }
}
