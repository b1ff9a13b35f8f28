/**
 * Egypt digs. First old things lie under thin slabs, then earth lies on top of them, and in the end the earth has gold.
 */
import type { LevelPage } from '../page';

export { bonusLevels } from './bonus_levels';

export const levels: readonly LevelPage[] = [
  // The step pyramid, and the first finds under its slabs.
  {
    goals: { find: 'all', blue: 15 },
    moves: 15,
    points: [8900, 15_500, 20_000],
    board: `
      - - - . . . - - -
      - - - . . . - - -
      - - . . . . . - -
      - - . d . e . - -
      - . . d . e . . -
      - . f f . n n . -
      . . . . . . . . .
      . d d . f . e e .
      . . . . f . . . .`,
  },
  // An obelisk on its paved square. The finds are larger now.
  {
    colors: 'rbgyp',
    goals: { find: 'all', road_tile: 'all' },
    moves: 17,
    points: [7600, 13_500, 17_500],
    board: `
      - - - - . - - - -
      - - - . . . - - -
      - - . d d . . - -
      - - . d d 1 . - -
      - - . 1 e e . - -
      - - . 1 e e . - -
      . . 1 1 1 1 1 . .
      . 1 f f 1 n n 1 .
      . . f f . n n . .`,
  },
  // An ankh, the sign of life, in flower.
  {
    colors: 'rbgpc',
    goals: { find: 'all', stamp: 18 },
    moves: 18,
    points: [8750, 16_500, 21_000],
    board: `
      -  -  .  .  .  .  .  -  -
      -  .  d  .  .  .  e  .  -
      -  .  d  .  -  .  e  .  -
      -  .  .  .s -  .s .  .  -
      .  .  .s .  .s .  .s .  .
      .  .s .  .s .  .s .  .s .
      .  .  .s .  .s .  .s .  .
      -  -  .  f  f  .s .  -  -
      -  -  .  .  n  n  .  -  -`,
  },
  // A scarab. It has rolled the luggage of a whole party together.
  {
    colors: 'rbgyc',
    goals: { find: 'all', suitcase: 'all' },
    moves: 20,
    points: [8600, 15_500, 21_000],
    board: `
      -   -   .   .   .   .   .   -   -
      .   .   .   .   .   .   .   .   .
      -   .   .   d   [2] e   .   .   -
      .   .   .   d   [2] e   .   .   .
      -   .   [2] [2] [2] [2] [2] .   -
      .   .   [2] [2] [2] [2] [2] .   .
      .   .   [2] f   [2] n   [2] .   .
      -   .   .   f   .   n   .   .   -
      -   -   .   .   -   .   .   -   -`,
  },
  // A felucca before the wind: the lightning in its sail unloads it.
  {
    colors: 'rbgyp',
    goals: { suitcase: 'all', blue: 12 },
    moves: 17,
    points: [6450, 12_000, 15_500],
    board: `
      -   -   -   .   .   -   -   -   -
      -   -   .   .   .   .   -   -   -
      -   -   .   .↕  .   .↕  .   -   -
      -   .   .   .   .   .   .   .   -
      -   .   .↕  .   .   .   .↕  .   .
      -   .   .   .   .   .   .   .   .
      .   .   [2] [2] [2] [2] [2] .   .
      .   [2] [2] [2] [2] [2] [2] [2] .
      -   .   .   .   .   .   .   .   -`,
  },
  // A lotus opens: nothing but colours.
  {
    colors: 'rbypc',
    goals: { purple: 25, yellow: 25, cyan: 25 },
    moves: 18,
    points: [3850, 10_500, 14_000],
    board: `
      . - - . . . - - .
      . . - . . . - . .
      . . . . . . . . .
      . . . . . . . . .
      - . . . . . . . -
      - . . . . . . . -
      - - . . . . . - -
      - - - . . . - - -
      - - . . . . . - -`,
  },
  // A camel with all that it has to carry.
  {
    goals: { suitcase: 'all' },
    moves: 19,
    points: [5800, 10_500, 14_000],
    board: `
      -   -   -   -   -   -   .   .   .
      -   .   .   .   .   -   .   .   .
      .   .   [1] [2] [1] .   .   .   .
      .   [1] [2] [2] [2] [1] .   .   -
      .   [2] [2] [2] [2] [2] .   .   -
      .   [1] [2] [2] [2] [1] .   .   -
      .   .   .   .   .   .   .   .   -
      .   .   .   -   .   .   .   .   -
      .   .   .   -   .   .   .   .   -`,
  },
  // The corridors of a tomb, paved, and a chamber at each end.
  {
    colors: 'rbgyp',
    goals: { find: 'all', road_tile: 'all' },
    moves: 15,
    points: [7500, 15_500, 19_500],
    board: `
      . . . . . . . . .
      . . d d 1 e e . .
      . . d d 1 e e . .
      . 1 1 . - . 1 1 .
      . 1 . - - - . 1 .
      . 1 1 . - . 1 1 .
      . . f f 1 n n . .
      . . f f 1 n n . .
      . . . . . . . . .`,
  },
  // The pylons of a temple. Guides sell ice cream in front of them, and the tallest to whoever waits longest.
  {
    colors: 'rgypc',
    goals: { find: 'all', icecream: 'all' },
    moves: 27,
    points: [7800, 15_000, 20_500],
    board: `
      .  .  .  -  -  -  .  .  .
      .  .  .  .  -  .  .  .  .
      .  d  d  .  .  .  e  e  .
      .  d  d  .  I4 .  e  e  .
      .  .  .  I4 .  I4 .  .  .
      .  I2 I4 .  I4 .  I4 I2 .
      .  .  I3 .  .  .  I3 .  .
      .  .  .  .  -  .  .  .  .
      .  .  .  -  -  -  .  .  .`,
  },
  // The sphinx, and what lies between its paws.
  {
    colors: 'rbgyc',
    goals: { find: 'all', suitcase: 'all', yellow: 23 },
    moves: 18,
    points: [7250, 14_500, 19_000],
    board: `
      -   .   .   .   .   -   -   -   -
      .   .   .   .   .   -   -   -   -
      .   .   .   .   .   .   -   -   -
      -   .   .   .   .   .   .   .   .
      .   [2] [2] .   .   [2] [2] .   .
      .   [2] d   d   [2] e   e   [2] .
      .   [2] d   d   [2] e   e   [2] .
      .   .   [1] .   .   .   [1] .   .
      .   .   .   .   .   .   .   .   .`,
  },
  // A sun helmet, and the first earth. Whoever wants more finds has to dig.
  {
    goals: { ground: 'all', blue: 12 },
    moves: 14,
    points: [4200, 10_000, 13_500],
    board: `
      - - - . . . - - -
      - - . . . . . - -
      - . . . . . . . -
      - . . # # # . . -
      - . # # # # # . -
      - . # # # # # . -
      - . # # # # # . -
      . . . . . . . . .
      . . . . . . . . .`,
  },
  // A perch of the Nile has come up, and brought mud along.
  {
    colors: 'rbgyp',
    goals: { ground: 'all', green: 15 },
    moves: 15,
    points: [4650, 10_500, 14_000],
    board: `
      - - - - - - - - -
      . . - . . . . . -
      . . . . . # # . .
      . . . # # # # # .
      . . # # # # # # .
      . . . # # # # # .
      . . . . . # # . .
      . . - . . . . . -
      - - - - - - - - -`,
  },
  // A shaft leads down to a chamber. Earth lies on the slabs, and the finds are below both.
  {
    colors: 'rbgpc',
    goals: { find: 'all', ground: 'all' },
    moves: 22,
    points: [12_000, 21_500, 27_500],
    board: `
      -  -  .  .  .  .  .  -  -
      -  -  .  .  .  .  .  -  -
      -  -  .  .  .  .  .  -  -
      .  .  .  .  .  .  .  .  .
      .  #  #  #  .  #  #  #  .
      #  d# d# #  .  #  e# e# #
      #  d# d# #  .  #  e# e# #
      #  #  f# f# .  n# n# #  #
      .  .  .  .  .  .  .  .  .`,
  },
  // A date palm: nothing but colours, and shade.
  {
    colors: 'rgypc',
    goals: { green: 24, red: 24 },
    moves: 17,
    points: [3550, 9100, 12_500],
    board: `
      - . . . . . . . -
      . . . . . . . . .
      . . . . . . . . .
      . . - . . . - . .
      - - - . . . - - -
      - - - . . . - - -
      - - . . . . . - -
      - . . . . . . . -
      . . . . . . . . .`,
  },
  // The temple cat sits on a bed of flowers.
  {
    goals: { ground: 'all', stamp: 34 },
    moves: 25,
    points: [9650, 17_500, 21_500],
    board: `
      -  .  -  -  -  .  -  -  -
      -  .  .  .  .  .  -  -  -
      -  .  .  .  .  .  -  -  -
      -  .  .s .  .s .  -  -  .
      -  -  .  #  .  .  .  -  .
      -  .  .s #  #  .s .  .s .
      -  .  #  #  #  #  .s .  .
      .  #  #  #  #  #  #  .  -
      .  .  .  .  .  .  .  .  -`,
  },
  // A sealed chamber: a ring of earth, and the dead king's things in it. Robbers have left a hole above.
  {
    colors: 'rbgypc',
    goals: { find: 'all', ground: 'all' },
    moves: 18,
    points: [8050, 14_500, 17_500],
    board: `
      - - - . . . - - -
      - - . . . . . - -
      . # # # . # # # .
      . # d d . e e # .
      . # d d . e e # .
      . # f f . n n # .
      . # f f . n n # .
      . # # # . # # # .
      - . . . . . . . -`,
  },
  // A golden coffin, and flowers for the dead king.
  {
    colors: 'rbgpc',
    goals: { gold: 'all', stamp: 8 },
    moves: 15,
    points: [5050, 11_000, 15_000],
    board: `
      -  -  -  .  .  .  -  -  -
      -  -  .  .s .  .s .  -  -
      -  .  .  $  .  $  .  .  -
      -  .  $  $  .  $  $  .  -
      -  .s $  .  .s .  $  .s -
      -  .  .  $  .  $  .  .  -
      -  .s .  $  .  $  .  .s -
      -  -  .  $  .  $  .  -  -
      -  -  .  .s .  .s .  -  -`,
  },
  // The falcon god spreads his wings. The earth on them holds gold.
  {
    colors: 'rbgpc',
    goals: { gold: 'all', ground: 'all' },
    moves: 13,
    points: [4050, 9300, 13_000],
    board: `
      - - - . . . - - -
      . . - . . . - . .
      . . . . . . . . .
      # $ # . . . # $ #
      . # $ # . # $ # .
      - . # $ # $ # . -
      - - . # $ # . - -
      - - . . . . . - -
      - . . . . . . . -`,
  },
  // A cobra guards gold and finds.
  {
    colors: 'rbgypc',
    goals: { find: 'all', gold: 'all', purple: 12 },
    moves: 18,
    points: [6450, 12_500, 16_000],
    board: `
      - - . . . . . - -
      - . . . . . . . -
      . . $ d d e e $ .
      . $ $ d d e e $ $
      - . . . $ . . . -
      - - . . $ . . - -
      - . . . $ . . . -
      . . f f $ n n . .
      . . . . . . . . .`,
  },
  // The great pyramids: gold at their tips, earth on their sides, and somewhere inside what everybody looks for.
  {
    colors: 'rbgypc',
    goals: { find: 'all', gold: 'all', ground: 'all' },
    moves: 12,
    points: [5200, 9950, 11_500],
    board: `
      - - - . - - - - -
      - - . . . - - - -
      - . . $ . . - - -
      - . # # # . . . -
      . . # # # . . . .
      . . d d # . . $ .
      . . d d . . # $ #
      . . e e . . f f .
      . . . . . . . . .`,
  },
];
