/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // Firecrackers, hung up in bunches between paper flowers.
  {
    colors: 'rbgyp',
    goals: { balloon: 'all', stamp: 'all', road_tile: 'all' },
    moves: 8,
    points: [6300, 12_000, 15_000],
    board: `
      -   -   -   .   .   .   -   -   -
      .   .   .   .   1   .   .   .   .
      .   1.o 1.s 1   1.o 1   1.s 1.o .
      .   1.s 1   1.s 1   1.s 1   1.s .
      .   1   1.s 1   1.s 1   1.s 1   .
      .   1.o .   .   .o  .   .   1.o .
      .   1   .   -   -   -   .   1   .
      .   .   .   -   -   -   .   .   .
      -   -   -   -   -   -   -   -   -`,
  },
  // A kite is cut loose. The gifts on it are free as soon as the ropes below them are.
  {
    colors: 'rbgp',
    goals: { gift: 'all', purple: 35 },
    moves: 11,
    points: [5850, 13_500, 22_500],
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
    points: [4200, 10_000, 14_500],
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
    moves: 11,
    points: [10_500, 28_500, 53_000],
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
    points: [3300, 8800, 11_500],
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
    goals: { horizontal_arrow: 'all', vertical_arrow: 'all', road_tile: 'all' },
    moves: 14,
    points: [6800, 12_000, 14_500],
    board: `
      .   .   .   .   -   -   -   -   -
      .   1.↔ 1   .   .   -   -   -   -
      .   1   1.↕ 1   .   .   .   .   .
      .   1   1   1.↔ 1   1   1   1   .
      .   1   1   1   1.↕ 1   1   1   .
      .   1   1   1   1   1.↔ 1   1   .
      .   .   .   .   .   1   1.↕ 1   .
      -   -   -   -   .   .   1   1.↔ .
      -   -   -   -   -   .   .   .   .`,
  },
];
