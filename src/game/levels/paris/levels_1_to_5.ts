/**
 * The guided levels. Their opening boards are made for the scripts in `data/tutorials`, which ask for one exact swap
 * each, so the letters must stay as they are. The pieces of the guided runs have a colour of their own from level 2 on:
 * as no more of it falls in, no chance match can take them first.
 */
import { level } from '../level';

/** A heart: three plain colours. */
export const level1 = level({
  colors: 'r b g y p',
  moves: 16,
  points: [3350, 8000, 13_500],
  goals: { red: 15, blue: 15, green: 15 },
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
});

/** The Arc de Triomphe: lightning, and the first pieces with flowers. */
export const level2 = level({
  colors: 'r b g y c',
  moves: 17,
  points: [4700, 10_500, 17_000],
  goals: { stamp: 8, green: 22 },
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
});

/** A toy boat on its pond: crossed lightning. */
export const level3 = level({
  colors: 'b g y p c',
  moves: 22,
  points: [5000, 10_500, 15_000],
  goals: { stamp: 9, blue: 22 },
  board: `
    -  -  -  -  cs -  -  -  -
    -  -  -  y  y  c  -  -  -
    -  -  cs p  r  y  ps -  -
    -  -  b  r  b  r  g  -  -
    -  -  gs c  r  g  bs -  -
    -  -  g  p  r  y  p  -  -
    ys p  ps y  c  r  r  c  bs
    -  ys y  c  y  g  b  ys -
    -  -  g  y  cs c  g  -  -`,
});

/** A balloon over the roofs: the bomb. */
export const level4 = level({
  colors: 'r b g p c',
  moves: 19,
  points: [4950, 11_000, 18_000],
  goals: { red: 20, green: 20, purple: 20 },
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
});

/** The rose window: the crystal. */
export const level5 = level({
  colors: 'r g y p c',
  moves: 18,
  points: [7000, 13_500, 21_000],
  goals: { red: 25, yellow: 20, green: 20 },
  board: `
    - - - g g c - - -
    - c c y y g y g -
    - r y c c p g y -
    y r g c r c p c c
    y g b b r b b y p
    g y p y b y c c r
    - r p g y c p y -
    - y g c g g c r -
    - - - p p y - - -`,
});
