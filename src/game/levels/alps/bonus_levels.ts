/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // An avalanche. It tastes of vanilla, and it has come a long way.
  {
    goals: { icecream: 'all', cyan: 28 },
    colors: 'rbyc',
    moves: 8,
    points: [11_500, 27_500, 52_500],
    board: `
      -  -  -  .  .  .  .  .  -
      -  -  .  .  .  .  .  .  -
      -  .  .  .  .  .  .  .  -
      .  .  .  .  .  .  .  .  -
      .  .  .  I2 .  I2 .  .  -
      .  .  I1 I2 .o I2 I1 .  -
      .  I2 I1 I2 .  I2 I1 .  -
      .  I1 I2 I1 .  I1 .  -  -
      -  .  .  .  .  .  -  -  -`,
  },
  // A slalom. Each gate is a flash.
  {
    colors: 'rbgy',
    goals: { horizontal_arrow: 'all', red: 60 },
    moves: 9,
    points: [14_000, 29_000, 47_500],
    board: `
      -  -  -  .  .  .  .  .  .
      -  -  .  .  .  .↔ .  .  .
      -  .  .  .  .  .  .  -  -
      .  .  .↔ .  .  .  -  -  -
      .  .  .  .  .  .  .  -  -
      -  .  .  .  .  .↔ .  .  -
      -  -  .  .  .  .  .  .  .
      -  .  .  .↔ .  .  .  .  -
      .  .  .  .  .  .  .  -  -`,
  },
  // A dozen cuckoos, and it is noon.
  {
    colors: 'rbgyp',
    goals: { alarm_clock: 'all', purple: 26 },
    moves: 15,
    points: [6200, 12_500, 18_500],
    board: `
      -  .  .  .  -  .  .  .  -
      .  .  .  .  .  .  .  .  .
      .  .k .  .k .  .k .  .k .
      .  -  -  .  .  .  -  -  .
      .  .k .  .k .  .k .  .k .
      .  .  .  .  .  .  .  .  .
      .  .k .  .k .  .k .  .k .
      .  .  .  .  .  .  .  .  .
      -  .  .  .  -  .  .  .  -`,
  },
  // The holes of the cheese are connected. Only mice knew that.
  {
    colors: 'rbgy',
    goals: { suitcase: 'all', yellow: 40 },
    moves: 13,
    points: [9500, 19_000, 32_000],
    board: `
      -   -   -   -   .   .   .   .   .
      -   -   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      -   -   -   -   -   -   -   -   -
      .   .   [2] [2] .   [2] [2] .   .
      .   .   [2] [2] .   [2] [2] .   .
      .   .   .   .   .   .   .   .   .
      .   .   .   .   -   .   .   .   .`,
    ways: `
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      a b c d e f g h i
      . . . . . . . . .
      D C B A E I H G F
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .`,
  },
  // Two cabins race uphill. The presents are the passengers.
  {
    colors: 'rbyc',
    goals: { gift: 'all', blue: 40 },
    moves: 8,
    points: [10_500, 34_500, 62_500],
    board: `
      - . . . - . . . -
      - . . . . . . . -
      - . . . . . . . -
      - . G . . . G . -
      . . . . . . . . .
      . . G . . . G . .
      . . . . . . . . .
      - . . . . . . . -
      - . . . - . . . -`,
    ways: `
      . . . . . . . . .
      . . ^ . . . ^ . .
      . . ^ . . . ^ . .
      . . ^ . . . ^ . .
      . . ^ . . . ^ . .
      . . ^ . . . ^ . .
      . . ^ . . . ^ . .
      . . ^ . . . ^ . .
      . . ^ . . . ^ . .`,
  },
  // Somebody has left a star on the peak.
  {
    colors: 'rbyp',
    goals: { crystal: 'all', yellow: 60, purple: 60 },
    moves: 11,
    points: [13_500, 26_000, 37_000],
    board: `
      -  -  -  .  .  -  -  -  -
      -  -  -  .  *  .  -  -  -
      -  -  .  .  .  .  -  -  -
      -  -  .  .  .  .  .  -  -
      -  -  .  .↕ .  .↕ .  -  -
      -  .  .  .  .  .  .  .  -
      -  .  .o .  .  .  .o .  .
      -  .  .  .  .  .  .  .  .
      -  .  .  .  .  .  .  .  .`,
  },
];
