/**
 * A stand-in for the level: it tells which level would be played. The real scene takes over this file, the class's
 * name and `instance`.
 */
import { ColorLayer, Scene, Sprite } from '../../engine';
import { Label } from '../components/label';
import { CustomEvents } from '../events/custom_events';
import { GameEvents } from '../events/game_events';
import { positions } from '../lib/positions';
import { resources } from '../lib/resource_manager';
import type { LevelSceneArgs } from './level_scene_args';

const layoutEvents = `${GameEvents.screenOrientationChanged} ${GameEvents.fullScreenChanged}`;

export class Match3Scene extends Scene {
  private readonly sky = new ColorLayer(0x2f8ff0);
  private readonly background = new Sprite();
  private readonly title = new Label('', Label.sizes.giant);

  static instance(args: LevelSceneArgs = {}): Match3Scene {
    return new Match3Scene(args);
  }

  private constructor(readonly args: LevelSceneArgs) {
    super('Match3Scene');
    for (const node of [this.sky, this.background, this.title]) this.addChild(node);
    this.updateView();
  }

  override onEnter(): void {
    super.onEnter();
    CustomEvents.bind(layoutEvents, this.updateView);
  }

  override onExit(): void {
    CustomEvents.unbind(layoutEvents, this.updateView);
    super.onExit();
  }

  updateView = (): void => {
    const { x, y } = positions.screenCenter();
    const { width, height } = positions.screenSize();
    this.sky.setContentSize(width, height);
    this.background.setFrame(
      resources.path(positions.isVerticalOrientation() ? 'match3_bg_vertical' : 'match3_bg'),
    );
    this.background.scale = positions.aspect;
    this.background.setPosition(x, y);
    this.title.setString(`Level ${this.args.id ?? 'under test'}`);
    this.title.setPosition(x, y);
  };
}
