/**
 * The walls between cells: a rope from post to post, with a knot for each hit it can take before the last one. Posts
 * are on the corners of cells; walls that meet share one, and it is removed with the last of them.
 */
import {
  backOut,
  fadeOut,
  Layer,
  moveBy,
  moveTo,
  removeSelf,
  rotateTo,
  Sprite,
  scaleTo,
  sequence,
  together,
} from '../../../engine';
import { positions } from '../../layout/positions';
import { indexByCoordinates } from '../model/board/cells';
import type { WallType } from '../model/codes';
import type { Level } from '../model/level';
import { Wall } from '../model/objects/wall';

/** s */
const knotSlide = 0.3;
const vanishing = 0.1;
const wallFall = 0.3;
const fallDepth = 100;

/** How far posts and horizontal ropes are above the line between the cells, so that they seem to stand on it. */
const lift = { pillar: 10, rope: 5 } as const;

interface KnotPlace {
  readonly x: number;
  readonly y: number;
  readonly rotation: number;
}

/** By number of knots, where each of them is on the wall's picture. */
const knots = {
  horizontal: {
    1: [{ x: 55, y: 3, rotation: 0 }],
    2: [
      { x: 35, y: 5, rotation: 15 },
      { x: 75, y: 5, rotation: -15 },
    ],
  },
  vertical: {
    // The post in front hides the lower end.
    1: [{ x: 5, y: 77, rotation: -90 }],
    2: [
      { x: 5, y: 92, rotation: -80 },
      { x: 5, y: 62, rotation: -95 },
    ],
  },
} as const satisfies Record<string, Record<1 | 2, readonly KnotPlace[]>>;

const knotsFor = ({ isVertical }: Wall) => knots[isVertical ? 'vertical' : 'horizontal'];

class Pillar extends Sprite {
  wallCount = 0;
}

export class WallSprite extends Sprite {
  pillars: readonly Pillar[] = [];

  constructor(
    frame: string,
    /** The strength it shows; the rules are ahead of it until `updateWall`. */
    public wallType: WallType,
  ) {
    super(frame);
    this.cascadeOpacity = true;
  }
}

export class Match3WallsLayer extends Layer {
  private readonly tileSize = positions.match3TileSize();
  private readonly pillars = new Map<number, Pillar>();
  private level: Level | undefined;

  constructor() {
    super();
    this.cascadeOpacity = true;
  }

  setLevel(level: Level): void {
    this.level = level;
  }

  /** Draws every wall of the level. */
  updateTiles(): void {
    this.removeAllChildren();
    this.pillars.clear();
    if (!this.level) return;
    const { horizontalWalls, verticalWalls } = this.level;
    for (const wall of [...horizontalWalls.values(), ...verticalWalls.values()]) this.addWall(wall);
  }

  private addWall(wall: Wall): void {
    const { column, row, type, isVertical } = wall;
    const { tileSize } = this;
    const sprite = new WallSprite(wall.spriteName(), type);
    if (isVertical) sprite.setPosition((column - 0.5) * tileSize, row * tileSize);
    else sprite.setPosition(column * tileSize, (row - 0.5) * tileSize + lift.rope);
    const places =
      type === Wall.types.wall_3 ? knotsFor(wall)[2] : type === Wall.types.wall_2 ? knotsFor(wall)[1] : [];
    for (const [index, { x, y, rotation }] of places.entries()) {
      const knot = new Sprite('wall_knot.png');
      knot.setPosition(x, y);
      knot.rotation = rotation;
      knot.tag = index;
      sprite.addChild(knot);
    }
    sprite.pillars = this.getPillarCoords(wall).map((corner) => this.pillarAt(...corner));
    // Lower rows are in front.
    this.addChild(sprite, (isVertical ? 9 : 10) - row);
    wall.setSprite(sprite);
  }

  /** The cells whose lower left corners it runs from and to. */
  private getPillarCoords({ column, row, isVertical }: Wall): [column: number, row: number][] {
    return [[column, row], isVertical ? [column, row + 1] : [column + 1, row]];
  }

  private pillarAt(column: number, row: number): Pillar {
    const { tileSize, pillars } = this;
    const key = indexByCoordinates(column, row);
    let pillar = pillars.get(key);
    if (!pillar) {
      pillar = new Pillar('wall_pillar.png');
      pillar.setPosition((column - 0.5) * tileSize, (row - 0.5) * tileSize + lift.pillar);
      this.addChild(pillar, 10 - row);
      pillars.set(key, pillar);
    }
    pillar.wallCount++;
    return pillar;
  }

  /** The rules have weakened or broken the wall; one call can show several hits. */
  updateWall(wall: Wall): void {
    const { sprite, type } = wall;
    if (!sprite) return;
    if (sprite.wallType === Wall.types.wall_3 && type !== sprite.wallType) {
      const [{ x, y, rotation }] = knotsFor(wall)[1];
      sprite
        .childByTag(0)
        ?.run(together(moveTo(knotSlide, x, y), rotateTo(knotSlide, rotation)).ease(backOut()));
      loseKnot(sprite, 1);
      sprite.wallType = Wall.types.wall_2;
    }
    if (sprite.wallType === Wall.types.wall_2 && type !== sprite.wallType) {
      loseKnot(sprite, 0);
      sprite.wallType = Wall.types.wall;
    }
    if (type === 0) this.breakWall(wall, sprite);
  }

  private breakWall(wall: Wall, sprite: WallSprite): void {
    for (const pillar of sprite.pillars) {
      if (--pillar.wallCount > 0) continue;
      pillar.run(sequence(together(scaleTo(vanishing, 1, 0), fadeOut(vanishing)), removeSelf()));
    }
    const fall = together(scaleTo(wallFall, 0), fadeOut(wallFall), moveBy(wallFall, 0, -fallDepth));
    sprite.run(sequence(fall, removeSelf()));
    wall.setSprite(null);
  }
}

function loseKnot(sprite: WallSprite, index: number): void {
  sprite.childByTag(index)?.run(sequence(scaleTo(vanishing, 0), removeSelf()));
}
