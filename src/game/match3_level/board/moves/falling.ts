/**
 * Pieces fall along the corners of their paths, new ones enter from above, and all land softly. Each piece's entire
 * path is one eased motion: it starts slowly, is fastest in the middle and slows into its landing.
 */
import {
  type Action,
  call,
  fadeIn,
  moveBy,
  moveTo,
  type Point,
  place,
  random,
  rotateBy,
  scaleTo,
  sequence,
  together,
  wait,
} from '../../../../engine';
import type { Element, PathPoint } from '../../model/objects/element';
import type { Portal } from '../../model/objects/portal';
import { createSpriteForElement, putOnBoard, restingScale } from '../building/pieces';
import { animatePortal } from '../changes/portals';
import { type Play, playAll } from '../clock';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { motions } from '../timing';

const { cellDuration, stagger, easing } = motions.fall;
/** Portals can send a piece round many times before its path is clear; showing the last rounds is enough. */
const mostCorners = 16;

/** Takes all pieces that have moved or are new, already at their new cells. */
export async function animateFallingElements(
  view: Match3ElementsLayer,
  elements: readonly Element[],
): Promise<void> {
  const falls: Play[] = [];
  /** By column, how many have entered. */
  const newcomers = new Map<number, number>();
  for (const element of elements) {
    const { movesPath } = element;
    movesPath.splice(1, movesPath.length - 1 - mostCorners);
    const entrance = element.sprite ? undefined : enter(view, element, newcomers);
    const { sprite } = element;
    if (!sprite) continue;
    const fall = sequence(...fallOf(view, element, view.positionForSprite(sprite), entrance), landing());
    movesPath.length = 0;
    falls.push([sprite, fall.ease(easing)]);
  }
  await playAll(view, falls);
}

/** Runs during the first stretch of a new piece's fall. */
interface Entrance {
  readonly delay: number;
  readonly reveal: Action;
}

/** New pieces queue above the column's top cell and become visible as they enter the board. */
function enter(view: Match3ElementsLayer, element: Element, newcomers: Map<number, number>): Entrance {
  const column = element.movesPath[1]?.[0] ?? element.column;
  const before = newcomers.get(column) ?? 0;
  newcomers.set(column, before + 1);
  const sprite = createSpriteForElement(view, element);
  sprite.position = view.positionByColumnAndRow(column, (view.level.columnHeights[column] ?? 0) + 1 + before);
  sprite.scale = 0;
  sprite.opacity = 0;
  putOnBoard(view, element, sprite);
  return {
    delay: stagger * (before + 1),
    reveal: sequence(
      wait(cellDuration * before),
      together(scaleTo(cellDuration, restingScale(element)), fadeIn(cellDuration)),
    ),
  };
}

function fallOf(
  view: Match3ElementsLayer,
  element: Element,
  start: Point,
  entrance: Entrance | undefined,
): Action[] {
  const { tileSize, level } = view;
  const cellOf = ([column, row]: PathPoint) => [column ?? element.column, row ?? element.row] as const;
  let { y } = start;
  return element.movesPath.slice(1).map((corner, index) => {
    const cell = view.positionByColumnAndRow(...cellOf(corner));
    const entry = corner[2] && level.getPortalAt(...cellOf(element.movesPath[index]));
    const exit = corner[2] && level.getPortalAt(...cellOf(corner));
    const seconds = Math.max(0, (cellDuration * (y - cell.y)) / tileSize);
    const move = entry && exit ? passPortals(element, entry, exit, cell) : moveTo(seconds, cell.x, cell.y);
    ({ y } = cell);
    return entrance && index === 0 ? sequence(wait(entrance.delay), together(move, entrance.reveal)) : move;
  });
}

/** However far apart the portals are, it takes as long as falling one row. */
function passPortals(element: Element, entry: Portal, exit: Portal, cell: Point): Action {
  const half = cellDuration / 2;
  const from = entry.sprite?.position ?? cell;
  const to = exit.sprite?.position ?? cell;
  return sequence(
    together(moveTo(half, from.x, from.y), scaleTo(half, 0)),
    call(() => animatePortal(entry)),
    place(to.x, to.y),
    call(() => animatePortal(exit)),
    together(moveTo(half, cell.x, cell.y), scaleTo(half, restingScale(element))),
  );
}

function landing(): Action {
  const { duration, lean, depth } = motions.landing;
  const side = random.pick([-1, 1]);
  return together(
    sequence(rotateBy(duration, lean * side), rotateBy(duration, -lean * side)),
    sequence(moveBy(duration, 0, -depth), moveBy(duration, 0, depth)),
  );
}
