/** The opera. Gifts are the bouquets, thrown from above, and they have to reach the stage. */
import type { LevelPage } from '../page';

export const levels: readonly LevelPage[] = [
  // The first bouquets.
  {
    goals: { gift: 'all', red: 35 },
    moves: 27,
    points: [7350, 14_000, 19_000],
    board: `
      . . . - - - . . .
      - . . . - . . . -
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . G . . . G . .
      - . . . . . . . -
      - - - - - - - - -`,
  },
  // A high note. It hangs in the air for a while.
  {
    colors: 'rbgyp',
    goals: { gift: 'all', purple: 26 },
    moves: 26,
    points: [4400, 10_500, 13_500],
    board: `
      - - - - . . . . -
      - - - - . . . . .
      - - - - . . . . .
      - - - - . . . - .
      - - - . . . . - -
      . . . . . . . - -
      . . . . . . . - -
      . . G . G . . - -
      - . . . . . - - -`,
  },
  // A helmet with horns. Somebody always wears one.
  {
    colors: 'rbypc',
    goals: { gift: 'all', suitcase: 'all', yellow: 25 },
    moves: 20,
    points: [4650, 10_500, 15_000],
    board: `
      .   -   -   -   -   -   -   -   .
      .   .   -   .   .   .   -   .   .
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      -   .   [1] .   .   .   [1] .   -
      -   .   [1] .   G   .   [1] .   -
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      -   -   -   -   -   -   -   -   -`,
  },
  // The boxes on both sides throw at the same time.
  {
    goals: { gift: 'all', stamp: 'all', cyan: 28 },
    moves: 27,
    points: [6700, 12_500, 17_000],
    board: `
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  -  -  -  .  .  .
      .  .  .  -  -  -  .  .  .
      .  G  .  .  .  .  .  G  .
      .  .  .s .  .s .  .s .  .
      .  .  .  .s .  .s .  .  .
      -  .  .  .  .  .  .  .  -
      -  -  -  -  -  -  -  -  -`,
  },
  // It rains roses, and one star.
  {
    colors: 'rbgpc',
    goals: { gift: 'all', red: 35, green: 20 },
    moves: 19,
    points: [8450, 16_000, 21_500],
    board: `
      - . . . - . . . -
      . . . . . . . . .
      . . . . * . . . .
      . . . . . . . . .
      - . . . . . . . -
      - . . G . G . . -
      . . . . G . . . .
      - . . . . . . . -
      - - . . . . . - -`,
  },
];
