/**
 * Athens goes to market. Baskets want apples, which fall among the other pieces from here on; then ribbons tie pieces
 * down, and the road to the temple is paved three times.
 */
import type { LevelPage } from '../page';

export { bonusLevels } from './bonus_levels';

export const levels: readonly LevelPage[] = [
  // An amphora, and the first basket in its belly.
  {
    colors: 'bgypa',
    goals: { boss: 'all' },
    baskets: [21],
    moves: 17,
    points: [2550, 8200, 12_000],
    board: `
      - - . . . . . - -
      - - - . . . - - -
      . . . . . . . . .
      . - . . . . . - .
      . . . . . . . . .
      - . . B % . . . -
      - . . % % . . . -
      - - . . . . . - -
      - - - . . . - - -`,
  },
  // A discus in flight.
  {
    colors: 'bgypa',
    goals: { boss: 'all', yellow: 25 },
    baskets: [30],
    moves: 21,
    points: [5150, 11_500, 16_500],
    board: `
      - - - . . . . . -
      - - . . . . . . .
      . . . . . . . . .
      - - . . B % . . .
      . . . . % % . . .
      - - . . . . . . .
      . . . . . . . . .
      - - . . . . . . .
      - - - . . . . . -`,
  },
  // A lyre between flowers.
  {
    colors: 'gypca',
    goals: { boss: 'all', stamp: 'all' },
    baskets: [36],
    moves: 29,
    points: [7450, 13_500, 18_000],
    board: `
      .  .s .  -  -  -  .  .s .
      .  .s .  .  .  .  .  .s .
      .  .  .  .  .s .  .  .  .
      -  .s .  .  -  .  .  .s -
      -  .s .  .  -  .  .  .s -
      -  .  .  .  .s .  .  .  -
      -  .s .  B  %  .  .  .s -
      -  .  .  %  %  .  .  .  -
      -  -  .  .  .  .  .  -  -`,
  },
  // A cyclops has one eye, and it is on the apples.
  {
    colors: 'bgypa',
    goals: { boss: 'all', suitcase: 'all' },
    baskets: [20],
    moves: 19,
    points: [4850, 11_000, 16_000],
    board: `
      -   -   .   .   -   .   .   -   -
      -   -   .   .   .   .   .   -   -
      .   .   .   .   .   .   .   .   .
      .   .   .   B   %   .   .   .   .
      .   .   .   %   %   .   .   .   .
      .   .   .   .   .   .   .   .   .
      -   .   [2] [2] [2] [2] [2] .   -
      -   .   .   [2] [2] [2] .   .   -
      -   -   .   .   .   .   .   -   -`,
  },
  // An old olive tree at harvest time. Two bombs of green save a lot of shaking.
  {
    colors: 'gbypc',
    goals: { green: 36 },
    moves: 16,
    points: [4950, 10_500, 15_500],
    board: `
      -  -  .  .  .  .  .  -  -
      .  .  .  .  .  .  .  .  .
      .  .  go .  .  .  go .  .
      .  .  .  .  .  .  .  .  .
      -  .  .  .  .  .  .  .  -
      -  -  -  .  .  .  -  -  -
      -  -  -  .  .  .  -  -  -
      -  -  .  .  .  .  .  .  -
      -  .  .  .  .  .  .  .  .`,
  },
  // A wooden horse on a cart. Something is hidden in its belly, behind locked luggage.
  {
    goals: { find: 'all', suitcase: 'all' },
    moves: 19,
    points: [5800, 11_500, 15_000],
    board: `
      -    -    -    -    -    .    .    .    -
      -    -    -    -    -    .    .    .    .
      -    -    -    -    .    .    .    .    .
      .    .    .    .    .    .    .    .    -
      .    .    d[2] d[2] e[2] e[2] .    .    -
      .    .    d[2] d[2] e[2] e[2] .    .    -
      .    .    [2]  .    .    [2]  .    .    -
      .    .    .    -    -    .    .    .    -
      .    .    .    .    .    .    .    .    .`,
  },
  // The half-round theatre. The rows are full, and the snack is on the stage.
  {
    colors: 'bgypa',
    goals: { boss: 'all', icecream: 'all', purple: 43 },
    baskets: [42],
    moves: 26,
    points: [9200, 17_500, 23_000],
    board: `
      -  .  .  .  .  .  .  .  -
      .  .  .  .  .  .  .  .  .
      .  I1 .  .  .  .  .  I1 .
      .  .  I1 .  .  .  I1 .  .
      -  .  .  I1 I1 I1 .  .  -
      -  -  .  .  .  .  .  -  -
      -  -  -  .  .  .  -  -  -
      -  .  .  B  %  .  .  .  -
      -  .  .  %  %  .  .  .  -`,
  },
  // A white chapel with a blue dome.
  {
    colors: 'rbgpc',
    goals: { road_tile: 'all', blue: 20 },
    moves: 15,
    points: [4550, 9350, 13_000],
    board: `
      - - - . . . - - -
      - - . . . . . - -
      - - . . . . . - -
      . . . . . . . . .
      . 2 2 . . . 2 2 .
      . 2 2 . . . 2 2 .
      . . . . - . . . .
      . . . . - . . . .
      . . . . - . . . .`,
  },
  // The key pattern. It leads to what was lost.
  {
    colors: 'rgypc',
    goals: { road_tile: 'all', find: 'all' },
    moves: 21,
    points: [5500, 11_500, 15_500],
    board: `
      . . . . . . . . .
      . 2 2 2 . . . . .
      . 2 . - - - - - -
      . 2 . - . d d . .
      . 2 . - . d d . .
      . 2 . - - - . . .
      . 2 . . . . . 2 .
      . 2 2 2 2 2 2 2 .
      . . . . . . . . .`,
  },
  // The labyrinth. Whoever lives in its middle likes apples.
  {
    colors: 'bgyca',
    goals: { boss: 'all', road_tile: 'all' },
    baskets: [26],
    moves: 21,
    points: [6100, 11_000, 14_000],
    board: `
      . . . . . . . . .
      . 1 1 1 . 1 1 1 .
      . 1 - . . . - 1 .
      . 1 - . . . - 1 .
      . . . . B % . . .
      . 1 . . % % . 1 .
      . 1 - - . - - 1 .
      . 1 1 1 . 1 1 1 .
      . . . . . . . . .`,
  },
  // A medal, and the first ribbons.
  {
    colors: 'rbgyp',
    goals: { ribbon: 'all', yellow: 15 },
    moves: 15,
    points: [3100, 7750, 11_000],
    board: `
      .  .  .  -  -  -  .  .  .
      -  .  .  .  -  .  .  .  -
      -  -  .  .  .  .  .  -  -
      -  -  .  .  .  .  .  -  -
      -  .  .  .~ .~ .~ .  .  -
      -  .  .  .~ .~ .~ .  .  -
      -  .  .  .  .  .  .  .  -
      -  .  .  .  .  .  .  .  -
      -  -  .  .  .  .  .  -  -`,
  },
  // An octopus. What it has got hold of it doesn't let go.
  {
    colors: 'rbypc',
    goals: { ribbon: 'all', cyan: 25 },
    moves: 22,
    points: [6600, 12_500, 17_500],
    board: `
      -  -  .  .  .  .  .  -  -
      -  .  .  .  .  .  .  .  -
      -  .  .  .~ .  .~ .  .  -
      -  .  .  .~ .  .~ .  .  -
      -  -  .  .  .  .  .  -  -
      .  .  .~ .~ .  .~ .~ .  .
      .  .  .~ .~ .  .~ .~ .  .
      .  .  -  .  .  .  -  .  .
      .  .  -  .  .  .  -  .  .`,
  },
  // A column with a garland round it, in full flower.
  {
    goals: { ribbon: 'all', road_tile: 'all', stamp: 'all' },
    moves: 25,
    points: [8950, 16_000, 22_000],
    board: `
      .  .  .  .  .  .  .  .  .
      .  -  .s .  .s .  .s -  .
      .  .  .~ .  .~ .~ .~ .  .
      -  -  .s .~ .~ .  .s -  -
      -  -  .  .  .s .~ .~ -  -
      -  -  .~ .~ .~ .~ .  -  -
      -  -  .s .  .  .  .s -  -
      -  .  2  2  2  2  2  .  -
      .  .  2  2  2  2  2  .  .`,
  },
  // The mask of comedy: nothing but colours, and a wide grin.
  {
    colors: 'rgypc',
    goals: { yellow: 18, red: 18, purple: 18 },
    moves: 17,
    points: [2950, 7250, 10_000],
    board: `
      - . . . . . . . -
      . . . . . . . . .
      . - - . . . - - .
      . . . . . . . . .
      . . . . . . . . .
      . . - - - - - . .
      . . . - - - . . .
      - . . . . . . . -
      - - . . . . . - -`,
  },
  // A goat among the flowers, and ribbons that it has tied up itself.
  {
    goals: { ribbon: 'all', stamp: 'all' },
    moves: 29,
    points: [9950, 18_000, 23_500],
    board: `
      .s .  .  -  -  -  .  .  .s
      .  .s .  .  -  .  .  .s .
      -  .  .~ .~ .  .~ .~ .  -
      .  .~ .~ .~ .  .~ .~ .~ .
      .  .~ .~ .  .~ .  .~ .~ .
      -  .  .  .s .  .s .  .  -
      -  .~ .~ .~ .  .~ .~ .~ -
      -  -  .  .s .~ .s .  -  -
      -  -  -  .  .  .  -  -  -`,
  },
  // The owl sees every apple.
  {
    colors: 'bgypa',
    goals: { boss: 'all', ribbon: 'all' },
    baskets: [20, 20],
    moves: 22,
    points: [8800, 15_000, 21_000],
    board: `
      .  .  -  -  -  -  -  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  B  %  .  .  .  B  %  .
      .  %  %  .  .~ .  %  %  .
      .  .  .  .  .  .  .  .  .
      -  .  .~ .  .~ .  .~ .  -
      -  .  .  .~ .  .~ .  .  -
      -  -  .  .  .  .  .  -  -`,
  },
  // The old stadium. Its track has three layers.
  {
    goals: { road_tile: 'all', red: 10 },
    moves: 16,
    points: [4850, 9850, 14_000],
    board: `
      . . . . - . . . .
      . . . . - . . . .
      . . . . - . . . .
      . . . . - . . . .
      . . . . - . . . .
      . . 2 . . . 2 . .
      . . 2 3 3 3 2 . .
      - . . . . . . . -
      - - . . . . . - -`,
  },
  // A ship with three rows of oars.
  {
    colors: 'rbgpc',
    goals: { road_tile: 'all', ribbon: 'all' },
    moves: 30,
    points: [10_500, 19_000, 25_500],
    board: `
      -  -  .  .  .  .  .  .  -
      -  -  .  .  .  .  .  .  .
      -  -  .  .~ .~ .~ .~ .  .
      -  -  .  .~ .~ .~ .~ .  .
      .  -  -  .  .  .  -  -  -
      .  .  .  .  .  .  .  .  .
      .  .  3  3  3  3  3  .  .
      -  .  3  3  3  3  3  .  .
      -  -  3  3  3  3  3  -  -`,
  },
  // The white bell wall above the sea.
  {
    colors: 'bgyca',
    goals: { boss: 'all', ribbon: 'all' },
    baskets: [18],
    moves: 19,
    points: [3550, 10_500, 15_000],
    board: `
      -  -  -  .  .  .  -  -  -
      -  .  .  .  -  .  .  .  -
      -  .  .  .  .  .  .  .  -
      .  .  .  .~ .~ .~ .  .  .
      .  .  -  .  .  .  -  .  .
      .  .  .  .  .  .  .  .  .
      .  .~ .  B  %  .  .  .~ .
      .  .~ .  %  %  .  .  .~ .
      .  .  .  .  .  .  .  .  .`,
  },
  // The temple on its rock, decorated for the feast, with a basket for the goddess.
  {
    colors: 'bgypa',
    goals: { road_tile: 'all', ribbon: 'all', boss: 'all' },
    baskets: [44],
    moves: 27,
    points: [10_000, 17_000, 22_500],
    board: `
      -  -  -  .  .  .  -  -  -
      -  .  .  .  .  .  .  .  -
      .  .  .  .  .  .  .  .  .
      .  .  .~ .~ .~ .~ .~ .  .
      -  .  .  .  .  .  .  .  -
      -  .  -  .  B  %  -  .  -
      -  .  .  .  %  %  .  .  -
      .  3  3  3  3  3  3  3  .
      .  .  .  .  .  .  .  .  .`,
  },
];
