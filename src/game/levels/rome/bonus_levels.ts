/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // Chariots, one in each lane.
  {
    colors: 'rbgyp',
    goals: { road_tile: 'all' },
    moves: 11,
    points: [4500, 11_000, 18_500],
    board: `
      -  .  .  .  .  .  .  .  -
      .↔ 1  1  1  1  1  1  1  .
      .  .  .  .  .  .  .  .  .
      .  1  1  1  1  1  1  1  .↔
      .  .  -  -  -  -  -  .  .
      .↔ 1  1  1  1  1  1  1  .
      .  .  .  .  .  .  .  .  .
      .  1  1  1  1  1  1  1  .↔
      -  .  .  .  .  .  .  .  -`,
  },
  // A legion of luggage attacks in a wedge.
  {
    colors: 'rbgy',
    goals: { suitcase: 'all' },
    moves: 9,
    points: [6300, 23_500, 88_500],
    board: `
      -   .   .   .   .   .   .   .   -
      .   .   .   .   .   .   .   .   .
      .   .   .   .   [2] .   .   .   .
      .   .   .   [2] [1] [2] .   .   .
      .   .   [2] [1] [1] [1] [2] .   .
      .   [2] [1] [1] .   [1] [1] [2] .
      .   [1] [1] .   .   .   [1] [1] .
      .   .   .   .   -   .   .   .   .
      .   .   .   -   -   -   .   .   .`,
  },
  // A fountain of bombs.
  {
    colors: 'rbypc',
    goals: { balloon: 'all', cyan: 24 },
    moves: 9,
    points: [3400, 8650, 13_000],
    board: `
      .  .  -  .  .  .  -  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .o .  .o .  .o .  .
      -  -  .  .o .  .o .  -  -
      -  -  -  .  .  .  -  -  -
      -  -  -  .  .o .  -  -  -
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      -  .  .  .  .  .  .  .  -`,
  },
  // Four pizzas to take away.
  {
    colors: 'rbgyp',
    goals: { wheel_1: 'all' },
    moves: 12,
    points: [8750, 16_000, 23_500],
    board: `
      .  .  .  .  -  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  W1 W2 .  .  .  W1 W2 .
      .  W3 W4 .  .  .  W3 W4 .
      -  .  .  .  .+ .  .  .  -
      .  W1 W2 .  .  .  W1 W2 .
      .  W3 W4 .  .  .  W3 W4 .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  -  .  .  .  .`,
  },
  // All roads lead to one place.
  {
    colors: 'rbgyc',
    goals: { road_tile: 'all' },
    moves: 9,
    points: [7050, 15_000, 25_500],
    board: `
      -  -  .  .  .  .  .  -  -
      -  .  .  .  1  .  .  .  -
      .  .  1  .  2  .  1  .  .
      .  .  .  2  2  2  .  .  .
      .  1  2  2  2* 2  2  1  .
      .  .  .  2  2  2  .  .  .
      .  .  1  .  2  .  1  .  .
      -  .  .  .  1  .  .  .  -
      -  -  .  .  .  .  .  -  -`,
  },
  // The arena by night.
  {
    colors: 'rgbpc',
    goals: { purple: 26, blue: 26, green: 26 },
    moves: 11,
    points: [5000, 10_000, 15_000],
    board: `
      - - - - - - - - -
      - - . . . . . - -
      - . . . * . . . -
      . . . . . . . . .
      . * . - - - . * .
      . . . . . . . . .
      - . . . * . . . -
      - - . . . . . - -
      - - - - - - - - -`,
  },
];
