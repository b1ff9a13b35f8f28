/**
 * Builds the sound files: one with all effects, at the offsets in the game's table, and one for each piece of music.
 * Most browsers play Ogg Vorbis, so that is built first and the other encodings while the game is being played. Music
 * waits too: it takes longest, and the first level can begin without it.
 */
import { existsSync, readFileSync } from 'node:fs';

import { effectKeys, renderEffect } from '../../art/sounds/effects';
import { renderTrack, type TrackName, trackNames } from '../../art/sounds/music';
import { type Signal, samples } from '../../art/sounds/synth/signal';
import { soundsData } from '../../src/game/data/sounds';
import type { Encoding } from './audio_files';
import { filesIn, root } from './inventory';
import { cached, hashOf, write } from './render';

const effectsFile = 'sounds';
const silent = 'stub';

/** All sounds, by their names in the inventory. */
export const soundNames: readonly string[] = [...effectKeys, silent, ...trackNames];

export interface SoundFile {
  readonly name: TrackName | typeof effectsFile;
  readonly encodings: readonly Encoding[];
}

const soon: readonly SoundFile['name'][] = [effectsFile, 'level_music_loop'];
const others = trackNames.filter((name) => !soon.includes(name));

export const soundFiles: Readonly<Record<'first' | 'rest', readonly SoundFile[]>> = {
  first: [{ name: effectsFile, encodings: ['ogg'] }],
  rest: [
    { name: 'level_music_loop', encodings: ['ogg'] },
    ...others.map((name): SoundFile => ({ name, encodings: ['ogg', 'm4a', 'mp3'] })),
    ...soon.map((name): SoundFile => ({ name, encodings: ['m4a', 'mp3'] })),
  ],
};

export const soundPath = ({ name }: SoundFile, encoding: Encoding): string => `res/audio/${name}.${encoding}`;

/** A loop continues a little beyond both ends, so that there is no edge for an encoder to blur. */
function addLoop(target: Signal, loop: Signal, start: number): void {
  const margin = samples(0.03);
  for (let i = -margin; i < loop.length + margin; i += 1) {
    const outside = Math.max(-i, i - loop.length + 1, 0);
    const place = start + i;
    if (place >= 0) target[place] = (loop[(i + loop.length) % loop.length] ?? 0) * (1 - outside / margin);
  }
}

/** All effects at the offsets in the game's table, with silence in between. */
export function layOutEffects(): Signal {
  const entries = effectKeys.map((key) => ({ key, entry: soundsData.sprite[key] ?? [0, 0] }));
  const end = Math.max(...entries.map(({ entry: [offset, duration] }) => offset + duration));
  const file = new Float32Array(samples(end / 1000 + 0.5));
  for (const { key, entry } of entries) {
    const [offset, duration, loops = false] = entry;
    const sound = renderEffect(key, duration / 1000, loops);
    if (loops) addLoop(file, sound, samples(offset / 1000));
    else file.set(sound, samples(offset / 1000));
  }
  return file;
}

/** Changes with everything that can change a sound. */
const sourceHash = (): string =>
  hashOf(
    ...[...filesIn('art/sounds'), `${root}src/game/data/sounds.ts`, `${root}tools/assets/audio_files.ts`].map(
      (file) => readFileSync(file),
    ),
  );

/** Creates the encodings missing from the cache, and returns their hash there. */
export async function makeSound({ name, encodings }: SoundFile): Promise<string> {
  const hash = hashOf(name, sourceHash());
  const missing = encodings.filter((encoding) => !existsSync(cached(hash, encoding)));
  if (missing.length === 0) return hash;
  const channels = name === effectsFile ? [layOutEffects()] : renderTrack(name);
  // The encoders are large, so only the process that needs them loads them.
  const { encodeSound } = await import('./audio_files');
  for (const encoding of missing) await write(cached(hash, encoding), await encodeSound(channels, encoding));
  return hash;
}
