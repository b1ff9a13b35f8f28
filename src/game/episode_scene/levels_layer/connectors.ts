/** The stepping stones that lead from regular levels to their bonus levels, each along its own curve. */
import { Node, type Point, point, Sprite } from '../../../engine';
import type { ConnectorPath } from '../../data/locations/markup';
import { calculateBezierLength, getPointAtBezierPath } from '../../layout/bezier';

/** From the regular level to the bonus level. */
export type Curve = readonly [origin: Point, cp1: Point, cp2: Point, destination: Point];

interface Placed {
  readonly x: number;
  readonly y: number;
  readonly width: number;
}

/** From one stone to the next. */
const step = 60;

const moved = ({ x, y }: Readonly<Point>, by: Readonly<Point>): Point => point(x + by.x, y + by.y);

/** The map's curve, or by default an S that starts and ends horizontally. */
export function connectorCurve(from: Placed, to: Placed, path?: ConnectorPath): Curve {
  if (path) {
    const [origin, destination] = [moved(from, path.origin), moved(to, path.destination)];
    return [origin, moved(origin, path.cp1), moved(destination, path.cp2), destination];
  }
  const side = from.x < to.x ? 1 : -1;
  const origin = point(from.x + (side * from.width) / 2, from.y);
  const destination = point(to.x - (side * to.width) / 2, to.y);
  const middle = (origin.x + destination.x) / 2;
  return [origin, point(middle, origin.y), point(middle, destination.y), destination];
}

/** Stones at both ends and at equal distances in between. */
export function stonesAlong(curve: Curve): Point[] {
  const count = Math.ceil(calculateBezierLength(...curve) / step);
  return Array.from({ length: count + 1 }, (_, i) => getPointAtBezierPath(...curve, i / count));
}

/** Drawn as one picture. One for all connectors of a map would take as much memory as the map itself. */
export function createConnector(curve: Curve, isOpen: boolean): Node {
  const connector = new Node();
  for (const place of stonesAlong(curve)) {
    const stone = new Sprite(isOpen ? 'bonus_dot.png' : 'bonus_dot_locked.png');
    stone.position = place;
    connector.addChild(stone);
  }
  connector.bake();
  return connector;
}
