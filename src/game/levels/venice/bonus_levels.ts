/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // A masked ball.
  {
    colors: 'rbyp',
    goals: { paint_can: 'all', red: 45 },
    moves: 9,
    points: [7950, 18_500, 43_000],
    board: `
      -  -  -  -  -  -  -  -  -
      .  .  .  -  -  -  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .t .  .t .  .t .  .t .
      .  .  .t .  .  .  .t .  .
      .  .t .  .t .  .t .  .t .
      .  .  .  .  .  .  .  .  .
      -  -  .  .  -  .  .  -  -
      -  -  -  -  -  -  -  -  -`,
  },
  // The water rises. It will fall again; it always has.
  {
    colors: 'rbgyp',
    goals: { dirt: 14 },
    moves: 13,
    points: [3100, 9450, 16_500],
    board: `
      .   .   .   -   .   -   .   .   .
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      .   .   [d] .   .   .   [d] .   .
      .   .   .   .   .   .   .   .   .
      .   [d] .   H   .   H   .   [d] .
      .   [d] [d] [d] [d] [d] [d] [d] .
      .   .   .   .   .   .   .   .   .
      -   .   .   -   -   -   .   .   -`,
  },
  // The furnace of the glassblowers.
  {
    colors: 'rbgyp',
    goals: { balloon: 'all', red: 35 },
    moves: 12,
    points: [5450, 11_000, 17_500],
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
    moves: 8,
    points: [11_000, 39_000, 100_000],
    board: `
      - - - - - - - - -
      - . . . . . . . -
      . . . . . . . . .
      . G . G . G . G .
      . . . . . . . . .
      . G . G . G . G .
      . . . . . . . . .
      . . . . . . . . .
      - . . - . - . . -`,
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
    points: [9650, 18_000, 30_500],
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
  // The glassblower's stars.
  {
    colors: 'rbyp',
    goals: { crystal: 6, yellow: 120 },
    moves: 13,
    points: [28_000, 64_500, 125_000],
    board: `
      . . . - - - . . .
      . . . . . . . . .
      . * . . . . . * .
      . . . . . . . . .
      - - . . * . . - -
      - - . . * . . - -
      . . . . . . . . .
      . * . . . . . * .
      . . . . . . . . .`,
  },
];
