/**
 * One episode of the map: its picture, a button for each level, stones that lead to the bonus levels, the player on
 * the next level and friends next to theirs; in the theater also the curtain and the candles. `updateView` builds all
 * of it from the player's state, and rebuilds it whenever that or the screen has changed.
 *
 * The map editor replaces it by its own layer (see `layers` in the registry), which builds on the steps of
 * `updateView` and changes some of them.
 */
import { Node, type Point, point, type Rect, type RunningAction, rect } from '../../../engine';
import { AudioManager, audioManager } from '../../assets/audio_manager';
import { LevelsMenu } from '../../components/buttons/levels_menu';
import type { LevelMarkup, LocationMarkup } from '../../data/locations/markup';
import { StartLevelDialog } from '../../dialogs/start_level/start_level_dialog';
import { positions } from '../../layout/positions';
import type { EpisodeId, LevelId } from '../../models/ids';
import { LevelLogic } from '../../models/level_logic';
import { Locations } from '../../models/locations';
import { getCurrentPlayer } from '../../models/player/current_player';
import type { Player } from '../../models/player/player';
import { dialogs } from '../../platform/registry';
import type { FriendRecord } from '../../transport/server/answers';
import type { MapEntryOptions } from '../map_entry_options';
import { type Curve, connectorCurve, createConnector } from './connectors';
import { addFriend } from './friends';
import { createGlowRings } from './glow_rings';
import { isCurrentLevel, LevelButton } from './level_button';
import { createTile, orientationPrefix, type TilePosition, tilesOf } from './map_tiles';
import { PlayerAvatar } from './player_avatar';
import { createCandleFlames, TheaterCurtain } from './theater_stage';

/** Buttons, avatar and curtain share the second highest. */
const layers = { connectors: 5, levels: 6, flames: 10 } as const;
/** The theater's last levels are on the stage, behind the curtain. */
const levelsBeforeStage = 3;

export interface MapLevel {
  readonly level: LevelMarkup;
  readonly menuItem: LevelButton;
}

export class LevelsLayer extends Node {
  /** Shared with the scene: whatever is used up here is gone there too. */
  options: MapEntryOptions = {};
  readonly map = new Node();
  location: LocationMarkup = { levels: [] };
  readonly levels = new Map<LevelId, MapLevel>();
  menu = new LevelsMenu();
  connectors: Node | undefined;
  playerAvatar: PlayerAvatar | undefined;
  curtain: TheaterCurtain | undefined;

  constructor(public episode: EpisodeId) {
    super();
    this.setAnchor(0.5, 0);
  }

  get player(): Player {
    return getCurrentPlayer();
  }

  setOptions(options: MapEntryOptions = {}): void {
    this.options = options;
  }

  override onExit(): void {
    this.options = {};
    super.onExit();
  }

  // ---- building

  updateView(): void {
    this.removeAllChildren();
    const stretch = this.layTiles();
    this.addLevels();
    this.addConnectors();
    this.addPlayerAvatar();
    this.updatePlayerAvatar();
    this.highlightPlayerAvatar();
    if (!Locations.isTheaterEpisode(this.episode)) return;
    const { width, height } = this;
    const hall = { width, height, stretch };
    this.addChild(createCandleFlames(hall), layers.flames);
    this.curtain = new TheaterCurtain(this.isStageOpen(), hall);
    this.addChild(this.curtain, layers.levels);
  }

  /** Returns how much the picture is stretched vertically to fill the window. */
  private layTiles(): number {
    const { map } = this;
    map.removeAllChildren();
    map.setContentSize(0, 0);
    for (const position of tilesOf(this.episode)) {
      const tile = this.createLocationSprite(orientationPrefix(), position);
      const { width, height } = tile.boundingBox();
      tile.setPosition(0, map.height);
      map.addChild(tile);
      map.setContentSize(width, map.height + height);
    }
    const stretch = Math.max(1, positions.screenSize().height / map.height);
    map.scaleY = stretch;
    this.addChild(map);
    this.setContentSize(map.width, map.height * stretch);
    this.scale = positions.widthAspect;
    return stretch;
  }

  createLocationSprite(prefix: string, position: TilePosition): Node {
    return createTile(this.episode, prefix, position);
  }

  addLevels(): void {
    this.location = Locations.loadLocation(`${orientationPrefix()}${this.episode}`) ?? { levels: [] };
    this.levels.clear();
    const menu = new LevelsMenu();
    this.menu = menu;
    menu.name = 'menu';
    menu.setContentSize(this.width, this.height);
    menu.position = positions.episodeLevelMenu();
    for (const level of this.location.levels) {
      const menuItem = this.addLevelMenuItem(level);
      const [x, y] = level.position;
      menuItem.setPosition(Math.round((x * menu.width) / 100), Math.round((y * menu.height) / 100));
      menu.addChild(menuItem);
      this.levels.set(level.id, { level, menuItem });
      if (level.id === this.player.level) this.createGlow(this.onMap(positions.episodeMenuGlow(menuItem)));
    }
    this.addChild(menu, layers.levels);
  }

  addLevelMenuItem({ id }: LevelMarkup): LevelButton {
    return new LevelButton(
      id,
      (button) => this.onLevelClick(button),
      () => this.updateView(),
    );
  }

  createGlow(place: Point): void {
    for (const ring of createGlowRings(place)) this.addChild(ring);
  }

  /** Converts from the buttons' space. */
  private onMap({ x, y }: Point): Point {
    return point(this.menu.x + x, this.menu.y + y);
  }

  addConnectors(): void {
    const { episode } = this;
    const connectors = new Node();
    connectors.position = positions.episodeLevelMenu();
    connectors.setContentSize(this.width, this.height);
    for (const [bonus, index] of Object.entries(LevelLogic.bonusLevelsRelations)) {
      const start = LevelLogic.levelNumberByIndex(Number(episode), index);
      const from = this.levels.get(start);
      const to = this.levels.get(LevelLogic.bonusLevelNumberByIndex(episode, Number(bonus)));
      // Only the journey has bonus levels.
      if (!from || !to) continue;
      this.addConnector(connectors, this.getLevelConnectorPath(from.menuItem, to.menuItem), from, to);
    }
    this.connectors = connectors;
    this.addChild(connectors, layers.connectors);
  }

  protected addConnector(connectors: Node, curve: Curve, { level }: MapLevel, _bonus: MapLevel): Node {
    const connector = createConnector(curve, this.player.isLevelCompleted(level.id));
    connectors.addChild(connector);
    return connector;
  }

  getLevelConnectorPath(from: LevelButton, to: LevelButton): Curve {
    return connectorCurve(from, to, this.levels.get(to.level)?.level.path);
  }

  // ---- the player and friends

  addPlayerAvatar(): void {
    this.playerAvatar = undefined;
    const current = this.currentButton();
    if (!current) return;
    const placeAt = (button: LevelButton) => this.onMap(positions.episodeMenuAvatar(button));
    const before = this.options.levelFirstSuccess ? this.previousButton() : undefined;
    this.playerAvatar = before
      ? new PlayerAvatar(placeAt(before), placeAt(current))
      : new PlayerAvatar(placeAt(current));
    this.addChild(this.playerAvatar, layers.levels);
  }

  private currentButton(): LevelButton | undefined {
    const theaterLevel = this.player.currentTheaterLevel();
    return this.buttonOf((id) => isCurrentLevel(id) || id === theaterLevel);
  }

  /** The part of the screen taken up by the player's next level, with the avatar above it. */
  currentLevelArea(): Rect | undefined {
    const button = this.currentButton();
    if (!button || !this.playerAvatar) return undefined;
    const { width, height } = button;
    const { y: avatar } = positions.episodeMenuAvatar(button);
    const corner = button.toScreen(point(0, 0));
    const top = button.toScreen(point(width, height / 2 + avatar - button.y + this.playerAvatar.height / 2));
    return rect(corner.x, corner.y, top.x - corner.x, top.y - corner.y);
  }

  private previousButton(): LevelButton | undefined {
    const { player, episode } = this;
    const previous: readonly (LevelId | undefined)[] = [
      player.level - 1,
      player.previousEventLevel(episode),
      player.previousTheaterLevel(),
    ];
    return this.buttonOf((id) => previous.includes(id));
  }

  private buttonOf(isWanted: (id: LevelId) => boolean): LevelButton | undefined {
    const level = this.location.levels.find(({ id }) => isWanted(id));
    return level && this.levels.get(level.id)?.menuItem;
  }

  updatePlayerAvatar(): void {
    this.playerAvatar?.showPicture();
  }

  highlightPlayerAvatar(): void {
    this.playerAvatar?.bob();
  }

  /** Makes the avatar walk on from a level just won for the first time; nothing if that isn't on this map. */
  animatePlayerAvatar(): RunningAction | undefined {
    if (!this.options.levelFirstSuccess) return undefined;
    const walk = this.playerAvatar?.walk();
    if (walk) delete this.options.levelFirstSuccess;
    return walk;
  }

  /** Shown until the next `updateView`. */
  showFriendsProgress(friends: Readonly<Record<string, FriendRecord>>): void {
    for (const { level, menuItem } of this.levels.values()) {
      const friend = friends[level.id];
      if (friend) addFriend(menuItem, level, friend);
    }
  }

  // ---- opening a level

  onLevelClick({ level }: LevelButton): void {
    const { player } = this;
    audioManager.playSound(AudioManager.sounds.neutralButtonClick);
    if (!player.isLevelUnlocked(level)) return;
    if (player.restorableLives() > 0) StartLevelDialog.create(level);
    else dialogs.open('MoreLivesDialog');
  }

  // ---- the theater's curtain

  /** The state before this visit; the map's animations change it later. */
  private isStageOpen(): boolean {
    const next = this.player.currentTheaterLevelNumber();
    const { openCurtain, closeCurtain } = this.options;
    return next > levelsBeforeStage ? !openCurtain : next === 1 && closeCurtain === true;
  }

  /** Returns whether it is moving. */
  openCurtain(): boolean {
    return this.curtain?.open() ?? false;
  }

  closeCurtain(): boolean {
    return this.curtain?.close() ?? false;
  }
}
