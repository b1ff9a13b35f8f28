/** The opera. Gifts are the bouquets, thrown from above, and they have to reach the stage. */
import type { LevelPage } from '../page';

export const levels: readonly LevelPage[] = [
  // The first bouquets.
  {
    goals: { gift: 'all', red: 35 },
    moves: 27,
    points: [7300, 15_000, 22_500],
    board: `
      . . . - - - . . .
      . . . . - . . . .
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
    goals: { gift: 'all', purple: 28 },
    moves: 28,
    points: [5750, 10_500, 15_500],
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
    points: [5150, 10_500, 17_000],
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
    moves: 26,
    points: [6700, 12_500, 19_000],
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
    moves: 18,
    points: [7750, 16_500, 26_500],
    board: `
      - . . . - . . . -
      . . . . . . . . .
      . . . . * . . . .
      . . . . . . . . .
      - . . . . . . . -
      . . . G . G . . .
      . . . . G . . . .
      - . . . . . . . -
      - - . . . . . - -`,
  },
];
