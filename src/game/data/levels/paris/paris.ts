import type { LevelRecord } from '../../../match3_level/model/record';
import { level1, level2, level3, level4, level5 } from './levels_1_to_5';

/** By level id. */
export const paris: Readonly<Record<string, LevelRecord>> = {
  1: level1,
  2: level2,
  3: level3,
  4: level4,
  5: level5,
};
