/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // The perfect wave, and the luggage that it washes ashore.
  {
    colors: 'rbycp',
    goals: { horizontal_arrow: 'all', suitcase: 'all' },
    moves: 12,
    points: [4950, 10_000, 13_500],
    board: `
      -   -   -   .   .   .   .   -   -
      -   -   .   .   .   .   .   .   .
      -   .   .   .↔  .   .↔  .   .   .
      -   .   .   .   .   -   -   .   .
      .   .   .↔  .   .↔  -   -   -   -
      .   .   .   .   .   .   -   -   -
      .   .   .↔  .   .↔  .   .↔  .   .
      .   [2] [2] [2] [2] [2] [2] [2] .
      .   .   .   .   .   .   .   .   .`,
  },
  // What one throws away comes back.
  {
    colors: 'rbgyp',
    goals: { suitcase: 'all' },
    moves: 10,
    points: [2950, 6650, 9400],
    board: `
      .   .   .   .   -   -   -   -   -
      .   [3] [3] .   -   -   -   -   -
      .   .   .   .   -   -   -   -   -
      .   [3] [3] .   -   -   -   -   -
      .   .   [3] .   .   -   -   -   -
      .   .   .   .   [3] .   [3] .   .
      -   .   [3] .   .   .   [3] .   .
      -   -   .   .   .   .   .   .   .
      -   -   -   .   .   .   .   .   .`,
    ways: `
      . . . . . . . . .
      . > v . . . . . .
      . ^ v . . . . . .
      . ^ v . . . . . .
      . ^ v . . . . . .
      . ^ > > > > > v .
      . ^ < < < < < < .
      . . . . . . . . .
      . . . . . . . . .`,
  },
  // A night at the opera. All the stars are singing.
  {
    colors: 'rbyp',
    goals: { crystal: 4, purple: 80 },
    moves: 11,
    points: [18_500, 39_000, 59_500],
    board: `
      -  -  -  -  -  -  -  -  -
      -  -  -  -  .  -  -  -  -
      -  -  .  .  *  .  .  -  -
      -  .  .  .  .  .  .  .  -
      .  .  *  .  .  .  *  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .o *  .o .  .  .
      .  .  .  .  .  .  .  .  .
      -  -  .  .  .  .  .  -  -`,
  },
  // A shark in the bay. One bomb has to do.
  {
    colors: 'rbgy',
    goals: { dirt: 'all', balloon: 'all', blue: 58 },
    moves: 11,
    points: [16_000, 31_500, 60_500],
    board: `
      -   -   -   .   .   .   -   -   -
      -   .   .   .   .   .   .   .   -
      -   .   .   .   -   .   .   .   -
      .   .   [d] [d] [d] [d] [d] .   .
      .   .   [d] [d] .o  [d] [d] .   .
      .   .   [d] [d] [d] [d] [d] .   .
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      -   -   .   .   .   .   .   -   -`,
  },
  // Barbecue on the beach. Pizza is what burns least.
  {
    colors: 'rbyp',
    goals: { wheel_1: 'all', red: 60 },
    moves: 11,
    points: [15_500, 32_000, 51_500],
    board: `
      -  -  .  .  .  .  .  -  -
      -  .  .  .  .  .  .  .  -
      .  .  .  .  .  .  .  .  .
      .  W1 W2 .  .o .  W1 W2 .
      .  W3 W4 .  .  .  W3 W4 .
      -  .  .  .  .  .  .  .  -
      -  -  .  .  .  .  .  -  -
      -  .  .  .  -  .  .  .  -
      .  .  .  -  -  -  .  .  .`,
  },
  // Midnight in the harbour. Nobody has saved any rockets.
  {
    colors: 'rbgyp',
    goals: { red: 38, blue: 38, yellow: 38 },
    moves: 12,
    points: [7100, 16_000, 21_500],
    board: `
      -  .  .  .  -  .  .  .  -
      .  .  .↕ .  .  .  .↕ .  .
      .  .↔ .o .↔ .  .↔ .o .↔ .
      .  .  .↕ .  .  .  .↕ .  .
      -  .  .  .  .+ .  .  .  -
      -  -  .  .  .o .  .  -  -
      -  .  .  .+ .  .+ .  .  -
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .`,
  },
];
