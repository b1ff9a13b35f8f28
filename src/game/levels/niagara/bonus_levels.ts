/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // Half under water.
  {
    colors: 'rbgyp',
    goals: { dirt: 'all' },
    moves: 12,
    points: [3750, 8750, 12_500],
    board: `
      -   -   -   .   .   .   -   -   -
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      .   [d] [d] [d] [d] [d] [d] [d] .
      .   [d] [d] [d] [d] [d] [d] [d] .
      .   [d] [d] [d] [d] [d] [d] [d] .
      -   -   -   .   .   .   -   -   -
      -   -   -   .   .   .   -   -   -`,
  },
  // Gifts go down the falls, on both sides of the island.
  {
    colors: 'rbypc',
    goals: { gift: 'all', blue: 25 },
    moves: 14,
    points: [3950, 10_500, 15_500],
    board: `
      .  .  .  .  -  .  .  .  .
      .  .  .  .  -  .  .  .  .
      .  .  G  .  -  .  G  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .↕ .  G  .  .↕ .  .
      .  .  .  .  .  .  .  .  .
      -  .  .  .  .  .  .  .  -
      -  .  .  .  .  .  .  .  -
      -  -  -  -  -  -  -  -  -`,
  },
  // A rainbow of stars.
  {
    colors: 'rbgyp',
    goals: { red: 22, yellow: 22, blue: 22 },
    moves: 8,
    points: [3350, 8450, 11_500],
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
    goals: { dirt: 'all', balloon: 'all', road_tile: 'all' },
    moves: 10,
    points: [7550, 15_000, 21_000],
    board: `
      .   .   -   .   .   .   -   .   .
      .   .   .   .   2   .   .   .   .
      .   [d] [d] [d] 2   [d] [d] [d] .
      .   [d] [d] [d] 2   [d] [d] [d] .
      .   2   2.o 2   2.o 2   2.o 2   .
      .   .   2   2.o 2   2.o 2   .   .
      -   .   .   2   2   2   .   .   -
      -   -   .   .   .   .   .   -   -
      -   -   .   .   -   .   .   -   -`,
    walls: `
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  _2 _2 _2 .  _2 _2 _2 .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .`,
  },
  // A log jam.
  {
    colors: 'rgypc',
    goals: { stump: 'all' },
    moves: 15,
    points: [5900, 13_000, 19_500],
    board: `
      -  -  -  -  .  .  .  .  .
      -  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      S2 S2 .  S2 S2 S2 .  S2 S2
      S1 S1 S1 .  S1 .  S1 S1 S1
      .  S1 S1 S1 .  S1 S1 S1 .
      .  .  S1 S1 S1 S1 S1 .  -
      .  .  .  .  .  .  .  .  -
      .  .  .  .  .  .  -  -  -`,
  },
  // The falls in winter, frozen to ice cream.
  {
    colors: 'rbgyc',
    goals: { icecream: 'all' },
    moves: 10,
    points: [4300, 10_000, 15_500],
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
