/**
 * Athens goes to market. Baskets want apples, which fall among the other pieces from here on; then ribbons tie pieces
 * down, and the road to the temple is paved three times.
 */
import type { LevelPage } from '../page';

export { bonusLevels } from './bonus_levels';

export const levels: readonly LevelPage[] = [
  // An amphora, and the first basket in its belly.
  {
    colors: 'rbgya',
    goals: { boss: 'all', green: 20 },
    baskets: [16],
    moves: 16,
    points: [3850, 8500, 13_500],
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
    colors: 'rbypa',
    goals: { boss: 'all', yellow: 20 },
    baskets: [26],
    moves: 17,
    points: [4050, 10_500, 18_000],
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
    colors: 'rgyca',
    goals: { boss: 'all', stamp: 'all' },
    baskets: [16],
    moves: 19,
    points: [4750, 9350, 13_500],
    board: `
      .  .s .  -  -  -  .  .s .
      .  .  .  .  .  .  .  .  .
      .  .s .  .  .s .  .  .s .
      -  .  .  -  .  -  .  .  -
      -  .s .  -  .  -  .  .s -
      -  .  .  .  .s .  .  .  -
      -  .  .  B  %  .  .  .  -
      -  -  .  %  %  .  .  -  -
      -  -  .  .  .  .  .  -  -`,
  },
  // A cyclops has one eye, and it is on the apples.
  {
    colors: 'rbgya',
    goals: { boss: 'all', suitcase: 'all' },
    baskets: [20],
    moves: 18,
    points: [5250, 12_000, 21_000],
    board: `
      -   -   .   .   .   .   .   -   -
      -   .   .   .   .   .   .   .   -
      .   .   .   .   .   .   .   .   .
      .   .   .   B   %   .   .   .   .
      .   .   .   %   %   .   .   .   .
      .   .   .   .   .   .   .   .   .
      -   .   [2] [2] [2] [2] [2] .   -
      -   .   .   [2] [2] [2] .   .   -
      -   -   .   .   .   .   .   -   -`,
  },
  // An olive branch: nothing but colours.
  {
    colors: 'rbgpc',
    goals: { green: 30, purple: 25 },
    moves: 19,
    points: [3850, 9300, 13_500],
    board: `
      - - - . . . - - -
      . . - . . . - . .
      . . . . . . . . .
      . . . . . . . . .
      - - - . . . - - -
      . . - . . . - . .
      . . . . . . . . .
      . . . . . . . . .
      - - - . . . - - -`,
  },
  // A wooden horse on a cart. Something is hidden in its belly.
  {
    goals: { find: 'all', suitcase: 'all', blue: 34 },
    moves: 19,
    points: [6050, 13_000, 19_500],
    board: `
      -   -   -   -   -   .   .   .   -
      -   -   -   -   -   .   .   .   .
      -   -   -   -   .   .   .   .   .
      .   .   .   .   .   .   .   .   -
      .   [2] d   d   e   e   [2] .   -
      .   [2] d   d   e   e   [2] .   -
      .   .   .   .   .   .   .   .   -
      .   .   .   -   -   .   .   .   -
      .   .   .   .   .   .   .   .   .`,
  },
  // The half-round theatre. The rows are full, and the snack is on the stage.
  {
    colors: 'rbypa',
    goals: { boss: 'all', icecream: 'all', purple: 30 },
    baskets: [14],
    moves: 15,
    points: [5000, 12_500, 19_500],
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
    goals: { gift: 'all', road_tile: 'all', blue: 20 },
    moves: 23,
    points: [5650, 12_500, 19_000],
    board: `
      - - - . . . - - -
      - - . . . . . - -
      - - . . . . . - -
      . . . G . G . . .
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
    moves: 20,
    points: [5350, 11_500, 17_500],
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
    colors: 'rbgya',
    goals: { boss: 'all', road_tile: 'all' },
    baskets: [24],
    moves: 25,
    points: [5650, 13_000, 20_000],
    board: `
      . . . . . . . . .
      . 2 2 2 . 2 2 2 .
      . 2 - . . . - 2 .
      . 2 - . . . - 2 .
      . . . . B % . . .
      . 2 . . % % . 2 .
      . 2 - - . - - 2 .
      . 2 2 2 . 2 2 2 .
      . . . . . . . . .`,
  },
  // A medal, and the first ribbons.
  {
    colors: 'rbgyp',
    goals: { ribbon: 'all', yellow: 20 },
    moves: 18,
    points: [3350, 9700, 14_500],
    board: `
      .  .  .  -  -  -  .  .  .
      -  .  .  .  -  .  .  .  -
      -  -  .  .  .  .  .  -  -
      -  -  .  .  .  .  .  -  -
      -  .  .  .~ .~ .~ .  .  -
      -  .  .  .~ .~ .~ .  .  -
      -  .  .  .~ .~ .~ .  .  -
      -  .  .  .  .  .  .  .  -
      -  -  .  .  .  .  .  -  -`,
  },
  // An octopus. What it has got hold of it doesn't let go.
  {
    colors: 'rbypc',
    goals: { ribbon: 'all', cyan: 22 },
    moves: 20,
    points: [5300, 12_000, 18_500],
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
  // A column with a garland round it.
  {
    goals: { ribbon: 'all', road_tile: 'all' },
    moves: 18,
    points: [6250, 12_500, 19_500],
    board: `
      .  .  .  .  .  .  .  .  .
      .  -  .  .  .  .  .  -  .
      .  .  .  .  .  .  .  .  .
      -  -  .  .  .  .~ .~ -  -
      -  -  .  .~ .~ .~ .  -  -
      -  -  .~ .~ .  .  .  -  -
      -  -  .  .  .  .  .  -  -
      -  .  2  2  2  2  2  .  -
      .  .  2  2  2  2  2  .  .`,
  },
  // The mask of comedy: nothing but colours, and a wide grin.
  {
    colors: 'rgypc',
    goals: { yellow: 25, red: 25, purple: 25 },
    moves: 22,
    points: [3900, 9300, 14_000],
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
  // A goat with gifts round its neck, and ribbons that it has tied up itself.
  {
    colors: 'rbgyp',
    goals: { ribbon: 'all', gift: 'all', green: 36 },
    moves: 25,
    points: [6400, 13_500, 19_500],
    board: `
      .  .  .  -  -  -  .  .  .
      .  .  .  -  -  -  .  .  .
      -  .  .  .  .  .  .  .  -
      .  .  .~ .~ .  .~ .~ .  .
      .  .  .~ .~ .  .~ .~ .  .
      -  -  .  .  .~ .  .  -  -
      -  -  .  G  .  G  .  -  -
      -  -  .  .  .  .  .  -  -
      -  -  -  .  .  .  -  -  -`,
  },
  // The owl sees every apple.
  {
    colors: 'rbgya',
    goals: { boss: 'all', ribbon: 'all', red: 17 },
    baskets: [14, 16],
    moves: 15,
    points: [5500, 12_500, 21_500],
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
    goals: { road_tile: 'all', red: 20 },
    moves: 22,
    points: [6850, 13_000, 21_500],
    board: `
      . . . . - . . . .
      . . . . - . . . .
      . . 3 . - . 3 . .
      . . 3 . - . 3 . .
      . . 3 . - . 3 . .
      . . 3 . . . 3 . .
      . . 3 3 3 3 3 . .
      - . . . . . . . -
      - - . . . . . - -`,
  },
  // A ship with three rows of oars.
  {
    colors: 'rbgpc',
    goals: { road_tile: 'all', ribbon: 'all' },
    moves: 17,
    points: [6200, 12_500, 19_500],
    board: `
      -  -  .  .  .  .  .  .  -
      -  -  .  .  .  .  .  .  .
      -  -  .  .~ .~ .~ .~ .  .
      -  -  .  .  .  .  .  .  -
      .  -  -  .  .  .  -  -  -
      .  .  .  .  .  .  .  .  .
      .  .  3  3  3  3  3  .  .
      -  .  3  3  3  3  3  .  .
      -  -  .  .  .  .  .  -  -`,
  },
  // The white bell wall above the sea.
  {
    colors: 'rbgya',
    goals: { boss: 'all', ribbon: 'all' },
    baskets: [18],
    moves: 17,
    points: [4700, 9700, 16_500],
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
    colors: 'rbgya',
    goals: { road_tile: 'all', ribbon: 'all', boss: 'all' },
    baskets: [20],
    moves: 23,
    points: [5450, 12_000, 18_500],
    board: `
      -  -  -  -  .  -  -  -  -
      -  -  -  .  .  .  -  -  -
      -  .  .  .  .  .  .  .  -
      .  .  .~ .~ .~ .~ .~ .  .
      .  .  .  .  .  .  .  .  .
      .  .  -  .  B  %  -  .  .
      .  .  -  .  %  %  -  .  .
      .  3  3  3  3  3  3  3  .
      .  .  .  .  .  .  .  .  .`,
  },
];
