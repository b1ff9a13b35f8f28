/**
 * Spring comes with leaves, and after the first souvenir with the water of the last snow. After the second one grows from the
 * other. Its guests may know nothing but Paris.
 */
import type { LevelPage } from '../page';

export const levels: readonly LevelPage[] = [
  // A bouquet. It is mostly leaves, as always.
  {
    goals: { leaf: 'all', yellow: 22 },
    moves: 16,
    points: [3550, 9250, 14_500],
    board: `
      -   .   .   -   .   -   .   .   -
      .   .   .   .   .   .   .   .   .
      .   .   [l] .   [l] .   [l] .   .
      .   .   [l] [l] .   [l] [l] .   .
      -   .   .   [l] [l] [l] .   .   -
      -   -   .   .   [l] .   .   -   -
      -   -   -   .   .   .   -   -   -
      -   -   .   .   .   .   .   -   -
      -   -   .   .   .   .   .   -   -`,
  },
  // A ladybird: nothing but colours, and seven dots for luck.
  {
    goals: { red: 28, green: 25 },
    moves: 24,
    points: [4500, 9950, 14_500],
    board: `
      - - - . - . - - -
      - - - . . . - - -
      - - . . . . . - -
      - . . . . . . . -
      . . . . - . . . .
      . . . . - . . . .
      . . . . - . . . .
      - . . . . . . . -
      - - . . . . . - -`,
  },
  // A bird house. Whoever moves in has luggage, and the garden grows.
  {
    goals: { leaf: 'all', suitcase: 'all', yellow: 27 },
    moves: 21,
    points: [3750, 9450, 14_000],
    board: `
      -   -   -   -   .   -   -   -   -
      -   -   -   .   .   .   -   -   -
      -   -   .   .   .   .   .   -   -
      -   .   .   .   .   .   .   .   -
      -   -   .   .   -   .   .   -   -
      -   -   .   [2] .   [2] .   -   -
      -   .   .   .   .   .   .   .   -
      .   .   [l] .   [l] .   [l] .   .
      .   .   [l] .   .   .   [l] .   .`,
  },
  // A watering can, and the first water. One puddle grows each time that none is dried.
  {
    goals: { dirt: 'all', green: 20 },
    moves: 18,
    points: [3550, 8050, 12_000],
    board: `
      -   -   -   -   -   -   .   .   .
      -   .   .   .   -   -   .   .   .
      -   .   .   .   .   -   .   .   -
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   -
      -   .   [d] [d] [d] .   -   -   -
      -   .   [d] [d] [d] .   -   -   -
      -   .   .   .   .   .   -   -   -
      -   -   -   -   -   -   -   -   -`,
  },
  // A duckling. It has found the only puddle.
  {
    goals: { dirt: 'all', stamp: 'all', red: 30 },
    moves: 21,
    points: [4800, 10_500, 16_000],
    board: `
      -   -   .   .   .   -   -   -   -
      -   .   .   .   .   .   -   -   -
      .   .   .   .   .   .   -   -   -
      -   -   .   .   .   .   -   -   -
      -   -   .   .   .   .   .   .   .
      -   -   .s  .   .s  .   .s  .   .
      -   -   -   [d] [d] [d] [d] .   .
      -   -   -   .   .   .   .   .   .
      -   -   -   -   .   .   .   -   -`,
  },
  // A nest. It is full, and it rains.
  {
    goals: { icecream: 'all', dirt: 'all', blue: 22 },
    moves: 16,
    points: [3600, 8950, 14_500],
    board: `
      -   -   -   -   -   -   -   -   -
      .   -   .   .   .   .   .   -   .
      .   .   .   I3  .   I3  .   .   .
      .   .   I3  .   I3  .   I3  .   .
      .   .   .   .   .   .   .   .   .
      -   .   .   [d] [d] [d] .   .   -
      -   .   .   .   .   .   .   .   -
      -   -   .   .   .   .   .   -   -
      -   -   -   -   -   -   -   -   -`,
  },
  // Figure eight. The path is wet where it isn't green.
  {
    colors: 'rbgyp',
    goals: { leaf: 'all', dirt: 'all', green: 24 },
    moves: 17,
    points: [5200, 10_500, 17_000],
    board: `
      -   .   .   .   .   .   .   .   -
      .   .   [l] [l] [l] .   [l] .   .
      .   .   [l] .   -   .   [l] .   .
      .   .   [l] .   [l] [l] [l] .   .
      -   .   .   .   .   .   .   .   -
      .   .   [d] .   .   .   [d] .   .
      .   .   [d] .   -   .   [d] .   .
      .   .   .   [d] .   [d] .   .   .
      -   .   .   .   .   .   .   .   -`,
  },
  // A butterfly has just got out. Its wings are still a little damp.
  {
    goals: { road_tile: 'all', leaf: 'all', yellow: 25 },
    moves: 16,
    points: [4450, 9550, 15_000],
    board: `
      .   -   .   -   -   -   .   -   .
      .   .   .   -   -   -   .   .   .
      .   .   .   .   -   .   .   .   .
      .   1   1   [l] .   [l] 1   1   .
      .   1   [l] .   .   .   [l] 1   .
      .   1   1   [l] .   [l] 1   1   .
      .   .   .   .   -   .   .   .   .
      .   .   .   -   -   -   .   .   .
      .   .   .   -   -   -   .   .   .`,
  },
  // Rubber boots, for two feet and one puddle.
  {
    goals: { dirt: 'all', suitcase: 'all', cyan: 34 },
    moves: 21,
    points: [4150, 10_500, 16_000],
    board: `
      .   .   .   -   .   .   .   -   -
      .   .   .   -   .   .   .   -   -
      .   .   .   -   .   .   .   -   -
      .   .   .   -   .   .   .   -   -
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      .   [2] .   [d] [d] .   [2] [2] .
      .   .   .   .   .   .   .   .   .
      -   -   -   -   -   -   -   -   -`,
  },
  // The glasshouse. It is spring in there all year, and today outside as well.
  {
    goals: { leaf: 'all', dirt: 'all', yellow: 35 },
    moves: 16,
    points: [5300, 13_000, 21_500],
    board: `
      -   -   -   -   .   -   -   -   -
      -   -   .   .   .   .   .   -   -
      -   .   .   .   .   .   .   .   -
      .   .   [l] .   .   .   [l] .   .
      .   .   .   [l] .   [l] .   .   .
      .   .   [l] .   [l] .   [l] .   .
      .   .   .   [l] .   [l] .   .   .
      .   .   [d] [d] [d] [d] [d] .   .
      .   .   .   .   -   .   .   .   .`,
  },
];
