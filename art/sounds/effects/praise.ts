/** From the start of a level to its end: progress, praise, victory and defeat. Small pieces of music. */
import { hertz } from '../synth/pitch';
import { plucked } from '../synth/plucked';
import { type Layer, layers, type Signal, shaped } from '../synth/signal';
import { type MaterialName, struck } from '../synth/struck';
import { sustained, type VoiceName } from '../synth/sustained';
import { drop, grain, oneOf, scattered, thump, whoosh } from '../synth/textures';
import type { EffectSounds } from './effect';

/** A sequence of notes on a percussion instrument. */
export const run = (
  name: MaterialName,
  notes: readonly string[],
  pace: number,
  { strength = 0.6, ring = 0.7, at = 0, gain = 1 } = {},
): Layer[] => notes.map((note, i) => [struck(name, hertz(note), { strength, ring }), at + i * pace, gain]);

/** A sustained chord. */
export const held = (
  name: VoiceName,
  notes: readonly string[],
  seconds: number,
  { strength = 0.6, at = 0, gain = 1 } = {},
): Layer[] =>
  notes.map((note, i) => [
    sustained(name, hertz(note), { seconds, strength, seed: i + 1 }),
    at,
    gain / Math.sqrt(notes.length),
  ]);

const strum = (notes: readonly string[], seconds: number, at: number, gain: number): Layer[] =>
  notes.map((note, i) => [
    plucked('guitar', hertz(note), { seconds, strength: 0.8, seed: i + 3 }),
    at + i * 0.014,
    gain,
  ]);

const stardust = (seconds: number, count: number, seed: number): Signal =>
  scattered({ seconds, count, seed, fading: 0.6 }, (random) =>
    struck('glockenspiel', hertz(oneOf(['c6', 'e6', 'g6', 'a6', 'c7', 'e7', 'g7'], random)), {
      strength: 0.45,
      ring: 0.35,
    }),
  );

/** Applause at some distance: first a few hands, then everybody, then a few again. */
export const applause = (seconds: number, claps: number, seed: number): Signal => {
  const hands = scattered({ seconds, count: claps, seed }, (random) =>
    grain(900 + 1100 * random(), 0.014 + 0.014 * random(), random, 1.3),
  );
  return shaped(
    hands,
    (t) => Math.min(1, t / 0.3) * Math.min(1, Math.max(0, (seconds - t) / (seconds * 0.5))),
  );
};

export const praise = {
  level_start: {
    loudness: 1,
    room: 0.3,
    make: () => {
      const notes = ['c4', 'e4', 'g4', 'a4', 'c5', 'd5', 'e5', 'g5', 'a5', 'c6'];
      const curtain = notes.map((note, i): Layer => {
        const string = plucked('harp', hertz(note), {
          seconds: 1.3 - i * 0.05,
          strength: 0.5 + 0.03 * i,
          seed: i,
        });
        return [string, i * 0.045, 0.6];
      });
      return layers(...curtain, ...run('celesta', ['e6', 'g6', 'c7'], 0.06, { at: 0.5, gain: 0.35 }));
    },
  },
  goal_progress: {
    loudness: -4,
    room: 0.15,
    make: () => layers(...run('celesta', ['g5', 'c6', 'e6'], 0.05, { ring: 0.45 })),
  },
  awesome: {
    loudness: 1,
    room: 0.2,
    make: () =>
      layers(
        ...run('marimba', ['c5', 'e5', 'g5'], 0.05, { strength: 0.9, gain: 0.55 }),
        ...run('bell', ['g5', 'c6', 'e6'], 0.07, { at: 0.1, strength: 0.6, ring: 0.6, gain: 0.45 }),
        ...held('mutedTrumpet', ['g4', 'e5'], 0.1, { at: 0.12, strength: 0.6, gain: 0.4 }),
        ...held('mutedTrumpet', ['c5', 'g5'], 0.42, { at: 0.3, strength: 0.65, gain: 0.5 }),
      ),
  },
  super_awesome: {
    loudness: 2.5,
    room: 0.25,
    make: () =>
      layers(
        ...strum(['c3', 'g3', 'c4', 'e4', 'g4'], 1.4, 0, 0.35),
        ...held('trumpet', ['e4', 'g4'], 0.1, { at: 0.08, strength: 0.6, gain: 0.55 }),
        ...held('trumpet', ['g4', 'c5'], 0.1, { at: 0.24, strength: 0.65, gain: 0.6 }),
        ...held('trumpet', ['c5', 'e5', 'g5'], 0.8, { at: 0.4, strength: 0.7, gain: 0.75 }),
        ...run('bell', ['c6', 'e6', 'g6', 'c7'], 0.08, { at: 0.4, strength: 0.6, ring: 0.7, gain: 0.35 }),
        ...run('marimba', ['c5', 'e5', 'g5', 'c6'], 0.05, { strength: 0.9, gain: 0.5 }),
        [stardust(1.2, 26, 63), 0.22, 0.4],
      ),
  },
  victory_ballons: {
    loudness: 2.5,
    room: 0.25,
    make: () => {
      const rocket = (seed: number): Signal =>
        layers(
          [whoosh({ seconds: 0.45, from: 1200, to: 4800, peak: 0.5, seed }), 0, 0.35],
          [thump(200, 0.3, 0.9, seed), 0.42, 0.5],
          [stardust(0.6, 12, seed), 0.46, 0.3],
        );
      const pops = scattered({ seconds: 1.7, count: 8, seed: 64 }, (random) =>
        layers(
          [drop(700 + 500 * random(), 260, 0.07, 0.001)],
          [thump(330, 0.06, 1, Math.floor(random() * 99)), 0, 0.6],
        ),
      );
      return layers(
        [applause(2.6, 320, 65), 0.05, 0.9],
        [pops, 0.05, 0.45],
        [rocket(66), 0.25],
        [rocket(67), 0.95, 0.8],
        ...run('marimba', ['g4', 'c5', 'e5', 'g5'], 0.1, { strength: 0.9, gain: 0.5 }),
        ...held('trumpet', ['c5', 'e5', 'g5'], 0.3, { at: 0.42, strength: 0.6, gain: 0.6 }),
        ...held('trumpet', ['c5', 'e5', 'a5'], 0.3, { at: 0.82, strength: 0.6, gain: 0.6 }),
        ...held('trumpet', ['e5', 'g5', 'c6'], 0.9, { at: 1.22, strength: 0.7, gain: 0.75 }),
        ...held('horn', ['c4', 'g4'], 1.7, { at: 0.42, strength: 0.6, gain: 0.5 }),
        ...run('bell', ['g5', 'c6', 'e6', 'g6'], 0.09, { at: 1.22, strength: 0.6, gain: 0.35 }),
      );
    },
  },
  tutorial: {
    loudness: -7,
    make: () =>
      layers(
        [struck('wood', hertz('c5'), { strength: 0.5 })],
        [struck('marimba', hertz('c5'), { strength: 0.4, ring: 0.3 }), 0.002, 0.5],
      ),
  },
  // Falls to the relative minor and leaves the last note unresolved: a pity, not a punishment.
  defeat: {
    loudness: -1,
    room: 0.3,
    make: () => {
      const phrase = [
        ['e5', 0, 0.26],
        ['d5', 0.34, 0.26],
        ['c5', 0.68, 0.26],
        ['a4', 1.02, 0.75],
      ] as const;
      return layers(
        ...phrase.map(([note, at, seconds]): Layer => {
          const blown = sustained('mutedTrumpet', hertz(note), { seconds, strength: 0.6, slide: -0.6 });
          return [blown, at, 0.8];
        }),
        ...held('strings', ['a3', 'c4', 'e4'], 0.8, { at: 0.85, gain: 0.45 }),
      );
    },
  },
} as const satisfies EffectSounds;
