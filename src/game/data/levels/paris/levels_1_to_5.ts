/**
 * The guided levels. Their opening boards are made for the scripts in `data/tutorials`, which ask for one exact swap
 * each: the colours round the scripted cells must stay as they are.
 */
import { level } from '../level';

/** A heart, and three plain colours. */
export const level1 = level({
  colors: 'r b g y',
  moves: 20,
  points: [900, 1300, 2000],
  goals: { red: 9, blue: 9, green: 9 },
  board: `
    - . . - - - . . -
    . . . . - . . . .
    . . . . . . . . .
    . . y g r b g . .
    . g y r y r y b .
    - b g b g y b r -
    - - . . . . . - -
    - - - . . . - - -
    - - - - . - - - -`,
});
