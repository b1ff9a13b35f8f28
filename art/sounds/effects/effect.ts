/** What an effect is: how it is made, and how strong it should seem beside the others. */
import type { Signal } from '../synth/signal';

export interface EffectSound {
  /** Decibels against the match sounds. What is heard often or beside the point is softer. */
  readonly loudness: number;
  /** How much of the room answers: 0 dry, 1 far away. */
  readonly room?: number;
  /** Gets the length that the sound file has for it; a loop must fill it and meet itself. */
  readonly make: (seconds: number) => Signal;
}

/** Effects by the key under which the sound file holds them. */
export type EffectSounds = Readonly<Record<string, EffectSound>>;
