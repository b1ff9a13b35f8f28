/**
 * The tune of the theater's map: a soft waltz. At the end everybody drifts back to warming up, the orchestra tunes,
 * and out of the murmur comes the waltz again, which closes the loop.
 */
import { hold, type Piece, pluck, strike } from './band';
import { broken, line, walking } from './score';

const players = {
  bass: { play: pluck('pizzicato', 0.4), gain: 0.7, side: 0.3, room: 0.25 },
  harp: { play: pluck('harp', 0.9), gain: 0.25, side: -0.4, room: 0.3 },
  violin: { play: hold('violin'), gain: 0.24, side: -0.2, room: 0.35 },
  strings: { play: hold('strings'), gain: 0.13, side: 0.05, room: 0.4 },
  oboe: { play: hold('oboe'), gain: 0.17, side: 0.12, room: 0.35 },
  flute: { play: hold('flute'), gain: 0.2, side: -0.05, room: 0.35 },
  clarinet: { play: hold('clarinet'), gain: 0.38, side: 0.2, room: 0.35 },
  horn: { play: hold('horn'), gain: 0.2, side: 0.35, room: 0.45 },
  celesta: { play: strike('celesta'), gain: 0.38, side: -0.3, room: 0.35 },
} satisfies Piece<string>['players'];

const promenade = 'C | G/B | Am | Em | F | C/E | Dm | G | C | G/B | Am | Em | F | G | C | C';
const dance = 'F | G | Em | Am | Dm | G | C | C | F | G | Em | Am | Dm | G | C | C';
const moonlight = 'Am | Em | F | C | Dm | Am | Dm | G';

const promenadeSong = line(`
  e5 - - - d5 - | d5 - - - b4 - | c5 - - - b4 - | b4 - - - g4 - |
  a4 - - - c5 - | g4 - - - e4 - | f4 - a4 - d5 - | b4 - - - - - |
  e5 - - - d5 - | d5 - g5 - f5 - | e5 - - - c5 - | b4 - - - e5 - |
  a4 - c5 - f5 - | d5 - - e5 d5 b4 | c5 - - - - - | c5 - - - . .`);
const danceSong = line(`
  a4 - c5 - f5 - | g5 - - f5 d5 - | e5 - g4 - b4 - | c5 - - - - . |
  f4 - a4 - d5 - | f5 - - e5 d5 - | e5 - - d5 c5 - | g4 - - - - . |
  a4 b4 c5 d5 e5 f5 | g5 - - f5 d5 - | e5 f5 e5 d5 b4 g4 | c5 - - - a4 - |
  d5 - f5 - a5 - | g5 - f5 - d5 - | c5 - e5 - d5 - | c5 - - - - .`);
const moonlightSong = line(`
  e4 - - - c4 - | b3 - - - g3 - | a3 - c4 - f4 - | e4 - - - - - |
  f4 - - e4 d4 - | e4 - - - a3 - | d4 - f4 - a4 - | g4 - - - - .`);
const promenadeBells = line(
  `
  g5 - e5 - c5 - | g5 - d5 - b4 - | e5 - c5 - a4 - | g5 - e5 - b4 - |
  a5 - f5 - c5 - | g5 - e5 - c5 - | f5 - d5 - a4 - | d5 - g5 - b5 -`,
  0.75,
);

/** The oboe gives the A; the others join in one by one and add their fifths. */
const tuning = {
  oboe: line('a4 - - - - - | - | - | - - - - - . | . | . | . | .', 0.85),
  violin: line('. | . | a4 - - - - - | - | e5 - - - - - | - - - - - . | d4+a4 - - - - - | - - - . . .', 0.55),
  strings: line('. | . | . | a3 | d3+a3 | - | g3+d4 | g3+d4+g4', 0.7),
  flute: line(
    '. | . | . | . . . a4 b4 c5 | d5 e5 d5 c5 b4 a4 | a4 - - . . . | . . g4 a4 b4 c5 | d5 - - - . .',
    0.5,
  ),
  clarinet: line('. | . | . . . . . . | . | . . e4 g4 a4 c5 | e5 - c5 - a4 - | . | g4 b4 d5 f5 d5 b4', 0.5),
  horn: line('. | . | . | . | . . . . d4 - | a4 - - - - . | . | g3 - - - d4 -', 0.6),
  harp: line('. | . | . | . | . | . | . | g3 b3 d4 g4 b4 d5', 0.7),
};
/** Everybody practises a bit of what they have just played. */
const warmingUp = {
  flute: line('a4 b4 c5 d5 e5 f5 | g5 - - . . . | . | . . . e5 f5 e5 | d5 b4 g4 - . . | . | . | .', 0.55),
  clarinet: line(
    '. | . . . g4 b4 d5 | g5 - e5 - . . | c5 - a4 - . . | . | . . a4 c5 e5 a5 | e5 - c5 - a4 - | .',
    0.5,
  ),
  violin: line('. | . | e5 - - - d5 - | . | . | d4+a4 - - - - - | - - - - - . | .', 0.55),
  horn: line('f3 - - - c4 - | - - - . . . | . | e4 - - - c4 - | g3 - - - - . | . | . | .', 0.6),
  strings: line('f3+c4 | g3+d4 | e3+b3 | a3+e4 | d3+a3 | d3+a3 | a3+e4 | a3 - - - - -', 0.6),
  celesta: line('. | . | . . . . g5 e5 | . | . . d5 g5 b5 . | . | . . . . e6 a5 | .', 0.6),
};

const first = '0 - - . . .';
const afterbeats = '. . 234 . 234 .';
const rolling = '0 1 2 3 4 3';

export const piece: Piece<keyof typeof players> = {
  players,
  secondsPerBar: 180 / 128,
  // It starts over whenever the player returns from a performance, so the tune comes first.
  sections: [
    {
      bass: walking(promenade, first),
      harp: broken(promenade, afterbeats, 0.8),
      violin: promenadeSong,
      strings: broken(promenade, '23 - - - - -', 0.5),
    },
    {
      bass: walking(dance, first),
      harp: broken(dance, afterbeats, 0.8),
      flute: danceSong,
      strings: broken(dance, '23 - - - - -', 0.55),
      celesta: broken(dance, '. . 4 . 3 .', 0.6),
    },
    {
      harp: broken(moonlight, rolling, 0.75),
      horn: moonlightSong,
      strings: broken(moonlight, '23 - - - - -', 0.5),
    },
    {
      bass: walking('C | G/B | Am | Em | F | C/E | Dm | G', first),
      harp: broken('C | G/B | Am | Em | F | C/E | Dm | G', afterbeats, 0.8),
      oboe: line(`
        e5 - - - d5 - | d5 - - - b4 - | c5 - - - b4 - | b4 - - - g4 - |
        a4 - - - c5 - | g4 - - - e4 - | f4 - a4 - d5 - | b4 - - - - .`),
      celesta: promenadeBells,
    },
    warmingUp,
    tuning,
  ],
};
