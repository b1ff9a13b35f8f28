/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // An apple tide.
  {
    colors: 'rbga',
    baskets: [44],
    goals: { boss: 'all' },
    moves: 10,
    points: [7500, 23_000, 67_500],
    board: `
      . . . - - - . . .
      . . . . - . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . B % . . . .
      . . . % % . . . .
      . . . . . . . . .
      - . . . . . . . -
      - - - . . . - - -`,
  },
  // A dive at night. The lamp finds more than fish.
  {
    colors: 'rbgyp',
    goals: { find: 'all', blue: 20 },
    moves: 12,
    points: [7450, 17_000, 29_000],
    board: `
      - - . . . . . - -
      . . . . . . . . .
      . . . . . . . . .
      . d d . E E . d .
      . d d . E E . d .
      . . . . . . . . .
      . . e e . f f . .
      . . e e . f f . .
      . . . . . . . . .`,
  },
  // A garden of corals.
  {
    colors: 'rbgyp',
    goals: { stamp: 'all', red: 30 },
    moves: 15,
    points: [7350, 14_500, 26_500],
    board: `
      .  -  .  .  -  .  .  -  .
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
    points: [8000, 17_500, 35_000],
    board: `
      - - - . . . . . .
      - - . . . . . . .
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
    colors: 'rbga',
    baskets: [14, 14, 14, 14],
    goals: { boss: 'all' },
    moves: 14,
    points: [11_500, 34_000, 130_000],
    board: `
      . . . - . - . . .
      . . . . . . . . .
      . B % . . . B % .
      . % % . . . % % .
      . . . . . . . . .
      . B % . . . B % .
      . % % . . . % % .
      . . . . . . . . .
      - . . . . . . . -`,
  },
  // The lagoon at night glows, and so does the sky.
  {
    colors: 'rbyp',
    goals: { crystal: 'all', blue: 110 },
    moves: 15,
    points: [24_500, 47_500, 85_500],
    board: `
      - . . . . . . . -
      . * . . . . . * .
      . . . . . . . . .
      . . . - - - . . .
      . * . - - - . * .
      . . . - - - . . .
      . . . . . . . . .
      . . . . . . . . .
      - . . . - . . . -`,
  },
];
