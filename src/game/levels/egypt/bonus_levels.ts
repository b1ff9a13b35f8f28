/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // Bombs open a tomb.
  {
    goals: { find: 'all', balloon: 'all' },
    moves: 12,
    points: [8500, 16_000, 23_000],
    board: `
      -  .  .  .  .  .  .  .  -
      -  .  .  .  .  .  .  .  -
      -  d  d  .o .  .o e  e  -
      -  d  d  .  .  .  e  e  -
      -  .  .  f  f  .  .  .  -
      -  .  .  f  f  .  .  .  -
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
    goals: { yellow: 17, blue: 17 },
    moves: 13,
    points: [3050, 7700, 10_000],
    board: `
      - - - . . . - - -
      - . . . . . . . -
      . . . . . . . . .
      . . * . . . * . .
      . . . . . . . . .
      . . . . . . . . .
      . . - . . . - . .
      . . - . . . - . .
      . . - - . - - . .`,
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
    colors: 'rbgyp',
    goals: { ground: 'all' },
    moves: 14,
    points: [5300, 11_500, 16_500],
    board: `
      .  .  .  .  .  .  .  .  .
      .  .↕ .  .  .  .  .  .↕ .
      .  .  .  .  .  .  .  .  .
      #  #  #  .  .  .  #  #  #
      .  #  #  #  .  #  #  #  .
      -  .  #  #  #  #  #  .  -
      -  -  .  #  #  #  .  -  -
      -  -  -  .  .  .  -  -  -
      -  -  -  -  -  -  -  -  -`,
  },
  // The gold chamber.
  {
    colors: 'rbgyp',
    goals: { gold: 'all' },
    moves: 9,
    points: [3050, 8650, 12_500],
    board: `
      .  .  .  .  -  .  .  .  .
      .  .  .  .↕ .  .↕ .  .  .
      .  $  $  $  .  $  $  $  .
      .  $  $  $  .  $  $  $  .
      .  $  $  $  .  $  $  $  .
      .  .  .  .  .o .  .  .  .
      -  .  .  .  .  .  .  .  -
      -  -  -  .  .  .  -  -  -
      -  -  -  -  -  -  -  -  -`,
  },
];
