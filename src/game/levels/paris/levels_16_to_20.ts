/** Everything that Paris knows in new company, up to the top of the tower. */
import { level } from '../level';

/** An umbrella. Gifts run off its edge like rain, and the luggage keeps dry below. */
export const level16 = level({
  colors: 'r b g y p',
  moves: 17,
  points: [3350, 8300, 12_500],
  goals: { gift: 2, suitcase: 'all' },
  board: `
    -    -    -    .    .    .    -    -    -
    -    .    .    .    .    .    .    .    -
    .    .    G    .    .    .    G    .    .
    .    .    G    .    .    .    G    .    .
    .    .    .    .[2] .[2] .[2] .    .    .
    .    .    -    .[1] .[2] .[1] -    .    .
    -    -    -    .    .    .    -    -    -
    -    -    -    .    .    .    -    -    -
    -    -    -    .    .    .    -    -    -`,
});

/** The cathedral and its rose window. */
export const level17 = level({
  colors: 'r b g p c',
  moves: 15,
  points: [5850, 12_500, 20_000],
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
  floor: `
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
  moves: 21,
  points: [5150, 11_000, 16_000],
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
  moves: 19,
  points: [5750, 12_500, 20_000],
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
  floor: `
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

/** The tower: its stones, the luggage at its feet, and a gift that has to come down from the very top. */
export const level20 = level({
  colors: 'r b g y c',
  moves: 20,
  points: [4550, 9300, 13_000],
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
  floor: `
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
