/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // A painter's palette: nothing but paint cans.
  {
    colors: 'rbgyp',
    goals: { paint_can: 'all' },
    moves: 12,
    points: [4600, 11_000, 15_000],
    board: `
      -  -  .  .  .  .  .  -  -
      -  .  .t .t .t .t .t .  -
      .  .t .t .t .t .t .t .t .
      .  .t .t .t .t .t .t .t .
      .  .t .t .t .t -  .t .t .
      .  .t .t .t .t .t .t .  -
      -  .  .  .  .  .  .  -  -
      -  -  .  .  .  .  -  -  -
      -  -  -  -  -  -  -  -  -`,
  },
  // The express: one line of lightning.
  {
    colors: 'rgypc',
    goals: { road_tile: 'all' },
    moves: 13,
    points: [8250, 16_000, 21_500],
    board: `
      -  -  -  -  -  -  -  -  -
      .  .  2  2  2  2  2  .  .
      .  .  2  2  2  2  2  .  .
      -  .  2  2  2  2  2  .  -
      .↕ .↕ .↕ .↕ .↕ .↕ .↕ .↕ .↕
      .  .  2  2  2  2  2  .  .
      .  .  2  2  2  2  2  .  .
      -  .  3  3  3  3  3  .  -
      .  .  .  -  -  -  .  .  .`,
  },
  // Forty blossoms. Thirty-four are enough for a vase.
  {
    colors: 'rbgyp',
    goals: { stamp: 34 },
    moves: 8,
    points: [5000, 11_000, 15_500],
    board: `
      -  .  .  .  .  .  .  .  -
      -  .s .s .s .s .s .s .s -
      .s .s .s .s .s .s .s .s .s
      .s .s .s .s .s .s .s .s .s
      .  .s .s .s .s .s .s .s .
      -  .s .s .s .s .s .s .s -
      -  -  .s .  .  .  .s -  -
      -  -  .  .  .  .  .  -  -
      -  -  .  .  -  .  .  -  -`,
  },
  // A raked garden: slabs for gravel, and rocks in it.
  {
    colors: 'rbypc',
    goals: { find: 'all' },
    moves: 13,
    points: [8900, 16_000, 23_000],
    board: `
      . . . . . . . . .
      . x x x x x x x .
      - x D D D x x x -
      - x D D D x e e -
      . x D D D x e e .
      . x x x x x x x .
      - f f x n x u u -
      - x x x n x x x -
      - - - . . . - - -`,
  },
  // The moon, as ice cream.
  {
    colors: 'rbyc',
    goals: { icecream: 'all' },
    moves: 11,
    points: [4550, 11_500, 25_000],
    board: `
      -  -  -  .  .  .  .  .  -
      -  -  .  .  I2 .  .  -  -
      -  .  .  I3 .  .  -  -  -
      .  .  I3 I2 .  .  -  -  -
      .  .  I3 I2 .  .  -  -  -
      .  .  I3 I2 .  .  -  -  -
      .  .  .  I3 I2 .  .  .  .
      -  .  .  .  I3 I3 .  .  .
      -  -  .  .  .  .  .  -  -`,
  },
  // The rising sun, with crossed rays.
  {
    colors: 'rgypc',
    goals: { red: 35, yellow: 35 },
    moves: 12,
    points: [6500, 12_500, 17_000],
    board: `
      -  -  -  -  -  -  -  -  -
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      -  .  .  .  .+ .  .  .  -
      -  .  .+ .  .  .  .+ .  -
      -  .  .  .  .  .  .  .  -
      .  .+ .  .  *  .  .  .+ .
      .  .  .  .  .  .  .  .  .
      -  -  -  -  -  -  -  -  -`,
  },
];
