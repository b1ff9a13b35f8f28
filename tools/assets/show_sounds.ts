/**
 * Draws sounds, so that they can be judged by eye: the waveform above, and below it a spectrogram from 60 Hz to 16
 * kHz with a line at every c. Without names it shows all effects; a piece of music is shown in stretches of ten
 * seconds.
 *
 *     npx tsx tools/assets/show_sounds.ts sheet.png match_1 match_2
 */
import sharp from 'sharp';
import { effectKeys, renderEffect } from '../../art/sounds/effects';
import { renderTrack, trackNames } from '../../art/sounds/music';
import { loudestMoment, peakOf } from '../../art/sounds/synth/mastering';
import { type Signal, sampleRate } from '../../art/sounds/synth/signal';
import { soundsData } from '../../src/game/data/sounds';

const [width, waveHeight, toneHeight, labelHeight] = [330, 44, 150, 18];
const [lowest, highest] = [60, 16_000];
const windowSize = 2048;

/** Loudness of every tone in one window, by a fast Fourier transform in place. */
function tones(signal: Signal, middle: number): Float64Array {
  const real = new Float64Array(windowSize);
  const imaginary = new Float64Array(windowSize);
  const bits = Math.log2(windowSize);
  for (let i = 0; i < windowSize; i += 1) {
    const hann = 0.5 - 0.5 * Math.cos((2 * Math.PI * i) / windowSize);
    let mirrored = 0;
    for (let bit = 0; bit < bits; bit += 1) mirrored |= ((i >> bit) & 1) << (bits - 1 - bit);
    real[mirrored] = (signal[Math.round(middle) + i - windowSize / 2] ?? 0) * hann;
  }
  for (let size = 2; size <= windowSize; size *= 2) {
    for (let start = 0; start < windowSize; start += size) {
      for (let k = 0; k < size / 2; k += 1) {
        const angle = (-2 * Math.PI * k) / size;
        const [a, b] = [start + k, start + k + size / 2];
        const re = real[b] * Math.cos(angle) - imaginary[b] * Math.sin(angle);
        const im = real[b] * Math.sin(angle) + imaginary[b] * Math.cos(angle);
        [real[b], imaginary[b]] = [real[a] - re, imaginary[a] - im];
        real[a] += re;
        imaginary[a] += im;
      }
    }
  }
  return real.map((value, i) => Math.hypot(value, imaginary[i]) / (windowSize / 4));
}

/** A cell of the sheet, as grey and warm pixels. */
function drawSound(signal: Signal): Buffer {
  const pixels = Buffer.alloc(width * (waveHeight + toneHeight) * 3, 16);
  const set = (x: number, y: number, colour: readonly number[]) => {
    for (let i = 0; i < 3; i += 1) pixels[(y * width + x) * 3 + i] = Math.min(255, colour[i]);
  };
  for (let x = 0; x < width; x += 1) {
    const part = signal.subarray(
      Math.floor((x * signal.length) / width),
      Math.ceil(((x + 1) * signal.length) / width),
    );
    const half = Math.round((peakOf(part) * waveHeight) / 2);
    for (let y = waveHeight / 2 - half; y < waveHeight / 2 + half; y += 1) set(x, y, [130, 190, 255]);
    const spectrum = tones(signal, ((x + 0.5) * signal.length) / width);
    for (let y = 0; y < toneHeight; y += 1) {
      const frequencyAt = (row: number) => highest * (lowest / highest) ** (row / toneHeight);
      const from = (frequencyAt(y + 1) * windowSize) / sampleRate;
      const to = Math.max(from + 1, (frequencyAt(y) * windowSize) / sampleRate);
      const loudest = Math.max(...spectrum.subarray(Math.floor(from), Math.ceil(to)));
      const light = Math.max(0, 1 + (20 * Math.log10(loudest + 1e-9)) / 84);
      const octave = (row: number) => Math.floor(Math.log2(frequencyAt(row) / 65.41));
      const line = octave(y) !== octave(y + 1) ? 40 : 0;
      set(x, waveHeight + y, [
        line + 320 * light ** 1.5,
        line + 255 * light ** 3,
        line + 150 * light * (1 - light),
      ]);
    }
  }
  return pixels;
}

/** What is drawn, with its label: entire effects, and music in stretches. */
function chosenSounds(names: readonly string[]): (readonly [label: string, signal: Signal])[] {
  const track = trackNames.find((name) => names.includes(name));
  if (track) {
    const [left, right] = renderTrack(track);
    const both = left.map((value, i) => (value + (right[i] ?? 0)) / 2);
    const stretch = 10 * sampleRate;
    return Array.from({ length: Math.ceil(both.length / stretch) }, (_, i) => [
      `${track} from ${i * 10} s`,
      both.subarray(i * stretch, (i + 1) * stretch),
    ]);
  }
  const keys = effectKeys.filter((key) => names.length === 0 || names.some((name) => key.includes(name)));
  return keys.map((key) => {
    const [, duration = 0, loop = false] = soundsData.sprite[key] ?? [];
    return [`${key}  ${(duration / 1000).toFixed(2)} s`, renderEffect(key, duration / 1000, loop)];
  });
}

const [file = 'sounds.png', ...names] = process.argv.slice(2);
const sounds = chosenSounds(names);
const columns = Math.min(5, sounds.length);
const [cellWidth, cellHeight] = [width + 6, waveHeight + toneHeight + labelHeight + 6];
const cells = sounds.flatMap(([name, sound], i) => {
  const peak = 20 * Math.log10(peakOf(sound));
  const label = `${name}  ${loudestMoment(sound).toFixed(0)} LUFS  ${peak.toFixed(0)} dB`;
  const text = `<svg width="${width}" height="${labelHeight}"><text y="13" font-size="13" font-family="sans-serif" fill="#fff">${label}</text></svg>`;
  const [left, top] = [(i % columns) * cellWidth, Math.floor(i / columns) * cellHeight];
  const raw = { width, height: waveHeight + toneHeight, channels: 3 } as const;
  return [
    { input: Buffer.from(text), left, top },
    { input: drawSound(sound), raw, left, top: top + labelHeight },
  ];
});
await sharp({
  create: {
    width: columns * cellWidth,
    height: Math.ceil(sounds.length / columns) * cellHeight,
    channels: 3,
    background: '#333',
  },
})
  .composite(cells)
  .png()
  .toFile(file);
