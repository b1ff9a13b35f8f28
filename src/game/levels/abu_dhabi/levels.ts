/**
 * Abu Dhabi is in a hurry. Clocks ride the belts here, round and round the track, past a lot of gold; only the sand
 * has all the time in the world. Most boards are as round and small as pearls.
 */
import type { LevelPage } from '../page';

export { bonusLevels } from './bonus_levels';

export const levels: readonly LevelPage[] = [
  // The race track, and the first clocks that ride a belt. The cup is in the middle, under the flowers of
  // last year's winner.
  {
    colors: 'rbgycp',
    goals: { alarm_clock: 'all', find: 'all', suitcase: 'all' },
    moves: 18,
    points: [5600, 11_500, 14_500],
    board: `
      -   -   -   -   -   -   -   -   -
      -   -   -   .   .   .   -   -   -
      .   .   .k  .   .k  .   .k  .   .
      .   .   .   D$  D$  D$  .   .   .
      .   .k  .   D$  D$  D$  .   .k  .
      .   .   .   D$  D$  D$  .   .   .
      .   .   .k  .   .k  .   .k  .   .
      -   -   .   [3] [3] [3] .   -   -
      -   -   .   .   .   .   .   -   -`,
    ways: `
      . . . . . . . . .
      . . . . . . . . .
      . > > > > > > v .
      . ^ . . . . . v .
      . ^ . . . . . v .
      . ^ . . . . . v .
      . ^ < < < < < < .
      . . . . . . . . .
      . . . . . . . . .`,
  },
  // A pearl in its oyster, under the weed. There is always gold round it, sooner or later.
  {
    goals: { find: 'all', leaf: 'all', gold: 'all' },
    moves: 14,
    points: [4300, 10_000, 13_500],
    board: `
      -    -    -    -    -    -    -    -    -
      -    .    .    .    .    .    .    .    -
      -    .    .    .    .    .    .    .    -
      .    .    $    D[l] D[l] D[l] $    .    .
      .    .    $    D[l] D[l] D[l] $    .    .
      -    .    $    D[l] D[l] D[l] $    .    -
      -    .    .    .    .    .    .    .    -
      -    -    .    .    .    .    .    -    -
      -    -    -    -    -    -    -    -    -`,
  },
  // An iced coffee in a pot with a beak. A cup is never more than half full, so that one stays longer.
  {
    colors: 'rbgyp',
    alarm_clock_moves: 26,
    goals: { gold: 'all', icecream: 'all', alarm_clock: 'all' },
    moves: 20,
    points: [5550, 12_000, 17_000],
    board: `
      -  -  -  .  .  -  -  -  -
      .  .  .  .  .  .  -  -  -
      .  .  .  .  .  .  .  -  -
      .  .  .k .k .  .k .k .  .
      -  .  I4 .  I4 .  .  .  .
      -  .  $  I4 .  I4 .  .  .
      -  .  I4 $  $  $  .  .  .
      -  .  .  I4 $  .  .  -  -
      -  .  .  .  .  .  .  -  -`,
  },
  // A dhow. Its crew dive for pearls.
  {
    goals: { find: 'all', dirt: 'all', suitcase: 'all' },
    moves: 26,
    points: [8650, 16_000, 22_000],
    board: `
      -    -    -    -    .    .    -    -    -
      -    -    -    -    .    .    .    -    -
      .    -    -    .    .    .    .    .    -
      .    .    .    .    .    .    .    .    .
      .    .    .    .    .    .    .    .    .
      .    [d]  D[4] D[3] [d]  E[4] E[3] [d]  .
      .    .    D[3] D[4] .    E[3] E[4] .    .
      -    .    .    .    .    .    .    .    -
      -    -    .    .    .    .    .    -    -`,
  },
  // Two pearls on one string. What falls out of the upper one is caught in the lower.
  {
    colors: 'rbgyp',
    goals: { gold: 'all', purple: 18 },
    moves: 12,
    points: [2850, 8100, 12_000],
    board: `
      - . . . . . . . -
      . . . . . . . . .
      . . . $ $ $ . . .
      - . . . . . . . -
      - - - - - - - - -
      - . . . . . . . -
      . . . $ $ $ . . .
      . . . $ $ $ . . .
      - - . . . . . - -`,
    ways: `
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . a b c d e f g .
      . . . . . . . . .
      . G F E D C B A .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .`,
  },
  // The tower with a hole in it. The sand flies through, the luggage doesn't.
  {
    goals: { suitcase: 'all', sand: 38, blue: 10 },
    moves: 19,
    points: [6450, 12_000, 15_500],
    board: `
      -   -   .   .   .   .   .   -   -
      -   .   .   .   .   .   .   .   -
      -   .   .   -   -   -   .   .   -
      -   .   .   -   -   -   .   .   -
      -   .   .   .   .   .   .   .   -
      -   :   :   :   :   :   :   :   -
      -   .   .   [2] .   [2] .   .   -
      -   -   .   [2] .   [2] .   -   -
      -   -   .   .   .   .   .   -   -`,
  },
  // The dates are ripe. Somebody holds the basket, somebody holds the ladder.
  {
    colors: 'bgypa',
    baskets: [38],
    goals: { boss: 'all', leaf: 'all' },
    moves: 25,
    points: [5700, 11_500, 15_000],
    board: `
      -   .   .   -   -   -   .   .   -
      .   .   .   .   -   .   .   .   .
      .   [l] .   .   [l] .   .   [l] .
      .   .   [l] .   [l] .   [l] .   .
      .   .   .   [l] .   [l] .   .   .
      .   -   -   .   .   .   -   -   .
      -   -   -   .   .   .   -   -   -
      -   -   .   B   %   .   .   -   -
      -   .   .   %   %   .   .   .   -`,
  },
  // A racing helmet. Behind its visor it is hotter than outside.
  {
    alarm_clock_moves: 24,
    goals: { alarm_clock: 'all', suitcase: 'all', yellow: 13 },
    moves: 18,
    points: [4550, 10_000, 13_500],
    board: `
      -   -   .   .   .   .   .   -   -
      -   .   .   .   .   .   .   .   -
      .   .   [3] .   [3] .   [3] .   .
      .   .k  .   .   -   -   -   -   -
      .   .   .   .k  -   -   -   -   -
      .   .k  .   .   .   .   .   .   .
      .   .   [3] .   [3] .   [3] .   .
      -   .   [3] .k  [3] .   [3] .   -
      -   .   .   .   .   .   .   -   -`,
  },
  // A shell lies open in the sand. Somebody has only taken the pearl.
  {
    goals: { sand: 30, yellow: 12 },
    moves: 13,
    points: [4400, 10_000, 13_500],
    board: `
      - - - - - - - - -
      - - . . . . . - -
      - . . . . . . . -
      . . . . . . . . .
      : : : : : : : : :
      . . . . . . . . .
      - . . . - . . . -
      - - . . - . . - -
      - - - - - - - - -`,
  },
  // A desert rose. It has grown out of sand, and will be sand again.
  {
    colors: 'rbgyp',
    goals: { sand: 57, gold: 'all' },
    moves: 26,
    points: [11_000, 21_500, 27_000],
    board: `
      - . . . . . . . -
      . . . - . - . . .
      . . . $ . $ . . .
      - . . . . . . . -
      : : : : : : : : :
      - . . . . . . . -
      . . . $ . $ . . .
      . . . - . - . . .
      - . . . . . . . -`,
  },
  // The restaurant on the tower turns once an hour. Who comes late runs after his table.
  {
    colors: 'rbgycp',
    alarm_clock_moves: 26,
    goals: { alarm_clock: 'all', icecream: 'all', blue: 15 },
    moves: 18,
    points: [3950, 9150, 11_500],
    board: `
      -  .  .  .  .  .  .  .  -
      .  .  .k I4 I4 I4 .k .  .
      .  .  I4 .  I4 .  I4 .  .
      .  .  .k I4 I4 I4 .k .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  -  .  .  .  -  .  .
      -  -  -  .  .  .  -  -  -
      -  -  .  .  .  .  .  -  -`,
    ways: `
      . . . . . . . . .
      . > > > > > > v .
      . ^ . . . . . v .
      . ^ < < < < < < .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .`,
  },
  // Lost property. It ticks.
  {
    alarm_clock_moves: 18,
    goals: { suitcase: 'all', alarm_clock: 'all' },
    moves: 13,
    points: [3250, 8100, 11_000],
    board: `
      -   -   -   .   .   .   -   -   -
      -   -   .   -   -   -   .   -   -
      -   .   .   .   .   .   .   .   -
      .   .   [5] .   .   .   [5] .   .
      .   .   [4] .k  .   .k  [4] .   .
      .   .   [5] .   .   .   [5] .   .
      .   .   .   .k  .   .k  .   .   .
      -   .   .   .   .   .   .   .   -
      -   -   -   -   -   -   -   -   -`,
  },
  // A penguin. It lives in the only hall with snow for a thousand miles.
  {
    goals: { icecream: 'all', sand: 46, blue: 10 },
    moves: 30,
    points: [9700, 19_000, 23_000],
    board: `
      -  -  .  .  .  .  .  -  -
      -  -  .  .  .  .  .  -  -
      -  -  .  .  .  .  .  -  -
      -  -  .  I4 .  I4 .  -  -
      .  .  I4 .  I4 .  I4 .  .
      :  :  :  :  :  :  :  :  :
      .  .  .  I4 .  I4 .  .  .
      -  .  .  .  .  .  .  .  -
      -  .  .  -  -  -  .  .  -`,
  },
  // A string of pearls, some white, some blue: nothing but colours.
  {
    goals: { cyan: 28, blue: 28 },
    moves: 24,
    points: [4150, 8900, 12_000],
    board: `
      . . . - - - . . .
      . . . - - - . . .
      . . . - - - . . .
      . . . . - . . . .
      . . . . . . . . .
      - . . . . . . . -
      - - . . . . . - -
      - - - . . . - - -
      - - - - - - - - -`,
  },
  // The hotel has a machine that sells gold. It takes cards.
  {
    goals: { gold: 'all', paint_can: 'all', green: 18 },
    moves: 12,
    points: [3450, 9200, 12_000],
    board: `
      -  .  .  .  .  .  .  .  -
      -  .  .t .t .  .t .t .  -
      -  .  $  $  $  $  $  .  -
      -  .  $  .t .  .t $  .  -
      -  .  $  $  $  $  $  .  -
      -  .  .t .t $  .t .t .  -
      -  .  .  -  -  -  .  .  -
      -  .  .  -  -  -  .  .  -
      .  .  .  .  .  .  .  .  .`,
  },
  // A mangrove stands in the water, and likes it salty.
  {
    goals: { leaf: 'all', dirt: 'all', stump: 'all' },
    moves: 18,
    points: [5500, 12_500, 17_500],
    board: `
      -   -   .   .   .   .   .   -   -
      -   .   .   .   .   .   .   .   -
      .   .   [l] [l] .   [l] [l] .   .
      .   .   .   [l] [l] [l] .   .   .
      -   .   .   [d] S3  [d] .   .   -
      -   .   S3  [d] S3  [d] S3  .   -
      .   .   S3  .   S3  .   S3  .   .
      .   .   .   .   .   .   .   .   .
      .   .   -   .   .   .   -   .   .`,
  },
  // Under the great roof light falls like rain, and the floor is older than it looks.
  {
    goals: { road_tile: 'all', vertical_arrow: 7 },
    moves: 31,
    points: [10_000, 19_500, 25_500],
    board: `
      -  -  -  -  -  -  -  -  -
      -  -  .  .  .  .  .  -  -
      -  .  .  .↕ .  .↕ .  .  -
      .  .  3  3  3  3  3  .  .
      .  .  3  3  3  3  3  .  .
      .  .  3  3  3  3  3  .  .
      .  .  .  .  .  .  .  .  .
      -  .  .  -  -  -  .  .  -
      -  .  .  .  .  .  .  .  -`,
  },
  // A stopwatch. Somebody has spilt his syrup over it. It can't be stopped.
  {
    colors: 'rbgycp',
    alarm_clock_moves: 26,
    goals: { alarm_clock: 'all', jelly: 'all' },
    moves: 19,
    points: [5250, 10_500, 14_000],
    board: `
      -   -   .   .   .   .   .   -   -
      -   -   .   .   .   .   .   -   -
      .   .   .jj .jj .jj .jj .jj .   .
      -   .   .   .k  .   .k  .   .   -
      -   .   .   .jj .jj .jj .   .   -
      -   .   .   .jj .jj .jj .   .   -
      -   .   .   .k  .   .k  .   .   -
      -   .   .   .   .   .   .   .   -
      -   -   -   .   .   .   -   -   -`,
    ways: `
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . > > > > v . .
      . . ^ . . . v . .
      . . ^ . . . v . .
      . . ^ < < < < . .
      . . . . . . . . .
      . . . . . . . . .`,
  },
  // A tent in the desert. The wind pulls at its ropes, and the sand is already inside.
  {
    goals: { sand: 37, suitcase: 'all' },
    moves: 18,
    points: [5850, 12_000, 16_000],
    board: `
      -   -   -   -   -   -   -   -   -
      -   -   -   -   .   -   -   -   -
      -   -   -   .   .   .   -   -   -
      -   .   [4] .   [5] .   [4] .   -
      .   .   [5] .   .   .   [5] .   .
      .   .   .   .   .   .   .   .   .
      :   :   :   :   :   :   :   :   :
      .   .   .   -   .   -   .   .   .
      .   .   .   -   .   -   .   .   .`,
    walls: `
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . _ _ . _ _ . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .`,
  },
  // The white domes and their towers. The floor is so clean that it shows them twice.
  {
    goals: { alarm_clock: 'all', gold: 'all', sand: 47 },
    moves: 31,
    points: [10_000, 18_000, 22_000],
    board: `
      .  -  -  -  .  -  -  -  .
      .  -  -  .  .  .  -  -  .
      .  -  .  .  .  .  .  -  .
      .  -  .  $  .  $  .  -  .
      .  .  .  $  .  $  .  .  .
      .  .  .k .  .k .  .k .  .
      :  :  :  :  :  :  :  :  :
      .  .  -  .  .  .  -  .  .
      .  .  -  .  .  .  -  .  .`,
  },
];
