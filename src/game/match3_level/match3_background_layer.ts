/** The picture behind a level. It is aligned to the upper edge of the window and covers all of it. */
import { Layer, Sprite } from '../../engine';
import { resources } from '../assets/resource_manager';
import { positions } from '../layout/positions';

export class Match3BackgroundLayer extends Layer {
  private readonly background = new Sprite();

  constructor() {
    super();
    this.addChild(this.background);
  }

  override onEnter(): void {
    super.onEnter();
    this.updateView();
  }

  updateView(): void {
    const { background } = this;
    background.setFrame(
      resources.path(positions.isVerticalOrientation() ? 'match3_bg_vertical' : 'match3_bg'),
    );
    background.scale = positions.aspect;
    background.position = positions.match3Background(background);
  }
}
