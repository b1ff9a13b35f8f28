/**
 * A stand-in for the map: it shows where the player stands and starts the next level. The real map takes over this
 * file, the class's name and its operations.
 */
import { BACK_KEY, ColorLayer, Scene, Sprite } from '../../engine';
import { ImageButton } from '../components/buttons/image_button';
import { Label } from '../components/label';
import { isInputEnabled } from '../lib/input_switch';
import { Integration } from '../lib/integration';
import { positions } from '../lib/positions';
import { dialogs, scenes } from '../lib/registry';
import { onRelayout } from '../lib/relayout';
import { resources } from '../lib/resource_manager';
import { getCurrentPlayer } from '../models/player/current_player';
import type { MapEntryOptions } from './map_entry_options';

export class EpisodeScene extends Scene {
  /** The one map of the game. */
  private static kept: EpisodeScene | undefined;
  options: MapEntryOptions = {};
  private stopRelayout = () => {};
  private readonly sea = new ColorLayer(0x2f8ff0);
  private readonly background = new Sprite();
  private readonly title = new Label('', Label.sizes.large_giant);
  private readonly button = new Label('', Label.sizes.large);
  private readonly menu = new ImageButton('settings.png');

  static instance(options: MapEntryOptions = {}): EpisodeScene {
    EpisodeScene.kept ??= new EpisodeScene();
    EpisodeScene.kept.options = options;
    EpisodeScene.kept.updateView();
    return EpisodeScene.kept;
  }

  static release(): void {
    EpisodeScene.kept = undefined;
  }

  private constructor() {
    super('EpisodeScene');
    for (const node of [this.sea, this.background, this.title, this.button, this.menu]) this.addChild(node);
    this.menu.addClickEventListener(() => dialogs.open('SettingsDialog'));
    this.onKey({
      released: (key) => {
        if (key === BACK_KEY && Integration.isNative && isInputEnabled()) dialogs.open('QuitGameDialog');
      },
    });
    this.button.onTouch({
      began: (touch) => this.button.containsScreenPoint(touch),
      ended: () => void scenes.run('Match3Scene', { id: getCurrentPlayer().level }),
    });
  }

  override onEnter(): void {
    super.onEnter();
    this.stopRelayout = onRelayout(() => this.updateView());
  }

  override onExit(): void {
    this.stopRelayout();
    super.onExit();
  }

  updateView(): void {
    const { currentEpisode, level } = getCurrentPlayer();
    const { x, y } = positions.screenCenter();
    const { width, height } = positions.screenSize();
    this.sea.setContentSize(width, height);
    this.background.setFrame(
      resources.path(positions.isVerticalOrientation() ? 'match3_bg_vertical' : 'match3_bg'),
    );
    this.background.scale = positions.aspect;
    this.background.setPosition(x, y);
    this.title.setString(`Episode ${currentEpisode}`);
    this.title.setPosition(x, y + 120);
    this.button.setString(`Play level ${level}`);
    this.button.setPosition(x, y - 60);
    this.menu.position = positions.match3Menu();
  }
}
