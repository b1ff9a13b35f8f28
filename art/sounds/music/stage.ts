/**
 * The tune of the theater's levels: a clarinet clowns around over plucked strings. In between, the strings tiptoe
 * through the dark and something glitters behind the curtain.
 */
import { drum, hold, type Piece, pluck, shaker, strike } from './band';
import { beaten, broken, line, walking } from './score';

const players = {
  cello: { play: pluck('pizzicato', 0.25), gain: 0.68, side: 0.25, room: 0.2 },
  violins: { play: pluck('pizzicato', 0.2), gain: 0.46, side: -0.35, room: 0.25 },
  clarinet: { play: hold('clarinet'), gain: 0.26, side: 0.1, room: 0.25 },
  flute: { play: hold('flute'), gain: 0.25, side: -0.15, room: 0.3 },
  bells: { play: strike('glockenspiel', 0.6), gain: 0.34, side: 0.4, room: 0.35 },
  marimba: { play: strike('marimba'), gain: 0.36, side: -0.1, room: 0.2 },
  drum: { play: drum(105, 0.7), gain: 0.6, side: 0, room: 0.15 },
  brush: { play: shaker, gain: 0.65, side: 0.3, room: 0.12 },
} satisfies Piece<string>['players'];

const entrance = 'C | C | G | G | G7 | G7 | C | C';
const applause = 'F | C | G | C | F | C | Dm G | C';
const behindTheCurtain = 'Am | Am | Dm | Am | Dm | Am | Em | G';

const clown = line(`
  c5 . e4 . g4 . e4 . | c5 . b4 c5 d5 . c5 . | b4 . d4 . g4 . d4 . | b4 . a4 b4 c5 . b4 . |
  d5 . b4 . g4 . b4 . | d5 . c5 d5 f5 - d5 . | e5 . g4 . c5 . e5 . | c5 - . . g4 . . .`);
const clownAgain = line(`
  c5 . e4 . g4 . e4 . | c5 d5 e5 d5 c5 . g4 . | b4 . d4 . g4 . d4 . | b4 c5 d5 c5 b4 . g4 . |
  d5 . b4 . g4 . b4 . | d5 e5 f5 e5 d5 . b4 . | c5 . e5 . g5 - e5 . | c5 . g4 . c5 . . .`);
const bow = line(`
  a4 - c5 - f5 - c5 - | e5 - d5 c5 g4 - - . | b4 - d5 - f5 - d5 - | e5 - - . c5 . . . |
  a4 . a4 b4 c5 . a4 . | g4 . g4 a4 c5 . g4 . | f4 . a4 . g4 . b4 . | c5 . . g4 c5 . . .`);
const tiptoe = line(`
  a3 . c4 . e4 . c4 . | a3 . c4 b3 a3 . . . | d4 . f4 . a4 . f4 . | e4 . d4 c4 a3 . . . |
  d4 . e4 f4 a4 . f4 . | e4 . d4 c4 e4 . . . | b3 . e4 . g4 . e4 . | g4 . a4 b4 d5 . . .`);
const whisper = line(
  `
  . | . . . . e5 - c5 - | . | . . . . c5 - a4 - |
  . | . . . . e5 - c5 - | b4 - - - - - - . | b4 - - - d5 - - .`,
  0.75,
);
const glitter = line(
  `
  . | . . . . . . c6 e6 | . | . . . . . . d6 g6 |
  . | . . . . . . f6 d6 | . | . . . . e6 . c6 .`,
  0.7,
);
const drips = line(
  `
  . . . . . . e6 . | . | . . . . . . a5 . | . | . . . . . . d6 . | . | . . . . . . b5 . | . . . . d6 . g6 .`,
  0.7,
);

const oom = '0 . . . 1 . . .';
const pah = '. . 234 . . . 234 .';
const quickPah = '. . 234 . . 3 234 4';

const brushes = beaten('..x...x...x...xo', 8, 0.8);
const steps = beaten('x.......x.......', 8, 0.8);
const runningSteps = beaten('x.......x.....o.|x.......x..o..o.', 8, 0.9);

export const piece: Piece<keyof typeof players> = {
  players,
  secondsPerBar: 240 / 118,
  swing: { eighths: 8, delay: 0.16 },
  sections: [
    {
      cello: walking(entrance, oom),
      violins: broken(entrance, pah),
      clarinet: clown,
      drum: steps,
    },
    {
      cello: walking(entrance, oom),
      violins: broken(entrance, quickPah),
      clarinet: clownAgain,
      bells: glitter,
      brush: brushes,
      drum: steps,
    },
    {
      cello: walking(applause, oom),
      violins: broken(applause, quickPah),
      flute: bow,
      marimba: broken(applause, '2 . 3 . 4 . 3 .', 0.7),
      brush: brushes,
      drum: runningSteps,
    },
    {
      cello: tiptoe,
      violins: broken(behindTheCurtain, '. . 4 . . . 3 .', 0.6),
      clarinet: whisper,
      bells: drips,
      drum: beaten('o...............', 8),
    },
    {
      cello: walking(entrance, oom),
      violins: broken(entrance, pah),
      marimba: clown,
      bells: glitter,
      brush: brushes,
    },
    {
      cello: walking(applause, oom),
      violins: broken(applause, quickPah),
      clarinet: bow,
      flute: line(
        `
        . | . . . . e5 - g5 - | . | . . . . g5 - e5 - |
        f5 . f5 g5 a5 . f5 . | e5 . e5 f5 g5 . e5 . | d5 . f5 . d5 . g5 . | e5 . . d5 e5 . . .`,
        0.75,
      ),
      brush: brushes,
      drum: runningSteps,
    },
  ],
};
