/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // Midsummer morning. The light comes straight through the gap.
  {
    colors: 'rbyp',
    goals: { vertical_arrow: 'all', yellow: 60 },
    moves: 11,
    points: [12_000, 25_000, 57_500],
    board: `
      .  .  .  .  .  .  .  .  .
      .  .  .↕ .  .↕ .  .↕ .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  -  .  -  .  .  .
      .  .↕ .  -  .  -  .  .↕ .
      .  .  .  -  .  -  .  .  .
      .  .  .  -  .  -  .  .  .
      .  .  .  .  .  .  .  .  .
      -  .  .  .  .  .  .  .  -`,
  },
  // A druid's knot. He never wrote down how to untie it.
  {
    colors: 'rbgy',
    goals: { stump: 'all', green: 51 },
    moves: 8,
    points: [14_000, 47_500, 145_000],
    board: `
      -  .  .  .  .  .  .  .  -
      .  .  .  .  .  .  .  .  .
      .  .  S2 S2 .  S2 S2 .  .
      .  .  S2 .  .o .  S2 .  .
      .  .  .  .o .  .o .  .  .
      .  .  S2 .  .o .  S2 .  .
      .  .  S2 S2 .  S2 S2 .  .
      .  .  .  .  .  .  .  .  .
      -  .  .  .  -  .  .  .  -`,
    walls: `
      .    .    .    .    .    .    .    .    .
      .    .    _2   _2   .    _2   _2   .    .
      .    .    |2   .    |2   |2   .    |2   .
      .    .    .    .    .    .    .    .    .
      .    .    .    .    .    .    .    .    .
      .    .    .    .    .    .    .    .    .
      .    .    |2_2 _2   |2   |2_2 _2   |2   .
      .    .    .    .    .    .    .    .    .
      .    .    .    .    .    .    .    .    .`,
  },
  // The compasses have gone mad.
  {
    colors: 'rbyc',
    goals: { compass: 'all', cyan: 40 },
    moves: 13,
    points: [10_000, 26_000, 60_500],
    board: `
      - - . . - . . - -
      - . . . . . . . -
      - . @ . @ . @ . -
      . . . @ . @ . . .
      . . @ . @ . @ . .
      . . . @ . @ . . .
      - . @ . @ . @ . -
      - . . . . . . . -
      - - . . - . . - -`,
  },
  // A burial mound. Everybody is welcome to look, nobody to take.
  {
    colors: 'rbgyp',
    goals: { find: 'all', purple: 30 },
    moves: 14,
    points: [7850, 14_500, 21_500],
    board: `
      - - - . . . - - -
      - - . . . . . - -
      - . . . * . . . -
      . . . . . . . . .
      . D D D . E E E .
      . D D D . E E E .
      . D D D . E E E .
      . . . . . . . . .
      - - - - - - - - -`,
  },
  // The giants are dancing. Nobody is safe who has roots.
  {
    colors: 'rbyp',
    goals: { stump: 'all', red: 40 },
    moves: 9,
    points: [11_000, 34_500, 120_000],
    board: `
      .  .  .  -  .  -  .  .  .
      .  .  .  .  .  .  .  .  .
      .  S2 .  S2 .  S2 .  S2 .
      .  .  S2 .  S2 .  S2 .  .
      .  S2 .  S2 .  S2 .  S2 .
      .  .  S2 .  S2 .  S2 .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  .  -  .  -  .  .  .`,
  },
  // A circle of stars, for one night.
  {
    colors: 'rbgyp',
    goals: { crystal: 'all', blue: 40, yellow: 40 },
    moves: 12,
    points: [7750, 14_500, 22_000],
    board: `
      - - . . . . . - -
      - . . . * . . . -
      . . . . . . . . .
      . . . . - . . . .
      - * . - - - . * -
      . . . . - . . . .
      . . . . . . . . .
      - . . . * . . . -
      - - . . . . . - -`,
  },
];
