/** The pictures of an episode in the album: photograph and souvenirs. They are loaded on demand. */
import { loader, type Node } from '../../../engine';
import { resources } from '../../assets/resource_manager';
import { VisualLoader, type VisualLoaderOptions } from '../../components/waiting/visual_loader';
import type { EpisodeId } from '../../models/ids';
import { Locations } from '../../models/locations';

/** With its own page. */
const picturesOf = (episode: EpisodeId): string[] => [
  ...resources.getResources('collection', { episode }),
  ...(Locations.isEventEpisode(episode)
    ? resources.paths(['collection_event_bg', 'collection_event_bg_vertical'])
    : []),
];

export const hasAlbumPictures = (episode: EpisodeId): boolean =>
  picturesOf(episode).every((path) => loader.has(path));

export const hasPhotograph = (episode: EpisodeId): boolean =>
  loader.has(resources.path(`selfie_${episode}_jpg`) ?? '');

/** Resolves even if some of them can't be loaded, to whether all are available. */
export const loadAlbumPictures = (
  asker: Node,
  episode: EpisodeId,
  options?: VisualLoaderOptions,
  more: readonly string[] = [],
): Promise<boolean> => VisualLoader.fetch(asker, [...picturesOf(episode), ...more], options);
