/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // The whole street is painted in one morning.
  {
    colors: 'rbgyp',
    goals: { paint_can: 'all' },
    moves: 9,
    points: [3350, 9250, 13_000],
    board: `
      .  .  -  -  -  -  -  .  .
      .  .  .  .  -  .  .  .  .
      .  .  .t .t .  .t .t .  .
      .  .t .t .t .  .t .t .t .
      .  .  .t .t .t .t .t .  .
      .  .t .t .t .  .t .t .t .
      .  .  .  .  .  .  .  .  .
      .  .  -  .  .  .  -  .  .
      .  .  -  .  .  .  -  .  .`,
  },
  // Rumba: everybody goes round everybody.
  {
    colors: 'rbgyp',
    goals: { red: 51, blue: 51 },
    moves: 10,
    points: [9700, 20_000, 26_000],
    board: `
      .  .  .  -  -  -  .  .  .
      .  .  .  .  -  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      -  .  .  .o .  .o .  .  -
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      -  .  .  -  -  -  .  .  -`,
    ways: `
      . . . . . . . . .
      . > > v . > > v .
      . ^ . v . ^ . v .
      . ^ < < . ^ < < .
      . . . . . . . . .
      . > > v . > > v .
      . ^ . v . ^ . v .
      . ^ < < . ^ < < .
      . . . . . . . . .`,
  },
  // The sugar harvest. Two machines are ready at the edge of the field.
  {
    colors: 'rbgy',
    goals: { stump: 'all' },
    moves: 9,
    points: [6800, 19_500, 36_000],
    board: `
      -  -  -  -  -  -  -  -  -
      .  .  -  .  .  .  -  .  .
      .  .  .  .  .  .  .  .  .
      .  S2 S2 S2 S2 S2 S2 S2 .
      .  .  .↔ .  .  .  .↔ .  .
      .  S2 S2 S2 S2 S2 S2 S2 .
      .  .  S2 .  S2 .  S2 .  .
      .  .  .  .  .  .  .  .  .
      -  -  -  .  .  .  -  -  -`,
  },
  // Whoever had a ribbon has tied it to something.
  {
    colors: 'rbgyp',
    goals: { ribbon: 'all' },
    moves: 14,
    points: [7300, 14_500, 21_000],
    board: `
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      .   .~  .~  .~~ .   .~~ .~  .~  .
      .   .   .~  .   .o  .   .~  .   .
      -   .~  .~  .~  .   .~  .~  .~  -
      -   .   .~  .   .o  .   .~  .   -
      .   .   .   .   .   .   .   .   .
      -   .   .   .   .   .   .   .   -
      -   -   -   .   .   .   -   -   -`,
  },
  // The sea wall in a storm. The street behind it is still dry, and somebody has left two bolts of lightning
  // there.
  {
    colors: 'rbgyp',
    goals: { dirt: 'all', stump: 'all' },
    moves: 10,
    points: [2600, 7550, 11_000],
    board: `
      -   -   -   -   -   -   -   -   -
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      -   .   [d] [d] [d] [d] [d] .   -
      -   [d] [d] [d] .   [d] [d] [d] -
      .   .   S2  .   S2  .   S2  .   .
      .   .   .   .↕  .   .↕  .   .   .
      .   .   .   .   -   .   .   .   .
      -   .   .   -   -   -   .   .   -`,
    walls: `
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . _ _ _ _ _ _ _ .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .`,
  },
  // The seafront at night. Everybody has brought a star.
  {
    colors: 'rbyp',
    goals: { blue: 130 },
    moves: 12,
    points: [32_500, 74_000, 115_000],
    board: `
      -  .  .  .  -  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  *  .  .  *  .  .  *  .
      .  .  .  .  .  .  .  .  .
      .  .  .j .j .j .j .j .  .
      .  .  .j .j .j .j .j .  .
      .  *  .  .  .  .  .  *  .
      .  .  .  .  -  .  .  .  -
      .  .  -  -  -  -  -  -  -`,
  },
];
