/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // All lamps on: a hat of neon.
  {
    colors: 'rbgyp',
    goals: { horizontal_arrow: 'all', vertical_arrow: 'all', yellow: 30 },
    moves: 12,
    points: [4450, 9800, 12_500],
    board: `
      -  -  .  .  -  .  .  -  -
      -  -  .  .  .  .  .  -  -
      -  -  .  .↕ .  .↕ .  -  -
      -  -  .  .  .↔ .  .  -  -
      .  -  .  .↕ .  .↕ .  -  .
      .  .  .  .  .  .  .  .  .
      .  .  .↔ .  .↔ .  .↔ .  .
      -  .  .  .  .  .  .  .  -
      -  -  -  -  -  -  -  -  -`,
  },
  // A wedding in eight moves.
  {
    colors: 'rgyp',
    goals: { gift: 'all', red: 32 },
    moves: 9,
    points: [4950, 12_000, 19_000],
    board: `
      -  -  -  -  -  -  -  -  -
      -  -  -  -  .  -  -  -  -
      -  -  -  .  .  .  -  -  -
      -  -  .  .  .  .  .  -  -
      -  -  .  G  .  G  .  -  -
      -  -  .  .  G  .  .  -  -
      -  .  .  .o .  .o .  .  -
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .`,
  },
  // The show begins: a star in each spotlight.
  {
    goals: { crystal: 5, purple: 100 },
    colors: 'rbyp',
    moves: 13,
    points: [24_500, 43_000, 66_000],
    board: `
      - . . . - . . . -
      - . . . . . . . -
      . . . * . * . . .
      . . . . . . . . .
      - . * . * . * . -
      - . . . . . . . -
      - - . . . . . - -
      - - - . . . - - -
      - - - . . . - - -`,
  },
  // Two cups, and only the magician knows which gift is where.
  {
    goals: { gift: 'all', blue: 45 },
    colors: 'rbyp',
    sources: [1, 1, 1, 1, 0, 0, 0, 0, 0],
    moves: 13,
    points: [9550, 19_500, 32_500],
    ways: `
      . . . . . B C D .
      . . . . . . . . .
      . . . . . . . . A
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      a b c d . . . . .
      . . . . . . . . .`,
    board: `
      -  .  .  .  -  .  .  .  -
      -  .  .  .  -  .  .  .  -
      .  .  .  .  -  .  .  .  .
      .  .  .  .  -  .  .  .  .
      .  .  .  .  -  .  .  .↔ .
      .  .  .  .  -  .  .↔ .  .
      .  G  .  G  -  .  .  .  .
      .  .  .  .  -  .  .  .  .
      -  -  -  -  -  -  -  -  -`,
  },
  // The volcano in front of the hotel goes off every hour.
  {
    colors: 'rbgyp',
    goals: { balloon: 'all', red: 33 },
    moves: 13,
    points: [5350, 11_000, 15_500],
    board: `
      -  -  .  .  -  .  .  -  -
      -  -  .  .  .o .  .  -  -
      -  -  .  .o .  .o .  -  -
      -  .  .  .  .o .  .  .  -
      -  .  .  .o .  .o .  .  -
      -  .  .  .  .o .  .  .  -
      -  .  .  .o .  .o .  .  -
      -  .  .  .  .  .  .  .  -
      -  -  -  -  -  -  -  -  -`,
  },
  // Encore! The curtain opens once more, and everything is loaded.
  {
    colors: 'rbgyp',
    goals: { red: 30, yellow: 30, purple: 30 },
    moves: 11,
    points: [6700, 13_000, 16_500],
    board: `
      .  .  .  .  .  .  .  .  .
      .  .↔ .o .+ *  .+ .o .↔ .
      .  .↕ .↔ .↕ .o .↕ .↔ .↕ .
      .  .  .  .  .  .  .  .  .
      .  .o .  .  -  .  .  .o .
      .  .↕ .  -  -  -  .  .↕ .
      .  .  .  -  -  -  .  .  .
      .  .  .  -  -  -  .  .  .
      .  .  .  -  -  -  .  .  .`,
  },
];
