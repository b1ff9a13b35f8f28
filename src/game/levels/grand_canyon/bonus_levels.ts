/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // Dynamite!
  {
    goals: { ground: 'all', blue: 24 },
    moves: 12,
    points: [6700, 13_500, 22_500],
    board: `
      .  .  .  -  -  -  .  .  .
      .  .  .  .  .  .  .  .  .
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
    moves: 9,
    points: [3200, 8900, 16_000],
    board: `
      -  .  .  .  -  .  .  .  -
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  $  $  $  $  $  $  $  .
      .  $  $  $  .  $  $  $  .
      .  $  $  $  $  $  $  $  .
      .  .  .  .↔ .  .↔ .  .  .
      .  .  .  .  .  .  .  .  .
      .  -  .  -  .  -  .  -  .`,
  },
  // The camp at night, with a star over each tent.
  {
    colors: 'rbyp',
    goals: { crystal: 5, yellow: 130 },
    moves: 11,
    points: [41_000, 79_500, 140_000],
    board: `
      . - . . - . . - .
      . . . . . . . . .
      . * . . . . . * .
      . . . . . . . . .
      . . . . * . . . .
      . . * . . . * . .
      . . . . . . . . .
      . . - . . . - . .
      . - - . . . - - .`,
  },
  // The rapids. Hold on!
  {
    colors: 'rbgyp',
    goals: { dirt: 'all', purple: 34 },
    moves: 8,
    points: [6300, 13_000, 21_500],
    board: `
      .   .   -   -   -   -   -   .   .
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      [d] [d] [d] .   [d] [d] [d] .   [d]
      .   .   .   .   .   .   .   .   .
      [d] .   [d] [d] [d] .   [d] [d] [d]
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      -   -   .   .   -   .   .   -   -`,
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
  // A runaway train, and everybody's luggage on board.
  {
    colors: 'rbgyp',
    goals: { suitcase: 'all', red: 30 },
    moves: 8,
    points: [7900, 14_500, 23_000],
    board: `
      -   .   .   .   .   .   .   .   -
      .   .   .   .   .   .   .   .   .
      [2] .   [2] .   [2] .   [2] .   [2]
      .   .   .   .   .   .   .   .   .
      .   [2] .   [2] .   [2] .   [2] .
      .   .   .   .   .   .   .   .   .
      [2] .   [2] .   [2] .   [2] .   [2]
      .   .   .   .   .   .   .   .   .
      .   .   -   -   .   -   -   .   .`,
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
    colors: 'rbgy',
    goals: { ground: 'all', blue: 20 },
    moves: 11,
    points: [18_000, 51_000, 125_000],
    board: `
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      #  #  #  #  #  #  #  #  #
      #  #  .↕ #  #  #  .↕ #  #
      #  #  #  #  #  #  #  #  #
      -  #  #  #  #  #  #  #  -
      -  -  #  #  #  #  #  -  -
      -  -  -  .  .  .  -  -  -`,
  },
];
