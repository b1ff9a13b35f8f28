/**
 * Things that ring when they are struck: bars, bells, glass, coins, wood. Each is a handful of partials that fade at
 * their own pace; their spacing is what tells the ear about the material.
 */
import { filtered } from './filters';
import { add, noise, type Signal, sampleRate, samples, shaped, silence, struckShape } from './signal';

/** Ratio to the fundamental, loudness, and seconds until it has faded by 60 dB. */
type Partial = readonly [ratio: number, gain: number, decay: number];

interface Material {
  readonly partials: readonly Partial[];
  /** The impact of the mallet: loudness, frequency in Hz and length in seconds of a short noise. */
  readonly touch?: readonly [gain: number, hertz: number, seconds: number];
  /** How much faster high notes fade: 0 not at all, 1 in proportion to their pitch. */
  readonly shortening?: number;
  /** Seconds that the mallet stays in contact; felt and fingers soften the attack. */
  readonly contact: number;
}

const materials = {
  /** A rosewood bar over a tube, played with a soft mallet. */
  marimba: {
    contact: 0.0022,
    partials: [
      [1, 1, 1.1],
      [2, 0.05, 0.5],
      [3.98, 0.26, 0.28],
      [9.6, 0.1, 0.07],
    ],
    touch: [0.16, 1400, 0.018],
    shortening: 0.6,
  },
  /** A metal tongue on a wooden box, plucked with the thumb. */
  kalimba: {
    contact: 0.002,
    partials: [
      [1, 1, 1.9],
      [2.01, 0.12, 0.9],
      [5.42, 0.12, 0.22],
      [8.9, 0.04, 0.1],
    ],
    touch: [0.12, 900, 0.025],
    shortening: 0.5,
  },
  /** Small steel bars: glitter and bells. */
  glockenspiel: {
    contact: 0.0006,
    partials: [
      [1, 1, 2.2],
      [2.76, 0.3, 0.9],
      [5.4, 0.13, 0.35],
      [8.93, 0.05, 0.15],
    ],
    touch: [0.04, 6000, 0.006],
    shortening: 0.5,
  },
  /** Steel bars struck with felt: sweeter and rounder. */
  celesta: {
    contact: 0.0015,
    partials: [
      [1, 1, 1.5],
      [2, 0.1, 1],
      [4.02, 0.14, 0.4],
      [6.7, 0.03, 0.15],
    ],
    touch: [0.05, 1800, 0.012],
    shortening: 0.5,
  },
  /** A small bell. Cast bells also have a minor third, which would clash with the game's C major. */
  bell: {
    contact: 0.001,
    partials: [
      [0.5, 0.3, 2.4],
      [1, 1, 1.8],
      [1.5, 0.3, 1.2],
      [2, 0.5, 0.9],
      [2.74, 0.22, 0.6],
      [3.76, 0.12, 0.4],
    ],
    shortening: 0.4,
  },
  glass: {
    contact: 0.0008,
    partials: [
      [1, 1, 0.9],
      [2.32, 0.4, 0.5],
      [4.25, 0.22, 0.3],
      [6.63, 0.12, 0.18],
    ],
    touch: [0.05, 7000, 0.004],
    shortening: 0.4,
  },
  coin: {
    contact: 0.0004,
    partials: [
      [1, 0.8, 0.35],
      [1.012, 0.5, 0.3],
      [1.58, 0.7, 0.28],
      [2.24, 0.5, 0.2],
      [2.92, 0.35, 0.14],
    ],
    touch: [0.1, 8000, 0.003],
  },
  china: {
    contact: 0.0008,
    partials: [
      [1, 1, 0.14],
      [1.62, 0.6, 0.12],
      [2.43, 0.5, 0.09],
      [3.88, 0.3, 0.06],
      [5.2, 0.15, 0.04],
    ],
    touch: [0.25, 3500, 0.006],
  },
  wood: {
    contact: 0.0018,
    partials: [
      [1, 1, 0.15],
      [2.57, 0.35, 0.07],
      [4.2, 0.12, 0.04],
    ],
    touch: [0.2, 1300, 0.01],
  },
  /** A taut skin under the hand. */
  skin: {
    contact: 0.002,
    partials: [
      [1, 1, 0.32],
      [1.59, 0.45, 0.18],
      [2.14, 0.3, 0.13],
      [2.65, 0.16, 0.1],
    ],
    touch: [0.25, 1100, 0.02],
  },
} as const satisfies Record<string, Material>;

export type MaterialName = keyof typeof materials;

export interface Strike {
  readonly seconds?: number;
  /** 0 to 1: a soft strike is duller, not just quieter. */
  readonly strength?: number;
  /** Rings longer or shorter than usual. */
  readonly ring?: number;
  readonly seed?: number;
}

/** A fading sine wave; each sample is computed from the two before it. */
function addPartial(target: Signal, hertz: number, gain: number, decay: number): void {
  const radius = 10 ** (-3 / (decay * sampleRate));
  const angle = (2 * Math.PI * hertz) / sampleRate;
  const [a, b] = [2 * radius * Math.cos(angle), radius * radius];
  const end = Math.min(target.length, samples(decay * 1.2));
  let [before, now] = [0, gain * radius * Math.sin(angle)];
  for (let i = 1; i < end; i += 1) {
    target[i] += now;
    const next = a * now - b * before;
    before = now;
    now = next;
  }
}

/** Strikes something whose fundamental has this frequency in Hz. */
export function struck(name: MaterialName, hertz: number, strike: Strike = {}): Signal {
  const material: Material = materials[name];
  const { strength = 0.8, ring = 1, seed = 1 } = strike;
  const pace = ring * (440 / hertz) ** (material.shortening ?? 0);
  const seconds = strike.seconds ?? Math.max(...material.partials.map(([, , decay]) => decay)) * pace;
  const result = silence(seconds);
  for (const [ratio, gain, decay] of material.partials) {
    const dulled = strength ** (1 + 0.5 * Math.log2(Math.max(1, ratio)));
    if (hertz * ratio < 17_000) addPartial(result, hertz * ratio, gain * dulled, decay * pace);
  }
  const contact = samples(material.contact * (1.5 - 0.5 * strength));
  for (let i = 0; i < contact; i += 1) result[i] *= 0.5 - 0.5 * Math.cos((Math.PI * i) / contact);
  if (material.touch) {
    const [gain, colour, length] = material.touch;
    const touch = shaped(noise(length * 3, seed), struckShape(0.0008, length * 2));
    add(result, filtered(touch, 'band', colour * (0.6 + 0.5 * strength), 0.8), 0, gain * strength * 2);
  }
  // A hand damps whatever is still ringing.
  const damped = Math.min(result.length, samples(0.008));
  for (let i = 1; i <= damped; i += 1) result[result.length - i] *= (i - 1) / damped;
  return result;
}
