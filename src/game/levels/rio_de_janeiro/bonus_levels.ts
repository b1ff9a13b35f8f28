/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // Somebody blows the horn, and carnival begins: nothing but colours.
  {
    colors: 'rbgyp',
    goals: { red: 27, yellow: 27, green: 23 },
    moves: 14,
    points: [4350, 10_500, 18_500],
    board: `
      -  -  -  -  -  -  .  .  .
      -  -  -  -  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .o .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      -  -  -  -  .  .  .  .  .
      -  -  -  -  -  -  .  .  .`,
  },
  // A penalty. One shot, one present.
  {
    colors: 'rbyp',
    goals: { gift: 'all', blue: 50 },
    moves: 14,
    points: [5750, 16_000, 27_500],
    board: `
      - - - . . . - - -
      - - . . G . . - -
      - - . . . . . - -
      - - . . . . . - -
      . . . . . . . . .
      . . . . . . . . .
      . . . - - - . . .
      . . . - - - . . .
      . . . - - - . . .`,
  },
  // Samba! Everybody one step to the left, everybody one step to the right.
  {
    colors: 'rbgyp',
    goals: { red: 40, purple: 40 },
    moves: 10,
    points: [7450, 14_500, 22_000],
    board: `
      . . . . - . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      . . . - . - . . .
      . . . - . - . . .
      - - - - - - - - -`,
    ways: `
      . . . . . . . . .
      > > > > > > > > >
      . . . . . . . . .
      < < < < < < < < <
      . . . . . . . . .
      > > > > > > > > >
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .`,
  },
  // The bay, with a beach of ice cream.
  {
    colors: 'rbgy',
    goals: { icecream: 'all', blue: 30 },
    moves: 8,
    points: [6000, 16_500, 36_500],
    board: `
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  I1 I1 I1 I1 I1 .  .
      .  I1 I1 .  .  .  I1 I1 .
      .  I1 .  .  -  .  .  I1 .
      .  I1 .  -  -  -  .  I1 .
      .  .  .  -  -  -  .  .  .
      .  .  .  -  -  -  .  .  .
      -  -  -  -  -  -  -  -  -`,
  },
  // Nine compasses march in step behind their banner.
  {
    colors: 'rbgy',
    goals: { compass: 'all', yellow: 30 },
    moves: 9,
    points: [6100, 23_500, 70_000],
    board: `
      . . . . . . . . .
      - . . . . . . . -
      - . @ . @ . @ . -
      - . . . . . . . -
      - . @ . @ . @ . -
      - . . . . . . . -
      - . @ . @ . @ . -
      - . . . . . . . -
      - . . . - . . . -`,
  },
  // The last float of the parade has lightning for feathers.
  {
    colors: 'rbgyp',
    goals: { purple: 30, blue: 30, yellow: 20 },
    moves: 11,
    points: [5650, 11_000, 18_000],
    board: `
      .  .  -  .  .  .  -  .  .
      .↕ .  -  .  .↕ .  -  .  .↕
      .  .  .  .  .  .  .  .  .
      -  .  .+ .  *  .  .+ .  -
      -  .  .  .  .  .  .  .  -
      .  .↔ .↔ .  .  .  .↔ .↔ .
      .  .  .  .  .  .  .  .  .
      .  .  .  -  -  -  .  .  .
      .  .  .  -  -  -  .  .  .`,
  },
];
