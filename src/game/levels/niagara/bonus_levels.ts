/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // Half under water.
  {
    colors: 'rbgy',
    goals: { dirt: 'all', yellow: 31 },
    moves: 8,
    points: [8100, 26_500, 89_000],
    board: `
      -   -   .   .   .   .   .   -   -
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      .   [d] [d] [d] [d] [d] [d] [d] .
      .   [d] [d] [d] [d] [d] [d] [d] .
      .   [d] [d] [d] [d] [d] [d] [d] .
      -   .   .   .   .   .   .   .   -
      -   -   -   .   .   .   -   -   -`,
  },
  // Gifts go down the falls, on both sides of the island.
  {
    colors: 'rbypc',
    goals: { gift: 'all', blue: 25 },
    moves: 14,
    points: [3400, 9650, 16_000],
    board: `
      .  .  .  .  -  .  .  .  .
      .  .  .  .  -  .  .  .  .
      .  .  G  .  -  .  G  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .↕ .  G  .  .↕ .  .
      .  .  .  .  .  .  .  .  .
      -  .  .  .  .  .  .  .  -
      -  -  .  .  .  .  .  -  -
      -  -  -  -  -  -  -  -  -`,
  },
  // A rainbow of stars.
  {
    colors: 'rbgyp',
    goals: { red: 22, yellow: 22, blue: 22 },
    moves: 8,
    points: [3350, 8450, 13_000],
    board: `
      - - - - - - - - -
      - - . . . . . - -
      - . . . * . . . -
      . . * . . . * . .
      . . . . . . . . .
      . . . - - - . . .
      . * . - - - . * .
      . . . - - - . . .
      - - - - - - - - -`,
  },
  // The dam breaks: bombs are tied to it.
  {
    colors: 'rbgyp',
    goals: { dirt: 'all', balloon: 'all', purple: 34 },
    moves: 11,
    points: [8100, 14_500, 26_500],
    board: `
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      .   [d] [d] [d] .   [d] [d] [d] .
      .   [d] [d] [d] .   [d] [d] [d] .
      .   .   .o  .   .o  .   .o  .   .
      .   .   .   .o  .   .o  .   .   .
      .   .   .   .   .   .   .   .   .
      -   -   .   .   .   .   .   -   -
      -   -   .   .   .   .   .   -   -`,
    walls: `
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      _2 _2 _2 _2 .  _2 _2 _2 _2
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .`,
  },
  // A log jam.
  {
    colors: 'rgyp',
    goals: { stump: 'all' },
    moves: 8,
    points: [10_500, 33_500, 110_000],
    board: `
      -  -  -  .  .  .  .  .  .
      -  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      S2 S2 .  S2 S2 S2 .  S2 S2
      S1 S1 S1 .  S1 .  S1 S1 S1
      .  S1 S1 S1 .  S1 S1 S1 .
      .  .  S1 S1 S1 S1 S1 .  .
      .  .  .  .  .  .  .  .  -
      .  .  .  .  .  .  -  -  -`,
  },
  // The falls in winter, frozen to ice cream.
  {
    colors: 'rbyc',
    goals: { icecream: 'all', red: 45 },
    moves: 8,
    points: [11_000, 45_000, 150_000],
    board: `
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      I1 .  I2 .  I3 .  I2 .  I1
      I1 .  I2 .  I3 .  I2 .  I1
      .  .  I1 .  I2 .  I1 .  .
      .  .  I1 .  I2 .  I1 .  .
      .  .  .  .  I1 .  .  .  .
      .  -  .  .  .  .  .  -  .
      .  -  .  .  .  .  .  -  .`,
  },
];
