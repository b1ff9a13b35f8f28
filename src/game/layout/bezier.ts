/** The cubic curves of the map's dotted paths from a level to its bonus level. */
import { type Point, point } from '../../engine';

const distance = (a: Point, b: Point) => Math.hypot(b.x - a.x, b.y - a.y);

/** A point of the curve, from the origin (0) to the destination (1). */
export function getPointAtBezierPath(
  origin: Point,
  cp1: Point,
  cp2: Point,
  destination: Point,
  t: number,
): Point {
  const u = 1 - t;
  const at = (axis: 'x' | 'y') =>
    u ** 3 * origin[axis] +
    3 * t * u ** 2 * cp1[axis] +
    3 * t ** 2 * u * cp2[axis] +
    t ** 3 * destination[axis];
  return point(at('x'), at('y'));
}

/** An estimate without sampling: the mean of the chord and the control polygon. */
export function calculateBezierLength(origin: Point, cp1: Point, cp2: Point, destination: Point): number {
  const polygon = distance(origin, cp1) + distance(cp1, cp2) + distance(cp2, destination);
  return (distance(origin, destination) + polygon) / 2;
}
