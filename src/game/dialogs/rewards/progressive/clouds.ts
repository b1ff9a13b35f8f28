/** Clouds that drift from right to left across the screen, each in its own row as long as there are free ones. */
import { backOut, moveBy, Node, point, random, removeSelf, Sprite, sequence } from '../../../../engine';
import { AnimationHelper } from '../../../layout/animation_helper';
import { positions } from '../../../layout/positions';

const pictures = [1, 2, 3, 4, 4, 5, 5] as const;
/** Pure white would outshine the prizes. */
const tint = 0xe2ecff;
const atStart = 6;
/** s */
const interval = 3;
/** Units per second, except for a tenth of them. */
const speeds = [4, 4, 5, 6] as const;
/** The height without clouds at the bottom of the screen, and in total with the top. */
const foot = 300;
const margins = 500;
const sway = 50;
/** From below; s */
const entrance = { way: 1000, step: 0.05, duration: 0.4 } as const;

export class Clouds extends Node {
  private rowCount = 1;
  /** Those without a cloud in this round. */
  private rows: number[] = [];

  constructor() {
    super();
    this.schedule(() => this.createCloud(1), interval);
  }

  createClouds(rowCount: number): void {
    this.removeAllChildren();
    this.contentSize = positions.screenSize();
    this.rowCount = rowCount;
    this.rows = [];
    for (let i = 0; i < atStart; i++) {
      for (let pair = 0; pair < 2; pair++) this.createCloud((i + random.next()) / (atStart - 1));
    }
  }

  /** `share`: how far across the screen. */
  private createCloud(share: number): void {
    const cloud = new Sprite(`cloud_${random.pick(pictures)}.png`);
    cloud.tint = tint;
    const { width, height } = this;
    const x = (width + cloud.width / 2) * share;
    const row = this.takeRow() / (this.rowCount + 1);
    cloud.setPosition(x, foot + (height - margins) * row + sway * (2 * random.next() - 1));
    const speed = 10 * random.pick(speeds) + random.next();
    cloud.run(sequence(moveBy((x + cloud.width / 2) / speed, -x - cloud.width, 0), removeSelf()));
    this.addChild(cloud, random.int(1, 4));
  }

  private takeRow(): number {
    if (this.rows.length === 0) this.rows = Array.from({ length: this.rowCount }, (_, index) => index + 1);
    const row = random.pick(this.rows);
    this.rows = this.rows.filter((other) => other !== row);
    return row;
  }

  /** They rise into the sky one after another. */
  appear(): void {
    const { way, step, duration } = entrance;
    for (const [index, cloud] of this.children.entries()) {
      const from = point(cloud.x, cloud.y - way);
      AnimationHelper.slideIn(cloud, { delay: step * index, duration, from, easing: backOut() });
    }
  }
}
