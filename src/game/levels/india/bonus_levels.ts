/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // Twenty mice at once.
  {
    colors: 'rbgy',
    goals: { mouse: 'all' },
    moves: 12,
    points: [5600, 15_000, 31_500],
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
    colors: 'rbyp',
    goals: { red: 54, yellow: 54, purple: 54 },
    moves: 8,
    points: [15_500, 34_000, 62_000],
    board: `
      -  -  .  .  -  .  .  -  -
      -  .  .  .t .  .t .  .  -
      .  .  .  .  .o .  .  .  .
      .  .t .  .  .  .  .  .t .
      -  .  .o .  -  .  .o .  -
      .  .t .  .  .  .  .  .t .
      .  .  .  .  .o .  .  .  .
      -  .  .  .t .  .t .  .  -
      -  -  .  .  -  .  .  -  -`,
  },
  // A bomb in each window of the palace.
  {
    goals: { balloon: 'all', red: 45 },
    colors: 'rbgyp',
    moves: 14,
    points: [6900, 15_000, 23_500],
    board: `
      -  -  -  .  .  .  -  -  -
      -  .  .  .  .o .  .  .  -
      .  .  .  .  .  .  .  .  .
      .  .  .o .  .o .  .o .  .
      .  .  .  .  .  .  .  .  .
      .  .  .o .  .o .  .o .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  -  -  -  .  .  .
      .  .  .  -  -  -  .  .  .`,
  },
  // Bride and groom get a pizza each.
  {
    colors: 'rgyp',
    goals: { wheel_1: 'all', gift: 'all', red: 30 },
    moves: 9,
    points: [9350, 23_000, 65_500],
    board: `
      -  .  .  .  -  .  .  .  -
      .  .  .  .  .  .  .  .  .
      .  .  .  .  G  .  .  .  .
      .  W1 W2 .  .  .  W1 W2 .
      .  W3 W4 .  .  .  W3 W4 .
      .  .  .  .  G  .  .  .  .
      .  .  .  .  .  .  .  .  .
      -  .  .  .  -  .  .  .  -
      -  -  -  -  -  -  -  -  -`,
  },
  // Elephants haul wood.
  {
    colors: 'rbgy',
    goals: { stump: 'all' },
    moves: 8,
    points: [4200, 15_500, 46_500],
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
    moves: 13,
    points: [10_500, 18_000, 25_500],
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
