/** Where a map is wet: in its river, in the sea beyond its shore, or everywhere but on its islands. */
import { distanceTo, evenly, type Line, smooth } from '../../lib/curves';
import type { Point } from '../../lib/svg';
import type { MapLayout } from './layout';
import type { Water } from './place';

export interface Island {
  readonly x: number;
  readonly y: number;
  readonly rx: number;
  readonly ry: number;
}

export interface Stretch {
  readonly line: Line;
  readonly width: number;
}

const step = 8;

export class Waters {
  readonly rivers: readonly Stretch[];
  readonly shore: Line | undefined;
  readonly islands: Island[] = [];
  private readonly isLagoon: boolean;

  constructor(
    water: Water | undefined,
    private readonly layout: MapLayout,
  ) {
    const { river, stream, shore } = layout;
    const courses = water?.kind === 'river' ? [water.hasFalls && stream, river] : [];
    this.rivers = courses.flatMap((course) =>
      course ? [{ line: evenly(smooth(course.points), step), width: course.width }] : [],
    );
    this.shore = water?.kind === 'sea' && shore ? evenly(smooth(shore), step) : undefined;
    this.isLagoon = water?.kind === 'lagoon';
  }

  /** How far a spot is from the water; below 0 it is wet. */
  distance(spot: Point): number {
    const toSea = this.isLagoon ? -400 : this.shore ? this.distanceToSea(this.shore, spot) : 400;
    const toMainland = Math.min(this.distanceToRiver(spot), toSea);
    return Math.max(toMainland, ...this.islands.map((island) => beyond(island, spot)));
  }

  distanceToRiver([x, y]: Point): number {
    return Math.min(400, ...this.rivers.map(({ line, width }) => distanceTo(line, [x, y - 9]) - width / 2));
  }

  /** The shore runs down the map, so the sea is what lies on its one side. */
  private distanceToSea(shore: Line, spot: Point): number {
    const distance = distanceTo(shore, spot);
    const [shoreX] = shore.find(([, y]) => y >= spot[1]) ?? shore.at(-1) ?? [0];
    const isLeft = spot[0] < shoreX;
    return isLeft === this.layout.isMirrored ? distance : -distance;
  }
}

/** How far inside an island's shore a spot is, roughly; below 0 it is in the water. */
const beyond = ({ x, y, rx, ry }: Island, [spotX, spotY]: Point): number =>
  (1 - Math.hypot((spotX - x) / rx, (spotY - y) / ry)) * ((rx + ry) / 2);
