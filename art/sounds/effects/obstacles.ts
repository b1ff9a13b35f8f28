/** Everything else on the board: mice, clocks, sweets, luggage, sand and water. */
import { randomFrom } from '../../lib/random';
import { filtered } from '../synth/filters';
import { hertz } from '../synth/pitch';
import { glide, layers, noise, type Signal, samples, shaped, silence, struckShape } from '../synth/signal';
import { struck } from '../synth/struck';
import { sustained } from '../synth/sustained';
import { addAround, bubble, drop, grain, looped, scattered, thump, whoosh } from '../synth/textures';
import type { EffectSounds } from './effect';

/** A small round squeak: up and slightly down again. */
function squeak(pitch: number, seconds: number): Signal {
  const bend = (t: number) => pitch * (0.78 + 0.3 * Math.sin((Math.PI * t) / (seconds * 1.25)));
  const note = glide(seconds, bend);
  const upper = glide(seconds, (t) => 2 * bend(t));
  return shaped(
    layers([note], [upper, 0, 0.25]),
    (t) => Math.sin(Math.PI * Math.min(1, t / seconds)) ** 1.4 * (1 + 0.25 * Math.sin(2 * Math.PI * 45 * t)),
  );
}

const patter = (seconds: number, steps: number, seed: number, fading = 0.3): Signal =>
  scattered({ seconds, count: steps, seed, fading }, (random, i) =>
    struck('wood', (i % 2 ? 620 : 760) * (0.95 + 0.1 * random()), { strength: 0.4, ring: 0.5 }),
  );

const tick = (pitch: number, strength: number): Signal =>
  layers(
    [struck('wood', pitch, { strength, ring: 0.45 })],
    [struck('coin', pitch * 1.9, { strength: strength * 0.6, seconds: 0.04 }), 0, 0.15],
  );

const crunch = (seconds: number, seed: number): Signal =>
  layers(
    [
      scattered({ seconds, count: 13, seed, early: 1.5, fading: 0.5 }, (random) =>
        grain(700 + 2300 * random(), 0.012 + 0.02 * random(), random, 1),
      ),
    ],
    [drop(420, 190, seconds * 0.7), 0, 0.5],
  );

const pouring = (seconds: number, colour: number, grains: number, seed: number): Signal => {
  const swell = (t: number) => Math.sin(Math.PI * Math.min(1, t / seconds) ** 0.7) ** 1.2;
  const bed = filtered(noise(seconds, seed), 'band', colour, 0.9);
  const single = scattered({ seconds, count: grains, seed }, (random) =>
    grain(colour * (0.6 + random()), 0.004 + 0.008 * random(), random, 1.6),
  );
  return shaped(layers([bed, 0, 0.35], [single, 0, 0.8]), swell);
};

export const obstacles = {
  mouse_creation: {
    loudness: -6,
    room: 0.1,
    make: () => layers([squeak(1950, 0.12)], [squeak(2300, 0.15), 0.19]),
  },
  mouse_jump: { loudness: -8, make: () => patter(0.36, 8, 41) },
  mouse_removed: {
    loudness: -5,
    room: 0.1,
    make: () =>
      layers([squeak(2500, 0.16)], [patter(0.42, 9, 42, 0.95), 0.13, 0.9], [squeak(2200, 0.1), 0.3, 0.25]),
  },
  // Four soft beats a second, and an even number of them, so that ticks and tocks still alternate when it loops.
  alarm_clock: {
    loudness: -14,
    make: (seconds) => {
      const loop = silence(seconds);
      const beats = 2 * Math.round(seconds * 2);
      for (let i = 0; i < beats; i += 1) {
        const beat = tick(i % 2 ? 1180 : 1480, i % 4 === 0 ? 0.6 : 0.5);
        addAround(loop, beat, Math.round((loop.length * i) / beats));
      }
      return loop;
    },
  },
  alarm_clock_tick: {
    loudness: -6,
    room: 0.08,
    make: () => layers([tick(990, 0.9)], [tick(1320, 0.5), 0.09, 0.5]),
  },
  alarm_clock_ring: {
    loudness: -2,
    room: 0.15,
    make: () => {
      const strokes = 24;
      const bells = Array.from({ length: strokes }, (_, i) => {
        const bell = struck('glockenspiel', hertz(i % 2 ? 'g6' : 'c7'), {
          strength: 0.6,
          ring: 0.28,
          seed: i,
        });
        return [bell, i * 0.046, 0.5 + 0.5 * Math.sin((Math.PI * (i + 2)) / (strokes + 4))] as const;
      });
      return layers(...bells);
    },
  },
  alarm_clock_break: {
    loudness: -2,
    room: 0.1,
    make: () => {
      const wobble = (t: number) => 340 * (1 + 0.35 * Math.exp(-t * 5) * Math.sin(2 * Math.PI * 15 * t));
      const spring = layers([glide(0.6, wobble)], [glide(0.6, (t) => 2.76 * wobble(t)), 0, 0.3]);
      return layers(
        [shaped(spring, struckShape(0.002, 0.65)), 0, 0.6],
        [thump(260, 0.1, 0.6, 44), 0, 0.5],
        [
          scattered({ seconds: 0.6, count: 10, seed: 45, early: 1.3, fading: 0.6 }, (random) =>
            struck('coin', 1500 + 1800 * random(), { strength: 0.5, ring: 0.5 }),
          ),
          0.03,
          0.4,
        ],
      );
    },
  },
  eaten: {
    loudness: -3,
    make: () => layers([crunch(0.12, 46)], [crunch(0.1, 47), 0.13, 0.55]),
  },
  // After the last bite, a contented "mm-hm" from the clarinet.
  eaten_final: {
    loudness: -3,
    make: () =>
      layers(
        [crunch(0.13, 48)],
        [sustained('clarinet', hertz('e4'), { seconds: 0.1, strength: 0.6, slide: -1 }), 0.17, 0.7],
        [sustained('clarinet', hertz('a4'), { seconds: 0.16, strength: 0.65, slide: -2 }), 0.32, 0.8],
      ),
  },
  suitcase_removed: {
    loudness: -3,
    room: 0.1,
    make: () => {
      const clasp = (pitch: number) =>
        layers([struck('coin', pitch, { strength: 0.7, ring: 0.35 })], [struck('wood', pitch / 3), 0, 0.8]);
      return layers(
        [clasp(1900)],
        [clasp(2150), 0.11],
        [drop(180, 330, 0.2, 0.03), 0.17, 0.5],
        [struck('celesta', hertz('g5'), { strength: 0.5, ring: 0.5 }), 0.22, 0.45],
        [struck('celesta', hertz('c6'), { strength: 0.5, ring: 0.5 }), 0.28, 0.45],
      );
    },
  },
  tape_removed: {
    loudness: -5,
    make: () => {
      const cloth = scattered({ seconds: 0.32, count: 42, seed: 50, early: 0.85 }, (random, i) =>
        grain(1400 + 55 * i + 900 * random(), 0.006 + 0.008 * random(), random, 1.1),
      );
      return layers(
        [cloth],
        [whoosh({ seconds: 0.34, from: 1100, to: 3600, peak: 0.7, focus: 0.9, seed: 51 }), 0, 0.4],
      );
    },
  },
  sand: { loudness: -7, make: (seconds) => pouring(seconds - 0.03, 4200, 110, 52) },
  sand2: { loudness: -7, make: (seconds) => pouring(seconds - 0.03, 2700, 70, 53) },
  water_creation: {
    loudness: -3,
    room: 0.12,
    make: () =>
      layers(
        [whoosh({ seconds: 0.34, from: 2600, to: 700, peak: 0.12, focus: 0.8, seed: 54 })],
        [drop(520, 190, 0.16), 0, 0.5],
        [
          scattered({ seconds: 0.5, count: 11, seed: 55, early: 1.2, fading: 0.6 }, (random) =>
            bubble(420 + 900 * random(), 0.05 + 0.05 * random()),
          ),
          0.08,
          0.55,
        ],
      ),
  },
  fountain: {
    loudness: -13,
    make: (seconds) => {
      const stream = filtered(noise(seconds + 0.5, 56), 'band', 900, 0.6);
      const loop = looped(
        stream.map((value) => value * 0.12),
        samples(seconds),
      );
      const random = randomFrom(57);
      for (let i = 0; i < 64; i += 1) {
        const one = bubble(330 + 700 * random() ** 1.5, 0.05 + 0.07 * random());
        addAround(loop, one, Math.round((loop.length * (i + random())) / 64), 0.3 + 0.45 * random());
      }
      return loop;
    },
  },
} as const satisfies EffectSounds;
