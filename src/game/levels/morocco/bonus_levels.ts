/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // A sandstorm: eight moves, and everything is desert.
  {
    colors: 'rbgy',
    goals: { sand: 38, yellow: 60 },
    moves: 9,
    points: [14_500, 30_000, 55_500],
    board: `
      .  .  .  .  .  .  .  .  .
      .  .  .  .↔ .  .↕ .  .  .
      -  :  :  :  :  :  :  :  :
      -  .  .↕ .  .o .  .↔ .  -
      -  -  .  .  .  .  .  .  -
      -  -  .  .↕ .  .↔ .  -  -
      -  -  -  .  .  .  .  -  -
      -  -  -  .  .  .  -  -  -
      -  -  -  -  -  -  -  -  -`,
  },
  // Four vats of dye.
  {
    colors: 'rbyp',
    goals: { paint_can: 'all', red: 50 },
    moves: 8,
    points: [12_500, 32_000, 79_500],
    board: `
      -  .  .  .  -  .  .  .  -
      .  .t .t .  .  .  .t .t .
      .  .t .t .  .  .  .t .t .
      .  .  .  .  .  .  .  .  .
      -  .  .  .  -  .  .  .  -
      .  .  .  .  .  .  .  .  .
      .  .t .t .  .  .  .t .t .
      .  .t .t .  .  .  .t .t .
      -  .  .  .  -  .  .  .  -`,
  },
  // Three wishes.
  {
    colors: 'rbgyp',
    goals: { blue: 30, red: 30, green: 30 },
    moves: 14,
    points: [5850, 11_500, 18_000],
    board: `
      - - . . . . - - -
      - . . . . . . - -
      - . . * . . . . -
      - - . . . . . . .
      - - - . . . * . .
      - - . . . . . . -
      - . . * . . - - -
      - - . . . - - - -
      - - - . . . - - -`,
  },
  // A mirage: the luggage on the left comes from the right.
  {
    colors: 'rbgy',
    goals: { suitcase: 'all', yellow: 35 },
    moves: 13,
    points: [8800, 20_500, 47_000],
    board: `
      -   -   .   .   .   .   .   -   -
      -   .   .   .   .   .   .   .   -
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      -   -   -   -   -   -   -   -   -
      .   [2] [2] .   .   .   [2] [2] .
      .   [2] [2] .   .   .   [2] [2] .
      -   .   .   .   .   .   .   .   -
      -   -   .   .   .   .   .   -   -`,
    ways: `
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      a b c d e f g h i
      . . . . . . . . .
      I H G F E D C B A
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .`,
  },
  // The bazaar closes. All of this has to be gone by then.
  {
    colors: 'rbyp',
    goals: { suitcase: 'all' },
    moves: 9,
    points: [7550, 28_500, 105_000],
    board: `
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      .   [2] [1] [2] .   [2] [1] [2] .
      .   [1] [2] [1] .   [1] [2] [1] .
      .   [2] [1] [2] .   [2] [1] [2] .
      .   [1] [2] [1] .   [1] [2] [1] .
      .   .   .   .   .   .   .   .   .
      .   .   .   -   .   -   .   .   .
      .   .   .   -   .   -   .   .   .`,
  },
  // The caravan travels by the light of the moon.
  {
    colors: 'rbyp',
    goals: { gift: 'all', yellow: 35 },
    moves: 13,
    points: [5400, 12_500, 22_500],
    board: `
      - - . . . . - - -
      - . . . . - - - -
      . . G . - - - - -
      . . . G - - - - -
      . . . . . - - - .
      . . . . G . - . .
      - . . . . . . . .
      - - . . . . . . -
      - - - . . . - - -`,
  },
];
