/** Adds a picture of everything to the board, once, before the level begins. */
import { Sprite } from '../../../../engine';
import { positions } from '../../../layout/positions';
import { fieldSize } from '../../model/board/cells';
import { pieceTypes } from '../../model/codes';
import type { Element } from '../../model/objects/element';
import type { HiddenItem } from '../../model/objects/hidden_item';
import type { Tile } from '../../model/objects/tile';
import { boardFrame, isOuterCorner } from '../../tiles/board_frame';
import { drawBacking } from '../changes/backings';
import { addSpritesForWrappers } from '../changes/covers';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { zOrders } from '../view_nodes';
import { BossBasket } from './boss_basket';
import { createSpriteForElement, putOnBoard } from './pieces';

export function addSprites(view: Match3ElementsLayer): void {
  const { level, sandsLayer, frameCornersLayer, wallsLayer } = view;
  for (let column = 0; column < fieldSize; column++) {
    for (let row = 0; row < fieldSize; row++) {
      const item = level.hiddenItemByPosition(column, row);
      if (item) addHiddenItem(view, item);
      const tile = level.tileByPosition(column, row);
      if (tile && !tile.isEmpty()) addGround(view, tile);
      const element = level.elementByPosition(column, row);
      if (element) putOnBoard(view, element, createSpriteForElement(view, element));
    }
  }
  sandsLayer.updateTiles();
  hideStartupBoosters(view);
  for (const element of level.allElements()) {
    if (element.type === pieceTypes.wheel_1) drawWheel(view, element);
  }
  for (const element of level.allElements()) if (element.type === pieceTypes.boss) drawBoss(view, element);
  drawConveyers(view);
  frameCornersLayer.updateTiles(level);
  drawPortals(view);
  addSpritesForWrappers(view);
  wallsLayer.updateTiles();
}

// ---- cells

/** A vertical item shows the picture of its horizontal twin, rotated. */
function addHiddenItem(view: Match3ElementsLayer, item: HiddenItem): void {
  const sprite = new Sprite(item.spriteName());
  const { x, y } = view.positionForElement(item);
  // Either way the anchor is the item's upper left corner on the board.
  sprite.setAnchor(0, item.isRotated() ? 0 : 1);
  sprite.rotation = item.isRotated() ? 90 : 0;
  sprite.setPosition(x - view.tileSize / 2, y + view.tileSize / 2);
  item.setSprite(sprite);
  view.hiddenItemsLayer.addChild(sprite);
}

function addGround(view: Match3ElementsLayer, tile: Tile): void {
  drawBacking(view, tile);
  if (!tile.isClosed()) return;
  const separator = new Sprite('tile_separator.png');
  const { x, y } = view.positionForElement(tile);
  separator.setPosition(x, y - view.tileSize / 2);
  view.separatorsLayer.addChild(separator);
}

/** They appear once the board is in place. */
function hideStartupBoosters({ level }: Match3ElementsLayer): void {
  for (const [, column, row] of level.startupBoosterData) {
    const sprite = level.elementByPosition(column, row)?.sprite;
    if (!sprite) continue;
    sprite.stopAllActions();
    sprite.scale = 0;
  }
}

// ---- objects larger than one cell

const wheelSectors = [1, 2, 3, 4, 5, 6] as const;

function drawWheel(view: Match3ElementsLayer, element: Element): void {
  const { sprite } = element;
  if (!sprite) return;
  element.wheelSectors = wheelSectors.slice(0, element.wheelMatches ?? 0).map((number) => {
    const sector = new Sprite(`pizza_${number}.png`);
    sector.position = positions.match3WheelSectorPosition(sprite, number);
    view.elementsLayer.addChild(sector, zOrders.piece);
    return sector;
  });
}

function drawBoss(view: Match3ElementsLayer, boss: Element): void {
  const { tileSize } = view;
  const plaid = new Sprite('apple_basket_plaid.png');
  plaid.setPosition((boss.column + 0.5) * tileSize, (boss.row - 0.5) * tileSize);
  const basket = new BossBasket(boss);
  basket.setPosition(tileSize, tileSize);
  plaid.addChild(basket);
  view.elementsLayer.addChild(plaid, zOrders.piece);
  basket.updateProgress();
  boss.bossPlaid = plaid;
  boss.bossBasket = basket;
}

// ---- belts and portals

function drawConveyers(view: Match3ElementsLayer): void {
  for (const ring of view.level.conveyers) {
    for (const conveyer of ring.values()) {
      const { sprite: name, angle, mirror } = conveyer.getSpriteData();
      const sprite = new Sprite(name);
      sprite.position = view.positionForElement(conveyer);
      sprite.rotation = angle;
      sprite.scaleX = mirror ? -1 : 1;
      view.conveyersLayer.addChild(sprite);
    }
  }
}

/**
 * Pieces go in through the bottom of one cell and come out of the top of another. A round corner of the frame would
 * cut a portal off, so a portal there is drawn above it.
 */
function drawPortals(view: Match3ElementsLayer): void {
  const { level, portalsLayer, frameCornersLayer } = view;
  const corners = boardFrame(level).filter(isOuterCorner);
  for (const portal of level.portals.values()) {
    const sprite = new Sprite(portal.getSpriteName());
    const edge = portal.row + (portal.isIn() ? -0.5 : 0.5);
    sprite.position = view.positionByColumnAndRow(portal.column, edge);
    portal.setSprite(sprite);
    const isAtCorner = corners.some(
      ({ column, row }) => row === edge && Math.abs(column - portal.column) < 1,
    );
    (isAtCorner ? frameCornersLayer : portalsLayer).addChild(sprite);
  }
}
