/**
 * A stand-in for the map: it shows the episode's picture with its levels, opens their start dialogs, and greets a player
 * who comes from a level with the next one. The real map takes over this file, the class's name and its operations.
 */
import {
  BACK_KEY,
  ColorLayer,
  events,
  loader,
  Node,
  Scene,
  type Scheduled,
  ScrollView,
  Sprite,
  wait,
} from '../../engine';
import { audioManager } from '../assets/audio_manager';
import { ResourcesLoader } from '../assets/resources_loader';
import { ImageButton } from '../components/buttons/image_button';
import { Label } from '../components/label';
import { DialogManager } from '../dialogs/dialog_manager';
import { StartLevelDialog } from '../dialogs/start_level/start_level_dialog';
import { GameEvents } from '../events/game_events';
import { isInputEnabled } from '../layout/input_switch';
import { positions } from '../layout/positions';
import { onRelayout } from '../layout/relayout';
import { hasLevels } from '../levels/levels';
import type { LevelId } from '../models/ids';
import { getCurrentPlayer } from '../models/player/current_player';
import { t } from '../platform/i18n';
import { Integration } from '../platform/integration';
import { dialogs } from '../platform/registry';
import { shortTimeFormat } from '../platform/time';
import { EpisodeMap, mapPictures, walkDuration } from './episode_map';
import type { MapEntryOptions } from './map_entry_options';

export class EpisodeScene extends Scene {
  /** The one map of the game. */
  private static kept: EpisodeScene | undefined;
  options: MapEntryOptions = {};
  /** Seen until the map's picture has come. */
  private readonly meadow = new ColorLayer(0xa0da5c);
  private readonly scroll = new ScrollView(0, 0, { clip: false });
  private map: EpisodeMap | undefined;
  private readonly menus = new Node();
  private readonly livesLabel = new Label();
  private readonly livesTimer = new Label();
  private ticking: Scheduled | undefined;
  private stopRelayout = () => {};

  static instance(options: MapEntryOptions = {}): EpisodeScene {
    EpisodeScene.kept ??= new EpisodeScene();
    EpisodeScene.kept.options = { ...options };
    return EpisodeScene.kept;
  }

  static release(): void {
    EpisodeScene.kept = undefined;
  }

  private constructor() {
    super('EpisodeScene');
    for (const node of [this.meadow, this.scroll, this.menus]) this.addChild(node);
    this.onKey({
      released: (key) => {
        if (key === BACK_KEY && Integration.isNative && isInputEnabled()) dialogs.open('QuitGameDialog');
      },
      lasting: true,
    });
  }

  override onEnter(): void {
    super.onEnter();
    this.updateView();
    this.stopRelayout = onRelayout(() => this.updateView());
    for (const news of [GameEvents.livesUpdated, GameEvents.moneyUpdated]) {
      events.on(news, () => this.showMenus(), this);
    }
    if (this.options.music) audioManager.playMusic(this.options.music);
    this.ticking ??= this.schedule(() => this.showLives(), 0.5);
    this.scheduleOnce(() => this.checkDialogs(), 0);
  }

  override onExit(): void {
    this.stopRelayout();
    events.offAll(this);
    super.onExit();
  }

  // ---- what opens by itself

  private checkDialogs(): void {
    const { levelId, showStartLevelDialog } = this.options;
    const { level } = getCurrentPlayer();
    const wanted = levelId ?? (showStartLevelDialog ? level : undefined);
    if (wanted !== undefined) {
      if (hasLives()) DialogManager.addToQueue('StartLevelDialog', { args: wanted });
      else DialogManager.addToQueue('MoreLivesDialog');
    }
    DialogManager.runNextDialog();
  }

  /** When no dialog is due any more. */
  async startMapAnimations(): Promise<void> {
    const { options } = this;
    if (options.levelFirstSuccess) {
      delete options.levelFirstSuccess;
      this.map?.walk();
      await this.run(wait(walkDuration));
      openLevel(getCurrentPlayer().level);
    }
    this.map?.bob();
  }

  // ---- the view

  updateView(): void {
    const { width, height } = positions.screenSize();
    this.meadow.setContentSize(width, height);
    this.scroll.setContentSize(width, height);
    this.showMap();
    this.showMenus();
  }

  private showMap(): void {
    const { episode } = getCurrentPlayer();
    // Of the episodes to come there are no levels yet.
    const shown = hasLevels(episode) ? episode : 1;
    this.map?.removeFromParent();
    const map = new EpisodeMap(shown, openLevel);
    this.map = map;
    this.scroll.inner.addChild(map);
    const { width, height } = map.boundingBox();
    this.scroll.setInnerSize(width, height);
    // The player in the middle of the screen.
    const { range } = this.scroll;
    const below = map.playerHeight - this.scroll.height / 2;
    this.scroll.jumpToPercent(range > 0 ? 100 - (100 * below) / range : 0);
    const missing = mapPictures(shown).filter((path) => !loader.has(path));
    const show = () => map.showPictures();
    if (missing.length > 0) new ResourcesLoader(missing, { onLoaded: show, onFailure: show });
  }

  private put<Content extends Node>(node: Content, x: number, y: number): Content {
    node.setPosition(x, y);
    this.menus.addChild(node);
    return node;
  }

  /** Counters and settings stand still before the map. */
  private showMenus(): void {
    this.menus.removeAllChildren();
    this.addCounters();
    const settings = this.put(new ImageButton('settings.png'), 0, 0);
    settings.position = positions.match3Menu();
    settings.addClickEventListener(() => dialogs.open('SettingsDialog'));
  }

  private addCounters(): void {
    const player = getCurrentPlayer();
    const prefix = positions.isVerticalOrientation() ? 'vertical_' : '';
    const top = positions.screenSize().height - positions.topMenuSize().height;
    const money = positions.topMenuMoney();
    const lives = positions.topMenuLives();
    const moneyPlate = this.put(new Sprite(`${prefix}header_money.png`), money.x, top + money.y);
    const livesPlate = this.put(new Sprite(`${prefix}header_lives.png`), lives.x, top + lives.y);
    const write = (plate: Sprite, label: Label, { x, y }: { x: number; y: number }) => {
      label.setPosition(x, y);
      plate.addChild(label);
    };
    write(moneyPlate, new Label(player.money), positions.topMenuMoneyValue());
    write(livesPlate, this.livesLabel, positions.topMenuLivesLabel());
    write(livesPlate, this.livesTimer, positions.topMenuLivesValue());
    this.showLives();
  }

  private showLives(): void {
    const player = getCurrentPlayer();
    const time = player.hasUnlimitedLives()
      ? player.timeToFinishUnlimitedLives()
      : player.timeToLivesRestore();
    this.livesLabel.setString(player.restorableLivesString());
    this.livesTimer.setString(shortTimeFormat(Math.floor(time / 1000)) || t('common.max_lives'));
  }
}

const hasLives = (): boolean => {
  const player = getCurrentPlayer();
  return player.hasUnlimitedLives() || player.restorableLives() > 0;
};

function openLevel(levelId: LevelId): void {
  if (hasLives()) StartLevelDialog.create(levelId);
  else dialogs.open('MoreLivesDialog');
}
