/** All effects of the game, mastered: each with its reverb, length and loudness. */
import type { SoundKey } from '../../../src/game/data/sounds';
import { filtered } from '../synth/filters';
import { limited, loudestMoment } from '../synth/mastering';
import { echo } from '../synth/room';
import { fromDecibels, type Signal, samples } from '../synth/signal';
import { blasts } from './blasts';
import type { EffectSound } from './effect';
import { interfaceSounds } from './interface';
import { obstacles } from './obstacles';
import { pieces } from './pieces';
import { places } from './places';
import { praise } from './praise';

const effectSounds: Readonly<Record<SoundKey, EffectSound>> = {
  ...pieces,
  ...blasts,
  ...obstacles,
  ...praise,
  ...interfaceSounds,
  ...places,
};

export const effectKeys = Object.keys(effectSounds) as SoundKey[];

/** The loudness of a match in LUFS; all others are relative to it. */
const ofMatch = -19;
const ceiling = fromDecibels(-3);

/** Fades out whatever still rings at the end, so that the effect ends in silence. */
function ended(signal: Signal): Signal {
  const [start, fade] = [samples(0.0005), Math.min(signal.length * 0.3, samples(0.3))];
  return signal.map((value, i) => {
    const left = Math.min(1, (signal.length - 1 - i) / fade);
    return value * Math.min(1, i / start) * left * left * (3 - 2 * left);
  });
}

/** The effect as the player hears it, at the length reserved for it in the sound file. */
export function renderEffect(key: SoundKey, seconds: number, loops: boolean): Signal {
  const { make, loudness, room = 0 } = effectSounds[key];
  let sound: Signal = new Float32Array(samples(seconds));
  sound.set(make(seconds).subarray(0, sound.length));
  if (room > 0) {
    const [left, right] = echo(sound, { decay: 0.5 + room, size: 0.7, damping: 0.3 });
    sound = sound.map((value, i) => value + (left[i] + right[i]) * 1.8 * room);
  }
  // A loop has to sound the same every time round, so it isn't faded.
  if (!loops) sound = ended(filtered(sound, 'high', 70, 0.7));
  const gain = fromDecibels(ofMatch + loudness - loudestMoment(sound));
  const [result = sound] = limited([sound.map((value) => value * gain)], ceiling, loops);
  return result;
}
