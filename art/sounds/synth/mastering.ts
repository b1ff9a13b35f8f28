/**
 * Gives sounds the same perceived loudness and limits their peaks. Loudness follows the broadcasting standard (ITU-R
 * BS.1770): low frequencies count less, high ones slightly more.
 */
import { brightened, filtered } from './filters';
import { type Signal, samples } from './signal';

/** What the ear makes of a sound: the head boosts the highs, and the lows hardly count. */
const heard = (signal: Signal): Signal => filtered(brightened(signal, 1700, 4), 'high', 38, 0.5);

/** Loudness of each window of 0.4 s, all channels together, in units of power. */
function windows(channels: readonly Signal[], stride: number): number[] {
  const length = samples(0.4);
  const powers = channels.map(heard);
  const total = channels[0].length;
  const result: number[] = [];
  for (let start = Math.min(0, total - length); start + length <= Math.max(total, length); start += stride) {
    let sum = 0;
    for (const channel of powers) {
      const end = Math.min(start + length, total);
      for (let i = Math.max(0, start); i < end; i += 1) sum += channel[i] * channel[i];
    }
    result.push(sum / length);
  }
  return result;
}

const inDecibels = (power: number): number => -0.691 + 10 * Math.log10(power + 1e-12);

/** The loudness of the loudest moment in LUFS: how loud a short effect seems. */
export const loudestMoment = (signal: Signal): number =>
  inDecibels(Math.max(...windows([signal], samples(0.02))));

/** Loudness of a whole piece in LUFS; its quiet passages don't count. */
export function loudness(channels: readonly Signal[]): number {
  const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;
  const sounding = windows(channels, samples(0.2)).filter((power) => inDecibels(power) > -70);
  const threshold = inDecibels(mean(sounding)) - 10;
  return inDecibels(mean(sounding.filter((power) => inDecibels(power) > threshold)));
}

export const peakOf = (...channels: readonly Signal[]): number => {
  let peak = 0;
  for (const channel of channels) for (const value of channel) peak = Math.max(peak, Math.abs(value));
  return peak;
};

/**
 * Turns the sound down where it would exceed the ceiling, starting a few milliseconds early, so that nothing is
 * clipped and there are no clicks. All channels are turned down together. `around` treats the sound as a loop.
 */
export function limited(channels: readonly Signal[], ceiling: number, around = false): Signal[] {
  const length = channels[0].length;
  const reach = samples(0.004);
  const gains = new Float32Array(length).fill(1);
  for (let i = 0; i < length; i += 1) {
    const peak = peakAt(channels, i);
    if (peak <= ceiling) continue;
    const gain = ceiling / peak;
    for (let k = i - reach; k <= i + reach; k += 1) {
      const place = around ? (k + length) % length : k;
      if (place >= 0 && place < length && gain < gains[place]) gains[place] = gain;
    }
  }
  const smooth = averaged(gains, reach, around);
  return channels.map((channel) => channel.map((value, i) => value * smooth[i]));
}

const peakAt = (channels: readonly Signal[], i: number): number => {
  let peak = 0;
  for (const channel of channels) peak = Math.max(peak, Math.abs(channel[i]));
  return peak;
};

/** Moving average over `reach` neighbours on both sides. */
function averaged(values: Signal, reach: number, around: boolean): Signal {
  const length = values.length;
  const at = (i: number): number =>
    values[around ? (i + length) % length : Math.min(length - 1, Math.max(0, i))];
  let sum = 0;
  for (let i = -reach; i <= reach; i += 1) sum += at(i);
  return values.map((_, i) => {
    const mean = sum / (2 * reach + 1);
    sum += at(i + reach + 1) - at(i - reach);
    return Math.min(1, mean);
  });
}
