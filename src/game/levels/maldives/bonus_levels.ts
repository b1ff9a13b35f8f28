/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // An apple tide.
  {
    colors: 'bgypa',
    baskets: [24],
    goals: { boss: 'all' },
    moves: 14,
    points: [3600, 8500, 13_000],
    board: `
      . . . . . . . . .
      . . . - - - . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . B % . . . .
      - . . % % . . . -
      - . . . . . . . -
      - . . . . . . . -
      - - - . . . - - -`,
  },
  // A dive at night. The lamp finds more than fish.
  {
    colors: 'rbgyp',
    goals: { find: 'all' },
    moves: 11,
    points: [8400, 15_500, 21_500],
    board: `
      - - . . . . . - -
      . . . . . . . . .
      - . . . . . . . -
      . d d . E E . d .
      - d d . E E . d -
      . . . . . . . . .
      . . e e . f f . .
      . . e e . f f . .
      . . . . . . . . .`,
  },
  // A garden of corals.
  {
    colors: 'rbgyp',
    goals: { stamp: 'all' },
    moves: 12,
    points: [5150, 11_500, 19_000],
    board: `
      -  .  .  .  -  .  .  .  -
      .  .  .  .  .  .  .  .  .
      .  .s .  .s .s .s .  .s .
      .  .s .s .  .  .  .s .s .
      .  .s .  .s .s .s .  .s .
      .  .  .  .  .  .  .  .  .
      .  .s .s .  .  .  .s .s .
      .  .  .  .  .  .  .  .  .
      .  .  -  .  .  .  -  .  .`,
  },
  // A swarm. It turns as one.
  {
    colors: 'rbgcyy',
    goals: { yellow: 75 },
    moves: 15,
    points: [7100, 17_500, 26_000],
    board: `
      - - - . . . . . .
      - - - . . . . . .
      - . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      - . . . . . . . .
      - - . . . . . . .
      - - - . . . . . .`,
  },
  // A picnic for ten. Everybody has brought apples.
  {
    colors: 'bgypa',
    baskets: [5, 5, 6, 6],
    goals: { boss: 'all' },
    moves: 14,
    points: [4800, 11_000, 16_000],
    board: `
      - . . . . . . . -
      . . . . . . . . .
      . B % . . . B % .
      . % % . . . % % .
      . . . . . . . . .
      - B % . . . B % -
      - % % . . . % % -
      . . . . - . . . .
      - - - - - - - - -`,
  },
  // The lagoon at night glows, and so does the sky.
  {
    colors: 'rbyp',
    goals: { blue: 110 },
    moves: 12,
    points: [27_500, 55_000, 88_500],
    board: `
      - . . . . . . . -
      . * . . . . . * .
      . . . . . . . . .
      . . . . - . . . .
      . * . - - - . * .
      . . . . - . . . .
      . . . . . . . . .
      . . . . . . . . .
      - . . . - . . . -`,
  },
];
