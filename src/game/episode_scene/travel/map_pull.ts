/**
 * Dragging the map. An arrow under the finger shows that the map can be dragged, and past an end of the map the
 * clouds of the next place follow the finger. The map itself scrolls because it gets the same touches.
 */
import { Sprite, type Touch } from '../../../engine';
import { Locations } from '../../models/locations';
import { dialogs } from '../../platform/registry';
import type { EpisodeScene } from '../episode_scene';
import { CloudLine } from './cloud_line';

/** A finger on a level button that moves further than this scrolls the map. */
const dragDistance = 10;

export class MapPull {
  readonly clouds = new CloudLine();
  readonly arrow = new Sprite('arrows_up_down.png');

  constructor(private readonly scene: EpisodeScene) {
    this.arrow.visible = false;
    scene.clickLayer.addChild(this.clouds, 1);
    scene.clickLayer.onTouch({
      began: (touch) => this.began(touch),
      moved: (touch) => this.moved(touch),
      ended: () => this.ended(),
      cancelled: () => this.ended(),
      lost: () => this.lost(),
      swallow: false,
    });
  }

  private began(touch: Touch): boolean {
    if (!this.scene.levelsLayer?.menu.itemForTouch(touch)) this.showArrow(touch);
    return true;
  }

  private moved(touch: Touch): void {
    const { scene, clouds, arrow } = this;
    const { levelsLayer: levels } = scene;
    if (!levels) return;
    const side = scene.getActiveSide();
    if (side && !clouds.visible && scene.canMoveClouds(side, levels.episode)) clouds.appear(side);
    if (clouds.visible) clouds.pull(side, touch.y - touch.previous.y);
    const distance = Math.hypot(touch.x - touch.start.x, touch.y - touch.start.y);
    if (!arrow.visible && levels.menu.touchOnItem && distance > dragDistance) this.showArrow(touch);
  }

  private ended(): void {
    const { scene, clouds, arrow } = this;
    arrow.visible = false;
    if (!clouds.isLimitReached) {
      clouds.hide();
      return;
    }
    const direction = scene.getActiveSide() === 'top' ? 1 : -1;
    if (Number(scene.levelsLayer?.episode) + direction > Locations.count) {
      clouds.glideBack();
      dialogs.open('EpisodesFinishedDialog');
    } else scene.startMapAnimationsChangingEpisode(direction);
  }

  /** The touch was interrupted. */
  private lost(): void {
    this.arrow.visible = false;
    this.clouds.hide();
  }

  private showArrow({ x, y }: Touch): void {
    this.arrow.setPosition(x, y);
    this.arrow.visible = true;
  }
}
