/**
 * Plays a score as a seamless loop: whatever is still ringing at the end, including the reverb, continues at the
 * start, so that it can repeat for an hour without a gap.
 */
import { randomFrom } from '../../lib/random';
import { brightened, filtered } from '../synth/filters';
import { limited, loudness } from '../synth/mastering';
import { hertz } from '../synth/pitch';
import { type PluckedName, plucked } from '../synth/plucked';
import { echo } from '../synth/room';
import { fromDecibels, noise, type Signal, sampleRate, samples, shaped, struckShape } from '../synth/signal';
import { type MaterialName, struck } from '../synth/struck';
import { sustained, type VoiceName } from '../synth/sustained';
import { addAround } from '../synth/textures';
import type { Line } from './score';

/** A note of this many Hz and seconds; drums ignore both. */
type Play = (hertz: number, seconds: number, strength: number, seed: number) => Signal;

export interface Player {
  readonly play: Play;
  readonly gain: number;
  /** Where the player sits: -1 left, 0 middle, 1 right. */
  readonly side: number;
  /** Amount of reverb. */
  readonly room: number;
}

export const pluck =
  (name: PluckedName, ring = 0.6): Play =>
  (pitch, seconds, strength, seed) =>
    plucked(name, pitch, { seconds: seconds + ring, strength, seed });

export const strike =
  (name: MaterialName, ring = 1): Play =>
  (pitch, _, strength, seed) =>
    struck(name, pitch, { strength, seed, ring });

export const hold =
  (name: VoiceName): Play =>
  (pitch, seconds, strength, seed) =>
    sustained(name, pitch, { seconds: seconds * 0.96, strength, seed });

/** A drum skin with this frequency in Hz. */
export const drum =
  (pitch: number, ring = 1): Play =>
  (_, __, strength, seed) =>
    struck('skin', pitch, { strength, seed, ring });

/** Seeds in a gourd. */
export const shaker: Play = (_, __, strength, seed) => {
  const rise = 0.012;
  const seeds = shaped(noise(0.07, seed), struckShape(rise, 0.05 + 0.03 * strength));
  return filtered(filtered(seeds, 'high', 4200, 0.7), 'low', 9500, 0.7).map((value) => value * strength);
};

export interface Piece<Name extends string> {
  readonly players: Readonly<Record<Name, Player>>;
  readonly secondsPerBar: number;
  /** Swing: the delay of every second quaver, as a fraction of a quaver. Bars have eight quavers, waltzes six. */
  readonly swing?: { readonly eighths: number; readonly delay: number };
  /** The sections in order: who plays what. */
  readonly sections: readonly Readonly<Partial<Record<Name, Line>>>[];
}

/** Encoders work in blocks of this size; with a whole number of them, there is no padding at the end. */
const block = 1024;
/** The file starts just before the first beat, where it is quietest. */
const leadIn = 0.05;
const pieceLoudness = -21;

export const perform = <Name extends string>(piece: Piece<Name>): [Signal, Signal] => mastered(mixed(piece));

/** The piece before its loudness is adjusted. */
export function mixed<Name extends string>(piece: Piece<Name>): [Signal, Signal] {
  const { players, sections, swing = { eighths: 8, delay: 0 } } = piece;
  const lengths = sections.map((section) => barsOf(section));
  const bars = lengths.reduce((sum, length) => sum + length, 0);
  const length = Math.round((bars * piece.secondsPerBar * sampleRate) / block) * block;
  const barLength = length / bars;
  const [left, right, sent] = [0, 1, 2].map(() => new Float32Array(length)) as [Signal, Signal, Signal];

  for (const name of Object.keys(players) as Name[]) {
    const { play, gain, side, room } = players[name];
    const own = new Float32Array(length);
    const known = new Map<string, Signal>();
    const chance = randomFrom(name.length * 7 + name.charCodeAt(0));
    let before = 0;
    sections.forEach((section, index) => {
      for (const note of section[name]?.notes ?? []) {
        const eighth = note.start * swing.eighths;
        const late = Math.round(eighth) % 2 === 1 && Math.abs(eighth - Math.round(eighth)) < 0.01;
        const start = before + note.start + (late ? swing.delay / swing.eighths : 0);
        // Nobody plays like clockwork, or the same way twice.
        const strength = Math.round(note.strength * (0.92 + 0.16 * chance()) * 12) / 12;
        const seed = 1 + Math.floor(chance() * 3);
        const jitter = (chance() - 0.5) * 0.009;
        const key = [note.name, note.length.toFixed(3), strength, seed].join();
        const pitch = note.name === 'hit' ? 0 : hertz(note.name);
        const sound = known.get(key) ?? play(pitch, (note.length * barLength) / sampleRate, strength, seed);
        known.set(key, sound);
        addAround(own, sound, Math.round(start * barLength) + samples(leadIn + jitter));
      }
      before += lengths[index] ?? 0;
    });
    const angle = ((side + 1) * Math.PI) / 4;
    const [toLeft, toRight] = [gain * Math.cos(angle), gain * Math.sin(angle)];
    for (let i = 0; i < length; i += 1) {
      left[i] += own[i] * toLeft;
      right[i] += own[i] * toRight;
      sent[i] += own[i] * gain * room;
    }
  }
  return addRoom([left, right], sent);
}

function barsOf(section: Readonly<Partial<Record<string, Line>>>): number {
  const lengths = new Set(Object.values(section).map((part) => part?.bars ?? 0));
  const [bars = 0] = lengths;
  if (lengths.size !== 1) throw new Error(`The parts of a section last ${[...lengths].join(' and ')} bars`);
  return bars;
}

/** Filters and reverb have a memory, so they are fed the end of the piece before its start, as when it repeats. */
function inRing(signal: Signal, change: (longer: Signal) => readonly Signal[]): Signal[] {
  const before = samples(2.5);
  const longer = new Float32Array(before + signal.length);
  longer.set(signal.subarray(-before));
  longer.set(signal, before);
  return change(longer).map((changed) => changed.subarray(before));
}

function addRoom(channels: [Signal, Signal], sent: Signal): [Signal, Signal] {
  const echoes = inRing(sent, (longer) =>
    echo(filtered(longer, 'high', 180, 0.7), { decay: 1.7, damping: 0.4 }),
  );
  channels.forEach((channel, side) => {
    const answer = echoes[side] ?? [];
    for (let i = 0; i < channel.length; i += 1) channel[i] += answer[i] ?? 0;
  });
  return channels;
}

/** Brightens the treble, which small speakers lose, and then sets the loudness that all pieces share. */
function mastered(channels: [Signal, Signal]): [Signal, Signal] {
  const light = channels.map((channel) => {
    const [bright = channel] = inRing(channel, (longer) => [brightened(longer, 1800, 4.5)]);
    return bright;
  });
  const gain = fromDecibels(pieceLoudness - loudness(light));
  const level = light.map((channel) => channel.map((value) => value * gain));
  const [left = channels[0], right = channels[1]] = limited(level, fromDecibels(-3), true);
  return [left, right];
}
