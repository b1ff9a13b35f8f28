/** Everything that Paris knows in new company, up to the top of the tower. */
import { level } from '../level';

/** The white church on the hill: the gifts have to get past the suitcases on its steps. */
export const level16 = level({
  colors: 'r b g y p',
  moves: 25,
  points: [2000, 4000, 6000],
  goals: { gift: 2, suitcase: 'all' },
  board: `
    -    -    -    -    .    -    -    -    -
    -    -    -    .    .    .    -    -    -
    -    .    .    .    .    .    .    .    -
    .    .    .    .    .    .    .    .    .
    .    .    .    G    G    G    .    .    .
    .    .[1] .[1] .[1] .    .[1] .[1] .[1] .
    .    .[1] .[1] .    .    .    .[1] .[1] .
    .    .    .    -    -    -    .    .    .
    .    .    .    -    -    -    .    .    .`,
});

/** The cathedral and its rose window. */
export const level17 = level({
  colors: 'r b g p c',
  moves: 25,
  points: [2000, 4000, 6000],
  goals: { road_tile: 'all', icecream: 'all' },
  board: `
    .  .  .  -  -  -  .  .  .
    .  .  .  -  -  -  .  .  .
    .  I2 .  .  .  .  .  I2 .
    .  .  .  .  I2 .  .  .  .
    .  I2 .  I2 .  I2 .  I2 .
    .  .  .  .  I2 .  .  .  .
    .  I2 .  .  .  .  .  I2 .
    .  .  .  .  .  .  .  .  .
    .  .  .  .  -  .  .  .  .`,
  road: `
    . . . . . . . . .
    . . . . . . . . .
    . . . 1 1 1 . . .
    . . 1 1 1 1 1 . .
    . . 1 1 . 1 1 . .
    . . 1 1 1 1 1 . .
    . . . 1 1 1 . . .
    . . . . . . . . .
    . . . . . . . . .`,
});

/** The sign of the underground: travellers have left their luggage on both stairs. */
export const level18 = level({
  colors: 'r b g y c',
  moves: 25,
  points: [2000, 4000, 6000],
  goals: { suitcase: 'all', stamp: 12 },
  board: `
    .    .    -    -    -    -    -    .    .
    .    .s   .    -    -    -    .    .s   .
    .    .    .s   .    -    .    .s   .    .
    .    .[1] .    .s   .    .s   .    .[1] .
    .    .[2] .    .    .s   .    .    .[2] .
    .    .[2] .    .    .    .    .    .[2] .
    .    .[1] .    -    .    -    .    .[1] .
    .    .    .    -    -    -    .    .    .
    .    .    .    -    -    -    .    .    .`,
});

/** An island in the river: its bridges are paved, and everybody sells ice cream. */
export const level19 = level({
  colors: 'r b g y p',
  moves: 25,
  points: [2000, 4000, 6000],
  goals: { road_tile: 'all', icecream: 'all' },
  board: `
    .  .  .  .  .  .  .  .  .
    .  .  .  .  .  .  .  .  .
    .  .  .  .  .  .  .  .  .
    -  .  -  I2 .  I2 -  .  -
    -  .  .  .  I3 .  .  .  -
    -  .  -  I2 .  I2 -  .  -
    .  .  .  .  .  .  .  .  .
    .  .  .  .  .  .  .  .  .
    -  .  .  .  .  .  .  .  -`,
  road: `
    . . . . . . . . .
    . . . . . . . . .
    . . 1 1 1 1 1 . .
    . . . . 1 . . . .
    . . 1 1 . 1 1 . .
    . . . . 1 . . . .
    . . 1 1 1 1 1 . .
    . . . . . . . . .
    . . . . . . . . .`,
});

/** The tower: its stones, the luggage at its feet, and gifts from the top. */
export const level20 = level({
  colors: 'r b g y c',
  moves: 30,
  points: [2000, 4000, 6000],
  goals: { road_tile: 'all', suitcase: 'all', gift: 'all' },
  board: `
    -    -    -    -    G    -    -    -    -
    -    -    -    .    .    .    -    -    -
    -    -    -    .    .↕   .    -    -    -
    -    -    -    .    .    .    -    -    -
    -    -    .    .    .    .    .    -    -
    -    -    .    .    .    .    .    -    -
    -    .    .[1] .    .    .    .[1] .    -
    -    .    .[2] .    -    .    .[2] .    -
    .    .    .    -    -    -    .    .    .`,
  road: `
    . . . . . . . . .
    . . . . . . . . .
    . . . . . . . . .
    . . . 1 1 1 . . .
    . . 1 1 1 1 1 . .
    . . 1 1 1 1 1 . .
    . . . 1 1 1 . . .
    . . . . . . . . .
    . . . . . . . . .`,
});
