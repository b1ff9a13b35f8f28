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
    points: [4600, 10_500, 18_500],
    board: `
      -  -  -  -  -  -  -  -  -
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
    points: [4550, 10_000, 16_500],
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
    moves: 16,
    points: [3850, 8550, 14_000],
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
    moves: 25,
    points: [4500, 9400, 13_500],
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
    goals: { jelly: 'all', suitcase: 'all', red: 27 },
    moves: 18,
    points: [4000, 9500, 14_500],
    board: `
      -   .   .   .   .   .   .   .   -
      -   .   .   -   -   -   .   .   -
      -   .   .   .   .   .   .   .   -
      -   -   .   .   .   .   .   -   -
      -   -   .   .j  .j  .j  .   -   -
      -   -   .   [2] .j  [2] .   .   .
      -   -   .   .   .   .   .   -   -
      -   -   .   .   .   .   .   .   .
      -   -   .   .   .   .   .   -   -`,
  },
  // A box of chocolates. It was full this morning.
  {
    goals: { icecream: 'all', jelly: 'all' },
    moves: 17,
    points: [3750, 10_000, 16_500],
    board: `
      -  .  .  .  -  .  .  .  -
      .  .  .  .  .  .  .  .  .
      .  .  I3 .  I3 .  I3 .  .
      .  .  .j .j .  .j .j .  .
      .  .  I3 .  .j .  I3 .  .
      -  .  .  .j .j .j .  .  -
      -  -  .  .  .  .  .  -  -
      -  -  -  .  .  .  -  -  -
      -  -  -  -  .  -  -  -  -`,
  },
  // Bow and arrow. He never looks where he shoots.
  {
    colors: 'rbgyp',
    goals: { ribbon: 'all', jelly: 'all', blue: 18 },
    moves: 20,
    points: [4800, 9850, 14_500],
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
    moves: 20,
    points: [4400, 9550, 14_500],
    board: `
      -   -   -   .   .   .   -   -   -
      -   -   -   .   .   .   -   -   -
      -   -   .   .   .   .   .   -   -
      -   .   .   .~  [2] .~  .   .   -
      .   .   .~  -   -   -   .~  .   .
      .   .   [2] .   .~  .   [2] .   .
      .   .   .~  .   .   .   .~  .   .
      -   .   .   .   .   .   .   .   -
      -   -   .   .   .   .   .   -   -`,
  },
  // Two swings under one branch. They are tied to each other.
  {
    goals: { ribbon: 'all', road_tile: 'all', cyan: 20 },
    moves: 17,
    points: [4600, 10_000, 17_500],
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
    moves: 19,
    points: [6450, 12_500, 19_500],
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
