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
    goals: { gift: 'all', purple: 20 },
    moves: 9,
    points: [2100, 8400, 14_000],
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
  // A field on the slope, with three thousand kinds of potatoes. Some are rather large.
  {
    colors: 'rbgy',
    goals: { ground: 'all', find: 'all' },
    moves: 8,
    points: [11_000, 34_500, 65_500],
    board: `
      - - - . . . . . -
      - - . . . . . . .
      - - . . d# d# # # .
      - . . . d# d# . . .
      - . . # # # e# e# .
      . . . . . . e# e# .
      . . f# f# # # . - -
      . . f# f# . . . - -
      . . . . . . - - -`,
  },
  // The city of gold.
  {
    colors: 'rbgy',
    goals: { gold: 'all', red: 30 },
    moves: 8,
    points: [5800, 16_500, 27_500],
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
