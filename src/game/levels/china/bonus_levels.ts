/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // Firecrackers, hung up in bunches.
  {
    colors: 'rbgyp',
    goals: { balloon: 'all', red: 30 },
    moves: 10,
    points: [3850, 10_000, 15_500],
    board: `
      -  -  -  .  .  .  -  -  -
      .  .  .  .  .  .  .  .  .
      .  .o .  .  .o .  .  .o .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .o .  .  .o .  .  .o .
      .  .  .  -  -  -  .  .  .
      .  .  .  -  -  -  .  .  .
      -  -  -  -  -  -  -  -  -`,
  },
  // A kite is cut loose. The gifts on it are free as soon as the ropes below them are.
  {
    colors: 'rbgp',
    goals: { gift: 'all', purple: 35 },
    moves: 10,
    points: [5800, 15_500, 27_500],
    board: `
      - - . . . - - - -
      - . . . . . - - -
      . . . . . . . - -
      . . G . G . . - -
      . . . . . . . - -
      - . . . . . . - -
      - - - . . . . . -
      - - - - . . . . .
      - - - - - . . . .`,
    walls: `
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      _ _ _ . _ _ _ . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .`,
  },
  // A grove of bamboo.
  {
    colors: 'rbgyp',
    goals: { stump: 'all' },
    moves: 11,
    points: [4150, 9650, 14_500],
    board: `
      .  .  -  .  .  .  -  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      -  S2 .  S2 .  S2 .  S2 -
      -  S1 .  S1 .  S1 .  S1 -
      .  S2 .  S2 .  S2 .  S2 .
      .  S1 .  S1 .  S1 .  S1 .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  -  .  .  .  .`,
  },
  // Gifts behind the wall. It has a door at either end.
  {
    colors: 'rgyp',
    goals: { gift: 'all', red: 40 },
    moves: 10,
    points: [11_500, 28_500, 83_500],
    board: `
      . . - . . . - . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . G . G . G . .
      - . . . . . . . -
      - . . . . . . . -
      - - - - - - - - -`,
    walls: `
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . _ _ _ _ _ _ _ .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .`,
  },
  // The feast of lanterns: each has a star for a light.
  {
    colors: 'rbgypc',
    goals: { red: 20, yellow: 20, purple: 20 },
    moves: 13,
    points: [3650, 8850, 13_500],
    board: `
      - . . . - . . . -
      . . . . . . . . .
      . . * . . . * . .
      . . . . . . . . .
      - . . . . . . . -
      - - . . . . . - -
      - - . . * . . - -
      - - . . . . . - -
      - - - . . . - - -`,
  },
  // The dragon dance: a snake of lightning.
  {
    colors: 'rbgypc',
    goals: { horizontal_arrow: 'all', vertical_arrow: 'all', blue: 22 },
    moves: 13,
    points: [3650, 8600, 12_500],
    board: `
      .  .  .  .  -  -  -  -  -
      .  .↔ .  .  .  -  -  -  -
      .  .  .↕ .  .  .  .  .  .
      .  .  .  .↔ .  .  .  .  .
      .  .  .  .  .↕ .  .  .  .
      .  .  .  .  .  .↔ .  .  .
      .  .  .  .  .  .  .↕ .  .
      -  -  -  -  .  .  .  .↔ .
      -  -  -  -  -  .  .  .  .`,
  },
];
