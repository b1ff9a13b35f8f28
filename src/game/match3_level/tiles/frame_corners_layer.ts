/**
 * The frame's outer corners. They extend into their cells, so they are above the pieces: sand, earth and belts fill a
 * cell up to its edges and would otherwise cut off the rounding.
 */
import { Layer, Sprite } from '../../../engine';
import { positions } from '../../layout/positions';
import type { Level } from '../model/level';
import { boardFrame, isOuterCorner } from './board_frame';

export class FrameCornersLayer extends Layer {
  constructor() {
    super();
    this.cascadeOpacity = true;
  }

  updateTiles(level: Level): void {
    this.removeAllChildren();
    const tileSize = positions.match3TileSize();
    for (const { frame, column, row } of boardFrame(level).filter(isOuterCorner)) {
      const corner = new Sprite(frame);
      corner.setPosition(column * tileSize, row * tileSize);
      this.addChild(corner);
    }
  }
}
