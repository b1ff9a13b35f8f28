import type { LevelRecord } from '../../../match3_level/model/record';
import { level1 } from './levels_1_to_5';

export const paris: Readonly<Record<string, LevelRecord>> = {
  1: level1,
};
