/** Paving stones and suitcases enter, then breakfast, and the windmill as the first big board. */
import { level } from '../level';

/** A bridge over the Seine, and the first paving stones. */
export const level6 = level({
  colors: 'r b g y c',
  moves: 18,
  points: [5900, 12_000, 18_500],
  goals: { road_tile: 'all', blue: 20 },
  board: `
    - - - - - - - - -
    . . . . . . . . .
    . . . . . . . . .
    . . . . . . . . .
    . . . . . . . . .
    . . . . . . . . .
    . . . . . . . . .
    . . - - . - - . .
    . . - - . - - . .`,
  floor: `
    . . . . . . . . .
    . . . . . . . . .
    . . . . . . . . .
    . . 1 1 1 1 1 . .
    . 1 1 1 1 1 1 1 .
    . . 1 . 1 . 1 . .
    . . . . 1 . . . .
    . . . . . . . . .
    . . . . . . . . .`,
});

/** A big suitcase, strapped with the first small ones. The guide breaks one of them with the hammer. */
export const level7 = level({
  colors: 'r b g y p',
  moves: 12,
  points: [4950, 9800, 16_000],
  goals: { suitcase: 'all' },
  board: `
    -    -    -    .    .    .    -    -    -
    -    -    -    .    -    .    -    -    -
    .    .    .[1] .    .    .    .[1] .    .
    .    .    .[1] .    .[1] .    .[1] .    .
    .    .    .[1] .    .[1] .    .[1] .    .
    .    .    .[1] .    .[1] .    .[1] .    .
    .    .    .[1] .    .[1] .    .[1] .    .
    .    .    .[1] .    .[1] .    .[1] .    .
    .    .    .    .    .    .    .    .    .`,
});

/** A croissant, and the first suitcases that take two hits. */
export const level8 = level({
  colors: 'r b g y c',
  moves: 20,
  points: [4750, 10_000, 15_000],
  goals: { suitcase: 'all', yellow: 18 },
  board: `
    -    -    -    -    -    -    -    -    -
    .    .    .    -    -    -    .    .    .
    .    .    .    .    -    .    .    .    .
    .    .    .[1] .    .    .    .[1] .    .
    .    .[1] .    .[2] .    .[2] .    .[1] .
    .    .    .[1] .    .[2] .    .[1] .    .
    -    .    .    .[1] .    .[1] .    .    -
    -    -    .    .    .    .    .    -    -
    -    -    -    -    -    -    -    -    -`,
});

/** A cup of coffee, with flowers on the foam. */
export const level9 = level({
  colors: 'r b g p c',
  moves: 18,
  points: [6350, 12_500, 19_500],
  goals: { road_tile: 'all', stamp: 8, blue: 18 },
  board: `
    -  -  -  -  -  -  -  -  -
    .  .  .  .  .  .  .  -  -
    .  .s .  .s .  .s .  .  .
    .  .  .s .  .s .  .  -  .
    .  .s .  .s .  .s .  -  .
    .  .  .  .  .  .  .  .  .
    .  .  .  .  .  .  .  -  -
    .  .  .  .  .  .  .  -  -
    -  .  .  .  .  .  -  -  -`,
  floor: `
    . . . . . . . . .
    . . . . . . . . .
    . 1 1 1 1 1 . . .
    . 1 1 1 1 1 . . .
    . 1 1 1 1 1 . . .
    . . . . . . . . .
    . . . . . . . . .
    . . . . . . . . .
    . . . . . . . . .`,
});

/** The red windmill: what counts is colour, and the free crystal takes a whole one. */
export const level10 = level({
  colors: 'r b g y p',
  moves: 21,
  points: [4400, 10_500, 16_000],
  goals: { red: 20, yellow: 20, blue: 20 },
  board: `
    . . . - - - . . .
    . . . . - . . . .
    . . . . . . . . .
    - . . . . . . . -
    - - . . . . . - -
    - . . . . . . . -
    . . . . . . . . .
    . . . . - . . . .
    . . . - - - . . .`,
});
