/** Sweets and presents: ice cream enters alone, then with more scoops, then the gifts. */
import { level } from '../level';

/** A macaron. Bombs open its filling. */
export const level11 = level({
  colors: 'r b g y c',
  moves: 18,
  points: [6700, 14_500, 25_000],
  goals: { suitcase: 'all' },
  board: `
    -    .    .    .    .    .    .    .    -
    .    .    .    .    .    .    .    .    .
    .    .    .    .    .    .    .    .    .
    .    .    .    .    .    .    .    .    .
    .[1] .[2] .[1] .[2] .[1] .[2] .[1] .[2] .[1]
    .[1] .[1] .[2] .[1] .[2] .[1] .[2] .[1] .[1]
    .    .    .    .    .    .    .    .    .
    .    .    .    .    .    .    .    .    .
    -    .    .    .    .    .    .    .    -`,
});

/** A sundae in its glass, and the first ice cream. */
export const level12 = level({
  colors: 'r b g p c',
  moves: 15,
  points: [4450, 10_500, 16_500],
  goals: { icecream: 'all', purple: 22 },
  board: `
    -  -  .  .  .  .  .  -  -
    -  .  I1 .  I1 .  I1 .  -
    .  I1 .  I1 .  I1 .  I1 .
    .  .  I1 .  I1 .  I1 .  .
    -  .  .  .  .  .  .  .  -
    -  -  .  I1 .  I1 .  -  -
    -  -  -  .  .  .  -  -  -
    -  -  .  .  .  .  .  -  -
    -  .  .  .  .  .  .  .  -`,
});

/** The big wheel. Its cabins sell ice cream, the higher the more of it. */
export const level13 = level({
  colors: 'r b g y c',
  moves: 14,
  points: [2800, 7500, 12_500],
  goals: { icecream: 'all' },
  board: `
    -  -  .  .  .  .  .  -  -
    -  .  .  .  I4 .  .  .  -
    .  .  I3 .  .  .  I3 .  .
    .  .  .  .  -  .  .  .  .
    .  I2 .  -  -  -  .  I2 .
    .  .  .  .  -  .  .  .  .
    .  .  I1 .  .  .  I1 .  .
    -  .  .  .  I1 .  .  .  -
    -  -  .  .  .  .  .  -  -`,
});

/** The glass pyramid: its panes are the road, and three visitors have brought ice cream inside. */
export const level14 = level({
  colors: 'r b g y p',
  moves: 15,
  points: [4600, 9700, 14_500],
  goals: { road_tile: 'all', icecream: 'all' },
  board: `
    -  -  -  -  .  -  -  -  -
    -  -  -  .  .  .  -  -  -
    -  -  -  .  .  .  -  -  -
    -  -  .  .  .  .  .  -  -
    -  -  .  .  I2 .  .  -  -
    -  .  .  .  .  .  .  .  -
    -  .  .  I2 .  I2 .  .  -
    .  .  .  .  .  .  .  .  .
    .  .  .  .  .  .  .  .  .`,
  floor: `
    . . . . . . . . .
    . . . . . . . . .
    . . . . 1 . . . .
    . . . 1 1 1 . . .
    . . . 1 . 1 . . .
    . . 1 1 1 1 1 . .
    . . 1 . 1 . 1 . .
    . 1 1 1 1 1 1 1 .
    . . . . . . . . .`,
});

/** The department store, and the first gifts. They leave by its three doors. */
export const level15 = level({
  colors: 'r b g y c',
  moves: 21,
  points: [4850, 11_500, 18_000],
  goals: { gift: 3, green: 25 },
  board: `
    - - . . . . . - -
    - . . . . . . . -
    . . . . . . . . .
    . . G . G . G . .
    . . . G . G . . .
    . . . . . . . . .
    . . . . . . . . .
    . . - . - . - . .
    . . - . - . - . .`,
});
