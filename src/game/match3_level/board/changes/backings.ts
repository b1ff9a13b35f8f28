/** The paving under a piece: its picture, and the crumbs of a layer that breaks. */
import { Sprite } from '../../../../engine';
import type { Tile } from '../../model/objects/tile';
import { runExplodeActions } from '../effects/sparks';
import type { Match3ElementsLayer } from '../match3_elements_layer';

/** Shows the tile's current backing, if any. */
export function drawBacking(view: Match3ElementsLayer, tile: Tile): void {
  tile.backingSprite?.removeFromParent();
  tile.setBackingSprite(null);
  const name = tile.backingSpriteName();
  if (name === null) return;
  const sprite = new Sprite(name);
  sprite.position = view.positionForElement(tile);
  tile.setBackingSprite(sprite);
  view.backingsLayer.addChild(sprite);
}

/** The tile has lost a layer; visible from the next frame on. */
export function updateTileBacking(view: Match3ElementsLayer, tile: Tile): void {
  view.scheduleOnce(() => {
    runExplodeActions([view.getParticle('destroy_tile_front', view.positionForElement(tile))]);
    drawBacking(view, tile);
  }, 0);
}
