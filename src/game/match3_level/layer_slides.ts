/** How the layers of a level enter and leave the window: display and boosters from the sides, the board. */
import {
  backIn,
  backOut,
  fadeOut,
  moveBy,
  moveTo,
  type Node,
  type Point,
  sequence,
  view,
  wait,
} from '../../engine';
import { positions } from '../layout/positions';
import type { LevelLayers, ViewOptions } from './level_layers';

/** s: the slides, fades and goal flights at both ends of a level */
export const fieldAnimationDuration = 0.5;
/** s: one booster's slide, and from the start of one to the start of the next */
const boosterDuration = 0.4;
const boosterDelay = 0.1;

export class LayerSlides {
  /** How far outside the window the display and boosters wait. */
  private fieldAnimationOffscreenDelta = Math.max(view.width, view.height) / 2;
  private areBoostersGone = false;

  constructor(private readonly layers: LevelLayers) {}

  private get boosters(): readonly Node[] {
    return this.layers.match3BoostersLayer.boostersMenu.children;
  }

  /** From the window to where the boosters wait. The display waits on the opposite side. */
  private get wayOut(): Point {
    const delta = this.fieldAnimationOffscreenDelta;
    return positions.isVerticalOrientation() ? { x: 0, y: -delta } : { x: delta, y: 0 };
  }

  placeOffScreen(): void {
    const { tilesLayer, elementsLayer, infoLayer } = this.layers;
    const isPortrait = positions.isVerticalOrientation();
    const delta = this.fieldAnimationOffscreenDelta;
    const info = positions.match3Info();
    const board = positions.match3ElementsLayerPosition();
    infoLayer.position = isPortrait ? { x: info.x, y: view.height + delta } : { x: -delta, y: info.y };
    for (const layer of [tilesLayer, elementsLayer]) {
      layer.position = isPortrait ? { x: -view.width, y: board.y } : { x: board.x, y: -view.height };
    }
    const { x, y } = this.wayOut;
    for (const booster of this.boosters) booster.setPosition(booster.x + x, booster.y + y);
  }

  /** Resolves when the display is in place. */
  async bringDisplay(): Promise<void> {
    const { x, y } = positions.match3Info();
    await this.layers.infoLayer.run(moveTo(fieldAnimationDuration, x, y).ease(backOut()));
  }

  /** Resolves when the board is in place. */
  async bringBoard(): Promise<void> {
    const { x, y } = positions.match3ElementsLayerPosition();
    const arrival = moveTo(fieldAnimationDuration, x, y).ease(backOut());
    this.layers.tilesLayer.run(arrival);
    await this.layers.elementsLayer.run(arrival);
  }

  bringBoosters(): void {
    const { x, y } = this.wayOut;
    const { match3BoostersLayer: bar } = this.layers;
    const start = fieldAnimationDuration / 3;
    for (const [index, booster] of this.boosters.entries()) {
      const arrival = moveBy(boosterDuration, -x, -y).ease(backOut());
      booster.run(sequence(wait(start + index * boosterDelay), arrival));
    }
    const arrived = start + this.boosters.length * boosterDelay + boosterDuration;
    bar.scheduleOnce(() => bar.animateAdvertisingBooster(), arrived);
  }

  /** The end of a won level: only the background stays. */
  leave(): void {
    const { tilesLayer, elementsLayer, infoLayer } = this.layers;
    const { x, y } = this.wayOut;
    infoLayer.run(moveBy(fieldAnimationDuration, -x, -y).ease(backIn()));
    this.removeBoosters();
    for (const layer of [elementsLayer, tilesLayer]) layer.run(fadeOut(fieldAnimationDuration));
  }

  removeBoosters(): void {
    if (this.areBoostersGone) return;
    this.areBoostersGone = true;
    const { x, y } = this.wayOut;
    for (const [index, booster] of this.boosters.entries()) {
      booster.run(sequence(wait(index * boosterDelay), moveBy(boosterDuration, x, y).ease(backIn())));
    }
  }

  /** The window has changed meanwhile, so sliding out might not take them far enough. */
  vanish(): void {
    const { tilesLayer, elementsLayer, infoLayer, match3BoostersLayer } = this.layers;
    for (const layer of [tilesLayer, elementsLayer, infoLayer, match3BoostersLayer]) layer.visible = false;
  }

  turned(): void {
    this.fieldAnimationOffscreenDelta = Math.max(view.width, view.height);
  }

  /** Cuts all slides short: everything is where it belongs in the current window. */
  settle(options: ViewOptions): void {
    const { tilesLayer, elementsLayer, infoLayer, match3BoostersLayer: bar } = this.layers;
    for (const node of [elementsLayer, tilesLayer, infoLayer, bar, ...this.boosters]) node.stopAllActions();
    for (const layer of [elementsLayer, tilesLayer]) {
      layer.position = positions.match3ElementsLayerPosition();
    }
    infoLayer.updateView(options);
    infoLayer.position = positions.match3Info();
    bar.updateView(options);
    this.areBoostersGone = false;
  }
}
