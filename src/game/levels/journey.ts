/**
 * What the game must know of levels that it hasn't fetched: the order of the places, and which levels are hard. Each
 * place has a folder of its name here; the ids of its levels follow from their order on its pages.
 */
import type { LevelId } from '../match3_level/model/record';

/** The travel episodes from 1 on. */
export const journey: readonly string[] = [
  'paris',
  'egypt',
  'rome',
  'athens',
  'china',
  'japan',
  'niagara',
  'new_york',
  'india',
  'las_vegas',
  'peru',
  'moscow',
  'amazon',
  'london',
  'morocco',
  'rio_de_janeiro',
  'sydney',
  'easter_island',
  'alps',
  'caribbean',
  'istanbul',
  'stonehenge',
  'cuba',
  'grand_canyon',
  'abu_dhabi',
  'venice',
  'maldives',
  'ireland',
  'spain',
];

/** Numbers within a place. Places take turns, so that neighbours don't feel the same. */
const hardLevels = {
  odd: [8, 12, 19],
  even: [10, 16, 20],
} as const;
const firstHardLevel = 40;
/** Events are hard at their end only, the theater never. */
const hardEventLevels = ['halloween_20', 'new_year_20', 'valentines_day_10', 'march_eight_10'] as const;

const levelsOfPlace = 20;

export function isHardByPlan(id: LevelId): boolean {
  if (typeof id === 'string') return hardEventLevels.some((level) => level === id);
  const numbers: readonly number[] = hardLevels[Math.ceil(id / levelsOfPlace) % 2 === 0 ? 'even' : 'odd'];
  return id >= firstHardLevel && numbers.includes(((id - 1) % levelsOfPlace) + 1);
}
