/**
 * The sand on cells. It spills a little onto neighbouring cells that have none; when sand spreads there, the spill is
 * removed.
 */
import { easeIn, fadeIn, fadeOut, Layer, Node, removeSelf, Sprite, sequence, wait } from '../../../engine';
import { positions } from '../../layout/positions';
import { allCells, indexByCoordinates } from '../model/board/cells';
import type { Level } from '../model/level';
import { type Pair, type Side, sides } from './sides';

/** s */
const fadeDuration = 0.2;
/** s, from the new sand to the removal of the old spill */
const clearDelay = 0.1;

/** From the middle of the sand to the middle of its spill, in each direction. */
const spillDistance = 67;

const corners = [
  ['top', 'left'],
  ['top', 'right'],
  ['bottom', 'left'],
  ['bottom', 'right'],
] as const;

/** Horizontal edges alternate between two shapes, so that a long beach doesn't look repetitive. */
function sideFrame(side: Side, column: number): string {
  const form = side === 'top' || side === 'bottom' ? `_${1 + (column % 2)}` : '';
  return `sand_frame_${side}${form}.png`;
}

export class Match3SandsLayer extends Layer {
  private readonly tileSize = positions.match3TileSize();
  /** By cell, what neighbouring sand has spilt on it. */
  private readonly spills = new Map<number, Sprite[]>();
  private readonly drawnSands = new Map<number, Node>();
  private level: Level | undefined;

  constructor() {
    super();
    this.cascadeOpacity = true;
  }

  setLevel(level: Level): void {
    this.level = level;
  }

  /** Draws the sand of every cell. */
  updateTiles(): void {
    this.removeAllChildren();
    this.spills.clear();
    this.drawnSands.clear();
    for (const { column, row } of allCells) this.addTile(column, row);
  }

  /** Shows sand that has just spread into a cell, after a delay in seconds. */
  animateTile(column: number, row: number, delay: number): void {
    if (this.drawnSands.has(indexByCoordinates(column, row))) return;
    const sand = this.addTile(column, row);
    if (!sand) return;
    sand.opacity = 0;
    sand.run(sequence(wait(delay), fadeIn(fadeDuration).ease(easeIn(2))));
    this.clearSpills(column, row, delay);
  }

  private clearSpills(column: number, row: number, delay: number): void {
    const key = indexByCoordinates(column, row);
    for (const spill of this.spills.get(key) ?? []) {
      spill.run(sequence(wait(delay + clearDelay), fadeOut(fadeDuration), removeSelf()));
    }
    this.spills.delete(key);
  }

  private addTile(column: number, row: number): Node | undefined {
    const { level, tileSize } = this;
    if (!level?.sandByPosition(column, row)) return undefined;
    const sand = new Node();
    sand.cascadeOpacity = true;
    sand.setPosition(column * tileSize, row * tileSize);
    sand.addChild(new Sprite('sand.png'), 0, 'base');
    const isSand = ([x, y]: Pair) => level.sandByPosition(column + x, row + y) === true;
    const spill = (frame: string, step: Pair) => {
      const [x, y] = step;
      const next = level.tileByPosition(column + x, row + y);
      if (!next || next.isEmpty() || isSand(step)) return;
      const sprite = new Sprite(frame);
      sprite.setPosition(x * spillDistance, y * spillDistance);
      sand.addChild(sprite);
      const key = indexByCoordinates(column + x, row + y);
      this.spills.set(key, [...(this.spills.get(key) ?? []), sprite]);
    };
    for (const side of Object.keys(sides) as Side[]) spill(sideFrame(side, column), sides[side]);
    for (const [end, side] of corners) {
      if (isSand(sides[end]) || isSand(sides[side])) continue;
      spill(`sand_angle_${end}_${side}.png`, [sides[side][0], sides[end][1]]);
    }
    this.addChild(sand, 0, `${column}_${row}`);
    this.drawnSands.set(indexByCoordinates(column, row), sand);
    return sand;
  }
}
