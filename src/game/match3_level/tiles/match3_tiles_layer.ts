/**
 * What is under the pieces: a checkerboard of cells and the frame around them, except for the frame's outer corners,
 * see `FrameCornersLayer`. Nothing in it changes during a level, so it is drawn as one picture.
 */
import { Layer, type Point, point, Sprite } from '../../../engine';
import { positions } from '../../layout/positions';
import type { TilesLayer } from '../level_layers';
import { allCells } from '../model/board/cells';
import type { Level } from '../model/level';
import { boardFrame, isOuterCorner } from './board_frame';

export class Match3TilesLayer extends Layer implements TilesLayer {
  readonly tileSize = positions.match3TileSize();
  level: Level | undefined;

  constructor() {
    super();
    this.cascadeOpacity = true;
    this.position = positions.match3ElementsLayerPosition();
  }

  setLevel(level: Level): void {
    this.level = level;
  }

  override onExit(): void {
    this.removeAllChildren();
    this.level = undefined;
    super.onExit();
  }

  addSprites(): void {
    if (!this.level) return;
    this.unbake();
    this.addTiles(this.level);
    this.addFrame(this.level);
    this.bake();
  }

  private addTiles(level: Level): void {
    for (const { column, row } of allCells) {
      const tile = level.tileByPosition(column, row);
      if (!tile || tile.isEmpty()) continue;
      const sprite = new Sprite(`tile_${(column + row) % 2}.png`);
      sprite.position = this.positionForTile(column, row);
      this.addChild(sprite, 0);
      tile.setSprite(sprite);
    }
  }

  private addFrame(level: Level): void {
    for (const piece of boardFrame(level)) {
      if (isOuterCorner(piece)) continue;
      const { frame, column, row, anchor, flipped = false } = piece;
      const sprite = new Sprite(frame);
      sprite.setAnchor(...anchor);
      sprite.flipX = flipped;
      sprite.position = this.positionForTile(column, row);
      this.addChild(sprite, 1);
    }
  }

  positionForTile(column: number, row: number): Point {
    return point(column * this.tileSize, row * this.tileSize);
  }
}
