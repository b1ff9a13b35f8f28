/** The piggy bank and the theater. */
import { filtered } from '../synth/filters';
import { hertz } from '../synth/pitch';
import { type Layer, layers, type Signal, shaped } from '../synth/signal';
import { struck } from '../synth/struck';
import { sustained } from '../synth/sustained';
import { grain, scattered, thump } from '../synth/textures';
import { crowd, voice } from '../synth/voices';
import type { EffectSounds } from './effect';
import { held, run } from './praise';

const coins = (seconds: number, count: number, seed: number, early = 1): Signal =>
  scattered({ seconds, count, seed, early, fading: 0.5 }, (random) =>
    struck('coin', 2100 + 2300 * random(), { strength: 0.35 + 0.4 * random(), ring: 0.8 }),
  );

const pottery = (seconds: number, count: number, seed: number, early = 1): Signal =>
  scattered({ seconds, count, seed, early, fading: 0.6 }, (random) =>
    struck('china', 700 + 1500 * random(), { strength: 0.5 + 0.4 * random() }),
  );

const hoof = (tone: string): Signal =>
  layers(
    [struck('china', hertz(tone), { strength: 0.55 })],
    [struck('wood', hertz(tone) / 2, { strength: 0.4 }), 0, 0.5],
  );

/** Hands at some distance: first a few, then all, then a few again. */
const applause = (seconds: number, claps: number, seed: number): Signal => {
  const hands = scattered({ seconds, count: claps, seed }, (random) =>
    grain(900 + 1100 * random(), 0.014 + 0.014 * random(), random, 1.3),
  );
  return shaped(
    hands,
    (t) => Math.min(1, t / 0.3) * Math.min(1, Math.max(0, (seconds - t) / (seconds * 0.5))),
  );
};

export const places = {
  piggy_bank_money: {
    loudness: -2,
    room: 0.1,
    make: () => layers([coins(0.75, 16, 81, 1.3)], [pottery(0.55, 6, 82), 0.04, 0.5]),
  },
  // "Oi-nk": the mouth goes from round to wide while the snout flutters.
  piggy_bank_oink: {
    loudness: -2,
    room: 0.08,
    make: () => {
      const oi = voice({
        seconds: 0.3,
        pitch: (x) => 235 + 95 * Math.sin(Math.PI * x),
        from: 'o',
        to: 'i',
        small: 1.12,
        rough: 0.55,
        breath: 0.35,
        seed: 83,
      });
      const nk = voice({
        seconds: 0.1,
        pitch: (x) => 250 - 60 * x,
        from: 'm',
        to: 'm',
        rough: 0.8,
        breath: 0.6,
      });
      return layers(
        [shaped(oi, (t) => Math.sin(Math.PI * Math.min(1, t / 0.3) ** 0.8) ** 0.8)],
        [shaped(nk, (t) => Math.sin(Math.PI * Math.min(1, t / 0.1))), 0.27, 0.6],
      );
    },
  },
  piggy_bank_ready: {
    loudness: -3,
    room: 0.08,
    make: () => {
      const shake = (seed: number) => layers([coins(0.14, 7, seed)], [pottery(0.12, 4, seed + 1), 0, 0.6]);
      return layers([shake(84)], [shake(86), 0.17, 0.9], [shake(88), 0.34], [shake(90), 0.51, 0.7]);
    },
  },
  piggy_bank_smash: {
    loudness: 1.5,
    room: 0.15,
    make: () =>
      layers([thump(210, 0.25, 1, 91)], [pottery(0.5, 26, 92, 2.4)], [coins(1, 30, 93, 1.2), 0.1, 0.75]),
  },
  piggy_bank_step_1: { loudness: -7, make: () => hoof('c6') },
  piggy_bank_step_2: { loudness: -7, make: () => hoof('d6') },
  theater_win: {
    loudness: 1.5,
    room: 0.35,
    make: () => {
      const fanfare: Layer[] = [
        ...held('trumpet', ['g4', 'e4'], 0.13, { strength: 0.6 }),
        ...held('trumpet', ['g4', 'e4'], 0.08, { at: 0.2, strength: 0.6 }),
        ...held('trumpet', ['c5', 'g4'], 0.2, { at: 0.33, strength: 0.65 }),
        ...held('trumpet', ['e5', 'c5', 'g4'], 0.95, { at: 0.6, strength: 0.7, gain: 1.1 }),
        ...held('horn', ['c4', 'g3'], 0.95, { at: 0.6, strength: 0.6, gain: 0.8 }),
      ];
      return layers(
        ...fanfare,
        [applause(2.9, 420, 94), 0, 1.2],
        ...run('celesta', ['c6', 'e6', 'g6', 'c7'], 0.07, { at: 0.6, gain: 0.3 }),
      );
    },
  },
  theater_fail: {
    loudness: -1,
    room: 0.35,
    make: () => {
      const sigh = crowd({ seconds: 1.1, people: 18, rise: 0.72, from: 'o', to: 'u', peak: 0.25, seed: 95 });
      const violin = (tone: string, seconds: number) =>
        sustained('violin', hertz(tone), { seconds, strength: 0.55, slide: 0.5 });
      return layers(
        [filtered(sigh, 'low', 1900), 0, 1.1],
        [violin('e5', 0.4), 0.55, 0.5],
        [violin('c5', 0.36), 0.98, 0.5],
        [violin('a4', 0.75), 1.38, 0.55],
      );
    },
  },
} as const satisfies EffectSounds;
