/** Short and showy: a few moves, one idea each, and a board that is loaded from the start. */
import { level } from '../level';

/** Fireworks: lightning everywhere. */
export const bonus1 = level({
  colors: 'r b g y p',
  moves: 12,
  points: [4850, 11_500, 18_000],
  goals: { red: 30, yellow: 30 },
  board: `
    -  -  -  -  .↕ -  -  -  -
    -  .↕ .  .  .  .  .  .↕ -
    -  .  .  .  .  .  .  .  -
    -  .  .  .↔ .  .↔ .  .  -
    .↔ .  .  .  .↕ .  .  .  .↔
    -  .  .  .↔ .  .↔ .  .  -
    -  .  .  .  .  .  .  .  -
    -  .↕ .  .  .  .  .  .↕ -
    -  -  -  -  .↕ -  -  -  -`,
});

/** A safe of suitcases with bombs round it. */
export const bonus2 = level({
  colors: 'r b g y c',
  moves: 17,
  points: [7350, 15_000, 25_000],
  goals: { suitcase: 'all' },
  board: `
    -    .    .    .    .    .    .    .    -
    .    .o   .    .    .    .    .    .o   .
    .    .    .    .[2] .[2] .[2] .    .    .
    .    .    .[2] .[2] .[2] .[2] .[2] .    .
    .    .o   .[2] .[2] .[2] .[2] .[2] .o   .
    .    .    .[2] .[2] .[2] .[2] .[2] .    .
    .    .    .    .[2] .[2] .[2] .    .    .
    .    .o   .    .    .    .    .    .o   .
    -    .    .    .    .    .    .    .    -`,
});

/** A chandelier of crystals. */
export const bonus3 = level({
  colors: 'r b g y p c',
  moves: 12,
  points: [4350, 9650, 14_000],
  goals: { yellow: 25, blue: 25 },
  board: `
    -  -  -  .  .  .  -  -  -
    -  -  .  .  *  .  .  -  -
    -  .  .  .  .  .  .  .  -
    .  .  .  .  .  .  .  .  .
    .  *  .  .  *  .  .  *  .
    .  .  .  .  .  .  .  .  .
    -  .  .  .  .  .  .  .  -
    -  -  .  .  *  .  .  -  -
    -  -  -  .  .  .  -  -  -`,
});

/** The tallest ice creams in town. */
export const bonus4 = level({
  colors: 'r b g p c',
  moves: 15,
  points: [6650, 15_000, 27_000],
  goals: { icecream: 'all' },
  board: `
    -  -  .  .  .  .  .  -  -
    -  .  .  .  .  .  .  .  -
    .  .+ .  .  .+ .  .  .+ .
    .  .  .  .  .  .  .  .  .
    I4 .  I4 .  I4 .  I4 .  I4
    .  .  .  .  .  .  .  .  .
    .  I4 .  I4 .  I4 .  I4 .
    .  .  .  .  .  .  .  .  .
    .  .  .  .  .  .  .  .  .`,
});

/** Presents by the armful. */
export const bonus5 = level({
  colors: 'r b g y c',
  moves: 8,
  points: [2200, 6350, 10_000],
  goals: { gift: 5 },
  board: `
    -  -  -  -  -  -  -  -  -
    -  -  .  .  .  .  .  -  -
    -  .  .  .  .  .  .  .  -
    -  .  G  G  G  G  G  .  -
    .  .  G  .  .  .  G  .  .
    .  .  .  .↕ .  .↕ .  .  .
    .  .  .  .  .  .  .  .  .
    .  .  -  .  -  .  -  .  .
    -  -  -  -  -  -  -  -  -`,
});

/** The tower at night: everything lights up. */
export const bonus6 = level({
  colors: 'r b g y p',
  moves: 14,
  points: [5650, 10_500, 14_000],
  goals: { road_tile: 'all' },
  board: `
    -  -  -  -  .↕ -  -  -  -
    -  -  -  .  .  .  -  -  -
    -  -  -  .  .o .  -  -  -
    -  -  -  .  .  .  -  -  -
    -  -  .  .  .  .  .  -  -
    -  -  .+ .  .  .  .+ -  -
    -  .  .  .  .  .  .  .  -
    -  .  .  .o -  .o .  .  -
    .  .  .  -  -  -  .  .  .`,
  floor: `
    . . . . 1 . . . .
    . . . 1 1 1 . . .
    . . . 1 1 1 . . .
    . . . 1 1 1 . . .
    . . 1 1 1 1 1 . .
    . . 1 1 1 1 1 . .
    . 1 1 1 1 1 1 1 .
    . 1 1 1 . 1 1 1 .
    . . . . . . . . .`,
});
