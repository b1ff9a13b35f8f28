/** The basket on a boss's cloth, with a bar and a counter that tell how many apples it has got. */
import { NineSlice, Sprite } from '../../../../engine';
import { Label } from '../../../components/label';
import type { Element } from '../../model/objects/element';
import { motions } from '../timing';

/** px, above the basket's foot */
const barHeight = 20;
/** The round ends of the filling. */
const ends = { left: 20, right: 20, top: 0, bottom: 0 } as const;

export class BossBasket extends Sprite {
  private readonly fill = new NineSlice('apple_basket_progress.png', ends);
  private readonly counter = new Label('', Label.sizes.small);
  private readonly fullWidth = this.fill.width;
  /** px a second, while the bar fills */
  private fillSpeed = 0;

  constructor(private readonly boss: Element) {
    super('apple_basket_0.png');
    this.cascadeOpacity = true;
    const bar = new Sprite('apple_basket_progress_bg.png');
    bar.cascadeOpacity = true;
    bar.setAnchor(0.5, 0);
    bar.setPosition(this.width / 2, barHeight);
    this.addChild(bar);
    this.fill.setAnchor(0, 0.5);
    this.fill.setPosition(0, bar.height / 2);
    this.fillTo(0);
    bar.addChild(this.fill);
    this.counter.setStroke({ color: 0, width: 2 });
    this.counter.setPosition(bar.width / 2, bar.height / 2);
    bar.addChild(this.counter);
  }

  private get target(): number {
    const { bossInitialAppleCount: all, bossAppleCount: missing } = this.boss;
    return all > 0 ? Math.round(this.fullWidth * (1 - missing / all)) : 0;
  }

  /** The number changes at once, the bar fills up to it. */
  updateProgress(): void {
    const { bossInitialAppleCount: all, bossAppleCount: missing } = this.boss;
    this.setFrame('apple_basket_1.png');
    this.counter.setString(`${all - missing} / ${all}`);
    if (this.fillSpeed > 0) return;
    this.fillSpeed = (this.target - this.fill.width) / motions.basketFill;
    if (this.fillSpeed > 0) this.scheduleUpdate();
  }

  override update(seconds: number): void {
    const { target } = this;
    this.fillTo(Math.min(target, this.fill.width + this.fillSpeed * seconds));
    if (this.fill.width < target) return;
    this.fillSpeed = 0;
    this.unscheduleUpdate();
  }

  private fillTo(width: number): void {
    this.fill.setContentSize(width, this.fill.height);
    this.fill.visible = width > 0;
  }
}
