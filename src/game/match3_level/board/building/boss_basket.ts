/** The basket on a boss's cloth, with a bar and a counter for the apples it has collected. */
import { LoadingBar, Sprite } from '../../../../engine';
import { Label } from '../../../components/label';
import { UIHelper } from '../../../layout/ui_helper';
import type { Element } from '../../model/objects/element';
import { motions } from '../timing';

/** px, above the basket's foot */
const barHeight = 20;
/** px, the round ends of the bar, which are kept free of numbers */
const ends = 16;

export class BossBasket extends Sprite {
  private readonly fill = new LoadingBar('apple_basket_progress.png');
  private readonly counter = new Label('', Label.sizes.medium);
  /** Percent a second, while the bar fills. */
  private fillSpeed = 0;

  constructor(private readonly boss: Element) {
    super('apple_basket_0.png');
    this.cascadeOpacity = true;
    const bar = new Sprite('apple_basket_progress_bg.png');
    bar.cascadeOpacity = true;
    bar.setAnchor(0.5, 0);
    bar.setPosition(this.width / 2, barHeight);
    this.addChild(bar);
    this.fill.setPosition(bar.width / 2, bar.height / 2);
    bar.addChild(this.fill);
    this.counter.setStroke({ color: 0, width: 2 });
    this.counter.setPosition(bar.width / 2, bar.height / 2);
    bar.addChild(this.counter);
  }

  /** In percent. */
  private get target(): number {
    const { bossInitialAppleCount: all, bossAppleCount: missing } = this.boss;
    return all > 0 ? 100 * (1 - missing / all) : 0;
  }

  /** The number changes immediately, the bar fills up gradually. */
  updateProgress(): void {
    const { bossInitialAppleCount: all, bossAppleCount: missing } = this.boss;
    this.setFrame('apple_basket_1.png');
    this.counter.setString(`${all - missing} / ${all}`);
    UIHelper.shrinkToFit(this.counter, this.fill.width - ends, this.fill.height);
    if (this.fillSpeed > 0) return;
    this.fillSpeed = (this.target - this.fill.percent) / motions.basketFill;
    if (this.fillSpeed > 0) this.scheduleUpdate();
  }

  override update(seconds: number): void {
    const { target, fill } = this;
    fill.percent = Math.min(target, fill.percent + this.fillSpeed * seconds);
    if (fill.percent < target) return;
    this.fillSpeed = 0;
    this.unscheduleUpdate();
  }
}
