/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // Chariots, one in each lane.
  {
    colors: 'rbgyp',
    goals: { road_tile: 'all' },
    moves: 12,
    points: [5200, 11_000, 16_000],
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
    colors: 'rbgyp',
    goals: { suitcase: 'all' },
    moves: 8,
    points: [3400, 8850, 13_000],
    board: `
      -   -   .   .   .   .   .   -   -
      .   .   .   .   .↕  .   .   .   .
      .   .   .   .   [2] .   .   .   .
      .   .   .   [2] [1] [2] .   .   .
      -   .   [2] [1] .o  [1] [2] .   -
      .   [1] [1] .   .   .   [1] [1] .
      .   [1] .   .↔  .   .↔  .   [1] .
      .   .   .   .   -   .   .   .   .
      .   .   .   -   -   -   .   .   .`,
  },
  // A fountain of bombs.
  {
    colors: 'rbypc',
    goals: { balloon: 'all', cyan: 23 },
    moves: 9,
    points: [3150, 8450, 12_000],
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
    moves: 13,
    points: [9250, 16_000, 21_000],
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
    moves: 10,
    points: [6650, 14_500, 22_500],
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
    moves: 12,
    points: [4750, 10_500, 13_500],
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
