/** The basket on a boss's cloth, with a bar and a counter that tell how many apples it has got. */
import { Sprite } from '../../../../engine';
import type { Element } from '../../model/objects/element';

export class BossBasket extends Sprite {
  constructor(readonly boss: Element) {
    super('apple_basket_0.png');
  }

  updateProgress(): void {}
}
