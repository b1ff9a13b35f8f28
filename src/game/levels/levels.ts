/** All levels of the journey, by episode and level id. A new level is written in its episode's folder and named there. */

import { addLevels } from '../data/level_data';
import type { LevelRecord } from '../match3_level/model/record';
import { paris } from './paris/paris';

export const episodes: Readonly<Record<string, Readonly<Record<string, LevelRecord>>>> = {
  1: paris,
};

export function loadLevels(): void {
  for (const [episode, levels] of Object.entries(episodes)) {
    addLevels(Object.fromEntries(Object.entries(levels).map(([id, record]) => [`${episode}_${id}`, record])));
  }
}
