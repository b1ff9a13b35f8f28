/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // Apple rain over two baskets.
  {
    colors: 'bgypa',
    goals: { boss: 'all', blue: 15 },
    baskets: [16, 16],
    moves: 10,
    points: [4400, 11_000, 15_000],
    board: `
      - - . . . . . - -
      - . . . . . . . -
      a . a . a . a . a
      . a . a . a . a .
      a . a . a . a . a
      . . . . . . . . .
      . B % . . . B % .
      . % % . . . % % .
      - . . - - - . . -`,
  },
  // A torch relay: one lightning lights the next, all along the track.
  {
    colors: 'rbgyp',
    goals: { horizontal_arrow: 'all', vertical_arrow: 'all', road_tile: 'all' },
    moves: 8,
    points: [7000, 14_500, 20_500],
    board: `
      -   -   .   .   .   .   .   .   .
      -   -   .↔  1   1   1   1   1.↕ .
      -   -   .   1   1   1   1   1   .
      .   .   .   1   1   1   1   1   .
      .   1.↕ 1   1   1   1   1.↔ 1   .
      .   1   1   1   1   1   .   .   .
      .   1   1   1   1   1   .   -   -
      .   1.↔ 1   1   1   1.↕ .   -   -
      .   .   .   .   .   .   .   -   -`,
  },
  // A pediment of bombs, and what is left of its tiles.
  {
    colors: 'rbgpc',
    goals: { balloon: 'all', road_tile: 'all' },
    moves: 8,
    points: [4800, 9950, 13_000],
    board: `
      -   -   -   -   -   -   -   -   -
      -   -   -   -   .   -   -   -   -
      -   -   -   .   .   .   -   -   -
      -   -   .   .   2   .   .   -   -
      -   .   .   2.o 2   2.o .   .   -
      .   .   2   2   2.o 2   2   .   .
      .   .   2.o 2   2.o 2   2.o .   .
      -   .   2   2   2   2   2   .   -
      -   .   .   .   .   .   .   .   -`,
  },
  // Marathon: one long road.
  {
    colors: 'rgypc',
    goals: { road_tile: 'all' },
    moves: 13,
    points: [4950, 12_500, 20_000],
    board: `
      . . . . . . . . .
      . 1 1 1 1 1 1 1 .
      . . . . . . . 1 .
      - - . . . . . 1 .
      . 1 1 1 1 1 1 1 .
      . 1 . . . . . - -
      . 1 . . . . . . .
      . 1 1 1 1 1 1 1 .
      . . . . . . . . .`,
  },
  // Gifts, tied fast. They fall as soon as the ribbons below them are cut.
  {
    colors: 'rbyp',
    goals: { gift: 'all', ribbon: 'all', yellow: 25 },
    moves: 12,
    points: [10_500, 30_000, 59_000],
    board: `
      -  -  -  -  -  -  -  -  -
      -  -  .  .  -  .  .  -  -
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  G  .  G  .  G  .  .
      .  .  .~ .~ .~ .~ .~ .  .
      -  -  .  .  .  .  .  -  -`,
  },
  // A basket for a giant.
  {
    colors: 'ygcaa',
    goals: { boss: 'all' },
    baskets: [60],
    moves: 11,
    points: [5400, 15_500, 28_500],
    board: `
      - - - . . . - - -
      - - . . . . . - -
      - . . - - - . . -
      - . . - - - . . -
      . . . . . . . . .
      . . . . . . . . .
      . . . B % . . . .
      - . . % % . . . -
      - . . . . . . . -`,
  },
];
