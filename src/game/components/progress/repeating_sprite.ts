/** Repeats one picture horizontally or vertically until the length is covered. */
import { Node, Sprite, view } from '../../../engine';

const HORIZONTAL = 0;
const VERTICAL = 1;

export class RepeatingSprite extends Node {
  static readonly HORIZONTAL = HORIZONTAL;
  static readonly VERTICAL = VERTICAL;

  /** Without a length it covers the window. */
  constructor(
    frameName: string,
    direction: typeof HORIZONTAL | typeof VERTICAL,
    { width = view.width, height = view.height }: { width?: number; height?: number } = {},
  ) {
    super();
    if (direction !== HORIZONTAL && direction !== VERTICAL) {
      throw new Error('RepeatingSprite: type is undefined');
    }
    this.cascadeOpacity = true;
    const frame = new Sprite(frameName).contentSize;
    const isLying = direction === HORIZONTAL;
    const [length, step] = isLying ? [width, frame.width] : [height, frame.height];
    const count = step > 0 ? Math.ceil(length / step) : 0;
    for (let index = 0; index < count; index++) {
      const copy = new Sprite(frameName);
      copy.setAnchor(0, 0);
      copy.setPosition(isLying ? index * step : 0, isLying ? 0 : index * step);
      this.addChild(copy);
    }
    this.setContentSize(isLying ? width : frame.width, isLying ? frame.height : height);
  }
}
