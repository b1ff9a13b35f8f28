/**
 * Filters that colour noise and strings. All use the same state-variable filter, which stays stable while its
 * frequency moves.
 */
import { fromDecibels, type Signal, sampleRate } from './signal';

export type Band = 'low' | 'band' | 'high';

/** Frequency in Hz, fixed or a function of the seconds since the start; a higher `focus` rings more. */
export function filtered(
  signal: Signal,
  band: Band,
  frequency: number | ((seconds: number) => number),
  focus = 0.7,
): Signal {
  const result = new Float32Array(signal.length);
  const damping = 1 / focus;
  const frequencyAt = typeof frequency === 'number' ? () => frequency : frequency;
  // The pitch is only updated every few samples, which is often enough for smooth slides.
  const stride = 32;
  let [first, second] = [0, 0];
  for (let start = 0; start < signal.length; start += stride) {
    const hertz = Math.min(frequencyAt(start / sampleRate), sampleRate * 0.45);
    const g = Math.tan((Math.PI * hertz) / sampleRate);
    const a1 = 1 / (1 + g * (g + damping));
    const a2 = g * a1;
    const a3 = g * a2;
    const end = Math.min(start + stride, signal.length);
    for (let i = start; i < end; i += 1) {
      const input = signal[i];
      const difference = input - second;
      const middle = a1 * first + a2 * difference;
      const low = second + a2 * first + a3 * difference;
      first = 2 * middle - first;
      second = 2 * low - second;
      // The peak gain is 1, whatever the focus.
      result[i] = band === 'low' ? low : band === 'band' ? middle * damping : input - damping * middle - low;
    }
  }
  return result;
}

/** Adds the resonances of a body, such as wood, a mouth or a horn, to the dry signal: [frequency, focus, gain]. */
export type Resonance = readonly [hertz: number, focus: number, gain: number];

export function resonating(signal: Signal, resonances: readonly Resonance[], dry = 1): Signal {
  const result = signal.map((value) => value * dry);
  for (const [frequency, focus, gain] of resonances) {
    const part = filtered(signal, 'band', frequency, focus);
    for (let i = 0; i < result.length; i += 1) result[i] += part[i] * gain;
  }
  return result;
}

/** Gently boosts everything above a frequency. */
export function brightened(signal: Signal, frequency: number, decibels: number): Signal {
  const lift = fromDecibels(decibels) - 1;
  const pace = 1 - Math.exp((-2 * Math.PI * frequency) / sampleRate);
  let low = 0;
  return signal.map((value) => {
    low += (value - low) * pace;
    return value + lift * (value - low);
  });
}
