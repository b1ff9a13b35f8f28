/** An old television being switched off: it fills the screen, collapses into a bright line and vanishes. */
import {
  backIn,
  call,
  moveTo,
  type Node,
  removeSelf,
  Sprite,
  scaleTo,
  sequence,
  together,
  wait,
} from '../../../engine';
import { positions } from '../../layout/positions';

const grown = 3;
const line = 0.05;

export class AdsOffTv extends Sprite {
  constructor() {
    super('tv_big.png');
  }

  /** Starts where the small one is. Its parent must cover the screen. */
  show(small: Node, callback: () => void): void {
    const { parent } = this;
    if (!parent) return;
    this.setAnchor(small.anchorX, small.anchorY);
    const corner = small.toNode({ x: 0, y: 0 }, parent);
    const across = small.toNode({ x: small.width, y: 0 }, parent);
    this.scale = (across.x - corner.x) / this.width;
    const { x, y } = small.toNode(
      { x: small.width * small.anchorX, y: small.height * small.anchorY },
      parent,
    );
    this.setPosition(x, y);
    const centre = positions.screenCenter();
    this.run(
      sequence(
        wait(0.6),
        together(scaleTo(0.3, grown), moveTo(0.3, centre.x, centre.y)),
        wait(0.4),
        scaleTo(0.16, grown, line).ease(backIn()),
        scaleTo(0.04, grown + 0.5, line),
        wait(0.02),
        scaleTo(0.2, line, line).ease(backIn()),
        scaleTo(0.05, 0),
        call(callback),
        removeSelf(),
      ),
    );
  }
}
