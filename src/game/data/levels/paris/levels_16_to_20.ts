/** Everything that Paris knows in new company, up to the top of the tower. */
import { level } from '../level';

/** The white church on the hill: the gifts have to get past the suitcases on its steps. */
export const level16 = level({
  colors: 'r b g y p',
  moves: 25,
  points: [2000, 4000, 6000],
  goals: { gift: [4, 2], suitcase: 'all' },
  board: `
    -    -    -    -    .    -    -    -    -
    -    -    -    .    .    .    -    -    -
    -    .    -    .    .    .    -    .    -
    .    .    .    .    .    .    .    .    .
    .    .    .    .    .    .    .    .    .
    .    .    .    .    .    .    .    .    .
    .    .    .[1] .[1] .[1] .[1] .[1] .    .
    .    .[1] .    .    .[1] .    .    .[1] .
    .[1] .    .    .    .    .    .    .    .[1]`,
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
    .  .  .  .  .  .  .  .  .
    .  .  .  .  .  .  .  .  .
    .  .  .  .  .  .  .  .  .
    .  .  .  .  .  .  .  .  .
    .  .  .  .  .  .  .  .  .
    .  I2 .  .  I2 .  .  I2 .
    .  I2 .  .  I2 .  .  I2 .`,
  road: `
    . . . . . . . . .
    . . . . . . . . .
    . . . 1 1 1 . . .
    . . 1 1 1 1 1 . .
    . . 1 1 1 1 1 . .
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
  goals: { suitcase: 'all', stamp: [12, 5] },
  board: `
    .    .    -    -    -    -    -    .    .
    .    .    .    -    -    -    .    .    .
    .    .    .    .    -    .    .    .    .
    .    .    .    .    .    .    .    .    .
    .    .    .    .    .    .    .    .    .
    .    .    .    .    .    .    .    .    .
    .    .    .    -    .    -    .    .    .
    .[2] .[2] .    -    -    -    .    .[2] .[2]
    .[2] .[2] .    -    -    -    .    .[2] .[2]`,
});

/** An island in the river, two bridges, and gifts on their way across. */
export const level19 = level({
  colors: 'r b g y p',
  moves: 25,
  points: [2000, 4000, 6000],
  goals: { gift: [4, 2], icecream: 'all', red: 25 },
  board: `
    .  .  .  .  .  .  .  .  .
    .  .  .  .  .  .  .  .  .
    .  .  .  .  .  .  .  .  .
    -  I2 -  .  I2 .  -  I2 -
    -  .  .  .  .  .  .  .  -
    -  I2 -  .  I2 .  -  I2 -
    .  .  .  .  .  .  .  .  .
    .  .  .  .  .  .  .  .  .
    .  .  .  .  .  .  .  .  .`,
});

/** The tower: its stones, the luggage at its feet, and gifts from the top. */
export const level20 = level({
  colors: 'r b g y c',
  moves: 30,
  points: [2000, 4000, 6000],
  goals: { road_tile: 'all', suitcase: 'all', gift: [3, 1] },
  board: `
    -    -    -    .    .    .    -    -    -
    -    -    -    .    .    .    -    -    -
    -    -    -    .    .    .    -    -    -
    -    -    .    .    .    .    .    -    -
    -    -    .    .    .    .    .    -    -
    -    .    .    .    .    .    .    .    -
    -    .    .    .    .    .    .    .    -
    .    .    .    .    -    .    .    .    .
    .[2] .[2] .[2] -    -    -    .[2] .[2] .[2]`,
  road: `
    . . . . . . . . .
    . . . . 1 . . . .
    . . . . 1 . . . .
    . . . 1 1 1 . . .
    . . . 1 . 1 . . .
    . . 1 1 1 1 1 . .
    . . 1 . . . 1 . .
    . 1 1 1 . 1 1 1 .
    . . . . . . . . .`,
});
