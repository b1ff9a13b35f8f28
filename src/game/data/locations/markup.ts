/**
 * Where the level buttons are on every map. The positions follow from the road that the map pictures are drawn along
 * (`places.ts`). A map that needs other positions gets them from a file saved by the map editor: put it into `saved/` and
 * add it to `ownMarkup`.
 */
import type { LevelId } from '../../models/ids';
import { episodeOf, levelsPerEpisode, mapOf, type PlaceName, placeNames } from './places';
import type { MapRoad, Orientation, Spot } from './roads';
import theater from './saved/location_markup_theater.json';

interface Offset {
  x: number;
  y: number;
}

/**
 * The curve from a regular level to its bonus level, in pixels of the map picture, y up. Each end is relative to the
 * centre of its button, each control point to its end, so the curve follows the buttons.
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
  /** The side a friend's picture is on; absent means "right". */
  friendSide?: 'left' | 'right';
  path?: ConnectorPath;
}

export interface LocationMarkup {
  levels: LevelMarkup[];
}

/** By episode, and for portrait screens by "vertical_" and the episode. */
export type MarkupTable = Record<string, LocationMarkup>;

const buttonRadius = 62;

const percent = (part: number, whole: number): number => Math.round((1000 * part) / whole) / 10;

function entry(id: LevelId, [x, y]: Spot, map: MapRoad): LevelMarkup {
  const position: [number, number] = [percent(x, map.width), percent(map.height - y, map.height)];
  return position[0] > 75 ? { id, position, friendSide: 'left' } : { id, position };
}

/** A gently curved path from the edge of one button to the edge of the other. */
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

function placeMap(place: PlaceName, orientation: Orientation): LocationMarkup {
  const map = mapOf(place, orientation);
  const episode = episodeOf(place);
  const regular = map.levels.map((spot, i) =>
    entry(
      typeof episode === 'number' ? levelsPerEpisode * (episode - 1) + i + 1 : `${episode}_${i + 1}`,
      spot,
      map,
    ),
  );
  const bonus = map.bonusLevels.map(({ from, to }, i) => ({
    ...entry(`${episode}_${i + 1}`, to, map),
    path: connector([to[0] - from[0], to[1] - from[1]]),
  }));
  return { levels: [...regular, ...bonus] };
}

/** The files of the map editor, as it saves them. */
const ownMarkup = { ...theater } as unknown as MarkupTable;

export function createMarkup(): MarkupTable {
  const maps = placeNames.flatMap((place) => [
    [episodeOf(place), placeMap(place, 'landscape')],
    [`vertical_${episodeOf(place)}`, placeMap(place, 'portrait')],
  ]);
  return { ...Object.fromEntries(maps), ...ownMarkup };
}
