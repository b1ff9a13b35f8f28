/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // Dynamite!
  {
    goals: { ground: 'all' },
    moves: 10,
    points: [5350, 11_500, 15_500],
    board: `
      .  .  .  .  -  .  .  .  .
      .  .  .  -  -  -  .  .  .
      .  .  .  .  .  .  .  .  .
      .  #  #  #  #  #  #  #  .
      .  #  .o #  #  #  .o #  .
      .  #  #  #  #  #  #  #  .
      .  #  #  .o #  .o #  #  .
      .  .  .  .  .  .  .  .  .
      .  .  -  .  .  .  -  .  .`,
  },
  // The gold rush.
  {
    colors: 'rbgyp',
    goals: { gold: 'all' },
    moves: 10,
    points: [3800, 9100, 13_000],
    board: `
      .  .  .  .  .  -  -  -  -
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  $  $  $  $  $  $  $  .
      .  $  $  $  .  $  $  $  .
      .  $  $  $  $  $  $  $  .
      .  .  .  .↔ .  .↔ .  .  .
      .  .  .  .  .  .  .  .  -
      -  -  -  -  -  -  -  -  -`,
  },
  // The camp at night, with a star over each tent.
  {
    colors: 'rbyp',
    goals: { yellow: 130 },
    moves: 14,
    points: [35_000, 67_500, 100_000],
    board: `
      . . . - - - . . .
      . . . . - . . . .
      . * . . . . . * .
      . . . . . . . . .
      . . . . * . . . .
      . . * . . . * . .
      . . . . . . . . .
      . . - . . . - . .
      - - - . . . - - -`,
  },
  // The rapids. Hold on to your luggage!
  {
    colors: 'rbgyp',
    goals: { dirt: 'all', suitcase: 'all' },
    moves: 8,
    points: [3750, 9100, 13_000],
    board: `
      .   .   .   -   -   -   .   .   .
      -   .   .   .   .   .   .   .   -
      -   .   .   .   .   .   .   .   -
      [d] [d] [3] .   [d] [3] [d] .   [d]
      .   .   .   .   .   .   .   .   .
      [d] [3] [d] .   [3] .   [3] [3] [d]
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      -   -   .   .   -   .   .   -   -`,
    ways: `
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      > > > > > > > > >
      . . . . . . . . .
      > > > > > > > > >
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .`,
  },
  // A runaway train, and everybody's luggage on board.
  {
    colors: 'rbgyp',
    goals: { suitcase: 'all' },
    moves: 9,
    points: [4400, 11_500, 16_500],
    board: `
      -   .   .   .   .   .   .   .   -
      -   .   .   .   .   .   .   .   -
      [3] .   [3] .   [3] .   [3] .   [2]
      .   .   .   .   .   .   .   .   .
      .   [2] .   [3] .   [3] .   [2] .
      .   .   .   .   .   .   .   .   .
      [2] .   [3] .   [3] .   [3] .   [2]
      .   .   -   .   .   .   -   .   .
      .   .   -   -   -   -   -   .   .`,
    ways: `
      . . . . . . . . .
      . . . . . . . . .
      > > > > > > > > >
      . . . . . . . . .
      > > > > > > > > >
      . . . . . . . . .
      > > > > > > > > >
      . . . . . . . . .
      . . . . . . . . .`,
  },
  // Down to the river: nothing but earth.
  {
    colors: 'rbgyc',
    goals: { ground: 'all' },
    moves: 13,
    points: [5200, 11_000, 14_500],
    board: `
      .  .  .  -  -  -  .  .  .
      .  .  .  .  -  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  #  #  #  #  #  #  #  .
      .  #  .↕ #  #  #  .↕ #  .
      .  #  #  #  .o #  #  #  .
      -  -  #  #  #  #  #  -  -
      -  -  -  .  #  .  -  -  -
      -  -  -  -  -  -  -  -  -`,
  },
];
