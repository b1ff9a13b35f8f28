/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // Eight small heads, and one star to wake them.
  {
    colors: 'rbgyp',
    goals: { find: 'all', green: 30 },
    moves: 14,
    points: [13_500, 24_500, 37_500],
    board: `
      - . . . . . . . -
      . . . . . . . . .
      . D . E . D . E .
      . D . E . D . E .
      . . . . * . . . .
      . N . U . N . U .
      . N . U . N . U .
      . . . . . . . . .
      . - . - . - . - .`,
  },
  // The volcano is not as asleep as it looks.
  {
    colors: 'rbyp',
    goals: { balloon: 'all', red: 90, yellow: 90 },
    moves: 10,
    points: [27_500, 56_500, 110_000],
    board: `
      -  .  .  -  -  -  .  .  -
      -  .  .  .  -  .  .  .  -
      -  .  .o .  .  .  .o .  -
      .  .  .  .o .  .o .  .  .
      .  .  .  .  .o .  .  .  .
      .  .  .o .  .  .  .o .  .
      .  .  .  .  .o .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .`,
  },
  // The egg race: down the cliff, through the surf, and home.
  {
    colors: 'rbyc',
    goals: { gift: 'all', yellow: 60 },
    moves: 13,
    points: [11_500, 26_500, 49_500],
    board: `
      . . . - - - - - -
      . G . . - - - - -
      . . . . . - - - -
      . . G . . . - - -
      . . . . . . . - -
      . . . . G . . . -
      . . . . . . . . .
      - . . . . . . . .
      - - . . . . . . .`,
  },
  // The tablet again. This time everybody may walk on it.
  {
    colors: 'rbgp',
    goals: { road_tile: 'all' },
    moves: 9,
    points: [14_000, 32_500, 78_000],
    board: `
      . . . . . . . . -
      . 2 2 2 2 2 2 2 .
      . . . . . . . 2 .
      . 2 2 2 2 2 2 2 .
      . 2 . . . . . . .
      . 2 2 2 2 2 2 2 .
      - . . . . . . . .
      - - - - - - - - -
      - - - - - - - - -`,
  },
  // Raise the giant. Two stars lend a hand.
  {
    colors: 'rbgyp',
    goals: { find: 'all', purple: 50 },
    moves: 13,
    points: [9350, 18_500, 30_500],
    board: `
      - - - . . . - - -
      - - . . . . . - -
      - . . . . . . . -
      . . . D D . . . .
      . . * D D . * . .
      . . . D D . . . .
      . . . D D . . . .
      - . . . . . . . -
      . . . . . . . . .`,
  },
  // The whole island is one slab.
  {
    colors: 'rbyp',
    goals: { hiding_tile: 'all', yellow: 51 },
    moves: 9,
    points: [12_000, 27_000, 51_500],
    board: `
      - - - . . . . - -
      - . . . . . . . -
      . . . x x x x . .
      . . x x x x x . .
      . . x x x x x . .
      - . x x x x . . -
      - - . . x x . - -
      - - - . . . - - -
      - - - - - - - - -`,
  },
];
