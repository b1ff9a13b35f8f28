/**
 * A stand-in for the map: it shows the levels of the episode, opens their start dialogs, and greets a player who comes
 * from a level with the next one. The real map takes over this file, the class's name and its operations.
 */
import { BACK_KEY, events, Node, Scene, type Scheduled, Sprite, wait } from '../../engine';
import { ImageButton } from '../components/buttons/image_button';
import { Label } from '../components/label';
import { DialogManager } from '../dialogs/dialog_manager';
import { StartLevelDialog } from '../dialogs/start_level/start_level_dialog';
import { GameEvents } from '../events/game_events';
import { audioManager } from '../lib/audio_manager';
import { t } from '../lib/i18n';
import { isInputEnabled } from '../lib/input_switch';
import { Integration } from '../lib/integration';
import { positions } from '../lib/positions';
import { dialogs } from '../lib/registry';
import { onRelayout } from '../lib/relayout';
import { resources } from '../lib/resource_manager';
import { shortTimeFormat } from '../lib/time';
import type { LevelId } from '../models/ids';
import { LevelLogic } from '../models/level_logic';
import { getCurrentPlayer } from '../models/player/current_player';
import { LevelRoad, walkDuration } from './level_road';
import type { MapEntryOptions } from './map_entry_options';

export class EpisodeScene extends Scene {
  /** The one map of the game. */
  private static kept: EpisodeScene | undefined;
  options: MapEntryOptions = {};
  private readonly content = new Node();
  private road: LevelRoad | undefined;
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
    this.addChild(this.content);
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
      events.on(news, () => this.updateView(), this);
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
      this.road?.walk();
      await this.run(wait(walkDuration));
      openLevel(getCurrentPlayer().level);
    }
    this.road?.bob();
  }

  // ---- the view

  updateView(): void {
    this.content.removeAllChildren();
    const { x, y } = positions.screenCenter();
    const background = this.put(
      new Sprite(resources.path(positions.isVerticalOrientation() ? 'match3_bg_vertical' : 'match3_bg')),
      x,
      y,
    );
    background.scale = positions.aspect;
    const { episode } = getCurrentPlayer();
    // Of the episodes to come there are no levels yet.
    const hasLevels = LevelLogic.getLevelData(LevelLogic.levelNumberByIndex(episode, 1)) !== undefined;
    this.road = this.put(new LevelRoad(hasLevels ? episode : 1, openLevel), x, y - 40);
    this.addCounters();
    const menu = this.put(new ImageButton('settings.png'), 0, 0);
    menu.position = positions.match3Menu();
    menu.addClickEventListener(() => dialogs.open('SettingsDialog'));
  }

  private put<Content extends Node>(node: Content, x: number, y: number): Content {
    node.setPosition(x, y);
    this.content.addChild(node);
    return node;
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
