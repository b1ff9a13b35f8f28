/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // A storm of leaves.
  {
    colors: 'rbgy',
    goals: { leaf: 'all', yellow: 19 },
    moves: 9,
    points: [5050, 14_000, 36_500],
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
    moves: 13,
    points: [6850, 14_500, 23_000],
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
    points: [6250, 13_000, 22_000],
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
    points: [8200, 17_000, 32_000],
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
    points: [14_500, 34_000, 81_000],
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
    points: [5950, 16_000, 37_000],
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
