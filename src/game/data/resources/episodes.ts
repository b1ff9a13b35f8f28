/**
 * The pictures of each episode, by key: the map in two halves, in landscape and portrait, the photograph and the
 * three souvenirs of the album.
 */
import type { ResourceSet } from './files';

export interface EpisodeTableOptions {
  readonly isNative: boolean;
  /** Web pages under development serve these pictures from a separate folder. */
  readonly development: boolean;
  /**
   * Numbered episodes run from 1 up to and including this; with 0 there are none.
   */
  readonly locationsCount: number;
  readonly eventEpisodes: readonly string[];
  /** The current seasonal event. */
  readonly runningEvent: string | undefined;
  readonly theaterEpisode: string;
}

/** Low-resolution placeholders for maps the phone has yet to download; the first three are in the package. */
const lastPackagedEpisode = 3;

export function episodeResources(
  resolution: string,
  options: EpisodeTableOptions,
): Readonly<Record<string, ResourceSet>> {
  // The native build ignores `development` and always reads from `res`.
  const directory = !options.isNative && options.development ? 'episode_res' : 'res';
  // "1920x1080" gives "1080". `||` also covers an empty part, as in "1920x", where `??` would let
  // the empty text through.
  const height = resolution.split('x')[1] || '1080';
  const locations = `${directory}/locations/${height}`;
  const selfies = `${directory}/selfies/${height}`;
  const souvenirs = `${directory}/souvenirs/${height}`;

  // The prefix opens both key and file name, but only the key contains "location_":
  // `vertical_location_4_top_jpg` leads to `vertical_4_1.jpg`.
  const halves = (episode: string, prefix: string) => ({
    [`${prefix}location_${episode}_top_jpg`]: `${locations}/${prefix}${episode}_1.jpg`,
    [`${prefix}location_${episode}_bottom_jpg`]: `${locations}/${prefix}${episode}_2.jpg`,
  });
  const map = (episode: string) => ({ ...halves(episode, ''), ...halves(episode, 'vertical_') });
  // Comes on top of the full map, not in its place; the "lowres_" prefix keeps the keys apart.
  const smallMap = (episode: string) => ({
    ...halves(episode, 'lowres_'),
    ...halves(episode, 'lowres_vertical_'),
  });
  const selfie = (episode: string) => ({ [`selfie_${episode}_jpg`]: `${selfies}/normal/${episode}.jpg` });
  const largeSelfie = (episode: string) => ({
    [`selfie_${episode}_large_jpg`]: `${selfies}/large/${episode}.jpg`,
  });
  const souvenir = (episode: string, number: number) => ({
    [`souvenir_${episode}_${number}_png`]: `${souvenirs}/normal/${episode}_${number}.png`,
    [`souvenir_${episode}_${number}_locked_png`]: `${souvenirs}/locked/${episode}_${number}.png`,
    [`souvenir_${episode}_${number}_large_png`]: `${souvenirs}/large/${episode}_${number}.png`,
  });
  const threeSouvenirs = (episode: string) => ({
    ...souvenir(episode, 1),
    ...souvenir(episode, 2),
    ...souvenir(episode, 3),
  });

  const table: Record<string, ResourceSet> = {};
  for (let number = 1; number <= options.locationsCount; number++) {
    const episode = String(number);
    table[episode] = {
      ...map(episode),
      ...selfie(episode),
      ...largeSelfie(episode),
      ...threeSouvenirs(episode),
      ...(options.isNative && number > lastPackagedEpisode ? smallMap(episode) : {}),
    };
  }
  // Events get no map and no large photograph here; only the running one receives them below.
  for (const episode of options.eventEpisodes) {
    table[episode] = { ...selfie(episode), ...threeSouvenirs(episode) };
  }
  const event = options.runningEvent;
  // Has to follow the loop, because it extends the entry made there. For an event that is not in
  // `eventEpisodes` the spread adds nothing, and the entry holds only the map and the large
  // photograph.
  if (event) table[event] = { ...table[event], ...map(event), ...largeSelfie(event) };
  const theater = options.theaterEpisode;
  // One undivided picture for each orientation, listed under the key of the top half. This
  // replaces any entry already stored under the same name.
  table[theater] = {
    [`location_${theater}_top_jpg`]: `${locations}/${theater}.jpg`,
    [`vertical_location_${theater}_top_jpg`]: `${locations}/vertical_${theater}.jpg`,
  };
  return table;
}
