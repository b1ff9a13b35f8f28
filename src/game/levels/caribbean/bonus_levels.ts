/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // A broadside.
  {
    colors: 'rbyp',
    goals: { balloon: 'all', red: 60, blue: 60 },
    moves: 10,
    points: [13_500, 34_000, 50_500],
    board: `
      -  .  .  .  -  .  .  .  -
      .  .  .  .  -  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .o .  .o .  .o .  .o .
      -  .  .  .  .  .  .  .  -
      -  .  .  .  .  .  .  .  -
      -  -  .  .  .  .  .  -  -
      -  -  -  -  -  -  -  -  -`,
  },
  // X marks the spot.
  {
    colors: 'rbgyp',
    goals: { find: 'all', crossed_arrows: 'all', yellow: 35 },
    moves: 14,
    points: [5900, 13_500, 17_000],
    board: `
      .  .  .  -  -  -  .  .  .
      .  .+ .  -  -  -  .  .+ .
      .  .  .  .  .  .  .  .  .
      -  .  .  D  D  D  .  .  -
      -  .  .  D  D  D  .  .  -
      -  .  .  D  D  D  .  .  -
      .  .  .  .  .  .  .  .  .
      .  .+ .  .  .  .  .  .+ .
      .  .  .  -  -  -  .  .  .`,
  },
  // An oyster with more than one pearl.
  {
    colors: 'rbyc',
    goals: { crystal: 'all', cyan: 90 },
    moves: 10,
    points: [19_000, 38_500, 62_500],
    board: `
      - - . . . . . - -
      - . . . * . . . -
      . . . . . . . . .
      . . * . . . * . .
      . . . - - - - - -
      . . . . . . . . .
      . . . . . . . . .
      - . . . * . . . -
      - - . . . . . - -`,
  },
  // The bay of the jellyfish. Swimming is not recommended.
  {
    colors: 'rbgy',
    goals: { jelly: 'all', green: 58 },
    moves: 8,
    points: [19_000, 45_000, 82_000],
    board: `
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .j .j .  .j .j .  .
      -  .  .j .j .  .j .j .  -
      -  .  .  .  .o .  .  .  -
      -  .  .j .j .  .j .j .  -
      .  .  .j .j .  .j .j .  .
      .  .  .  .  .  .  .  .  .
      -  -  .  .  .  .  .  -  -`,
  },
  // Three chests, and a key that fits all of them.
  {
    colors: 'rbgyp',
    goals: { find: 'all', purple: 10 },
    moves: 14,
    points: [10_000, 20_500, 28_000],
    board: `
      . . . . . . . . .
      d d d d . e e e e
      d d d d . e e e e
      d d d d . e e e e
      . . . . * . . . .
      - . N N N N . . -
      - . N N N N . . -
      - . N N N N . . -
      - . . . - . . . -`,
  },
  // The parrot can't decide on a colour.
  {
    colors: 'rbgy',
    goals: { paint_can: 'all', red: 51, blue: 51 },
    moves: 9,
    points: [14_500, 30_000, 46_500],
    board: `
      -  -  -  .  .  .  .  -  -
      -  -  .  .  .  .  .  .  -
      -  .  .  .t .  .t .  .  -
      -  .  .t .  .t .  .  .  .
      -  .  .  .t .  .t .  .  .
      -  .  .t .  .t .  .  -  -
      .  .  .  .t .  .t .  -  -
      .  .  .  .  .  .  -  -  -
      .  .  .  .  -  -  -  -  -`,
  },
];
