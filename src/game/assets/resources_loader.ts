/**
 * Loads a list of files that may not be on the phone yet: fetches what is missing, then hands the list to the
 * engine. Files that fail are tried again, three times in all. What the server has been found to lack is not asked for by
 * every later list anew, unless the player waits for it.
 */
import { clock, loader } from '../../engine';
import { Integration } from '../platform/integration';
import { services } from '../platform/services/services';
import { DownLoader, type DownloadFailure } from './downloader';

export interface ResourcesLoaderOptions {
  onLoaded?: (() => void) | undefined;
  /** Without an error when files still fail after the last attempt. */
  onFailure?: ((error?: DownloadFailure) => void) | undefined;
  inBackground?: boolean | undefined;
  /** Asks also for what the server has been found to lack; otherwise only a list with `inBackground: false` does. */
  insists?: boolean;
  gaTimingCategory?: string | undefined;
  gaTimingLabel?: string | undefined;
}

const attempts = 3;

/** Tries again what fails, three times in all, with the progress of each pass; gives what can't be had. */
export async function loadPersistently(
  paths: readonly string[],
  onProgress: (done: number, total: number) => void = () => {},
): Promise<readonly string[]> {
  let missing = paths;
  for (let attempt = 0; missing.length > 0 && attempt < attempts; attempt += 1) {
    const failed: string[] = [];
    await loader.load(missing, { onProgress, onFailed: (path) => failed.push(path) });
    missing = failed;
  }
  return missing;
}

/** Without what the server lacks; a phone may still fetch from another one what isn't in its package. */
function available(paths: readonly string[]): string[] {
  const toDownload = new Set(Integration.isNative ? DownLoader.getNotDownloadedResources(paths) : []);
  return paths.filter((path) => toDownload.has(path) || !loader.isNotFound(path));
}

export class ResourcesLoader {
  /** Device clock, ms; the time reported includes the download. */
  private readonly startedAt = clock.now();
  /** False when a file of the list is known to be missing. */
  private readonly isWhole: boolean;

  constructor(
    paths: readonly string[],
    private readonly options: ResourcesLoaderOptions = {},
  ) {
    const insists = options.insists ?? options.inBackground === false;
    const wanted = insists ? paths : available(paths);
    this.isWhole = wanted.length === paths.length;
    new DownLoader(wanted, {
      inBackground: options.inBackground,
      onComplete: () => void this.load(wanted),
      onFailure: (error) => options.onFailure?.(error),
    });
  }

  private async load(paths: readonly string[]): Promise<void> {
    const missing = await loadPersistently(paths);
    if (missing.length === 0 && this.isWhole) this.succeed();
    else this.options.onFailure?.();
  }

  private succeed(): void {
    const { gaTimingCategory, gaTimingLabel, onLoaded } = this.options;
    const time = clock.now() - this.startedAt;
    if (gaTimingCategory && time > 1) {
      services.analytics.logTiming('Load Time', gaTimingCategory, time, gaTimingLabel);
    }
    onLoaded?.();
  }
}
