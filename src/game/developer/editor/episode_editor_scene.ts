/**
 * The map editor: an episode's map on which level buttons, friends' sides and connectors are laid out, with red areas
 * where the map's menus are in the game. It changes the markup table in memory; the work leaves the page as a file. The
 * commands come from `LocationEditorDialog`.
 *
 * A host page opens it with `episodeToEdit`, and there is no way from it into the game.
 */
import { ColorLayer, events, log, type Point, point, type Size, size, textures } from '../../../engine';
import { Button } from '../../components/buttons/button';
import { VisualLoader } from '../../components/waiting/visual_loader';
import { missingPictures } from '../../episode_scene/episode_pictures';
import { EpisodeScene } from '../../episode_scene/episode_scene';
import { GameEvents } from '../../events/game_events';
import { putOn } from '../../layout/places';
import { positions } from '../../layout/positions';
import type { EpisodeId } from '../../models/ids';
import { Locations } from '../../models/locations';
import { getCurrentPlayer } from '../../models/player/current_player';
import { layers } from '../../platform/registry';
import { LocationEditorDialog } from './location_editor_dialog';
import { createEmptyMarkup, markupKeys, readMarkup, writeMarkup } from './markup_file';
import { chooseFile, keepPageStill, offerJson } from './page_files';
import { PlaceLevelsLayer } from './place_levels_layer';

/** Where a menu is in the game. */
interface MenuArea {
  readonly layer: ColorLayer;
  readonly size: (screen: Size) => Size;
  /** Of its lower left corner. */
  readonly place: (screen: Size, area: Size) => Point;
}

const areaLook = { color: 0xff0000, opacity: 84 } as const;
/** Above the map. */
const menuZ = 1;

export class EpisodeEditorScene extends EpisodeScene {
  private releasePage = (): void => {};
  /** As all maps were when the editor opened. */
  readonly originalLocations = structuredClone(Locations.markup);
  private readonly areas: MenuArea[] = [];
  private readonly openPanel = new Button('Управление редактором').addClickEventListener(
    () => new LocationEditorDialog(this.episode),
  );

  constructor(public episode: EpisodeId) {
    super();
    layers.register('LevelsLayer', PlaceLevelsLayer);
    getCurrentPlayer().currentEpisode = episode;
    this.replaceTopMenu();
    this.replaceLeftMenu();
    this.replaceRightMenu();
    // The clouds at the ends of the map lead to other episodes.
    this.clickLayer.visible = false;
  }

  private replaceTopMenu(): void {
    this.topMenuLayer.removeFromParent();
    const layer = this.addArea({
      size: ({ width }) => size(width - 400, 140),
      place: ({ height }, area) => point(200, height - area.height),
    });
    layer.addChild(this.openPanel);
  }

  private replaceLeftMenu(): void {
    this.leftMenuLayer.removeFromParent();
    this.addArea({
      size: () => size(200, 1100),
      place: ({ height }, area) => point(0, height - area.height),
    });
  }

  private replaceRightMenu(): void {
    this.rightMenuLayer.removeFromParent();
    this.addArea({
      size: () => size(200, 460),
      place: ({ width, height }, area) => point(width - area.width, height - area.height),
    });
  }

  private addArea(area: Omit<MenuArea, 'layer'>): ColorLayer {
    const layer = new ColorLayer(areaLook.color, areaLook.opacity);
    this.areas.push({ ...area, layer });
    this.addChild(layer, menuZ);
    return layer;
  }

  // ---- what the map does here

  override onEnter(): void {
    super.onEnter();
    this.bindEventListeners();
    this.releasePage = keepPageStill();
  }

  override onExit(): void {
    this.releasePage();
    super.onExit();
  }

  private bindEventListeners(): void {
    const on = events.for(this);
    on(GameEvents.locationsEditorLoadTexture, (key) => void this.loadSprite(key));
    on(GameEvents.locationsEditorSetEpisode, (episode) => this.setEpisode(episode));
    on(GameEvents.locationsEditorLoadMarkup, () => void this.loadMarkup());
    on(GameEvents.locationsEditorSaveMarkup, () => this.saveMarkup());
    on(GameEvents.locationsEditorResetMarkup, () => {
      if (confirm('Восстановить исходные значения. Вы уверены?')) this.resetMarkup();
    });
  }

  /** The same part of the map stays in view; another map is shown from its first level. */
  override updateView(): void {
    this.generateEmptyMarkupIfNeeded();
    const isSameMap = this.levelsLayer?.episode === this.episode;
    const percent = isSameMap ? this.background.percent : 100;
    super.updateView();
    this.background.jumpToPercent(percent);
    const screen = positions.screenSize();
    for (const { layer, size: sizeFor, place } of this.areas) {
      layer.contentSize = sizeFor(screen);
      layer.position = place(screen, layer.contentSize);
    }
    const { parent } = this.openPanel;
    if (parent) putOn(parent, this.openPanel, [0, 0]);
  }

  override canMoveClouds(): boolean {
    return false;
  }

  override startMapAnimationsChangingEpisode(): void {}

  /** No dialog opens by itself. */
  override checkDialogs(): void {
    this.startMapAnimations();
  }

  override showUI(): void {}
  override hideUI(): void {}

  /** A map can be edited without its pictures too. */
  override downloadEpisode(episode: EpisodeId, callback: () => void): void {
    const missing = missingPictures(episode);
    if (missing.length === 0) callback();
    else VisualLoader.load(this, missing, callback);
  }

  // ---- the commands

  private setEpisode(text: EpisodeId): void {
    const episode = Number.parseInt(String(text), 10);
    if (!(episode > 0) || episode === this.episode) return;
    this.episode = episode;
    getCurrentPlayer().currentEpisode = episode;
    this.generateEmptyMarkupIfNeeded();
    this.downloadEpisode(episode, () => events.raise('orientation_changed'));
  }

  /** Only for an episode whose landscape map has no levels yet. */
  generateEmptyMarkupIfNeeded(): void {
    if (Locations.loadLocation(this.episode)) return;
    for (const key of markupKeys(this.episode)) {
      Locations.markup[key] = createEmptyMarkup(Number(this.episode));
    }
  }

  async loadMarkup(): Promise<void> {
    const file = await chooseFile('.json');
    if (file) this.takeMarkup(await file.text());
  }

  takeMarkup(text: string): void {
    const markup = readMarkup(text);
    if (markup) {
      Object.assign(Locations.markup, markup);
      this.updateView();
    } else alert('Не удалось распознать содержимое файла. Проверьте правильность пути.');
  }

  saveMarkup(): void {
    offerJson(`location_markup_${this.episode}.json`, writeMarkup(Locations.markup, this.episode));
  }

  /** To what it was when the editor opened. */
  resetMarkup(): void {
    for (const key of markupKeys(this.episode)) {
      const original = this.originalLocations[key];
      if (original) Locations.markup[key] = structuredClone(original);
      else delete Locations.markup[key];
    }
    this.updateView();
  }

  /** Stores it under the key by which the map looks for its own picture. */
  async loadSprite(key: string): Promise<void> {
    const file = await chooseFile('image/*');
    if (!file) return;
    try {
      textures.add(key, await createImageBitmap(file));
    } catch (error) {
      log.error(`"${file.name}" is not a picture`, error);
      return;
    }
    events.raise('orientation_changed');
  }
}
