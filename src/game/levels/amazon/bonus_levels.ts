/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // Rubber boots, knee-deep in jelly.
  {
    goals: { jelly: 'all', red: 22 },
    colors: 'rbgy',
    moves: 12,
    points: [2500, 7250, 10_000],
    board: `
      -  .  .  .  -  .  .  .  -
      -  .  .  .  -  .  .  .  -
      -  .  .  .  -  .  .  .  -
      -  .  .j .  -  .  .j .  -
      -  .  .j .  -  .  .j .  -
      .  .  .j .  -  .  .j .  .
      .  .  .  .  -  .  .  .  .
      .  .  .  .  -  .  .  .  .
      -  -  -  -  -  -  -  -  -`,
  },
  // Piranhas. Whoever dries the water finds that they are bombs.
  {
    colors: 'rbypc',
    goals: { dirt: 'all', balloon: 'all', yellow: 19 },
    moves: 9,
    points: [5500, 10_500, 16_000],
    board: `
      - . . . . . . . -
      . . . . . . . . .
      . . [d] . [d] . [d] . .
      . . .o[d] [d] .o[d] [d] .o[d] . .
      . . [d] .o[d] [d] .o[d] [d] . .
      - . [d] [d] .o[d] [d] [d] . -
      . . . . . . . . .
      . . . - - - . . .
      . . - - - - - . .`,
  },
  // Fireflies in a jar.
  {
    colors: 'rbgyp',
    goals: { yellow: 49, green: 49 },
    moves: 13,
    points: [11_000, 19_500, 25_000],
    board: `
      - . . . . . . . -
      - - . . . . . - -
      - - . . . . . - -
      . . . * . . . . .
      . . . . . . * . .
      . . * . . . . . .
      . . . . . * . . .
      . . . . . . . . .
      - - . . . . . - -`,
  },
  // Leaves above, jelly below: the forest from the side.
  {
    goals: { leaf: 'all', jelly: 'all', yellow: 35 },
    colors: 'rgyp',
    moves: 8,
    points: [11_000, 25_500, 51_500],
    board: `
      -   .   .   .   -   .   .   -   -
      .   .   .   .   .   .   .   .   .
      .   [l] [l] [l] .   [l] [l] [l] .
      -   .   [l] [l] .   [l] [l] .   -
      -   -   .   .   .   .   .   -   -
      -   -   .   .j  .j  .j  .   -   -
      -   .   .   .   .j  .   .   .   -
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .`,
  },
  // Frogs jump from their leaves into the pond.
  {
    goals: { gift: 'all', green: 30 },
    colors: 'rbgy',
    moves: 12,
    points: [5100, 12_500, 21_000],
    ways: `
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      a b c d . e f g h
      . . . . . . . . .
      H G F E . D C B A
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .`,
    board: `
      - . . . - . . . -
      . . . . - . . . .
      . . G . - . G . .
      . . . . - . . . .
      - - - - - - - - -
      . . . . . . . . .
      . . . . . . . . .
      . . . . . . . . .
      - - . . . . . - -`,
  },
  // The flood is up to the treetops.
  {
    colors: 'rbgyp',
    goals: { dirt: 'all', blue: 20 },
    moves: 13,
    points: [5250, 11_500, 17_500],
    board: `
      .   .   -   .   .   -   .   .   -
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      [d] [d] .   [d] [d] [d] .   [d] [d]
      [d] [d] .   [d] [d] [d] .   [d] [d]
      .   [d] [d] [d] .o  [d] [d] [d] .
      .   [d] [d] [d] [d] [d] [d] [d] .
      -   .   .   .   .   .   .   .   .
      -   -   .   .   -   .   .   .   -`,
  },
];
