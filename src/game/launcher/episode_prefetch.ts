/**
 * Fetches the pictures of the next episodes ahead of the player, on phones only. One download runs at a time, for the
 * first episode with missing files; the next one starts at the next opportunity after that.
 */
import { DownLoader } from '../assets/downloader';
import { resources } from '../assets/resource_manager';
import type { EpisodeId } from '../models/ids';
import { Locations } from '../models/locations';
import { getCurrentPlayer } from '../models/player/current_player';
import { Integration } from '../platform/integration';

const episodesAhead = 4;

export function isEpisodeComplete(episode: EpisodeId): boolean {
  return DownLoader.getNotDownloadedResources(resources.getResources('episode', { episode })).length === 0;
}

export class EpisodePrefetch {
  private isRunning = false;

  /** With `needCheckCurrentEpisode` nothing is done while the player's own episode is incomplete. */
  run(episode?: number, needCheckCurrentEpisode = false): void {
    if (!Integration.isNative || this.isRunning) return;
    const { episode: reached } = getCurrentPlayer();
    if (needCheckCurrentEpisode && !isEpisodeComplete(reached)) return;
    const first = Math.min(episode ?? reached, Locations.count);
    const last = Math.min(Locations.count, reached + episodesAhead);
    for (let next = first; next <= Math.max(first, last); next += 1) {
      const files = (['episode', 'collection'] as const).flatMap((mode) =>
        resources.getResources(mode, { episode: next }),
      );
      if (DownLoader.getNotDownloadedResources(files).length > 0) {
        this.download(files);
        return;
      }
    }
  }

  private download(files: readonly string[]): void {
    // Set first: a download may end before its constructor returns.
    this.isRunning = true;
    const end = () => {
      this.isRunning = false;
    };
    new DownLoader(files, { onComplete: end, onFailure: end });
  }
}
