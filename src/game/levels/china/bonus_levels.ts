/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // Firecrackers on a string.
  {
    colors: 'rbgyp',
    goals: { balloon: 'all', red: 30 },
    moves: 10,
    points: [4700, 10_000, 16_000],
    board: `
      -  -  -  .  .  .  -  -  -
      -  -  -  .  .  .  -  -  -
      -  .  .  .  .o .  .  .  -
      .  .  .o .  .  .  .o .  .
      .  .  .  .  .o .  .  .  .
      .  .  .o .  .  .  .o .  .
      -  .  .  .  .o .  .  .  -
      -  -  -  .  .  .  -  -  -
      -  -  -  .  .  .  -  -  -`,
  },
  // A kite is cut loose. The gifts on it are free as soon as the ropes below them are.
  {
    colors: 'rbgp',
    goals: { gift: 'all', purple: 35 },
    moves: 10,
    points: [4700, 13_500, 28_500],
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
    colors: 'rbgy',
    goals: { stump: 'all', blue: 31 },
    moves: 8,
    points: [12_000, 41_000, 140_000],
    board: `
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  S2 .  S2 .  S2 .  S2 .
      .  S1 .  S1 .  S1 .  S1 .
      .  S2 .  S2 .  S2 .  S2 .
      .  S1 .  S1 .  S1 .  S1 .
      .  S1 .  S1 .  S1 .  S1 .
      .  .  .  .  .  .  .  .  .
      -  .  -  .  .  .  -  .  -`,
  },
  // Gifts behind the wall.
  {
    colors: 'rgyp',
    goals: { gift: 'all', red: 50 },
    moves: 12,
    points: [10_500, 27_000, 58_000],
    board: `
      - - - - - - - - -
      . . - . . . - . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . G . G . G . .
      . . . . . . . . .
      . . . . . . . . .
      - - - - - - - - -`,
    walls: `
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      _ _ _ _ _ _ _ _ _
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .`,
  },
  // The feast of lanterns: each has a star for a light.
  {
    colors: 'rbgypc',
    goals: { red: 20, yellow: 20, purple: 20 },
    moves: 12,
    points: [3400, 9200, 13_000],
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
    moves: 12,
    points: [3650, 8000, 12_000],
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
