/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // Midsummer morning. The light comes straight through the gap.
  {
    colors: 'rbyp',
    goals: { yellow: 60 },
    moves: 11,
    points: [9050, 24_000, 37_500],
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
    colors: 'rbgyp',
    goals: { stump: 'all' },
    moves: 10,
    points: [3600, 9600, 14_000],
    board: `
      .  .  .  .  -  .  .  .  .
      .  .  .  .  .  .  .  .  .
      -  .  S3 S2 .  S2 S3 .  -
      -  .  S2 .  .o .  S2 .  -
      -  .  .  .o .  .o .  .  -
      .  .  S2 .  .o .  S2 .  .
      .  .  S2 S2 .  S2 S2 .  .
      .  .  .  .  .  .  .  .  .
      -  .  .  -  -  -  .  .  -`,
  },
  // The compasses have gone mad.
  {
    colors: 'rbyc',
    goals: { compass: 'all' },
    moves: 12,
    points: [4100, 15_000, 30_000],
    board: `
      . . . - - - . . .
      . . . - - - . . .
      . . @ . . . @ . .
      . . . @ @ @ . . .
      - . . @ . @ . . -
      . . . @ @ @ . . .
      . . @ . . . @ . .
      . . . . - . . . .
      . . - - - - - . .`,
  },
  // A burial mound. Everybody is welcome to look, nobody to take.
  {
    colors: 'rbgyp',
    goals: { find: 'all' },
    moves: 12,
    points: [5600, 13_500, 19_500],
    board: `
      - - - - . . . . -
      - . . . . . . . .
      - . . . * . . . .
      . . . . . . . . .
      . D D D . E E E .
      . D D D . E E E .
      . D D D . E E E .
      . . . . . . . . -
      - - - - - - - - -`,
  },
  // The giants are dancing. Nobody is safe who has roots.
  {
    colors: 'rbgyp',
    goals: { stump: 'all' },
    moves: 11,
    points: [3050, 8450, 12_500],
    board: `
      -  .  .  -  -  -  .  .  -
      -  .  .  .  .  .  .  .  -
      .  .  S2 .  S2 .  S2 .  .
      .  S2 .  S2 .  S2 .  S2 .
      .  .  S2 .  S2 .  S2 .  .
      .  S2 .  S2 .  S2 .  S2 .
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  -  -  -  -  -  .  .`,
  },
  // A circle of stars, for one night.
  {
    colors: 'rbgyp',
    goals: { blue: 45, yellow: 45 },
    moves: 13,
    points: [8400, 16_500, 23_000],
    board: `
      - - . . . . . - -
      - . . . * . . . -
      . . . . . . . . .
      . . . . . . . . .
      - * . . . . . * -
      . . . - - - . . .
      . . . . . . . . .
      - . . . * . . . -
      - - . . . . . - -`,
  },
];
