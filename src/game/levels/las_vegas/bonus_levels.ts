/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // All lamps on: a hat of neon.
  {
    colors: 'rbgyp',
    goals: { horizontal_arrow: 'all', vertical_arrow: 'all', road_tile: 'all' },
    moves: 9,
    points: [4950, 9750, 12_500],
    board: `
      -   -   .   .   -   .   .   -   -
      -   -   .   .   .   .   .   -   -
      -   -   .   2.↕ 2   2.↕ .   -   -
      -   -   .   2   2.↔ 2   .   -   -
      .   -   .   2.↕ 2   2.↕ .   -   .
      .   .   .   2   2   2   .   .   .
      .   .   2.↔ 2   2.↔ 2   2.↔ .   .
      -   .   .   .   .   .   .   .   -
      -   -   -   -   -   -   -   -   -`,
  },
  // A wedding in eight moves.
  {
    colors: 'rgypc',
    goals: { gift: 'all', stamp: 'all', road_tile: 'all' },
    moves: 13,
    points: [4350, 10_000, 12_500],
    board: `
      -   -   -   -   -   -   -   -   -
      -   -   -   -   .   -   -   -   -
      -   -   -   .   .   .   -   -   -
      -   -   .   .   2   .   .   -   -
      -   -   .   G   2.s G   .   -   -
      -   -   .   2.s G   2.s .   -   -
      -   .   .   2.o 2.s 2.o .   .   -
      .   .   2   2.s 2   2.s 2   .   .
      .   .   .   .   .   .   .   .   .`,
  },
  // The show begins: a star in each spotlight.
  {
    colors: 'rbyp',
    goals: { purple: 80, red: 40 },
    moves: 10,
    points: [14_000, 36_500, 57_500],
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
  // The volcano in front of the hotel goes off every hour, with logs for stones.
  {
    colors: 'rbgyp',
    goals: { balloon: 'all', stump: 'all' },
    moves: 12,
    points: [5500, 10_500, 14_000],
    board: `
      -  -  .  .  -  .  .  -  -
      -  -  .  .  .o .  .  -  -
      -  -  .  .o S2 .o .  -  -
      -  .  .  S2 .o S2 .  .  -
      -  .  S2 .o S3 .o S2 .  -
      -  .  .  S2 .o S2 .  .  -
      -  .  S3 .o S3 .o S3 .  -
      -  .  .  .  .  .  .  .  -
      -  -  -  -  -  -  -  -  -`,
  },
  // Encore! The curtain opens once more, and everything is loaded.
  {
    colors: 'rbgyp',
    goals: { red: 30, yellow: 30, purple: 30 },
    moves: 11,
    points: [6500, 12_500, 17_000],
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
