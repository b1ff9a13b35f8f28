/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // Bombs open a tomb.
  {
    goals: { find: 'all', balloon: 'all' },
    moves: 13,
    points: [8500, 17_000, 22_500],
    board: `
      -  -  .  .  .  .  .  -  -
      -  -  .  .  .  .  .  -  -
      -  d  d  .o .  .o e  e  -
      -  d  d  .  .  .  e  e  -
      .  .  .  f  f  .  .  .  .
      .  .  .  f  f  .  .  .  .
      .  n  n  .o .  .o u  u  .
      .  n  n  .  .  .  u  u  .
      .  .  .  .  .  .  .  .  .`,
  },
  // An old board game: twelve tiny finds.
  {
    colors: 'rbgyp',
    goals: { find: 'all' },
    moves: 12,
    points: [12_500, 20_500, 26_000],
    board: `
      - - - - - - - - -
      . . . . . . . . .
      . d d . e e . f .
      . n n . u u . f .
      . e e . f f . d .
      . u u . d d . d .
      . f f . n n . . .
      . . . . . . . . .
      . . - - - - - . .`,
  },
  // A pharaoh with stars for eyes.
  {
    colors: 'rbgypc',
    goals: { yellow: 22, blue: 22 },
    moves: 15,
    points: [4700, 9550, 13_000],
    board: `
      - - . . . . . - -
      - . . . . . . . -
      . . . . . . . . .
      . . * . . . * . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . - . . . - . .
      . . - . . . - . .`,
  },
  // A caravan of gifts.
  {
    colors: 'rgypc',
    goals: { gift: 'all', cyan: 23 },
    moves: 15,
    points: [3900, 9300, 13_500],
    board: `
      -  -  -  -  -  -  -  -  -
      -  G  -  -  G  -  -  G  -
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .↕ .  .  .↕ .  .  .↕ .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  -  .  .  -  .  .  -  .
      .  -  .  .  -  .  .  -  .`,
  },
  // A basin, full of earth to the brim.
  {
    colors: 'rbgy',
    goals: { ground: 'all' },
    moves: 13,
    points: [15_000, 41_500, 84_500],
    board: `
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      # # # # . # # # #
      # # # # # # # # #
      - # # # # # # # -
      - # # # # # # # -
      - - # # # # # - -
      - - - . . . - - -`,
  },
  // The gold chamber.
  {
    colors: 'rbgyp',
    goals: { gold: 'all' },
    moves: 10,
    points: [3200, 8800, 12_500],
    board: `
      -  -  -  -  .  -  -  -  -
      -  -  .  .  .  .  .  -  -
      -  .  .  .↕ .  .↕ .  .  -
      .  $  $  $  .  $  $  $  .
      .  $  $  $  .  $  $  $  .
      .  $  $  $  .  $  $  $  .
      -  .  .  .  .o .  .  .  -
      -  -  .  .  .  .  .  -  -
      -  -  -  .  .  .  -  -  -`,
  },
];
