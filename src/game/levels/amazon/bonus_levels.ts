/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import type { LevelPage } from '../page';

export const bonusLevels: readonly LevelPage[] = [
  // Rubber boots, knee-deep in jelly.
  {
    goals: { jelly: 'all', red: 25 },
    colors: 'rbgy',
    moves: 13,
    points: [3550, 7800, 12_500],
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
    points: [4650, 10_000, 16_500],
    board: `
      .     .     .     .     .     .     .     .     .
      .     .     .     .     .     .     .     .     .
      .     .     [d]   .     [d]   .     [d]   .     .
      .     .     .o[d] [d]   .o[d] [d]   .o[d] .     .
      .     .     [d]   .o[d] [d]   .o[d] [d]   .     .
      .     .     [d]   [d]   .o[d] [d]   [d]   .     .
      -     .     .     .     .     .     .     .     -
      -     -     -     .     .     .     -     -     -
      -     -     -     -     -     -     -     -     -`,
  },
  // Fireflies in a jar.
  {
    colors: 'rbgyp',
    goals: { yellow: 60, green: 60 },
    moves: 13,
    points: [11_500, 26_000, 42_000],
    board: `
      - . . . . . . . -
      - - . . . . . - -
      . . . . . . . . .
      . . . * . . . . .
      . . . . . . * . .
      . . * . . . . . .
      . . . . . * . . .
      . . . . . . . . .
      - . . . . . . . -`,
  },
  // Leaves above, jelly below: the forest from the side.
  {
    goals: { leaf: 'all', jelly: 'all', yellow: 55 },
    colors: 'rgyp',
    moves: 10,
    points: [12_000, 32_000, 73_500],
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
    points: [3400, 12_500, 23_000],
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
    colors: 'rbgy',
    goals: { dirt: 'all', blue: 35 },
    moves: 9,
    points: [8200, 23_500, 69_000],
    board: `
      -   .   -   -   .   -   -   .   -
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      [d] [d] .   [d] [d] [d] .   [d] [d]
      [d] [d] .   [d] [d] [d] .   [d] [d]
      .   [d] [d] [d] .o  [d] [d] [d] .
      .   [d] [d] [d] [d] [d] [d] [d] .
      .   .   .   .   .   .   .   .   .
      -   -   -   -   -   -   -   -   -`,
  },
];
