/** The piggy bank and the theater. */
import { hertz } from '../synth/pitch';
import { type Layer, layers, type Signal } from '../synth/signal';
import { struck } from '../synth/struck';
import { sustained } from '../synth/sustained';
import { scattered, thump } from '../synth/textures';
import type { EffectSounds } from './effect';
import { applause, held, run } from './praise';

const coins = (seconds: number, count: number, seed: number, early = 1): Signal =>
  scattered({ seconds, count, seed, early, fading: 0.5 }, (random) =>
    struck('coin', 2100 + 2300 * random(), { strength: 0.35 + 0.4 * random(), ring: 0.8 }),
  );

const pottery = (seconds: number, count: number, seed: number, early = 1): Signal =>
  scattered({ seconds, count, seed, early, fading: 0.6 }, (random) =>
    struck('china', 700 + 1500 * random(), { strength: 0.5 + 0.4 * random() }),
  );

const hoof = (note: string): Signal =>
  layers(
    [struck('china', hertz(note), { strength: 0.55 })],
    [struck('wood', hertz(note) / 2, { strength: 0.4 }), 0, 0.5],
  );

export const places = {
  piggy_bank_money: {
    loudness: -2,
    room: 0.1,
    make: () => layers([coins(0.75, 16, 81, 1.3)], [pottery(0.55, 6, 82), 0.04, 0.5]),
  },
  // A trumpet with a hand over its bell says it: up on "oi", down on "nk".
  piggy_bank_oink: {
    loudness: -2,
    room: 0.08,
    make: () => {
      const grunt = (note: string, seconds: number, slide: number) =>
        layers(
          [sustained('mutedTrumpet', hertz(note), { seconds, strength: 0.7, slide })],
          [sustained('clarinet', hertz(note) / 2, { seconds, strength: 0.8, slide }), 0, 0.8],
        );
      return layers([grunt('g4', 0.1, -7)], [grunt('c4', 0.13, 5), 0.17, 0.9]);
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
      const sigh = (note: string) =>
        sustained('horn', hertz(note), { seconds: 0.5, strength: 0.6, slide: 4 });
      const violin = (note: string, seconds: number) =>
        sustained('violin', hertz(note), { seconds, strength: 0.55, slide: 0.5 });
      return layers(
        [sigh('e4'), 0, 0.7],
        [sigh('a3'), 0.02, 0.7],
        [violin('e5', 0.4), 0.55, 0.5],
        [violin('c5', 0.36), 0.98, 0.5],
        [violin('a4', 0.75), 1.38, 0.55],
      );
    },
  },
} as const satisfies EffectSounds;
