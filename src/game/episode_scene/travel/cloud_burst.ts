/** Large clouds that sweep over the screen from both sides while the map behind them changes. */
import {
  easeIn,
  fadeOut,
  moveBy,
  type Node,
  random,
  removeSelf,
  sequence,
  together,
  wait,
} from '../../../engine';
import { positions } from '../../layout/positions';
import { createCloud } from './cloud_line';

const size = 3;
const rowHeight = 200;
/** Above and below the screen. */
const margin = 400;
const delays = [0, 0.1, 0.2] as const;
const climbs = [1000, 1600] as const;

/** `direction`: 1 when they rise, -1 when they sink. */
export function spawnClouds(sky: Node, direction: 1 | -1): void {
  const { width, height } = positions.screenSize();
  const seconds = positions.isVerticalOrientation() ? 0.5 : 0.8;
  for (let y = height + margin; y > -margin; y -= rowHeight) {
    for (const side of [-1, 1]) {
      const cloud = createCloud();
      cloud.scale = size;
      cloud.setPosition(width / 2 + (side * (width + cloud.width)) / 2, y);
      sky.addChild(cloud);
      const sweep = moveBy(seconds, -side * 3 * width, direction * random.pick(climbs));
      const vanish = sequence(wait(0.2), fadeOut(0.3).ease(easeIn(2)));
      cloud.run(sequence(wait(random.pick(delays)), together(sweep, vanish), removeSelf()));
    }
  }
}
