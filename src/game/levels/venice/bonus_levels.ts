/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // A masked ball.
  {
    colors: 'rbgyp',
    goals: { paint_can: 'all' },
    moves: 8,
    points: [2550, 7250, 10_000],
    board: `
      -  -  -  -  -  -  -  -  -
      -  .  .  -  -  -  .  .  -
      .  .  .  .  .  .  .  .  .
      .  .t .t .t .  .t .t .t .
      .  .  .t .t .  .t .t .  .
      .  .t .t .t .  .t .t .t .
      .  .  .  .  .  .  .  .  .
      -  -  .  .  .  .  .  -  -
      -  -  -  -  -  -  -  -  -`,
  },
  // The water rises. It will fall again; it always has.
  {
    colors: 'rbgyp',
    goals: { dirt: 14 },
    moves: 14,
    points: [3700, 8600, 12_500],
    board: `
      .   .   .   -   -   -   .   .   .
      -   .   .   .   .   .   .   .   -
      .   .   .   .   .   .   .   .   .
      .   .   [d] .   .   .   [d] .   .
      .   .   .   .   .   .   .   .   .
      .   [d] .   H   .   H   .   [d] .
      .   [d] [d] [d] [d] [d] [d] [d] .
      .   .   .   .   -   .   .   .   .
      -   .   .   -   -   -   .   .   -`,
  },
  // The furnace of the glassblowers.
  {
    colors: 'rbgyp',
    goals: { red: 35 },
    moves: 12,
    points: [4550, 10_500, 15_000],
    board: `
      -  -  -  .  .  .  -  -  -
      -  -  -  .  .  .  -  -  -
      -  -  .  .  .  .  .  -  -
      -  .  .  .o .  .o .  .  -
      -  .  .  .  .  .  .  .  -
      .  .  .o .  .o .  .o .  .
      .  .  .  .  .  .  .  .  .
      .  .  .o .  .  .  .o .  .
      .  .  .  -  -  -  .  .  .`,
  },
  // A regatta of presents, four boats against four.
  {
    colors: 'rbyp',
    goals: { gift: 'all' },
    moves: 9,
    points: [12_500, 35_500, 63_000],
    board: `
      - - - - - - - - -
      - - . . . . . - -
      . . . . . . . . .
      . G . G . G . G .
      . . . . . . . . .
      . G . G . G . G .
      . . . . . . . . .
      . . . . . . . . .
      . . . - - - . . .`,
    ways: `
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      > > > > > > > > >
      . . . . . . . . .
      < < < < < < < < <
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .`,
  },
  // Doves on the square. Somebody claps.
  {
    colors: 'rbgycc',
    goals: { cyan: 85 },
    moves: 13,
    points: [8650, 18_500, 27_000],
    board: `
      . - - - . - - - .
      . . - . . . - . .
      . . . . . . . . .
      . . . . * . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . * . . . * . .
      - . . . . . . . -
      - - - . - . - - -`,
  },
  // The glassblower has dropped a tray of stars. Two are whole, and the floor is full of splinters.
  {
    colors: 'rbgyp',
    goals: { hiding_tile: 'all' },
    moves: 15,
    points: [10_000, 21_500, 28_500],
    board: `
      . . . - - - . . .
      . . . . . . . . .
      . . X X . X X . .
      . X X X X X X X .
      - - X X * X X - -
      - - X X . X X - -
      . X X X X X X X .
      . X X X * X X X .
      . . . . . . . . .`,
  },
];
