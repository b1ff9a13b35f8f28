// Effects and music. All effects come from one sound file with a table of offsets, so one request brings them
// all and playing one costs nothing but a look-up; music is one looping track at a time. Browsers keep silent
// until the player first touches the page: effects asked for before that are dropped, music waits.
import { Howl, Howler } from 'howler';
import { log } from './log';

/** Offset and length in milliseconds, and whether it loops until it is stopped. */
export type SoundEntry = readonly [offset: number, duration: number, loop?: boolean];
export type SoundTable = Readonly<Record<string, SoundEntry>>;
export type SoundId = number;

interface Music {
  path: string;
  volume: number;
  player?: Howl;
}

let effects: Howl | undefined;
let effectsOn = true;
let musicOn = true;
let music: Music | undefined;

let touched = false;

function wakeUp(): void {
  touched = true;
  if (!music?.player) startMusic();
}

if (typeof window !== 'undefined') {
  for (const gesture of ['pointerup', 'touchend', 'keydown'] as const) {
    window.addEventListener(gesture, wakeUp, { capture: true, once: true });
  }
  // A game in a hidden tab or behind another app is silent.
  document.addEventListener('visibilitychange', () => Howler.mute(document.hidden));
}

const mayPlay = (): boolean => touched || Howler.ctx?.state === 'running';

let limiter: DynamicsCompressorNode | undefined;

/** Many effects over the music add up to more than a loudspeaker can take: their sum is turned down for a moment. */
function limitSum(): void {
  const { ctx, masterGain } = Howler;
  if (!ctx || !masterGain || limiter?.context === ctx) return;
  limiter = new DynamicsCompressorNode(ctx, {
    threshold: -8,
    knee: 6,
    ratio: 20,
    attack: 0.001,
    release: 0.1,
  });
  // It also makes everything louder by some 3 dB, which is taken back.
  const level = new GainNode(ctx, { gain: 0.7 });
  masterGain.disconnect();
  masterGain.connect(limiter).connect(level).connect(ctx.destination);
}

/** The file name's ending tells howler the encoding; an address with a revision or made in memory hides it. */
function formatOf(url: string): string | undefined {
  return /\.(\w+)(?:[?#]|$)/.exec(url)?.[1];
}

function startMusic(): void {
  // On a device without any sound howler's players can't even be ended.
  if (!music || !musicOn || Howler.noAudio) return;
  // What can't be heard yet needn't be fetched yet.
  if (!mayPlay()) return;
  const { path, volume } = music;
  const format = formatOf(path);
  music.player = new Howl({
    src: [path],
    ...(format ? { format: [format] } : {}),
    loop: true,
    volume,
    onloaderror: (_id, reason) => log.warn(`The music "${path}" can't be played: ${reason}`),
  });
  limitSum();
  music.player.play();
}

function silenceMusic(): void {
  music?.player?.unload();
  if (music) delete music.player;
}

export const sound = {
  /** Whether this device plays files with that ending ("ogg", "m4a", "mp3"). */
  canPlay: (format: string): boolean => Howler.codecs(format) === true,

  /**
   * Fetches the file of all effects: the first address that the device can play. Ends also when it fails (one
   * line in the log); then every effect stays silent.
   */
  loadEffects(urls: readonly string[], table: SoundTable): Promise<boolean> {
    return new Promise((resolve) => {
      const formats = urls.map(formatOf).filter((format) => format !== undefined);
      const player = new Howl({
        src: [...urls],
        ...(formats.length === urls.length ? { format: formats } : {}),
        sprite: Object.fromEntries(
          Object.entries(table).map(([name, [offset, duration, loop]]) => [
            name,
            [offset, duration, loop ?? false],
          ]),
        ),
        onload: () => {
          effects?.unload();
          effects = player;
          resolve(true);
        },
        onloaderror: (id, reason) => {
          log.error(`ERROR loading sounds (${id}): ${reason}`);
          resolve(false);
        },
      });
      limitSum();
    });
  },

  get effectsLoaded(): boolean {
    return effects !== undefined;
  },

  /** Plays an effect and gives the id that stops it; nothing when it doesn't play. */
  play(name: string, options: { loop?: boolean; volume?: number } = {}): SoundId | undefined {
    if (!effects || !effectsOn || !mayPlay()) return undefined;
    // howler answers null for a name that its table lacks.
    const id: SoundId | null = effects.play(name);
    if (id === null) {
      log.warn(`There is no sound "${name}".`);
      return undefined;
    }
    if (options.loop !== undefined) effects.loop(options.loop, id);
    if (options.volume !== undefined) effects.volume(options.volume, id);
    return id;
  },

  /** Harmless for an effect that has ended or never played. */
  stop(id: SoundId | undefined): void {
    if (id !== undefined) effects?.stop(id);
  },

  stopAll(): void {
    effects?.stop();
  },

  /** Replaces the track, or ends it when no path is given. While music is off the track is only remembered. */
  music(path: string | undefined, options: { volume?: number } = {}): void {
    silenceMusic();
    music = path === undefined ? undefined : { path, volume: options.volume ?? 1 };
    startMusic();
  },

  /** Turning effects off lets those that play, loops included, go on to their end. */
  get effectsOn(): boolean {
    return effectsOn;
  },
  set effectsOn(on: boolean) {
    effectsOn = on;
  },

  get musicOn(): boolean {
    return musicOn;
  },
  set musicOn(on: boolean) {
    musicOn = on;
    silenceMusic();
    startMusic();
  },
};
