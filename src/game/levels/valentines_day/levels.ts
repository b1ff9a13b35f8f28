/**
 * Valentine's Day ties ribbons round everything that falls. After the first souvenir clouds of jelly come up to the castle,
 * and after the second both are there at once. Its guests may know nothing but Paris.
 */
import type { LevelPage } from '../page';

export const levels: readonly LevelPage[] = [
  // A letter. It has been tied with a ribbon, so that nobody reads it on the way.
  {
    goals: { ribbon: 'all', red: 22 },
    moves: 17,
    points: [4250, 11_000, 16_000],
    board: `
      -  .  .  -  -  -  .  .  -
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .~ .  .  .  .  .  .~ .
      .  .  .~ .  .  .  .~ .  .
      .  .  .  .~ .  .~ .  .  .
      .  .  .  .  .~ .  .  .  .
      .  .  .  .  -  .  .  .  .
      -  -  -  -  -  -  -  -  -`,
  },
  // Two hearts: nothing but colours.
  {
    colors: 'rbgyp',
    goals: { red: 28, purple: 25 },
    moves: 19,
    points: [4100, 10_000, 14_500],
    board: `
      - . - . - . - . -
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      - . . . . . . . -
      - . . . - . . . -
      - - . - - - . - -
      - - - - - - - - -`,
  },
  // A rose. It has more ribbons than thorns.
  {
    goals: { ribbon: 'all', stamp: 'all', yellow: 20 },
    moves: 17,
    points: [3850, 9450, 13_000],
    board: `
      -  -  .  .  .  .  .  -  -
      -  .  .  .~ .  .~ .  .  -
      -  .  .~ .  .s .  .~ .  -
      -  .  .  .~ .s .~ .  .  -
      -  -  .  .  .s .  .  -  -
      -  -  -  .  .  .  -  -  -
      .  .  .  .  .  .  -  -  -
      -  -  -  .  .  .  .  .  .
      -  -  -  .  .  .  -  -  -`,
  },
  // A swan on its lake, and the first clouds. They lie under the pieces and go one match at a time.
  {
    goals: { jelly: 'all', blue: 22 },
    moves: 26,
    points: [4050, 9750, 12_500],
    board: `
      -  .  .  .  -  -  -  -  -
      .  .  .  .  -  -  -  -  -
      -  .  .  -  -  -  -  -  -
      -  .  .  -  -  .  .  .  .
      -  .  .  .  .  .  .  .  .
      .  .  .  .j .j .j .  .  .
      .  .  .  .j .j .j .j .  .
      -  .  .  .  .  .  .  .  -
      -  -  -  -  -  -  -  -  -`,
  },
  // The key to somebody's heart. It turns to the left.
  {
    colors: 'rbgyp',
    goals: { jelly: 'all', suitcase: 'all', red: 10 },
    moves: 12,
    points: [2100, 6300, 9150],
    board: `
      -   .   .   .   .   .   .   .   -
      -   .   .   -   -   -   .   .   -
      -   .   .   .   .   .   .   .   -
      -   -   .   .   .   .   .   -   -
      -   -   .   .j  .j  .j  .   -   -
      -   -   .   [3] .j  [3] .   .   .
      -   -   .   .   .   .   .   -   -
      -   -   .   .   .   .   .   .   .
      -   -   .   .   .   .   .   -   -`,
  },
  // A box of chocolates. It was full this morning.
  {
    goals: { icecream: 'all', jelly: 'all' },
    moves: 20,
    points: [4700, 10_000, 14_000],
    board: `
      -  .  .  .  -  .  .  .  -
      .  .  .  .  .  .  .  .  .
      .  .  I3 .  I3 .  I3 .  .
      .  .  .j .j .  .j .j .  .
      .  .  I3 .  .j .  I3 .  .
      -  -  .  .j .j .j .  -  -
      -  -  -  .  .  .  -  -  -
      -  -  -  .  .  .  -  -  -
      -  -  -  -  -  -  -  -  -`,
  },
  // Bow and arrow. He never looks where he shoots.
  {
    colors: 'rbgyp',
    goals: { ribbon: 'all', jelly: 'all', blue: 18 },
    moves: 19,
    points: [4400, 9900, 13_000],
    board: `
      -  -  -  .  .  .  .  -  -
      -  -  -  -  .  .  .  .  -
      -  -  -  -  .  .  .  .  -
      .  .  .  .  .  .  .  .  .
      .  .~ .~ .j .j .j .~ .~ .
      .  .  .  .  .  .  .  .  .
      -  -  -  -  .  .  .  .  -
      -  -  -  -  .  .  .  .  -
      -  -  -  .  .  .  .  -  -`,
  },
  // A ring. The stone is real, the question too.
  {
    colors: 'rbgyp',
    goals: { suitcase: 'all', ribbon: 'all', purple: 20 },
    moves: 21,
    points: [4400, 9500, 13_000],
    board: `
      -   -   -   .   .   .   -   -   -
      -   -   -   .   .   .   -   -   -
      -   -   .   .   .   .   .   -   -
      -   .   .   .~  [2] .~  .   .   -
      .   .   .~  -   -   -   .~  .   .
      .   .   [2] .   .~  .   [2] .   .
      .   .   .~  .   .   .   .~  .   .
      .   .   .   .   .   .   .   .   .
      -   -   .   .   .   .   .   -   -`,
  },
  // Two swings under one branch. They are tied to each other.
  {
    goals: { ribbon: 'all', road_tile: 'all', cyan: 20 },
    moves: 17,
    points: [4600, 11_000, 15_500],
    board: `
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  1  1  1  1  1  .  .
      .  .  .  -  .  -  .  .  .
      .  .  .~ -  .  -  .~ .  .
      .  .  .  -  .  -  .  .  .
      .  .  1  .  .  .  1  .  .
      .  .  1  .~ .  .~ 1  .  .
      .  .  .  -  .  -  .  .  .`,
  },
  // The castle in the clouds. One present waits on each balcony, and the way up is soft.
  {
    colors: 'rbgyp',
    goals: { jelly: 'all', ribbon: 'all', gift: 'all' },
    moves: 20,
    points: [6000, 13_000, 18_500],
    board: `
      .  -  -  -  .  -  -  -  .
      .  -  -  .  .  .  -  -  .
      .  -  .  .  .  .  .  -  .
      .  .  .  .  .  .  .  .  .
      .  .  G  .  .  .  G  .  .
      .  .  .j .j .~ .j .j .  .
      .  .  .  .j .~ .j .  .  .
      .  .  .  .~ .~ .~ .  .  .
      -  .  .  .  .  .  .  .  -`,
  },
];
