/**
 * Abu Dhabi is in a hurry. Clocks ride the belts here, round and round the track, while the sand outside has all the time in
 * the world.
 */
import type { LevelPage } from '../page';

export { bonusLevels } from './bonus_levels';

export const levels: readonly LevelPage[] = [
  // The race track, and the first clocks that ride a belt.
  {
    colors: 'rbgycp',
    goals: { alarm_clock: 'all', red: 23 },
    moves: 15,
    points: [5850, 10_500, 15_500],
    board: `
      -  .  .  .  .  .  .  .  -
      .  .  .  .  .  .  .  .  .
      .  .  .k .  .k .  .k .  .
      .  .  .  .  .  .  .  .  .
      .  .k .  -  -  -  .  .k .
      .  .  .  .  .  .  .  .  .
      .  .  .k .  .k .  .k .  .
      .  .  .  .  .  .  .  .  .
      -  .  .  .  .  .  .  .  -`,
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
  // A white dome between its little ones. Every morning somebody sweeps the court.
  {
    goals: { sand: 42 },
    moves: 21,
    points: [7200, 13_500, 19_000],
    board: `
      - - - - . - - - -
      - - - . . . - - -
      - . - . . . - . -
      - . . . . . . . -
      . . . . . . . . .
      . . . . . . . . .
      : : : : : : : : :
      . . - . . . - . .
      . . - . . . - . .`,
  },
  // A coffee pot with a beak. A cup is never more than half full, so that one stays longer.
  {
    colors: 'rbgyp',
    alarm_clock_moves: 18,
    goals: { gold: 'all', alarm_clock: 'all', yellow: 24 },
    moves: 15,
    points: [3900, 9500, 14_000],
    board: `
      -  -  -  .  .  -  -  -  -
      .  -  -  .  .  .  -  -  -
      .  -  .  .  .  .  -  -  -
      .  .  .  .k .  .k .  .  .
      -  .  $  $  $  $  .  .  .
      -  -  .  $  $  .  -  .  .
      -  .  .  $  $  .  .  .  .
      -  .  .  .k .k .  .  -  -
      -  .  .  .  .  .  .  -  -`,
  },
  // A dhow. Its crew dive for pearls.
  {
    goals: { find: 'all', dirt: 'all', cyan: 34 },
    moves: 23,
    points: [6400, 12_000, 17_500],
    board: `
      -   -   -   -   .   -   -   -   -
      -   -   -   -   .   .   -   -   -
      -   -   -   -   .   .   .   -   -
      .   -   -   -   .   .   .   .   -
      .   .   -   -   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      .   [d] d   d   [d] e   e   [d] .
      -   .   d   d   .   e   e   .   -
      -   -   .   .   .   .   .   -   -`,
  },
  // An oryx: nothing but colours, and two horns.
  {
    colors: 'rbgyp',
    goals: { purple: 28, yellow: 25 },
    moves: 20,
    points: [3600, 8950, 13_000],
    board: `
      - - . - - - . - -
      - - . - - - . - -
      - - . - - - . - -
      - - . . . . . - -
      . . . . . . . . .
      - . . . . . . . -
      - - . . . . . - -
      - - . . . . . - -
      - - - . . . - - -`,
  },
  // The tower with a hole in it. The sand flies through, the luggage doesn't.
  {
    goals: { suitcase: 'all', sand: 38 },
    moves: 22,
    points: [6800, 12_500, 17_500],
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
    colors: 'rbgya',
    baskets: [14],
    goals: { boss: 'all', leaf: 'all', yellow: 22 },
    moves: 16,
    points: [2950, 7800, 11_500],
    board: `
      -   .   .   -   -   -   .   .   -
      .   .   .   .   -   .   .   .   .
      .   [l] .   .   [l] .   .   [l] .
      .   .   [l] .   [l] .   [l] .   .
      .   .   -   .   .   .   -   .   .
      .   -   -   .   .   .   -   -   .
      -   -   -   .   .   .   -   -   -
      -   -   .   B   %   .   .   -   -
      -   .   .   %   %   .   .   .   -`,
  },
  // A racing helmet. Behind its visor it is hotter than outside.
  {
    alarm_clock_moves: 18,
    goals: { alarm_clock: 'all', suitcase: 'all', yellow: 29 },
    moves: 16,
    points: [5250, 11_500, 18_000],
    board: `
      -   -   .   .   .   .   .   -   -
      -   .   .   .   .   .   .   .   -
      .   .   [3] .   [3] .   [3] .   .
      .   .k  .   .   -   -   -   -   -
      .   .   .   .k  -   -   -   -   -
      .   .k  .   .   .   .   .   .   .
      .   .   [3] .   [3] .   [3] .   .
      -   .   .   .k  .   .   .   .   -
      -   .   .   .   .   .   .   -   -`,
  },
  // A shell lies open in the sand.
  {
    goals: { sand: 45, find: 'all' },
    moves: 21,
    points: [8950, 17_000, 24_500],
    board: `
      - - . . - . . - -
      - . . . . . . . -
      . . . . . . . . .
      . . . d d d . . .
      : : : d d d : : :
      - . . d d d . . -
      - - . . . . . - -
      - - - . . . - - -
      - - . . . . . - -`,
  },
  // A desert rose. It has grown out of sand, and will be sand again.
  {
    colors: 'rbgyp',
    goals: { sand: 52, gold: 'all' },
    moves: 20,
    points: [9250, 17_000, 24_500],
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
    colors: 'rbgyp',
    goals: { alarm_clock: 'all', icecream: 'all', blue: 37 },
    moves: 15,
    points: [6200, 13_000, 19_500],
    board: `
      -  .  .  .  .  .  .  .  -
      .  .  .k I3 I3 I3 .k .  .
      .  .  I3 .  .  .  I3 .  .
      .  .  .k I3 I3 I3 .k .  .
      -  .  .  .  .  .  .  .  -
      -  -  -  .  .  .  -  -  -
      -  -  -  .  .  .  -  -  -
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
    goals: { suitcase: 'all', alarm_clock: 'all', sand: 53 },
    moves: 15,
    points: [10_000, 19_000, 28_000],
    board: `
      -   -   .   .   .   .   .   -   -
      -   -   .   -   -   -   .   -   -
      .   .   .   .   .   .   .   .   .
      .   .   [3] .   .   .   [3] .   .
      .   .   [3] .k  .   .k  [3] .   .
      .   .   [3] .   .   .   [3] .   .
      .   .   .   .   .k  .   .   .   .
      :   :   :   :   :   :   :   :   :
      .   .   .   .   .   .   .   .   .`,
  },
  // A penguin. It lives in the only hall with snow for a thousand miles.
  {
    goals: { icecream: 'all', sand: 41 },
    moves: 23,
    points: [8450, 15_000, 20_500],
    board: `
      -  -  -  .  .  .  -  -  -
      -  -  .  .  .  .  .  -  -
      -  -  .  .  .  .  .  -  -
      -  .  .  I3 .  I3 .  .  -
      .  .  I3 .  I3 .  I3 .  .
      :  :  :  :  :  :  :  :  :
      .  -  .  .  .  .  .  -  .
      -  -  .  .  .  .  .  -  -
      -  .  .  .  -  .  .  .  -`,
  },
  // A string of pearls: nothing but colours.
  {
    goals: { cyan: 28, blue: 28 },
    moves: 24,
    points: [3850, 9300, 14_500],
    board: `
      . . . - - - . . .
      . . . - - - . . .
      . . . - - - . . .
      . . . - - - . . .
      . . . . - . . . .
      . . . . . . . . .
      - . . . . . . . -
      - - . . . . . - -
      - - - . . . - - -`,
  },
  // The hotel has a machine that sells gold. It takes cards.
  {
    goals: { gold: 'all', paint_can: 'all', green: 25 },
    moves: 15,
    points: [5050, 10_500, 16_000],
    board: `
      -  .  .  .  .  .  .  .  -
      -  .  .  .t .  .t .  .  -
      -  .  $  $  $  $  $  .  -
      -  .  $  .t .  .t $  .  -
      -  .  $  $  $  $  $  .  -
      -  .  .  .t .  .t .  .  -
      -  .  .  -  -  -  .  .  -
      -  .  .  -  -  -  .  .  -
      .  .  .  .  .  .  .  .  .`,
  },
  // A mangrove stands in the water, and likes it salty.
  {
    goals: { leaf: 'all', dirt: 'all', blue: 25 },
    moves: 16,
    points: [3450, 9150, 15_000],
    board: `
      -   -   .   .   .   .   .   -   -
      -   .   .   [l] .   [l] .   .   -
      .   .   [l] .   [l] .   [l] .   .
      .   .   .   [l] .   [l] .   .   .
      -   .   .   [d] .   [d] .   .   -
      -   -   .   [d] [d] [d] .   -   -
      .   .   .   -   .   -   .   .   .
      .   .   .   -   .   -   .   .   .
      .   .   .   -   .   -   .   .   .`,
  },
  // Under the great roof light falls like rain.
  {
    goals: { vertical_arrow: 'all', road_tile: 'all', green: 31 },
    moves: 16,
    points: [6350, 12_500, 19_000],
    board: `
      -  -  -  -  -  -  -  -  -
      -  -  .  .  .  .  .  -  -
      -  .  .  .↕ .  .↕ .  .  -
      .  .  2  2  2  2  2  .  .
      .  .↕ 2  2  2  2  2  .↕ .
      .  .  2  2  2  2  2  .  .
      .  .  .  .  .  .  .  .  .
      .  .  -  -  .  -  -  .  .
      .  .  -  -  .  -  -  .  .`,
  },
  // A stopwatch. It can't be stopped.
  {
    colors: 'rbgyp',
    goals: { alarm_clock: 'all', compass: 'all', yellow: 43 },
    moves: 15,
    points: [7200, 14_000, 19_500],
    board: `
      -  -  -  .  .  .  -  -  -
      -  -  -  .  .  .  -  -  -
      -  -  .  .  .  .  .  -  -
      -  .  .  .k .  .k .  .  -
      -  .  @  .  .  .  @  .  -
      -  .  .  .k .  .k .  .  -
      -  .  .  @  .  @  .  .  -
      -  -  .  .  @  .  .  -  -
      -  -  -  .  .  .  -  -  -`,
    ways: `
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . > > > > v . .
      . . ^ . . . v . .
      . . ^ < < < < . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .`,
  },
  // A tent in the desert. The wind pulls at its ropes, and the sand is already inside.
  {
    goals: { sand: 37, suitcase: 'all' },
    moves: 15,
    points: [6200, 12_000, 16_500],
    board: `
      -   -   -   -   -   -   -   -   -
      -   -   -   -   .   -   -   -   -
      -   -   -   .   .   .   -   -   -
      -   .   .   .   .   .   .   .   -
      .   .   [3] .   [3] .   [3] .   .
      .   .   .   .   .   .   .   .   .
      :   :   :   :   :   :   :   :   :
      .   .   .   -   .   -   .   .   .
      .   .   .   -   .   -   .   .   .`,
    walls: `
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      _ _ _ _ _ _ _ _ _
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .`,
  },
  // The white domes and their towers. The floor is so clean that it shows them twice.
  {
    alarm_clock_moves: 20,
    goals: { alarm_clock: 'all', gold: 'all', sand: 47 },
    moves: 28,
    points: [10_000, 18_000, 23_500],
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
