/**
 * Paris teaches the game. Levels 1 to 5 are guided: their opening boards are made for the scripts in `data/tutorials`,
 * which ask for one exact swap each, so the letters must stay as they are. The pieces of the guided runs have a colour
 * of their own from level 2 on: as no more of it falls in, no chance match can take them first.
 *
 * Road and luggage enter next, then flowers, ice cream and gifts; the last levels mix them, up to the top of the tower.
 */
import type { LevelPage } from '../page';

export { bonusLevels } from './bonus_levels';

export const levels: readonly LevelPage[] = [
  // A heart: three plain colours.
  {
    colors: 'rbgyp',
    goals: { red: 15, blue: 15, green: 15 },
    moves: 16,
    points: [3350, 8150, 11_500],
    board: `
      - b p - - - g p -
      p p r p - r b y y
      p p y y p b p b b
      r r g g r b p p g
      b g y r y r y b y
      - p g r b r b g -
      - - y g p g r - -
      - - - g g b - - -
      - - - - p - - - -`,
  },
  // The Arc de Triomphe: lightning, and the first pieces with flowers.
  {
    goals: { stamp: 8, green: 22 },
    moves: 17,
    points: [4200, 10_000, 15_000],
    board: `
      -  b  gs c  gs r  bs y  -
      g  g  r  b  p  g  c  b  g
      r  bs b  r  c  p  b  cs y
      c  g  c  c  p  g  b  y  y
      r  b  y  y  p  c  y  b  c
      gs r  y  p  c  p  g  b  rs
      y  rs c  -  -  -  g  rs g
      c  y  c  -  -  -  c  y  r
      y  y  bs -  -  -  ys b  y`,
  },
  // A toy boat on its pond, in flower: crossed lightning.
  {
    colors: 'bgypc',
    goals: { stamp: 17 },
    moves: 19,
    points: [4500, 10_000, 13_500],
    board: `
      -  -  -  -  cs -  -  -  -
      -  -  -  y  ys c  -  -  -
      -  -  cs p  r  y  ps -  -
      -  -  b  rs b  rs g  -  -
      -  -  gs c  r  g  bs -  -
      -  -  g  ps r  ys p  -  -
      ys p  ps y  c  r  r  c  bs
      -  ys y  cs y  gs b  ys -
      -  -  g  y  cs c  g  -  -`,
  },
  // A balloon over the roofs: the bomb.
  {
    colors: 'rbgpc',
    goals: { red: 20, green: 20, purple: 20 },
    moves: 19,
    points: [4600, 10_500, 16_000],
    board: `
      - - r p g b c - -
      - r r c c r b p -
      g g b y c y y p b
      g c c p y b g r r
      b b p r y b p c r
      - c b c b y y r -
      - - c g p c r - -
      - - - b c p - - -
      - - - p p r - - -`,
  },
  // The rose window: the crystal. Two more of them shine in the glass.
  {
    colors: 'rgypc',
    goals: { crystal: 3, red: 30, yellow: 30 },
    moves: 15,
    points: [6500, 15_500, 21_500],
    board: `
      - - - g g c - - -
      - c c y y g y g -
      - r y c c p g y -
      y r g c r c p c c
      y g b b r b b y p
      g y p y b y c c r
      - r * g y c * y -
      - y g c g g c r -
      - - - p p y - - -`,
  },
  // A bridge over the Seine, and the first paving stones.
  {
    goals: { road_tile: 'all', blue: 22 },
    moves: 18,
    points: [6500, 12_000, 16_500],
    board: `
      - - - - - - - - -
      . . . . . . . . .
      . . . . . . . . .
      . . 1 1 1 1 1 . .
      . 1 1 1 1 1 1 1 .
      . . 1 . 1 . 1 . .
      . . . . 1 . . . .
      . . - - . - - . .
      . . - - . - - . .`,
  },
  // A big suitcase, strapped with the first small ones. The guide breaks one of them with the hammer.
  {
    colors: 'rbgyp',
    goals: { suitcase: 'all' },
    moves: 12,
    points: [5500, 10_000, 14_000],
    board: `
      -   -   -   .   .   .   -   -   -
      -   -   -   .   -   .   -   -   -
      .   .   [1] .   .   .   [1] .   .
      .   .   [1] .   [1] .   [1] .   .
      .   .   [1] .   [1] .   [1] .   .
      .   .   [1] .   [1] .   [1] .   .
      .   .   [1] .   [1] .   [1] .   .
      .   .   [1] .   [1] .   [1] .   .
      .   .   .   .   .   .   .   .   .`,
  },
  // A croissant, and the first suitcases that take two hits.
  {
    goals: { suitcase: 'all', yellow: 17 },
    moves: 18,
    points: [3800, 10_000, 14_000],
    board: `
      -   -   -   -   -   -   -   -   -
      .   .   .   .   -   .   .   .   .
      .   .   .   .   .   .   .   .   .
      .   .   [1] .   .   .   [1] .   .
      .   [1] .   [2] .   [2] .   [1] .
      .   .   [1] .   [2] .   [1] .   .
      -   .   .   [1] .   [1] .   .   -
      -   -   .   .   .   .   .   -   -
      -   -   -   -   -   -   -   -   -`,
  },
  // A cup of coffee, with flowers on the foam.
  {
    colors: 'rbgpc',
    goals: { road_tile: 'all', stamp: 8, blue: 18 },
    moves: 17,
    points: [5850, 12_500, 17_000],
    board: `
      -   -   -   -   -   -   -   -   -
      .   .   .   .   .   .   .   -   -
      .   1.s 1   1.s 1   1.s .   .   .
      .   1   1.s 1   1.s 1   .   -   .
      .   1.s 1   1.s 1   1.s .   -   .
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   -   -
      .   .   .   .   .   .   .   -   -
      -   .   .   .   .   .   -   -   -`,
  },
  // The red windmill: what counts is colour, and the free crystal takes a whole one.
  {
    colors: 'rbgyp',
    goals: { red: 20, yellow: 20, blue: 20 },
    moves: 21,
    points: [5100, 10_500, 14_500],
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
  },
  // A macaron. Bombs open its filling.
  {
    goals: { suitcase: 'all' },
    moves: 21,
    points: [6950, 15_000, 21_500],
    board: `
      -   .   .   .   .   .   .   .   -
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      [1] [2] [1] [2] [1] [2] [1] [2] [1]
      [1] [1] [2] [1] [2] [1] [2] [1] [1]
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      -   .   .   .   .   .   .   .   -`,
  },
  // A sundae in its glass, and the first ice cream.
  {
    colors: 'rbgpc',
    goals: { icecream: 'all', purple: 15 },
    moves: 13,
    points: [3250, 8800, 13_000],
    board: `
      -  -  .  .  .  .  .  -  -
      -  .  I2 .  I2 .  I2 .  -
      .  I1 .  I1 .  I1 .  I1 .
      .  .  I1 .  I1 .  I1 .  .
      -  .  .  .  .  .  .  .  -
      -  -  .  I1 .  I1 .  -  -
      -  -  -  .  .  .  -  -  -
      -  -  .  .  .  .  .  -  -
      -  .  .  .  .  .  .  .  -`,
  },
  // The big wheel. Its cabins sell ice cream, the higher the more of it.
  {
    goals: { icecream: 'all' },
    moves: 20,
    points: [4150, 10_000, 13_000],
    board: `
      -  -  .  .  .  .  .  -  -
      -  .  .  .  I4 .  .  .  -
      .  .  I3 .  .  .  I3 .  .
      .  .  .  .  -  .  .  .  .
      .  I2 .  -  -  -  .  I2 .
      .  .  .  .  -  .  .  .  .
      .  .  I2 .  .  .  I2 .  .
      -  .  .  .  I3 .  .  .  -
      -  -  .  .  .  .  .  -  -`,
  },
  // The glass pyramid: its panes are the road, and three visitors have brought ice cream inside.
  {
    colors: 'rbgyp',
    goals: { road_tile: 'all', icecream: 'all' },
    moves: 16,
    points: [5350, 10_000, 13_000],
    board: `
      -  -  -  -  .  -  -  -  -
      -  -  -  .  .  .  -  -  -
      -  -  -  .  1  .  -  -  -
      -  -  .  1  1  1  .  -  -
      -  -  .  1  I2 1  .  -  -
      -  .  1  1  1  1  1  .  -
      -  .  1  I2 1  I2 1  .  -
      .  1  1  1  1  1  1  1  .
      .  .  .  .  .  .  .  .  .`,
  },
  // The department store, and the first gifts. They leave by its three doors.
  {
    goals: { gift: 3, green: 13 },
    moves: 18,
    points: [4150, 10_000, 14_000],
    board: `
      - - . . . . . - -
      - . . . . . . . -
      . . . . . . . . .
      . . . . . . . . .
      . . G . G . G . .
      . . . G . G . . .
      . . . . . . . . .
      . . - . - . - . .
      . . - . - . - . .`,
  },
  // A merry-go-round. Gifts ride on it, and their luggage goes round with them.
  {
    colors: 'rbgyp',
    goals: { gift: 2, suitcase: 'all' },
    moves: 18,
    points: [4300, 9650, 13_500],
    board: `
      -   -   -   .   .   .   -   -   -
      -   .   .   .   .   .   .   .   -
      .   .   .   .   .   .   .   .   .
      .   .   G   [1] .   [1] G   .   .
      -   .   [1] .   [2] .   [1] .   -
      -   .   G   [1] .   [1] G   .   -
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .
      -   -   -   -   -   -   -   -   -`,
  },
  // The cathedral and its rose window.
  {
    colors: 'rbgpc',
    goals: { road_tile: 'all', icecream: 'all' },
    moves: 16,
    points: [6150, 12_500, 18_000],
    board: `
      .   .   .   -   -   -   .   .   .
      .   .   .   -   -   -   .   .   .
      .   I2  .   1   1   1   .   I2  .
      .   .   1   1   1I2 1   1   .   .
      -   I2  1   1I2 .   1I2 1   I2  -
      .   .   1   1   1I2 1   1   .   .
      .   I2  .   1   1   1   .   I2  .
      .   .   .   .   .   .   .   .   .
      .   .   .   .   .   .   .   .   .`,
  },
  // The sign of the underground: travellers have left their luggage on both stairs.
  {
    goals: { suitcase: 'all', stamp: 8 },
    moves: 18,
    points: [4500, 9600, 12_500],
    board: `
      .   .   -   -   -   -   -   .   .
      .   .s  .   -   -   -   .   .s  .
      .   .   .s  .   -   .   .s  .   .
      .   [1] .   .s  .   .s  .   [1] .
      .   [2] .   .   .s  .   .   [2] .
      .   [2] .   .   .   .   .   [2] .
      .   [1] .   -   .   -   .   [1] .
      .   .   .   -   -   -   .   .   .
      .   .   .   -   -   -   .   .   .`,
  },
  // An island in the river: its bridges are paved, and everybody sells ice cream.
  {
    colors: 'rbgyp',
    goals: { road_tile: 'all', icecream: 'all' },
    moves: 17,
    points: [6600, 12_000, 17_000],
    board: `
      .  .  .  .  .  .  .  .  .
      .  .  .  .  .  .  .  .  .
      .  .  1  1  1  1  1  .  .
      -  .  -  I1 1  I1 -  .  -
      -  .  1  1  I1 1  1  .  -
      -  .  -  I1 1  I1 -  .  -
      .  .  1  1  1  1  1  .  .
      .  .  .  .  .  .  .  .  .
      -  .  .  .  .  .  .  .  -`,
  },
  // The tower: its stones, the luggage at its feet, and a gift that has to come down from the very top.
  {
    goals: { road_tile: 'all', suitcase: 'all', gift: 'all' },
    moves: 19,
    points: [5100, 10_500, 13_500],
    board: `
      -   -   -   -   G   -   -   -   -
      -   -   -   -   .   -   -   -   -
      -   -   .   .   .↕  .   .   -   -
      -   -   .   1   1   1   .   -   -
      -   .   .   1   1   1   .   .   -
      -   .   1   1   1   1   1   .   -
      -   .   [2] 1   1   1   [2] .   -
      .   .   [2] 1   -   1   [2] .   .
      .   .   .   -   -   -   .   .   .`,
  },
];
