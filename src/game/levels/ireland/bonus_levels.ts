/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // A lucky clover: one star, four leaves.
  {
    colors: 'rbgy',
    goals: { leaf: 'all', green: 60 },
    moves: 14,
    points: [10_000, 20_000, 36_000],
    board: `
      -    -    .    .    -    .    .    -    -
      -    .    .    .    .    .    .    .    -
      -    .    .    .    .    .    .    .    -
      -    -    .    .    [l]  .    .    -    -
      -    .    .    [l]  *[l] [l]  .    .    -
      -    .    .    .    [l]  .    .    .    -
      -    -    .    .    .    .    .    -    -
      -    -    -    -    .    -    -    -    -
      -    -    -    -    .    -    -    -    -`,
  },
  // A reel. Two steps to the left, two to the right, and nobody knows how it ends.
  {
    colors: 'rbgyp',
    goals: { yellow: 38, red: 38 },
    moves: 11,
    points: [6800, 13_500, 21_000],
    board: `
      - - - - - - - - -
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      - - - - - - - - -
      - - - - - - - - -`,
    ways: `
      . . . . . . . . .
      > > > > > > > > >
      < < < < < < < < <
      . . . . . . . . .
      . . . . . . . . .
      > > > > > > > > >
      < < < < < < < < <
      . . . . . . . . .
      . . . . . . . . .`,
  },
  // The pot of gold, from inside.
  {
    colors: 'rbgy',
    goals: { gold: 'all' },
    moves: 9,
    points: [7200, 29_000, 110_000],
    board: `
      . - . . . . . - .
      . . . . . . . . .
      . . $ $ $ $ $ . .
      . $ $ $ $ $ $ $ .
      . $ $ $ $ $ $ $ .
      . $ $ $ $ $ $ $ .
      . . $ $ $ $ $ . .
      . . . . . . . . .
      - - . . . . . - -`,
  },
  // Sheep on the road. It will take a while.
  {
    colors: 'rbgyp',
    goals: { suitcase: 'all', ground: 'all' },
    moves: 9,
    points: [4400, 12_000, 22_500],
    board: `
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      [2] #   [2] .   #   .   [2] #   [2]
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      [2] #   [2] .   #   .   [2] #   [2]
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      -   -   .   -   -   -   .   -   -`,
    ways: `
      . . . . . . . . .
      . . . . . . . . .
      > > > > > > > > >
      . . . . . . . . .
      . . . . . . . . .
      < < < < < < < < <
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .`,
  },
  // A storm from the sea, with everything that belongs to one.
  {
    colors: 'rbgyp',
    goals: { dirt: 'all', blue: 30 },
    moves: 10,
    points: [4600, 11_000, 18_000],
    board: `
      -   -   -   -   .   .   .   -   -
      -   -   .   .   .   .   .   .   -
      .   .   .   .   .   .   .   .   .
      .   .   .↔  .   .↕  .   .↔  .   .
      .   [d] [d] [d] [d] [d] [d] [d] .
      .   .   [d] [d] [d] [d] [d] .   .
      .   .   .   .↕  .   .↕  .   .   .
      .   .   .   .   .   .   .   .   .
      .   -   .   -   .   -   .   -   .`,
  },
  // A double rainbow: two stars, side by side.
  {
    colors: 'rbgyp',
    goals: { red: 28, green: 28 },
    moves: 12,
    points: [4000, 9250, 14_000],
    board: `
      - - . . . . . - -
      - . . . . . . . -
      . . . . . . . . .
      . . . * * . . . .
      . . . - - - . . .
      . . . - - - . . .
      . . . - - - . . .
      . . . - - - . . .
      - . . - - - . . -`,
  },
];
