/** Which levels are hard: known without their pages, as the map marks them before it has fetched any. */
import { levelsPerEpisode } from '../data/locations/places';
import type { LevelId } from '../match3_level/model/record';

/** Numbers within a place. Places take turns, so that neighbours don't feel the same. */
const hardLevels = {
  odd: [8, 12, 19],
  even: [10, 16, 20],
} as const;
const firstHardLevel = 40;
/** Events are hard at their end only, the theater never. */
const hardEventLevels = ['halloween_20', 'new_year_20', 'valentines_day_10', 'march_eight_10'] as const;

export function isHardByPlan(id: LevelId): boolean {
  if (typeof id === 'string') return hardEventLevels.some((level) => level === id);
  const numbers: readonly number[] = hardLevels[Math.ceil(id / levelsPerEpisode) % 2 === 0 ? 'even' : 'odd'];
  return id >= firstHardLevel && numbers.includes(((id - 1) % levelsPerEpisode) + 1);
}
