/**
 * Dragging the map. An arrow under the finger shows that the map can be dragged, and past an end of the map the
 * clouds of the next place follow the finger. The map itself scrolls because it gets the same touches.
 */
import { Sprite, type Touch } from '../../../engine';
import { isDrag } from '../../components/buttons/levels_menu';
import type { EpisodeId } from '../../models/ids';
import { Locations } from '../../models/locations';
import { dialogs } from '../../platform/registry';
import type { EpisodeScene } from '../episode_scene';
import { CloudLine, type Side, sides } from './cloud_line';

export class MapPull {
  readonly clouds = new CloudLine();
  readonly arrow = new Sprite('arrows_up_down.png');
  /** The ends of the map in view when the finger came down: one swipe doesn't cross the map and travel on as well. */
  private ends: readonly Side[] = [];

  constructor(private readonly scene: EpisodeScene) {
    this.arrow.visible = false;
    scene.clickLayer.addChild(this.clouds, 1);
    scene.clickLayer.onTouch({
      began: (touch) => this.began(touch),
      moved: (touch) => this.moved(touch),
      ended: () => this.ended(),
      cancelled: () => this.lost(),
      lost: () => this.lost(),
      swallow: false,
    });
  }

  private began(touch: Touch): boolean {
    this.ends = sides.filter((side) => this.isAt(side));
    if (!this.scene.levelsLayer?.menu.itemForTouch(touch)) this.showArrow(touch);
    return true;
  }

  private isAt(side: Side): boolean {
    return this.scene.getActiveSide(side) === side;
  }

  private moved(touch: Touch): void {
    const { levelsLayer: levels } = this.scene;
    if (!levels) return;
    this.pullClouds(touch.y - touch.previous.y, levels.episode);
    if (!this.arrow.visible && levels.menu.touchOnItem && isDrag(touch)) this.showArrow(touch);
  }

  /** A finger that moves down pulls them in from the top. */
  private pullClouds(distance: number, episode: EpisodeId): void {
    const { scene, clouds, ends } = this;
    if (distance === 0) return;
    if (!clouds.visible) {
      const side = distance < 0 ? 'top' : 'bottom';
      if (!ends.includes(side) || !this.isAt(side) || !scene.canMoveClouds(side, episode)) return;
      clouds.appear(side);
    }
    if (this.isAt(clouds.side)) clouds.pull(distance);
    else clouds.hide();
  }

  private ended(): void {
    const { scene, clouds, arrow } = this;
    arrow.visible = false;
    if (!clouds.isLimitReached) {
      clouds.hide();
      return;
    }
    const direction = clouds.side === 'top' ? 1 : -1;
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
