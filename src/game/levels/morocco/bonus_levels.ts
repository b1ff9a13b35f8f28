/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // A sandstorm: eight moves, and everything is desert.
  {
    colors: 'rbgy',
    goals: { sand: 38, yellow: 50 },
    moves: 8,
    points: [11_500, 24_000, 36_500],
    board: `
      -  .  .  .  .  .  .  .  .
      -  .  .  .↔ .  .↕ .  .  .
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
    goals: { paint_can: 'all', red: 38 },
    moves: 8,
    points: [12_500, 32_000, 59_000],
    board: `
      .  .  .  .  .  .  .  .  .
      .  .t .t .  .  .  .t .t .
      .  .t .t .  .  .  .t .t .
      -  .  .  .  .  .  .  .  -
      -  .  .  .  -  .  .  .  -
      .  .  .  .  -  .  .  .  .
      .  .t .t .  .  .  .t .t .
      .  .t .t .  .  .  .t .t .
      -  .  .  .  .  .  .  .  -`,
  },
  // Three wishes.
  {
    colors: 'rbgyp',
    goals: { blue: 30, red: 30, green: 30 },
    moves: 14,
    points: [6350, 11_500, 15_500],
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
    moves: 15,
    points: [10_500, 22_000, 35_000],
    board: `
      -   .   .   .   .   .   .   .   -
      -   .   .   .   .   .   .   .   -
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      -   -   -   -   -   -   -   -   -
      .   [2] [2] .   .   .   [2] [2] .
      .   [2] [2] .   .   .   [2] [2] .
      -   .   .   .   .   .   .   .   -
      -   -   -   .   .   .   -   -   -`,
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
    colors: 'rbgyp',
    goals: { suitcase: 'all' },
    moves: 14,
    points: [4850, 12_000, 16_500],
    board: `
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      .   [1] [1] [1] .   [1] [1] [1] .
      -   [1] [2] [1] .   [1] [2] [1] -
      .   [1] [1] [1] .   [1] [1] [1] .
      .   [1] [2] [1] .   [1] [2] [1] .
      .   .   .   .   .   .   .   .   .
      .   .   .   -   .   -   .   .   .
      .   .   .   -   .   -   .   .   .`,
  },
  // The caravan travels by the light of the moon.
  {
    colors: 'rbyp',
    goals: { gift: 'all', yellow: 35 },
    moves: 14,
    points: [5650, 12_500, 19_500],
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
