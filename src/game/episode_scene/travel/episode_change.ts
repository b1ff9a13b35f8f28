/**
 * The transition from one place to the next: the old map leaves the screen with a white sheet behind it, clouds sweep
 * over both, and when the sheet fades the new map scrolls on a little, unless the next level is right there.
 */
import {
  ColorLayer,
  easeInOut,
  fadeOut,
  moveBy,
  type RunningAction,
  removeSelf,
  sequence,
  wait,
} from '../../../engine';
import { positions } from '../../layout/positions';
import type { EpisodeScene } from '../episode_scene';
import type { LevelsLayer } from '../levels_layer/levels_layer';
import { spawnClouds } from './cloud_burst';

/** To the next travel episode, or to the previous one. */
export type Direction = 1 | -1;

/** s; a new map costs a frame when it is first drawn, which must not be one of the move. */
const times = { settle: 0.05, cover: 0.4, fade: 0.2, roll: 2 } as const;
/** How far the new map scrolls on. */
const rollDistance = 100;

export class EpisodeChange {
  private readonly sheet = new ColorLayer(0xffffff);
  private move: RunningAction | undefined;

  /** The new map is already in the view, under the old one. */
  constructor(
    private readonly scene: Pick<
      EpisodeScene,
      'background' | 'clickLayer' | 'clouds' | 'animationLayer' | 'levelsLayer'
    >,
    private readonly old: LevelsLayer,
    private readonly direction: Direction,
  ) {
    const { background, clickLayer } = scene;
    const { height } = positions.screenSize();
    clickLayer.addChild(old);
    old.y = direction === 1 ? height - old.boundingBox().height : 0;
    this.sheet.setPosition(0, direction * height);
    clickLayer.addChild(this.sheet);
    background.jumpToPercent(direction === 1 ? 100 : 0);
  }

  /** Resolves when the old map is no longer visible. */
  async cover(): Promise<void> {
    const { scene, old, sheet, direction } = this;
    await sheet.run(wait(times.settle));
    const { height } = positions.screenSize();
    const seconds = positions.isVerticalOrientation() ? 0.5 : 0.3;
    const leave = moveBy(seconds, 0, -direction * height).ease(easeInOut(1.3));
    old.run(sequence(leave, removeSelf()));
    scene.clouds.leaveWith(leave);
    this.move = sheet.run(leave);
    spawnClouds(scene.animationLayer, direction === 1 ? -1 : 1);
    await sheet.run(wait(times.cover));
  }

  async reveal(): Promise<void> {
    const { background } = this.scene;
    if (background.range > 0 && !this.isPlayerAtStart()) {
      const share = (100 * rollDistance) / background.range;
      background.scrollToPercent(this.direction === 1 ? 100 - share : share, times.roll);
    }
    await this.sheet.run(fadeOut(times.fade));
    this.end();
  }

  /** Whether scrolling on would leave the next level behind. */
  private isPlayerAtStart(): boolean {
    const { levelsLayer: levels, background } = this.scene;
    if (this.direction === -1 || !levels?.playerAvatar) return false;
    return levels.playerAvatar.y * levels.scaleY < background.height / 2;
  }

  /** Called when the window has changed: the sheet covers what has been laid out again below it. */
  updateView(): void {
    const { width, height } = positions.screenSize();
    this.old.removeFromParent();
    this.move?.stop();
    this.sheet.setContentSize(width, height);
    this.sheet.setPosition(0, 0);
    this.scene.background.jumpToPercent(this.direction === 1 ? 100 : 0);
  }

  /** Code waiting for its steps doesn't continue. */
  end(): void {
    this.old.removeFromParent();
    this.sheet.removeFromParent();
  }
}
