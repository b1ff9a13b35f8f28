import type { LevelRecord } from '../../match3_level/model/record';
import * as bonus from './bonus_levels';
import * as first from './levels_1_to_5';
import * as second from './levels_6_to_10';
import * as third from './levels_11_to_15';
import * as fourth from './levels_16_to_20';

/** By level id. */
export const paris: Readonly<Record<string, LevelRecord>> = {
  1: first.level1,
  2: first.level2,
  3: first.level3,
  4: first.level4,
  5: first.level5,
  6: second.level6,
  7: second.level7,
  8: second.level8,
  9: second.level9,
  10: second.level10,
  11: third.level11,
  12: third.level12,
  13: third.level13,
  14: third.level14,
  15: third.level15,
  16: fourth.level16,
  17: fourth.level17,
  18: fourth.level18,
  19: fourth.level19,
  20: fourth.level20,
  '1_1': bonus.bonus1,
  '1_2': bonus.bonus2,
  '1_3': bonus.bonus3,
  '1_4': bonus.bonus4,
  '1_5': bonus.bonus5,
  '1_6': bonus.bonus6,
};
