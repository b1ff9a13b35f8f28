/** A sound effect: how it is made, and how loud it should seem next to the others. */
import type { Signal } from '../synth/signal';

export interface EffectSound {
  /** Decibels relative to the match sounds. Frequent or unimportant effects are quieter. */
  readonly loudness: number;
  /** Amount of reverb: 0 is dry, 1 is far away. */
  readonly room?: number;
  /** Takes the length that is reserved for it in the sound file; a loop has to fill all of it seamlessly. */
  readonly make: (seconds: number) => Signal;
}

/** Effects by their key in the sound file. */
export type EffectSounds = Readonly<Record<string, EffectSound>>;
