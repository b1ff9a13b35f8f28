/**
 * Where things are on their holder. A place is data: an offset from the holder's middle, `from` an edge or a corner,
 * or an accessor of `positions`. It is evaluated when the thing is put there and, in dialogs, again at every
 * relayout.
 */
import { type Node, type Point, point } from '../../engine';
import type { Pair } from '../data/layout/table';
import { positions, type Sized } from './positions';

type Accessor = (holder: Sized) => Point;
export type Place = Pair | Accessor;

/** The shares are the point of the holder that the offset is relative to. */
const countedFrom =
  (shareX: number, shareY: number) =>
  (x: number, y: number): Accessor =>
  ({ width, height }) =>
    point(width * shareX + x, height * shareY + y);

/** `from.bottom(0, 120)` is 120 above the middle of the lower edge. */
export const from = {
  top: countedFrom(0.5, 1),
  bottom: countedFrom(0.5, 0),
  left: countedFrom(0, 0.5),
  right: countedFrom(1, 0.5),
  topLeft: countedFrom(0, 1),
  topRight: countedFrom(1, 1),
  bottomLeft: countedFrom(0, 0),
  bottomRight: countedFrom(1, 0),
} as const;

const fromCorner =
  (corner: () => Point) =>
  (x: number, y: number): Accessor =>
  () => {
    const start = corner();
    return point(start.x + x, start.y + y);
  };

/** The visible corners of the screen, beside a phone's camera: for things that are on the dialog itself. */
export const fromScreen = {
  topLeft: fromCorner(() => positions.screenTopLeft()),
  topRight: fromCorner(() => positions.screenTopRight()),
} as const;

export function pointOn(holder: Sized, place: Place): Point {
  // Some accessors are methods, which lose their object when passed on their own.
  return typeof place === 'function'
    ? place.call(positions, holder)
    : point(holder.width / 2 + place[0], holder.height / 2 + place[1]);
}

/** For widgets, which are rebuilt when the screen changes. Dialogs have a `put` that remembers the place. */
export function putOn<Content extends Node>(holder: Node, node: Content, place: Place): Content {
  node.position = pointOn(holder, place);
  holder.addChild(node);
  return node;
}
