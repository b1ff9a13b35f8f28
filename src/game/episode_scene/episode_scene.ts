/**
 * The map: where the player rests between levels. It shows one episode in a view that is pulled up and down, with four
 * menus around it and a layer above them for what flies across. One scene serves the whole game and is entered again
 * after every level; only another language makes a new one. Whoever opens it tells what has happened before
 * (`MapEntryOptions`), and the map turns that into its queue of dialogs.
 *
 * From the bottom: the map and the click layer, the menus, dialogs with their dark layer, the animation layer.
 */
import {
  BACK_KEY,
  backOut,
  events,
  Layer,
  loader,
  moveTo,
  type Node,
  type Point,
  point,
  Scene,
  ScrollView,
  sequence,
  wait,
} from '../../engine';
import { audioManager } from '../assets/audio_manager';
import { resources } from '../assets/resource_manager';
import { VisualLoader } from '../components/waiting/visual_loader';
import { DialogManager } from '../dialogs/dialog_manager';
import { StartLevelDialog } from '../dialogs/start_level/start_level_dialog';
import { GameEvents } from '../events/game_events';
import { enableInput, isInputEnabled } from '../layout/input_switch';
import { positions } from '../layout/positions';
import { onRelayout, type RelayoutOptions } from '../layout/relayout';
import type { EpisodeId, LevelId } from '../models/ids';
import { Locations } from '../models/locations';
import { getCurrentPlayer } from '../models/player/current_player';
import { t } from '../platform/i18n';
import { Integration } from '../platform/integration';
import { dialogs } from '../platform/registry';
import { AnimationLayer } from './animation_layer';
import { LevelsLayer, walkDuration } from './levels_layer/levels_layer';
import type { MapEntryOptions } from './map_entry_options';
import { BottomMenuLayer } from './menus/bottom_menu_layer';
import { LeftMenuLayer } from './menus/left_menu_layer';
import { RightMenuLayer } from './menus/right_menu_layer';
import { TopMenuLayer } from './menus/top_menu_layer';

export interface MapLayoutOptions extends RelayoutOptions {
  /** The player has come to the map, or to another kind of episode: the menus slide in. */
  readonly initial?: boolean;
}

/** Each menu lives as long as the scene and is laid out at every entry and relayout, after it has been put in its place. */
interface MenuLayer extends Node {
  updateView(options: MapLayoutOptions): void;
}

interface Menu {
  readonly layer: MenuLayer;
  /** Where its origin is on the screen. */
  readonly place: () => Point;
  /** From where it slides in. */
  readonly outside: Point;
}

const layers = { map: 0, menus: 1, animations: 2 } as const;
/** From the upper right corner of the screen. */
const rightMenuOffset = { normal: point(-30, -130), vertical: point(-30, -170) } as const;
/** s */
const slide = { delay: 0.1, step: 0.1, duration: 0.3 } as const;

export class EpisodeScene extends Scene {
  private static episodeScene: EpisodeScene | undefined;

  readonly topMenuLayer = new TopMenuLayer();
  readonly leftMenuLayer = new LeftMenuLayer();
  readonly rightMenuLayer = new RightMenuLayer();
  readonly bottomMenuLayer = new BottomMenuLayer();
  /** Above menus and dialogs. A dialog that hands something over puts it one above itself. */
  readonly animationLayer = new AnimationLayer();
  /** The episode shown; none before the first layout. */
  levelsLayer: LevelsLayer | undefined;
  options: MapEntryOptions = {};

  private readonly background = new ScrollView(0, 0, { clip: false });
  private readonly clickLayer = new Layer();
  private readonly menus: readonly Menu[] = [
    { layer: this.topMenuLayer, place: () => this.at(0.5, 1), outside: point(0, 300) },
    { layer: this.leftMenuLayer, place: () => this.at(0, 1), outside: point(-300, 0) },
    {
      layer: this.rightMenuLayer,
      place: () => this.at(1, 1, positions.lookOf(rightMenuOffset)),
      outside: point(300, 0),
    },
    { layer: this.bottomMenuLayer, place: () => this.at(0, 0), outside: point(0, -300) },
  ];
  private stopRelayout = () => {};

  static instance(options: MapEntryOptions = {}): EpisodeScene {
    EpisodeScene.episodeScene ??= new EpisodeScene();
    EpisodeScene.episodeScene.setOptions(options);
    return EpisodeScene.episodeScene;
  }

  /** For another language: the next map is a new one. */
  static release(): void {
    EpisodeScene.episodeScene = undefined;
  }

  private constructor() {
    super('EpisodeScene');
    this.addChild(this.background, layers.map);
    this.addChild(this.clickLayer, layers.map);
    for (const { layer } of this.menus) this.addChild(layer, layers.menus);
    this.addChild(this.animationLayer, layers.animations);
    this.onKey({
      released: (key) => {
        if (key === BACK_KEY && Integration.isNative && isInputEnabled()) dialogs.open('QuitGameDialog');
      },
    });
  }

  /** The record is copied once: what is used up here must not be missing from the caller's. */
  setOptions(options: MapEntryOptions = {}): void {
    this.options = { ...options };
    if (!options.noAdjustCurrentEpisode) getCurrentPlayer().adjustCurrentEpisode();
  }

  // ---- coming and going

  override onEnter(): void {
    super.onEnter();
    enableInput();
    for (const news of [GameEvents.bonusLevelUnavailable, GameEvents.eventsDataLoaded]) {
      events.on(news, () => this.levelsLayer?.updateView(), this);
    }
    this.stopRelayout = onRelayout((options) => this.updateView(options));
    this.downloadEpisode(getCurrentPlayer().currentEpisode, () => {
      this.updateView({ initial: true });
      if (this.options.music) audioManager.playMusic(this.options.music);
      this.checkDialogs();
    });
  }

  override onExit(): void {
    this.stopRelayout();
    events.offAll(this);
    super.onExit();
  }

  /** Calls back when the episode's pictures are there, or when the player goes on without them. */
  downloadEpisode(episode: EpisodeId, callback: () => void): void {
    const missing = resources.getResources('episode', { episode }).filter((path) => !loader.has(path));
    if (missing.length === 0) {
      callback();
      return;
    }
    VisualLoader.load(
      this,
      missing,
      (error) => {
        if (!error) callback();
        else {
          const again = () => this.downloadEpisode(episode, callback);
          dialogs.open('InternetRequiredDialog', episode, again, callback);
        }
      },
      { text: t('common.assets_loading') },
    );
  }

  // ---- what opens by itself

  private checkDialogs(): void {
    const { levelId, showStartLevelDialog } = this.options;
    const wanted = levelId ?? (showStartLevelDialog ? getCurrentPlayer().level : undefined);
    if (wanted !== undefined) {
      if (hasLives()) DialogManager.addToQueue('StartLevelDialog', { args: wanted });
      else DialogManager.addToQueue('MoreLivesDialog');
    }
    DialogManager.runNextDialog();
  }

  /** When no dialog is due any more. */
  async startMapAnimations(): Promise<void> {
    if (this.options.levelFirstSuccess) {
      delete this.options.levelFirstSuccess;
      this.levelsLayer?.walk();
      await this.run(wait(walkDuration));
      openLevel(getCurrentPlayer().level);
    }
    this.levelsLayer?.bob();
  }

  // ---- other episodes

  /** Whether there is somewhere to go on from an episode: up, or back down. */
  canMoveClouds(side: 'top' | 'bottom', episode: EpisodeId): boolean {
    const next = Number(episode) + (side === 'top' ? 1 : -1);
    return Locations.isRegularEpisode(next) || next === Locations.count + 1;
  }

  /** To the next travel episode (1) or the one before (-1). The callback comes when the player has arrived. */
  startMapAnimationsChangingEpisode(direction: 1 | -1, callback?: () => void): void {
    getCurrentPlayer().changeCurrentEpisode(direction === 1 ? 'next' : 'previous');
    this.updateView();
    callback?.();
  }

  /** Into the running seasonal event; false when there is none. */
  enterEventEpisode(): boolean {
    return Locations.isEvent();
  }

  exitEventEpisode(): void {}

  enterTheaterEpisode(): void {}

  exitTheaterEpisode(): void {}

  // ---- the view

  updateView(options: MapLayoutOptions = {}): void {
    const { width, height } = positions.screenSize();
    this.background.setContentSize(width, height);
    this.clickLayer.setContentSize(width, height);
    this.showLevels();
    for (const { layer, place } of this.menus) {
      layer.stopAllActions();
      layer.position = place();
      layer.updateView(options);
    }
    this.animationLayer.updateView();
    if (options.initial) this.showUI();
  }

  private showLevels(): void {
    const { currentEpisode } = getCurrentPlayer();
    this.levelsLayer?.removeFromParent();
    const levels = new LevelsLayer(currentEpisode, openLevel);
    this.levelsLayer = levels;
    this.background.inner.addChild(levels);
    const { width, height } = levels.boundingBox();
    this.background.setInnerSize(width, height);
    // The player in the middle of the screen.
    const { range } = this.background;
    const below = levels.playerHeight - this.background.height / 2;
    this.background.jumpToPercent(range > 0 ? 100 - (100 * below) / range : 0);
  }

  private at(shareX: number, shareY: number, offset: Point = point(0, 0)): Point {
    const { width, height } = positions.screenSize();
    return point(width * shareX + offset.x, height * shareY + offset.y);
  }

  // ---- the menus make room for rewards and offers

  /** They slide in one after another. */
  showUI(): void {
    this.menus.forEach(({ layer, place, outside }, index) => {
      const { x, y } = place();
      layer.stopAllActions();
      layer.setPosition(x + outside.x, y + outside.y);
      layer.visible = true;
      const moveIn = moveTo(slide.duration, x, y).ease(backOut(2));
      layer.run(sequence(wait(slide.delay + slide.step * index), moveIn));
    });
  }

  /** At once; a relayout leaves them hidden. */
  hideUI(): void {
    for (const { layer, place } of this.menus) {
      layer.stopAllActions();
      layer.position = place();
      layer.visible = false;
    }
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
