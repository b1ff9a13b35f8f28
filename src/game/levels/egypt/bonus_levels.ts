/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // Bombs open a tomb.
  {
    goals: { find: 'all', balloon: 'all' },
    moves: 11,
    points: [8550, 16_000, 24_500],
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
    moves: 11,
    points: [12_000, 20_500, 28_500],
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
    moves: 12,
    points: [3400, 8750, 13_500],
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
    moves: 12,
    points: [3400, 8550, 15_500],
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
    moves: 11,
    points: [14_000, 42_000, 115_000],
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
    moves: 8,
    points: [2700, 7250, 13_500],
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
