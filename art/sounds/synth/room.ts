/**
 * The reverb for everything: eight delays of different lengths that feed each other, so that the echoes get dense and
 * fade evenly. Effects and music share one room, so that they belong together.
 */
import { type Signal, sampleRate } from './signal';

/** Coprime, so that no two echoes coincide. */
const lengths = [1031, 1327, 1523, 1871, 2053, 2311, 2677, 2999] as const;
const diffusers = [142, 107, 379, 277] as const;

export interface Room {
  /** Seconds until the echo has faded by 60 dB. */
  readonly decay: number;
  /** Relative to a medium-sized room. */
  readonly size?: number;
  /** From 0, bright, to 1, muffled. */
  readonly damping?: number;
}

/** Only the echo of a sound, in stereo. */
export function echo(signal: Signal, { decay, size = 1, damping = 0.35 }: Room): [Signal, Signal] {
  const left = new Float32Array(signal.length);
  const right = new Float32Array(signal.length);
  const diffused = diffusers.reduce((input, length) => allPass(input, Math.round(length * size)), signal);
  const lines = lengths.map((length) => new Float32Array(Math.round(length * size)));
  const losses = lines.map((line) => 10 ** ((-3 * line.length) / (decay * sampleRate)));
  const places = new Int32Array(8);
  const dulled = new Float64Array(8);
  const out = new Float64Array(8);

  for (let i = 0; i < signal.length; i += 1) {
    for (let k = 0; k < 8; k += 1) {
      dulled[k] += (lines[k][places[k]] - dulled[k]) * (1 - damping);
      out[k] = dulled[k] * losses[k];
    }
    left[i] = 0.4 * (out[0] - out[2] + out[4] - out[6]);
    right[i] = 0.4 * (out[1] - out[3] + out[5] - out[7]);
    // Every delay gets a share of all the others (a Hadamard matrix in three rounds of sums and differences).
    for (let span = 1; span < 8; span *= 2) {
      for (let k = 0; k < 8; k += 1) {
        if ((k & span) !== 0) continue;
        const [a, b] = [out[k], out[k + span]];
        out[k] = a + b;
        out[k + span] = a - b;
      }
    }
    for (let k = 0; k < 8; k += 1) {
      const line = lines[k];
      line[places[k]] = diffused[i] + out[k] * Math.SQRT1_2 * 0.5;
      places[k] = places[k] + 1 === line.length ? 0 : places[k] + 1;
    }
  }
  return [left, right];
}

/** Smears a sound in time without colouring it. */
function allPass(signal: Signal, length: number): Signal {
  const result = new Float32Array(signal.length);
  for (let i = 0; i < signal.length; i += 1) {
    result[i] =
      i < length ? -0.6 * signal[i] : signal[i - length] - 0.6 * signal[i] + 0.6 * result[i - length];
  }
  return result;
}
