/**
 * Spring comes with leaves, and after the first souvenir with the water of the last snow. After the second one grows from the
 * other. Its guests may know nothing but Paris.
 */
import type { LevelPage } from '../page';

export const levels: readonly LevelPage[] = [
  // A bouquet. It is mostly leaves, as always.
  {
    goals: { leaf: 'all', yellow: 10 },
    moves: 12,
    points: [2300, 7400, 10_500],
    board: `
      .   .   .   -   -   -   .   .   .
      .   .   .   .   .   .   .   .   .
      .   .   [l] .   [l] .   [l] .   .
      .   .   [l] [l] .   [l] [l] .   .
      -   .   .   [l] [l] [l] .   .   -
      -   -   .   [l] [l] [l] .   -   -
      -   -   -   .   .   .   -   -   -
      -   -   .   .   .   .   .   -   -
      -   -   .   .   .   .   .   -   -`,
  },
  // A ladybird: nothing but colours, and seven dots for luck.
  {
    goals: { red: 28, green: 25 },
    moves: 23,
    points: [3950, 9950, 13_500],
    board: `
      - - - . . . - - -
      - - - . . . - - -
      - - . . . . . - -
      . . . . . . . . .
      . . . . - . . . .
      . . . . - . . . .
      . . . . - . . . .
      - . . . . . . . -
      - - . . . . . - -`,
  },
  // A bird house. Whoever moves in has luggage, and the garden grows.
  {
    goals: { leaf: 'all', suitcase: 'all', yellow: 10 },
    moves: 15,
    points: [3150, 7950, 11_500],
    board: `
      -   -   -   .   .   .   -   -   -
      -   -   -   .   .   .   -   -   -
      -   -   .   .   .   .   .   -   -
      -   .   .   .   .   .   .   .   -
      -   .   .   .   -   .   .   .   -
      -   .   .   [3] .   [3] .   .   -
      -   .   .   .   .   .   .   .   -
      .   .   [l] [l] [l] [l] [l] .   .
      .   .   [l] [l] .   [l] [l] .   .`,
  },
  // A watering can, and the first water. One puddle grows each time that none is dried.
  {
    goals: { dirt: 'all', green: 10 },
    moves: 12,
    points: [2200, 6550, 9200],
    board: `
      -   -   -   -   -   -   .   .   .
      -   .   .   .   -   -   .   .   .
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   -
      -   .   [d] [d] [d] .   -   -   -
      -   .   [d] [d] [d] .   -   -   -
      -   .   [d] [d] [d] .   -   -   -
      -   -   -   -   -   -   -   -   -`,
  },
  // A duckling. It has found the only puddle.
  {
    goals: { dirt: 'all', stamp: 'all', red: 14 },
    moves: 12,
    points: [1900, 6750, 9550],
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
    goals: { icecream: 'all', dirt: 'all', blue: 10 },
    moves: 15,
    points: [2600, 7950, 11_000],
    board: `
      -   -   -   -   -   -   -   -   -
      .   -   .   .   .   .   .   -   .
      .   .   .   I4  .   I4  .   .   .
      .   .   I4  .   I4  .   I4  .   .
      .   .   .   .   .   .   .   .   .
      -   .   .   [d] [d] [d] .   .   -
      -   .   .   .   .   .   .   .   -
      -   -   .   .   .   .   .   -   -
      -   -   -   -   -   -   -   -   -`,
  },
  // Figure eight. The path is wet where it isn't green.
  {
    colors: 'rbgyp',
    goals: { leaf: 'all', dirt: 'all' },
    moves: 14,
    points: [3800, 8750, 12_500],
    board: `
      -   .   .   .   .   .   .   .   -
      .   .   [l] [l] [l] [l] [l] .   .
      .   .   [l] .   -   .   [l] .   .
      .   .   [l] .   [l] [l] [l] .   .
      -   .   .   [l] [l] [l] .   .   -
      .   .   [d] .   .   .   [d] .   .
      .   .   [d] .   -   .   [d] .   .
      .   .   .   [d] .   [d] .   .   .
      -   -   .   .   .   .   .   -   -`,
  },
  // A butterfly has just got out. Its wings are still a little damp.
  {
    goals: { road_tile: 'all', leaf: 'all' },
    moves: 18,
    points: [4300, 10_000, 13_500],
    board: `
      .   -   .   -   -   -   .   -   .
      .   .   .   -   -   -   .   .   .
      .   .   .   .   -   .   .   .   .
      .   3   3   [l] .   [l] 3   3   .
      .   3   [l] .   .   .   [l] 3   .
      .   3   3   [l] .   [l] 3   3   .
      .   .   .   .   -   .   .   .   .
      .   .   .   -   -   -   .   .   .
      .   .   .   -   -   -   .   .   .`,
  },
  // Rubber boots, for two feet and one puddle.
  {
    goals: { dirt: 'all', suitcase: 'all', cyan: 12 },
    moves: 13,
    points: [2150, 6700, 9600],
    board: `
      .   .   .   -   .   .   .   -   -
      .   .   .   -   .   .   .   -   -
      .   .   .   -   .   .   .   -   -
      .   .   .   -   .   .   .   -   -
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      .   [3] .   [d] [d] .   [3] [3] .
      .   .   .   .   .   .   .   .   .
      -   -   -   -   -   -   -   -   -`,
  },
  // The glasshouse. It is spring in there all year, and today outside as well.
  {
    goals: { leaf: 'all', dirt: 'all', yellow: 22 },
    moves: 12,
    points: [4750, 9150, 12_500],
    board: `
      -   -   -   .   .   .   -   -   -
      -   -   .   .   .   .   .   -   -
      -   .   .   .   .   .   .   .   -
      .   .   [l] [l] .   [l] [l] .   .
      -   .   .   [l] .   [l] .   .   -
      .   .   [l] [l] [l] [l] [l] .   .
      .   .   .   [l] .   [l] .   .   .
      .   .   [d] [d] [d] [d] [d] .   .
      .   .   .   .   -   .   .   .   .`,
  },
];
