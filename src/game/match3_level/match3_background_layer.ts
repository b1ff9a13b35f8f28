/** The picture behind a level. It is aligned to the upper edge of the window and covers all of it. */
import { Layer, Sprite, textures, view } from '../../engine';
import { resources } from '../assets/resource_manager';
import { positions } from '../layout/positions';

export class Match3BackgroundLayer extends Layer {
  /** The picture for the other orientation: a phone may be rotated before the right one has loaded. */
  private readonly standIn = new Sprite();
  private readonly background = new Sprite();

  constructor() {
    super();
    this.standIn.setAnchor(0.5, 1);
    this.addChild(this.standIn);
    this.addChild(this.background);
  }

  override onEnter(): void {
    super.onEnter();
    this.updateView();
  }

  updateView(): void {
    const { background, standIn } = this;
    const [landscape = '', portrait = ''] = resources.paths(['match3_bg', 'match3_bg_vertical']);
    const [picture, other] = positions.isVerticalOrientation()
      ? [portrait, landscape]
      : [landscape, portrait];
    background.setFrame(picture);
    background.scale = positions.aspect;
    background.position = positions.match3Background(background);
    standIn.visible = !textures.hasLoaded(picture) && textures.hasLoaded(other);
    if (!standIn.visible) return;
    standIn.setFrame(other);
    standIn.scale = Math.max(view.width / standIn.width, view.height / standIn.height);
    standIn.setPosition(view.width / 2, view.height);
  }
}
