/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // Apple rain.
  {
    colors: 'rbgya',
    goals: { boss: 'all', blue: 19 },
    baskets: [14, 16],
    moves: 9,
    points: [4000, 10_500, 19_500],
    board: `
      . a . a . a . a .
      a . a . a . a . a
      . . . . . . . . .
      a . a . a . a . a
      . a . a . a . a .
      - B % . . . B % -
      - % % . . . % % -
      - - . . . . . - -
      - - . . . . . - -`,
  },
  // A torch relay: one lightning lights the next.
  {
    colors: 'rbgyp',
    goals: { horizontal_arrow: 'all', vertical_arrow: 'all', green: 45 },
    moves: 13,
    points: [6800, 15_500, 25_500],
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
    goals: { balloon: 'all', blue: 35 },
    moves: 15,
    points: [5200, 11_000, 17_000],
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
    moves: 12,
    points: [4450, 12_500, 22_500],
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
    goals: { gift: 'all', ribbon: 'all', yellow: 40 },
    moves: 10,
    points: [10_000, 30_500, 88_000],
    board: `
      -  -  -  -  -  -  -  -  -
      -  .  .  .  -  .  .  .  -
      -  .  .  .  .  .  .  .  -
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  G  .  .  .  G  .  .
      .  .~ .~ .~ .  .~ .~ .~ .
      .  .  .  .  .  .  .  .  .`,
  },
  // A basket for a giant.
  {
    colors: 'rgcaa',
    goals: { boss: 'all' },
    baskets: [60],
    moves: 11,
    points: [5850, 15_500, 39_500],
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
