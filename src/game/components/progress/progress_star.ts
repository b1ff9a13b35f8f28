/** One of the three stars beside the board: an empty star that fills from below and shines once it is won. */
import { Sprite } from '../../../engine';

export type ProgressStarSize = 'normal' | 'big';

export class ProgressStar extends Sprite {
  private progress = 0;
  private filling = new Sprite();
  /** The size of the complete fill; the empty and the shining star have the same size. */
  private fullSize = this.filling.contentSize;

  /** `number` is its position, 1 to 3. */
  constructor(
    readonly number: number,
    private size: ProgressStarSize,
    private readonly isHard = false,
  ) {
    super();
    this.updateView();
  }

  setSize(size: ProgressStarSize): void {
    this.size = size;
    this.updateView();
  }

  /** 0 to 1 */
  setProgress(progress: number): void {
    this.progress = progress;
    const { filling } = this;
    const { width, height } = this.fullSize;
    filling.setTextureRect({ x: 0, y: 0, width, height: height * progress });
    filling.setPosition(width / 2, 0);
    filling.visible = progress > 0;
  }

  animateCompleted(): void {
    this.setProgress(1);
    this.showCompleted();
  }

  updateView(): void {
    const { suffix } = this;
    this.removeAllChildren();
    this.setFrame(`level_star_locked${this.isHard ? '_hard' : ''}${suffix}.png`);
    this.filling = new Sprite(`level_star_full${suffix}.png`);
    this.filling.setAnchor(0.5, 0);
    this.fullSize = this.filling.contentSize;
    this.addChild(this.filling);
    this.setProgress(this.progress);
    if (this.progress === 1) this.showCompleted();
  }

  private showCompleted(): void {
    this.setFrame(`level_star${this.suffix}.png`);
    this.filling.visible = false;
  }

  private get suffix(): string {
    return this.size === 'big' ? '_vertical' : '';
  }
}
