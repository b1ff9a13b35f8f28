/**
 * The places of the journey and the road that each map follows. Map pictures and level buttons both use this table,
 * so changing a place's road takes one line. The pictures and levels of a place are in files with its name.
 */
import { buttonSpots, type MapRoad, type Orientation, type RoadName, roadOf, type Spot } from './roads';

type Course = readonly [road: RoadName, mirrored?: 'mirrored'];

/** The travel episodes from 1 on. The same road is repeated after four places at the earliest. */
const travelPlaces = {
  paris: ['river'],
  egypt: ['summit'],
  rome: ['avenues', 'mirrored'],
  athens: ['coast'],
  china: ['summit', 'mirrored'],
  japan: ['coast', 'mirrored'],
  niagara: ['summit'],
  new_york: ['avenues'],
  india: ['river', 'mirrored'],
  las_vegas: ['avenues', 'mirrored'],
  peru: ['summit', 'mirrored'],
  moscow: ['river'],
  amazon: ['coast', 'mirrored'],
  london: ['river', 'mirrored'],
  morocco: ['avenues'],
  rio_de_janeiro: ['summit', 'mirrored'],
  sydney: ['coast'],
  easter_island: ['summit'],
  alps: ['river'],
  caribbean: ['coast', 'mirrored'],
  istanbul: ['river', 'mirrored'],
  stonehenge: ['summit'],
  cuba: ['avenues', 'mirrored'],
  grand_canyon: ['river'],
  abu_dhabi: ['coast'],
  venice: ['avenues'],
  maldives: ['river', 'mirrored'],
  ireland: ['coast', 'mirrored'],
  spain: ['summit', 'mirrored'],
} as const satisfies Record<string, Course>;

/** Named by their episode ids. */
const eventPlaces = {
  halloween: ['summit', 'mirrored'],
  new_year: ['river'],
  valentines_day: ['summit'],
  march_eight: ['river', 'mirrored'],
} as const satisfies Record<string, Course>;

export type TravelPlace = keyof typeof travelPlaces;
export type EventPlace = keyof typeof eventPlaces;
export type PlaceName = TravelPlace | EventPlace;

const courses: Readonly<Record<PlaceName, Course>> = { ...travelPlaces, ...eventPlaces };

/** In travel order. */
export const journey = Object.keys(travelPlaces) as readonly TravelPlace[];
export const placeNames = Object.keys(courses) as readonly PlaceName[];

/** The regular levels of a travel episode. */
export const levelsPerEpisode = 20;
/** Which of them the bonus levels 1 to 6 branch off. */
export const branchLevels = [4, 8, 10, 12, 16, 19] as const;
export const eventLevels = {
  halloween: 20,
  new_year: 20,
  valentines_day: 10,
  march_eight: 10,
} as const satisfies Record<EventPlace, number>;

export const isPlace = (name: string): name is PlaceName => Object.hasOwn(courses, name);

const isEvent = (place: PlaceName): place is EventPlace => place in eventPlaces;

/** The episode id of a place: the number of a travel episode, the key of an event. */
export const episodeOf = (place: PlaceName): number | string =>
  isEvent(place) ? place : journey.indexOf(place) + 1;

export interface PlaceMap extends MapRoad {
  /** Where its level buttons are. */
  readonly levels: readonly Spot[];
  /** Where its bonus levels are, and the regular levels they branch off; events have none. */
  readonly bonusLevels: readonly { readonly from: Spot; readonly to: Spot }[];
}

export const courseOf = (place: PlaceName): { road: RoadName; isMirrored: boolean } => {
  const [road, mirrored] = courses[place];
  return { road, isMirrored: mirrored !== undefined };
};

export function mapOf(place: PlaceName, orientation: Orientation): PlaceMap {
  const { road, isMirrored } = courseOf(place);
  const map = roadOf(road, orientation, isMirrored);
  const levels = buttonSpots(map.road, isEvent(place) ? eventLevels[place] : levelsPerEpisode);
  const bonusLevels = map.bonus.map(([dx, dy], i) => {
    const from = levels[(branchLevels[i] ?? 1) - 1] ?? [0, 0];
    return { from, to: [from[0] + dx, from[1] + dy] as const };
  });
  return { ...map, levels, bonusLevels: isEvent(place) ? [] : bonusLevels };
}
