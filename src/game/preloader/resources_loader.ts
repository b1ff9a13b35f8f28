/**
 * Loads a list of files that may not be on the phone yet: fetches what is missing, then hands the list to the
 * engine. Files that fail are tried again, three times in all.
 */
import { clock, loader } from '../../engine';
import { services } from '../services';
import { DownLoader, type DownloadFailure } from './downloader';

export interface ResourcesLoaderOptions {
  onLoaded?: (() => void) | undefined;
  /** Without an error when files still fail after the last attempt. */
  onFailure?: ((error?: DownloadFailure) => void) | undefined;
  inBackground?: boolean | undefined;
  gaTimingCategory?: string | undefined;
  gaTimingLabel?: string | undefined;
}

export const loadAttempts = 3;

/** One pass over the list; gives the paths that failed. */
export async function loadPass(
  paths: readonly string[],
  onProgress?: (done: number, total: number) => void,
): Promise<string[]> {
  const failed: string[] = [];
  await loader.load(paths, { onFailed: (path) => failed.push(path), ...(onProgress ? { onProgress } : {}) });
  return failed;
}

export class ResourcesLoader {
  private attempts = 0;
  /** Device clock, ms; the time reported includes the download. */
  private readonly startedAt = clock.now();

  constructor(
    paths: readonly string[],
    private readonly options: ResourcesLoaderOptions = {},
  ) {
    new DownLoader(paths, {
      inBackground: options.inBackground,
      onComplete: () => void this.load(paths),
      onFailure: (error) => options.onFailure?.(error),
    });
  }

  private async load(paths: readonly string[]): Promise<void> {
    this.attempts += 1;
    const failed = await loadPass(paths);
    if (failed.length === 0) this.succeed();
    else if (this.attempts < loadAttempts) await this.load(failed);
    else this.options.onFailure?.();
  }

  private succeed(): void {
    const { gaTimingCategory, gaTimingLabel, onLoaded } = this.options;
    const time = clock.now() - this.startedAt;
    if (gaTimingCategory && time > 1) {
      services.logTiming('Load Time', gaTimingCategory, time, gaTimingLabel);
    }
    onLoaded?.();
  }
}
