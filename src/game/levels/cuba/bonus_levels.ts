/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // The whole street is painted in one morning.
  {
    colors: 'rbyp',
    goals: { paint_can: 'all', yellow: 60 },
    moves: 8,
    points: [13_000, 35_500, 95_500],
    board: `
      -  .  -  -  .  -  -  .  -
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .t .t .  .t .t .  .
      .  .  .t .t .t .t .t .  .
      .  .  .t .t .  .t .t .  .
      .  .  .  .  .  .  .  .  .
      .  .  -  .  .  .  -  .  .
      .  .  -  .  .  .  -  .  .`,
  },
  // Rumba: everybody goes round everybody.
  {
    colors: 'rbgyp',
    goals: { red: 51, blue: 51 },
    moves: 9,
    points: [11_000, 22_000, 30_500],
    board: `
      .  .  .  -  -  -  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      -  .  .  .o .  .o .  .  -
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  -  -  -  .  .  .`,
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
    moves: 8,
    points: [6800, 30_000, 82_500],
    board: `
      -  -  -  -  -  -  -  -  -
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  S2 S2 S2 S2 S2 S2 S2 .
      .  .  .↔ .  .  .  .↔ .  .
      .  S2 S2 S2 S2 S2 S2 S2 .
      .  .  S2 .  S2 .  S2 .  .
      .  .  .  .  .  .  .  .  .
      -  .  .  -  .  -  .  .  -`,
  },
  // Whoever had a ribbon has tied it to something.
  {
    colors: 'rbgy',
    goals: { ribbon: 'all' },
    moves: 9,
    points: [11_000, 32_500, 94_000],
    board: `
      .   .   -   .   .   .   -   .   .
      .   .   .   .   .   .   .   .   .
      .   .~  .~  .~~ .~~ .~~ .~  .~  .
      .   .   .~  .   .o  .   .~  .   .
      .   .~  .~  .~  .~~ .~  .~  .~  .
      .   .   .~  .   .o  .   .~  .   .
      .   .   .   .   .   .   .   .   .
      -   .   .   .   .   .   .   .   -
      -   -   -   .   .   .   -   -   -`,
  },
  // The sea wall in a storm. The street behind it is still dry.
  {
    colors: 'rbgyp',
    goals: { dirt: 'all', purple: 30 },
    moves: 14,
    points: [5550, 12_000, 19_500],
    board: `
      -   -   -   -   -   -   -   -   -
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      .   .   [d] [d] [d] [d] [d] .   .
      .   [d] [d] [d] [d] [d] [d] [d] .
      .   .   .   .   .   .   .   .   .
      .   .   .   .↕  .   .↕  .   .   .
      .   .   .   .   .   .   .   .   .
      .   -   -   .   -   .   -   -   .`,
    walls: `
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      _ _ _ _ _ _ _ _ _
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .`,
  },
  // The seafront at night. Everybody has brought a star.
  {
    colors: 'rbyp',
    goals: { crystal: 5, blue: 130 },
    moves: 12,
    points: [38_000, 78_500, 140_000],
    board: `
      . - . - . - . - .
      . . . . . . . . .
      . * . . * . . * .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . * . . . . . * .
      . . . . . . . . .
      - - - - - - - - -`,
  },
];
