/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // Twenty mice at once.
  {
    colors: 'rbgy',
    goals: { mouse: 'all' },
    moves: 12,
    points: [5600, 14_500, 24_500],
    board: `
      .  .  .  -  -  -  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .m .m .m .m .m .m .m .
      -  .  .m .m .m .m .m .  -
      -  .  -  .m .  .m -  .  -
      -  .  .  .m .m .m .  .  -
      -  -  .  .m .m .m .  -  -
      -  -  -  .  .  .  -  -  -
      -  -  -  -  -  -  -  -  -`,
  },
  // The feast of colours.
  {
    colors: 'rbgyp',
    goals: { red: 30, yellow: 30, purple: 30 },
    moves: 14,
    points: [6100, 13_500, 18_500],
    board: `
      -  -  .  .  .  .  .  -  -
      -  .  .  .t .  .t .  .  -
      .  .  .  .  .o .  .  .  .
      .  .t .  .  .  .  .  .t .
      -  .  .o .  -  .  .o .  -
      -  .t .  .  .  .  .  .t -
      -  .  .  .  .o .  .  .  -
      -  .  .  .t .  .t .  .  -
      -  -  .  .  -  .  .  -  -`,
  },
  // A bomb in each window of the palace. The lawn in front of it is in flower.
  {
    colors: 'rbgyp',
    goals: { balloon: 'all', stamp: 'all', road_tile: 'all' },
    moves: 8,
    points: [8600, 15_000, 20_500],
    board: `
      -   -   -   .   .   .   -   -   -
      -   .   .   .   1.o .   .   .   -
      .   .   1.s 1   1.s 1   1.s .   .
      .   1.s 1.o 1.s 1.o 1.s 1.o 1.s .
      .   1   1.s 1   1.s 1   1.s 1   .
      .   1.s 1.o 1.s 1.o 1.s 1.o 1.s .
      .   1   .   .   .   .   .   1   .
      .   1.s .   -   -   -   .   1.s .
      .   .   .   -   -   -   .   .   .`,
  },
  // Bride and groom get a pizza each.
  {
    colors: 'rgyp',
    goals: { wheel_1: 'all', gift: 'all', red: 30 },
    moves: 10,
    points: [9550, 20_500, 35_500],
    board: `
      -  -  .  .  -  .  .  -  -
      .  .  .  .  .  .  .  .  .
      .  .  .  .  G  .  .  .  .
      .  W1 W2 .  .  .  W1 W2 .
      .  W3 W4 .  .  .  W3 W4 .
      .  .  .  .  G  .  .  .  .
      -  .  .  .  .  .  .  .  -
      -  .  .  -  -  -  .  .  -
      -  -  -  -  -  -  -  -  -`,
  },
  // Elephants haul wood.
  {
    colors: 'rbgyp',
    goals: { stump: 'all' },
    moves: 14,
    points: [3650, 9650, 14_000],
    board: `
      -  -  -  -  .  .  .  .  -
      -  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  S2 S1 S2 S1 S2 .  .  .
      .  S1 S2 S1 S2 S1 .  .  .
      .  S2 S1 S2 S1 S2 -  -  .
      .  .  .  .  .  .  -  -  .
      .  .  .  -  .  .  .  -  -
      .  .  .  -  .  .  .  -  -`,
  },
  // A palace of stars.
  {
    colors: 'rbgyp',
    goals: { yellow: 45, blue: 45, purple: 45 },
    moves: 14,
    points: [9150, 17_500, 23_000],
    board: `
      - . - - . - - . -
      . . . - . - . . .
      . * . . . . . * .
      . . . . . . . . .
      . . . . * . . . .
      . . . . . . . . .
      . . . . - . . . .
      . * . - - - . * .
      . . . - - - . . .`,
  },
];
