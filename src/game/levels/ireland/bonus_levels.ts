/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // A lucky clover: one star, four leaves.
  {
    colors: 'rbgyp',
    goals: { green: 30 },
    moves: 15,
    points: [3550, 9350, 13_000],
    board: `
      -    -    .    .    -    .    .    -    -
      -    .    .    .    .    .    .    .    -
      -    .    .    .    .    .    .    .    -
      -    -    .    .    [l]  .    .    -    -
      -    .    .    [l]  *[l] [l]  .    .    -
      -    .    .    .    [l]  .    .    .    -
      -    -    .    .    .    .    .    -    -
      -    -    -    .    .    .    -    -    -
      -    -    -    .    .    .    -    -    -`,
  },
  // A reel. Two steps to the left, two to the right, and nobody knows how it ends.
  {
    colors: 'rbgyp',
    goals: { yellow: 38, red: 38 },
    moves: 12,
    points: [6900, 13_500, 18_500],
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
  // The pot of gold, from inside. Something else lies on its bottom.
  {
    colors: 'rbgyp',
    goals: { gold: 'all', find: 'all' },
    moves: 14,
    points: [5300, 13_500, 18_000],
    board: `
      -  -  .  .  .  .  .  -  -
      .  .  .  .  .  .  .  .  .
      .  .  $  $  .  $  $  .  .
      .  .  $  $  .+ $  $  .  .
      .  .  $  D$ D  D$ $  .  .
      -  .  $  D$ D$ D$ $  .  -
      -  .  .  D$ D$ D$ .  .  -
      -  .  .  .  .  .  .  .  -
      -  -  .  .  -  .  .  -  -`,
  },
  // Sheep on the road. It will take a while.
  {
    colors: 'rbgyp',
    goals: { suitcase: 'all', ground: 'all' },
    moves: 12,
    points: [5450, 11_500, 17_500],
    board: `
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      [2] #   [2] .   #   .   [2] #   [2]
      .   .   .   .   .   .   .   .   .
      -   -   .   .   .   .   .   -   -
      [2] #   [2] .   #   .   [2] #   [2]
      .   .   .   .   .   .   .   .   .
      -   .   .   .   .   .   .   .   -
      -   .   .   -   -   -   .   .   -`,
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
    goals: { dirt: 'all', stump: 'all' },
    moves: 10,
    points: [4300, 10_500, 14_500],
    board: `
      -   -   -   -   .   .   .   -   -
      -   -   .   .   .   .   .   .   -
      .   .   .   .   .   .   .   .   .
      .   .   .↔  .   .↕  .   .↔  .   .
      .   [d] [d] [d] [d] [d] [d] [d] .
      .   .   [d] [d] [d] [d] [d] .   .
      .   .   S3  .↕  S3  .↕  S3  .   .
      .   .   .   .   .   .   .   .   .
      .   -   .   -   .   -   .   -   .`,
  },
  // A double rainbow: two stars, side by side.
  {
    colors: 'rbgyp',
    goals: { red: 28, green: 28 },
    moves: 12,
    points: [3550, 9100, 12_500],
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
