/**
 * All roads lead to Rome, and they are paved twice. Where they end there is pizza, and at last lightning itself is what
 * Jupiter asks for.
 */
import type { LevelPage } from '../page';

export { bonusLevels } from './bonus_levels';

export const levels: readonly LevelPage[] = [
  // The Appian Way runs straight to the horizon. Its stones lie in two layers.
  {
    goals: { road_tile: 'all', blue: 20 },
    moves: 20,
    points: [7400, 14_500, 19_500],
    board: `
      - - - . . . - - -
      - - . . . . . - -
      - - . . 2 . . - -
      - . . 2 2 2 . . -
      - . . 2 2 2 . . -
      . . . 2 2 2 . . .
      . . 2 2 2 2 2 . .
      . . 2 2 2 2 2 . .
      . . . . . . . . .`,
  },
  // An aqueduct with two rows of arches.
  {
    colors: 'rbgyp',
    goals: { road_tile: 'all', green: 13 },
    moves: 24,
    points: [7800, 15_000, 21_000],
    board: `
      . . . . . . . . .
      . . . . . . . . .
      . 2 2 2 2 2 2 2 .
      . . . . . . . . .
      . . - . . . - . .
      . . . . . . . . .
      . 2 2 2 2 2 2 2 .
      . . - . . . - . .
      . . - . . . - . .`,
  },
  // A laurel wreath in flower, tied with a paved bow.
  {
    colors: 'rgypc',
    goals: { stamp: 'all', road_tile: 'all' },
    moves: 27,
    points: [5850, 12_000, 15_000],
    board: `
      -  .  .  .  -  .  .  .  -
      .  .s .  .  -  .  .  .s .
      .  .  .s -  -  -  .s .  .
      .  .s .  -  -  -  .  .s .
      .  .  .s -  -  -  .s .  .
      .  .s .  .  -  .  .  .s .
      -  .  2  2  2  2  2  .  -
      -  2  2  2  2  2  2  2  -
      -  -  .  .  .  .  .  -  -`,
  },
  // A gladiator's helmet. Nobody gets through its visor without a fight.
  {
    goals: { suitcase: 'all' },
    moves: 21,
    points: [5100, 11_000, 16_000],
    board: `
      -   -   -   .   .   .   -   -   -
      -   -   .   .   .   .   .   -   -
      -   .   .   .   .   .   .   .   -
      .   .   .   .   .   .   .   .   .
      .   .   [1] [1] .   [1] [1] .   .
      .   .   [2] -   [2] -   [2] .   .
      -   .   [2] [1] [2] [1] [2] .   -
      -   .   .   .   [2] .   .   .   -
      -   .   .   .   .   .   .   .   -`,
  },
  // A Roman ten, and a duel of the reds and the blues: they fall twice as often, and the star is for whoever gets
  // there first.
  {
    colors: 'rrbbgyp',
    goals: { red: 40, blue: 40 },
    moves: 16,
    points: [3900, 10_500, 15_500],
    board: `
      . . . - - - . . .
      . . . . - . . . .
      - . . . . . . . -
      - - . . . . . - -
      - - . . * . . - -
      - - . . . . . - -
      - . . . . . . . -
      . . . . - . . . .
      . . . - - - . . .`,
  },
  // A gladiator's trident. Two gifts are stuck on it.
  {
    colors: 'rbgyp',
    goals: { gift: 'all', purple: 26 },
    moves: 24,
    points: [4150, 9700, 12_500],
    board: `
      . . - . . . - . .
      . . - . . . - . .
      . G - . . . - G .
      . . . . . . . . .
      . . . . . . . . .
      - . . . . . . . -
      - - - . . . - - -
      - - - . . . - - -
      - - - . . . - - -`,
  },
  // The Spanish Steps. Everybody sits there with an ice cream.
  {
    colors: 'rbgyc',
    goals: { road_tile: 'all', icecream: 'all' },
    moves: 19,
    points: [7800, 16_000, 23_000],
    board: `
      -  .  .  .  -  .  .  .  -
      -  .  .  .  .  .  .  .  -
      -  .  2  2  I2 2  2  .  -
      -  .  .  .  .  .  .  .  -
      .  .  2  I3 2  I3 2  .  .
      .  .  .  .  .  .  .  .  .
      .  2  2  I4 2  I4 2  2  .
      .  .  .  .  .  .  .  .  .
      .  .  I2 .  I2 .  I2 .  .`,
  },
  // A galley with shields along its side.
  {
    goals: { suitcase: 'all', road_tile: 'all' },
    moves: 14,
    points: [4750, 11_000, 16_000],
    board: `
      -   -   .   .   .   .   .   -   -
      -   .   .   2   2   2   .   .   -
      -   .   .   2   2   2   .   .   -
      -   -   .   2   2   2   .   -   -
      .   .   .   .   .   .   .   .   .
      .   [2] [1] [2] [1] [2] [1] [2] .
      .   .   [1] .   [1] .   [1] .   .
      -   .   .   .   .   .   .   .   -
      -   -   .   .   .   .   .   -   -`,
  },
  // The first pizzas, on a slice of the same.
  {
    colors: 'rbgyp',
    goals: { wheel_1: 'all', red: 15 },
    moves: 15,
    points: [7400, 14_000, 18_500],
    board: `
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  W1 W2 .  W1 W2 .  .  .
      .  W3 W4 .  W3 W4 .  .  -
      .  .  .  .  .  .  .  .  -
      .  .  W1 W2 .  .  .  -  -
      .  .  W3 W4 .  .  -  -  -
      .  .  .  .  .  -  -  -  -
      .  .  .  .  -  -  -  -  -`,
  },
  // The rest of it. The basil is in flower.
  {
    goals: { wheel_1: 'all', stamp: 'all' },
    moves: 18,
    points: [8250, 14_500, 19_000],
    board: `
      -  -  .  .  .  .  .  -  -
      -  .  .s .  .s .  .s .  -
      .  .  .  .  .  .  .  .  .
      .  .s .  W1 W2 .  .s -  -
      .  .  .  W3 W4 -  -  -  -
      .  .s .  .  .  .  .s -  -
      .  .  .  W1 W2 .  .  .  .
      -  .  .s W3 W4 .s .  .  -
      -  -  .  .  .  .  .  -  -`,
  },
  // The great fountain. Who throws a coin in comes back.
  {
    colors: 'rgypc',
    goals: { gold: 'all', road_tile: 'all', green: 20 },
    moves: 12,
    points: [4350, 10_000, 15_000],
    board: `
      - - . . . . . - -
      - . . . . . . . -
      - . . 2 2 2 . . -
      - - . 2 2 2 . - -
      - - . 2 2 2 . - -
      . . . . . . . . .
      . . $ . $ . $ . .
      . . . $ . $ . . .
      - . . . . . . . -`,
  },
  // The domed temple with the round hole in its roof.
  {
    colors: 'rbgypc',
    goals: { wheel_1: 'all', road_tile: 'all' },
    moves: 29,
    points: [8150, 14_500, 17_000],
    board: `
      -  -  .  .  .  .  .  -  -
      -  .  .  .  .  .  .  .  -
      .  .  .  .  -  .  .  .  .
      .  .  2  2  2  2  2  .  .
      .  2  2  2  2  2  2  2  .
      .  .  .  .  .  .  .  .  .
      .  W1 W2 .  .  .  W1 W2 .
      .  W3 W4 -  .  -  W3 W4 .
      .  .  .  -  .  -  .  .  .`,
  },
  // Jupiter's bolt. This time the lightning itself is wanted, and it strikes what the guests of the gods have left
  // lying about.
  {
    colors: 'rbypc',
    goals: { horizontal_arrow: 'all', suitcase: 'all' },
    moves: 13,
    points: [4700, 9800, 13_500],
    board: `
      -   -   -   -   .   .   .   .   .
      -   -   -   .   .   .↔  .   .   -
      -   -   .   .   .↔  .   [2] -   -
      -   .   [2] .↔  .   [2] .   -   -
      .   .   .   [2] .↔  .   [2] .   .
      -   -   [2] .   [2] .↔  .   .   .
      -   -   .   [2] .↔  .   [2] .   -
      -   .   [2] .↔  .   .   -   -   -
      .   .   .   .   .   -   -   -   -`,
  },
  // An umbrella pine: nothing but colours, and shade.
  {
    colors: 'rbgyp',
    goals: { green: 30, purple: 30 },
    moves: 21,
    points: [5150, 11_000, 14_500],
    board: `
      - - - . . . - - -
      - . . . . . . . -
      . . . . . . . . .
      . . . . . . . . .
      - . . . . . . . -
      - - - . . . - - -
      - - - . . . - - -
      - - . . . . . - -
      - - . . . . . - -`,
  },
  // A big scoop on its cone.
  {
    goals: { icecream: 'all', road_tile: 'all' },
    moves: 23,
    points: [6100, 13_000, 17_500],
    board: `
      -  -  -  .  .  .  -  -  -
      -  -  .  .  .  .  .  -  -
      -  .  .  I1 .  I1 .  .  -
      .  .  I2 .  I2 .  I2 .  .
      .  .  .  I2 .  I2 .  .  .
      -  -  .  .  .  .  .  -  -
      -  -  2  2  2  2  2  -  -
      -  -  -  2  2  2  -  -  -
      -  -  -  2  2  2  -  -  -`,
  },
  // The Mouth of Truth. Nobody knows what is behind its cheeks.
  {
    colors: 'rbgpc',
    goals: { find: 'all', vertical_arrow: 'all', blue: 29 },
    moves: 17,
    points: [7150, 14_000, 18_000],
    board: `
      -  -  .  .  .  .  .  -  -
      -  .  .↕ .  .↕ .  .↕ .  -
      .  .  .  .  .  .  .  .  .
      .  .  -  .  .  .  -  .  .
      .  d  d  .  .↕ .  e  e  .
      .  d  d  .  .  .  e  e  .
      .  .  .  -  -  -  .  .  .
      -  .  f  f  .  n  n  .  -
      -  -  .  .  .  .  .  -  -`,
  },
  // A scooter on pizza wheels, with luggage behind the seat.
  {
    goals: { wheel_1: 'all', suitcase: 'all' },
    moves: 27,
    points: [8000, 14_500, 18_500],
    board: `
      -   -   -   -   -   .   .   .   -
      -   -   -   -   -   -   .   .   .
      [2] [2] [2] .   -   -   .   .   .
      [1] [1] [1] .   .   -   .   .   .
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      .   W1  W2  .   .   .   W1  W2  .
      .   W3  W4  .   -   .   W3  W4  .
      .   .   .   -   -   -   .   .   .`,
  },
  // The triumphal column. Its story winds round it up to the top.
  {
    colors: 'rbgyp',
    goals: { road_tile: 'all', vertical_arrow: 'all' },
    moves: 16,
    points: [4850, 11_500, 16_000],
    board: `
      -  -  -  .  .  .  -  -  -
      -  .  .  .↕ .  .↕ .  .  -
      -  -  2  .  .  .  .  -  -
      -  -  2  2  2  .  .  -  -
      -  -  .  .  2  2  2  -  -
      -  -  2  .  .  .  2  -  -
      -  -  2  2  2  .  .  -  -
      -  .  .  .  2  2  2  .  -
      .  .  .  .  .  .  .  .  .`,
  },
  // A legionary's shield with a pizza for a boss.
  {
    colors: 'rbgypc',
    goals: { wheel_1: 'all', road_tile: 'all' },
    moves: 22,
    points: [5850, 12_500, 15_500],
    board: `
      -  -  .  .  .  .  .  -  -
      -  .  .  .  .  .  .  .  -
      -  .  2  .  2  .  2  .  -
      -  .  .  2  2  2  .  .  -
      -  .  2  W1 W2 .  2  .  -
      -  .  2  W3 W4 .  2  .  -
      -  .  .  2  2  2  .  .  -
      -  .  2  .  2  .  2  .  -
      -  -  .  .  .  .  .  -  -`,
  },
  // The arena with its arches and its broken wall. A gift has to come down from the gallery.
  {
    goals: { road_tile: 'all', wheel_1: 'all', gift: 'all' },
    moves: 26,
    points: [7400, 14_500, 18_500],
    board: `
      .  .  .  .  .  -  -  -  -
      .  .  .  .  .  .  .  -  -
      .  -  G  .  -  .  .  .  .
      .  2  2  2  2  2  2  2  .
      .  .  2  2  2  2  2  .  .
      .  -  .  .  -  .  .  -  .
      .  .  .  .  W1 W2 .  .  .
      .  .  .  .  W3 W4 .  .  .
      -  .  .  .  .  .  .  .  -`,
  },
];
