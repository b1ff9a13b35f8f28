/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // A storm of leaves.
  {
    colors: 'rbgy',
    goals: { leaf: 'all', yellow: 19 },
    moves: 9,
    points: [4650, 14_500, 25_000],
    board: `
      -   -   -   -   -   .   .   .   .
      -   -   -   .   .   .   .   .   .
      -   -   .   .   [l] .   [l] .   .
      -   .   .   [l] [l] .   [l] [l] .
      -   .   [l] [l] .   [l] [l] .   -
      .   .   [l] .   [l] [l] .   .   -
      .   .   .   [l] [l] [l] .   -   -
      .   .   [l] [l] .   .   -   -   -
      .   -   .   .   -   -   -   -   -`,
  },
  // A sun of lightning.
  {
    colors: 'rbgyp',
    goals: { yellow: 44, red: 26 },
    moves: 14,
    points: [6750, 15_000, 20_000],
    board: `
      -  .  -  -  .  -  -  .  -
      -  .  .  .  .↕ .  .  .  -
      -  .  .+ .  .  .  .+ .  -
      .  .  .  .  .↕ .  .  .  .
      .  .  .↔ .↔ *  .↔ .↔ .  .
      .  .  .  .  .↕ .  .  .  .
      -  .  .+ .  .  .  .+ .  -
      -  .  .  .  .↕ .  .  .  -
      -  .  -  -  .  -  -  .  -`,
  },
  // Two llamas, back to back, with presents for the whole village.
  {
    colors: 'rbyp',
    goals: { gift: 'all', purple: 35 },
    moves: 12,
    points: [5800, 13_000, 18_000],
    board: `
      . . - - - - - . .
      . . - - - - - . .
      . . . - - - . . .
      . . . G . G . . .
      . . . . G . . . .
      - . . . . . . . -
      - . . . . . . . -
      - . . - - - . . -
      - . . - - - . . -`,
  },
  // The rope bridge over the gorge.
  {
    colors: 'rbgy',
    goals: { road_tile: 'all', blue: 30 },
    moves: 13,
    points: [7850, 18_000, 26_500],
    board: `
      . . . - - - . . .
      . . . . - . . . .
      . . . . . . . . .
      3 3 3 3 . 3 3 3 3
      . . 3 3 3 3 3 . .
      . . - . . . - . .
      . . - - - - - . .
      . . - - - - - . .
      - - - - - - - - -`,
    walls: `
      . . . . . . . . .
      . . . . . . . . .
      . . _ _ . _ _ . .
      . . . . . . . . .
      . . _ _ _ _ _ . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .`,
  },
  // A field on the slope, with three thousand kinds of potatoes.
  {
    colors: 'rbgy',
    goals: { ground: 'all', yellow: 58 },
    moves: 9,
    points: [13_500, 35_500, 59_500],
    board: `
      - - - . . . . . .
      - - . . . . . . .
      - - . . # # # # .
      - . . . . . . . .
      - . . # # # # . -
      . . . . . . . . -
      . . # # # # . - -
      . . . . . . . - -
      . . . . . . - - -`,
  },
  // The city of gold.
  {
    colors: 'rbgy',
    goals: { gold: 'all', red: 30 },
    moves: 8,
    points: [5850, 16_500, 28_500],
    board: `
      -  -  .  .  .  .  .  -  -
      -  -  .  .  .  .  .  -  -
      .  -  .  $  .  $  .  -  .
      .  .  .  $  $  $  .  .  .
      .  $  $  $  .  $  $  $  .
      .  $  $  $  .o $  $  $  .
      .  .  .  .  -  .  .  .  .
      .  .  .  .  -  .  .  .  .
      -  -  -  -  -  -  -  -  -`,
  },
];
