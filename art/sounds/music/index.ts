/** The game's music by file name. Every track is a seamless loop. */
import type { Signal } from '../synth/signal';
import { perform } from './band';
import { piece as journey } from './journey';
import { piece as stage } from './stage';
import { piece as waltz } from './waltz';

const tracks = {
  level_music_loop: () => perform(journey),
  theater_level: () => perform(stage),
  theater_map: () => perform(waltz),
} as const satisfies Record<string, () => [Signal, Signal]>;

export type TrackName = keyof typeof tracks;
export const trackNames = Object.keys(tracks) as TrackName[];

/** The whole track, in stereo. */
export const renderTrack = (name: TrackName): [Signal, Signal] => tracks[name]();
