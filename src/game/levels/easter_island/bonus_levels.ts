/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // Eight small heads, and one star to wake them.
  {
    colors: 'rbgyp',
    goals: { find: 'all', green: 30 },
    moves: 15,
    points: [13_000, 24_500, 32_500],
    board: `
      - . . . . . . . -
      . . . . . . . . .
      - D . E . D . E -
      . D . E . D . E .
      . . . . * . . . .
      . N . U . N . U .
      . N . U . N . U .
      . . . . . . . . .
      - - . - . - . - -`,
  },
  // The volcano is not as asleep as it looks.
  {
    colors: 'rbyp',
    goals: { balloon: 'all', red: 70, yellow: 70 },
    moves: 8,
    points: [21_000, 43_000, 74_500],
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
    goals: { gift: 'all', yellow: 35 },
    moves: 10,
    points: [6700, 19_000, 36_500],
    board: `
      . . . . - - - - -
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
    points: [10_000, 25_000, 57_000],
    board: `
      . . . . . . . - -
      . 2 2 2 2 2 2 . -
      . . . . . . 2 . .
      . 2 2 2 2 2 2 2 .
      . 2 . . . . . . .
      . 2 2 2 2 2 2 2 .
      - . . . . . . . -
      - - - - - - - - -
      - - - - - - - - -`,
  },
  // Raise the giant. Two stars lend a hand.
  {
    colors: 'rbgyp',
    goals: { find: 'all', purple: 30 },
    moves: 8,
    points: [5650, 12_000, 17_500],
    board: `
      - - - . . . - - -
      - - . . . . . - -
      - . . . - . . . -
      . . . D D . . . .
      . . * D D . * . .
      . . . D D . . . .
      . . . D D . . . .
      - . . . . . . . -
      - . . . . . . . -`,
  },
  // The whole island is one slab.
  {
    colors: 'rbyp',
    goals: { hiding_tile: 'all', yellow: 46 },
    moves: 8,
    points: [9100, 26_500, 42_500],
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
