/**
 * Egypt digs. First old things lie under thin slabs, then earth lies on top of them, and in the end the earth has gold.
 */
import type { LevelPage } from '../page';

export { bonusLevels } from './bonus_levels';

export const levels: readonly LevelPage[] = [
  // The step pyramid, and the first finds under its slabs.
  {
    goals: { find: 'all', blue: 22 },
    moves: 15,
    points: [8000, 14_500, 18_500],
    board: `
      - - - . . . - - -
      - - - . . . - - -
      - - . . . . . - -
      - - . d . e . - -
      - . . d . e . . -
      - . f f . n n . -
      . . . . . . . . .
      . . d d . e e . .
      . . . . . . . . .`,
  },
  // An obelisk on its base. The finds are larger now.
  {
    colors: 'rbgyp',
    goals: { find: 'all', purple: 25 },
    moves: 18,
    points: [5200, 10_000, 13_500],
    board: `
      - - - - . - - - -
      - - - . . . - - -
      - - . . . . . - -
      - - . d d . . - -
      - - . d d . . - -
      - - . . e e . - -
      - - . . e e . - -
      . . . . . . . . .
      . . . . . . . . .`,
  },
  // An ankh, the sign of life, in flower.
  {
    colors: 'rbgpc',
    goals: { find: 'all', stamp: 10 },
    moves: 17,
    points: [7500, 13_000, 16_000],
    board: `
      -  -  .  .  .  .  .  -  -
      -  .  .  .  .  .  .  .  -
      -  .  d  -  -  -  e  .  -
      -  .  d  .  .s .  e  .  -
      -  -  .s .  .s .  .s -  -
      .  .  .  .s .  .s .  .  .
      .  .  f  f  .s n  n  .  .
      -  -  -  .  .  .  -  -  -
      -  -  -  .  .  .  -  -  -`,
  },
  // A scarab. It has rolled the luggage of a whole party together.
  {
    goals: { find: 'all', suitcase: 'all', cyan: 27 },
    moves: 15,
    points: [8050, 15_500, 21_000],
    board: `
      -   -   .   .   .   .   .   -   -
      .   .   .   .   .   .   .   .   .
      -   .   .   d   .   e   .   .   -
      .   .   [1] d   [2] e   [1] .   .
      -   .   [2] .   [2] .   [2] .   -
      .   .   [1] f   [2] n   [1] .   .
      .   .   .   f   [1] n   .   .   .
      -   .   .   .   .   .   .   .   -
      -   -   .   .   -   .   .   -   -`,
  },
  // A felucca on the Nile. Its cargo has to come down the mast.
  {
    colors: 'rbgyp',
    goals: { gift: 'all', blue: 10 },
    moves: 23,
    points: [4150, 9900, 13_000],
    board: `
      - - - . . - - - -
      - - . . . . - - -
      - - . . . . - - -
      - . . G . . . . -
      - . . . G . . . .
      . . . G . . . . .
      - - - . . . - - -
      . . . . . . . . .
      - . . . . . . . -`,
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
    goals: { suitcase: 'all', yellow: 16 },
    moves: 17,
    points: [3650, 8600, 11_500],
    board: `
      -   -   -   -   -   -   .   .   .
      -   -   .   .   .   -   .   .   .
      -   .   [1] [2] [1] .   .   .   .
      .   [1] [2] [2] [2] [1] .   .   -
      .   [1] [1] [2] [1] [1] .   -   -
      .   .   .   .   .   .   .   -   -
      .   .   .   -   .   .   .   -   -
      .   .   .   -   .   .   .   -   -
      .   .   .   -   .   .   .   -   -`,
  },
  // The corridors of a tomb, paved, and a chamber at each end.
  {
    colors: 'rbgyp',
    goals: { find: 'all', road_tile: 'all' },
    moves: 15,
    points: [7300, 14_000, 18_500],
    board: `
      . . . . . . . . .
      . d d 1 1 1 e e .
      . d d 1 1 1 e e .
      . . . - - - . . .
      . 1 . - - - . 1 .
      . 1 . - - - . 1 .
      . f f 1 1 1 n n .
      . f f 1 1 1 n n .
      . . . . . . . . .`,
  },
  // The pylons of a temple. Guides sell ice cream in front of them.
  {
    colors: 'rgypc',
    goals: { find: 'all', icecream: 'all', cyan: 10 },
    moves: 19,
    points: [5900, 12_500, 16_000],
    board: `
      .  .  .  -  -  -  .  .  .
      .  .  .  .  -  .  .  .  .
      .  d  d  .  .  .  e  e  .
      .  d  d  .  I2 .  e  e  .
      .  .  .  I2 .  I2 .  .  .
      .  I2 .  .  I2 .  .  I2 .
      .  .  I2 -  -  -  I2 .  .
      .  .  .  -  -  -  .  .  .
      .  .  .  -  -  -  .  .  .`,
  },
  // The sphinx, and what lies between its paws.
  {
    colors: 'rbgyc',
    goals: { find: 'all', suitcase: 'all', yellow: 29 },
    moves: 17,
    points: [6450, 12_500, 17_500],
    board: `
      -   .   .   .   -   -   -   -   -
      .   .   .   .   .   -   -   -   -
      .   .   .   .   .   -   -   -   -
      -   .   .   .   .   .   .   .   -
      .   .   [2] .   .   .   [2] .   .
      .   .   d   d   [2] e   e   .   .
      .   .   d   d   .   e   e   .   .
      .   .   [1] .   .   .   [1] .   .
      .   .   .   .   .   -   .   .   .`,
  },
  // A sun helmet, and the first earth. Whoever wants more finds has to dig.
  {
    goals: { ground: 'all', blue: 25 },
    moves: 17,
    points: [5800, 12_000, 16_500],
    board: `
      - - - . . . - - -
      - - . . . . . - -
      - . . . . . . . -
      - . # # # # # . -
      - . # # # # # . -
      - . # # # # # . -
      - . . . . . . . -
      . . . . . . . . .
      . . . . . . . . .`,
  },
  // A perch of the Nile has come up, and brought mud along.
  {
    colors: 'rbgyp',
    goals: { ground: 'all', green: 25 },
    moves: 18,
    points: [4450, 10_000, 14_000],
    board: `
      - - - - - - - - -
      . - - . . . . - -
      . . - . . . . . -
      . . . . # # . . .
      . . . # # # # . .
      . . . # # # # . .
      . . - . # # . . -
      . - - . . . . - -
      - - - - - - - - -`,
  },
  // A shaft leads down to a chamber. Earth lies on the slabs, and the finds are below both.
  {
    colors: 'rbgpc',
    goals: { find: 'all', ground: 'all' },
    moves: 18,
    points: [10_000, 17_500, 23_000],
    board: `
      -  -  .  .  .  .  .  -  -
      -  -  .  .  .  .  .  -  -
      -  -  .  .  .  .  .  -  -
      .  .  .  .  .  .  .  .  .
      .  #  #  #  .  #  #  #  .
      #  #  d# d# .  e# e# #  #
      #  #  d# d# .  e# e# #  #
      .  #  #  #  .  #  #  #  .
      .  .  .  .  .  .  .  .  .`,
  },
  // A date palm: nothing but colours, and shade.
  {
    colors: 'rgypc',
    goals: { green: 30, red: 30 },
    moves: 21,
    points: [4650, 10_500, 15_000],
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
    goals: { ground: 'all', stamp: 31 },
    moves: 24,
    points: [9000, 16_500, 21_500],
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
  // A sealed chamber: a ring of earth, and the dead king's things in it.
  {
    colors: 'rbgyp',
    goals: { find: 'all', ground: 'all', purple: 46 },
    moves: 17,
    points: [11_500, 22_500, 30_000],
    board: `
      . . . . . . . . .
      . . . . . . . . .
      . . # # . # # . .
      . . # d d e # . .
      . . . d d e . . .
      . . # f f . # . .
      . . # # . # # . .
      . . . . . . . . .
      . . . . - . . . .`,
  },
  // A golden coffin.
  {
    colors: 'rbgpc',
    goals: { gold: 'all', green: 30 },
    moves: 19,
    points: [5200, 12_000, 17_000],
    board: `
      - - - . . . - - -
      - - . . . . . - -
      - . . $ . $ . . -
      - . . $ . $ . . -
      - . $ . $ . $ . -
      - . . $ . $ . . -
      - . . $ . $ . . -
      - - . . $ . . - -
      - - . . . . . - -`,
  },
  // The falcon god spreads his wings. The earth on them holds gold.
  {
    goals: { gold: 'all', ground: 'all' },
    moves: 15,
    points: [4150, 9900, 13_000],
    board: `
      - - - . . . - - -
      - - - . . . - - -
      . . . . . . . . .
      . . . . . . . . .
      # $ # # . # # $ #
      - # $ # . # $ # -
      - - - # $ # - - -
      - - - . . . - - -
      - - . . . . . - -`,
  },
  // A cobra guards gold and finds.
  {
    colors: 'rbgyp',
    goals: { find: 'all', gold: 'all', purple: 27 },
    moves: 15,
    points: [7750, 14_000, 19_000],
    board: `
      - - . . . . . - -
      - . . . . . . . -
      . . $ . . . $ . .
      . . $ d d . $ . .
      - . . d d . . . -
      - - - . . . - - -
      - - . . $ . . . -
      . . e e $ f f . .
      . . . . . . . . .`,
  },
  // The great pyramids: gold at their tips, earth on their sides, and somewhere inside what everybody looks for.
  {
    colors: 'rbgyp',
    goals: { find: 'all', gold: 'all', blue: 31 },
    moves: 16,
    points: [7000, 13_000, 17_000],
    board: `
      - - - . - - - - -
      - - . . . - - - -
      - - . $ . - - - -
      - . . # . . - . -
      - . # # # . . . .
      . # # d d # . $ .
      . . # d d # # # .
      . . e e . # f f .
      . . . . . . . . .`,
  },
];
