/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // Apple rain over two baskets.
  {
    colors: 'bgypa',
    goals: { boss: 'all', blue: 15 },
    baskets: [16, 16],
    moves: 10,
    points: [4250, 10_000, 15_500],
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
  // A torch relay: one lightning lights the next.
  {
    colors: 'rbgyp',
    goals: { horizontal_arrow: 'all', vertical_arrow: 'all', green: 45 },
    moves: 14,
    points: [7850, 15_500, 23_000],
    board: `
      -  -  .  .  .  .  .  .  .
      -  -  .↔ .  .  .  .  .↕ .
      -  -  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .↕ .  .  .  .  .↔ .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  -  -
      .  .↔ .  .  .  .↕ .  -  -
      .  .  .  .  .  .  .  -  -`,
  },
  // A pediment of bombs.
  {
    colors: 'rbgpc',
    goals: { balloon: 'all', blue: 29 },
    moves: 12,
    points: [4200, 9350, 12_500],
    board: `
      -  -  -  -  -  -  -  -  -
      -  -  -  -  .  -  -  -  -
      -  -  -  .  .  .  -  -  -
      -  -  .  .  .  .  .  -  -
      -  .  .  .o .  .o .  .  -
      .  .  .  .  .o .  .  .  .
      .  .  .o .  .o .  .o .  .
      -  .  .  .  .  .  .  .  -
      -  .  .  .  .  .  .  .  -`,
  },
  // Marathon: one long road.
  {
    colors: 'rgypc',
    goals: { road_tile: 'all' },
    moves: 13,
    points: [5400, 13_000, 21_000],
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
    points: [11_000, 31_500, 54_500],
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
    moves: 12,
    points: [5600, 16_000, 29_500],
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
