/**
 * Where the level buttons stand on every map. The places follow from the road that the map pictures are drawn
 * along; a map that needs other places gets an entry of its own in `ownMarkup`.
 */
import type { EpisodeId, LevelId } from '../../models/ids';
import { buttonSpots, type MapRoad, type Orientation, roadOf, type Spot } from './roads';

interface Offset {
  x: number;
  y: number;
}

/**
 * The curve from a regular level to its bonus level, in pixels of the map picture, y up. Each end counts from
 * the centre of its button, each control point from its end, so the curve follows the buttons.
 */
export interface ConnectorPath {
  origin: Offset;
  cp1: Offset;
  cp2: Offset;
  destination: Offset;
}

export interface LevelMarkup {
  id: LevelId;
  /** Percent of the map's width and height, from its lower left corner. */
  position: [x: number, y: number];
  /** The side on which a friend's picture stands; absent means "right". */
  friendSide?: 'left' | 'right';
  path?: ConnectorPath;
}

export interface LocationMarkup {
  levels: LevelMarkup[];
}

/** By episode, and for portrait screens by "vertical_" and the episode. */
export type MarkupTable = Record<string, LocationMarkup>;

/** The regular levels of a travel episode. */
export const levelsPerEpisode = 20;
/** Which of them the bonus levels 1 to 6 branch from. */
export const branchLevels = [4, 8, 10, 12, 16, 19] as const;
const buttonRadius = 62;

const percent = (part: number, whole: number): number => Math.round((1000 * part) / whole) / 10;

function entry(id: LevelId, [x, y]: Spot, map: MapRoad): LevelMarkup {
  const position: [number, number] = [percent(x, map.width), percent(map.height - y, map.height)];
  return position[0] > 75 ? { id, position, friendSide: 'left' } : { id, position };
}

/** A gently bent way from the edge of one button to the edge of the other. */
function connector([dx, down]: Spot): ConnectorPath {
  const dy = -down;
  const distance = Math.hypot(dx, dy);
  const along = (length: number, aside = 0): Offset => ({
    x: Math.round((dx * length - dy * aside) / distance),
    y: Math.round((dy * length + dx * aside) / distance),
  });
  const third = (distance - 2 * buttonRadius) / 3;
  const bend = distance / 12;
  return {
    origin: along(buttonRadius),
    cp1: along(third, bend),
    cp2: along(-third, bend),
    destination: along(-buttonRadius),
  };
}

function travelMap(episode: number, orientation: Orientation): LocationMarkup {
  const map = roadOf(orientation, episode % 2 === 0);
  const spots = buttonSpots(map.road, levelsPerEpisode);
  const regular = spots.map((spot, i) => entry(levelsPerEpisode * (episode - 1) + i + 1, spot, map));
  const bonus = map.bonus.map((way, i) => {
    const [x, y] = spots[(branchLevels[i] ?? 1) - 1] ?? [0, 0];
    return { ...entry(`${episode}_${i + 1}`, [x + way[0], y + way[1]], map), path: connector(way) };
  });
  return { levels: [...regular, ...bonus] };
}

function eventMap(key: string, levels: number, orientation: Orientation): LocationMarkup {
  const map = roadOf(orientation, false);
  return { levels: buttonSpots(map.road, levels).map((spot, i) => entry(`${key}_${i + 1}`, spot, map)) };
}

function theaterMap(positions: readonly Spot[]): LocationMarkup {
  return { levels: positions.map(([x, y], i) => ({ id: `theater_${i + 1}`, position: [x, y] })) };
}

const ownMarkup: MarkupTable = {
  // biome-ignore format: the two stages side by side
  theater: theaterMap([[50, 7], [50, 20], [50, 32], [45, 57], [55, 60]]),
  // biome-ignore format: the two stages side by side
  vertical_theater: theaterMap([[50, 7], [50, 20], [50, 32], [34, 55], [63, 60]]),
};

/** The markup of all maps: `travelEpisodes` numbered ones, and the event episodes with their level counts. */
export function createMarkup(travelEpisodes: number, events: Readonly<Record<string, number>>): MarkupTable {
  const table: MarkupTable = {};
  const add = (episode: EpisodeId, draw: (orientation: Orientation) => LocationMarkup) => {
    table[episode] = draw('landscape');
    table[`vertical_${episode}`] = draw('portrait');
  };
  for (let episode = 1; episode <= travelEpisodes; episode += 1) {
    add(episode, (orientation) => travelMap(episode, orientation));
  }
  for (const [key, levels] of Object.entries(events)) {
    add(key, (orientation) => eventMap(key, levels, orientation));
  }
  return { ...table, ...ownMarkup };
}
