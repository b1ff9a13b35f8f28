/** The files of a phone in a test, and a server to fetch them from, whose responses can be broken in many ways. */
import { createHash } from 'node:crypto';
import type { DownloadError, NativeFiles } from '../platform/native_bridge';

export const hashOf = (text: string): string => createHash('sha256').update(text).digest('hex');

export interface ServedFile {
  readonly text?: string;
  /** The number of bytes the server announces, if it differs from what it sends. */
  readonly announced?: number;
  readonly error?: DownloadError;
}

export class PhoneFiles implements NativeFiles {
  readonly writablePath = 'writable/';
  searchPaths: readonly string[] = [''];
  readonly stored = new Map<string, string>();
  /** Downloads in progress, in the order in which they began. */
  readonly downloads: string[] = [];
  private readonly waiting: (() => void)[] = [];

  constructor(private readonly serve: (url: string) => ServedFile = () => ({ text: 'content' })) {}

  exists = (path: string) => this.stored.has(path) || this.stored.has(this.writablePath + path);
  urlOf = (path: string) =>
    this.stored.has(this.writablePath + path) ? this.writablePath + path : undefined;
  size = (path: string) => this.stored.get(path)?.length ?? 0;
  rename = (from: string, to: string) => {
    const text = this.stored.get(from);
    this.stored.delete(from);
    if (text !== undefined) this.stored.set(to, text);
    return text !== undefined;
  };
  remove = (path: string) => void this.stored.delete(path);
  read = async (path: string) => this.stored.get(path);
  write = async (path: string, text: string) => void this.stored.set(path, text);
  hash = async (path: string) => {
    const text = this.stored.get(path);
    return text === undefined ? undefined : hashOf(text);
  };

  download: NativeFiles['download'] = (url, path, { onProgress, onSuccess, onError }) => {
    this.downloads.push(url);
    this.waiting.push(() => {
      const { text = '', announced = text.length, error } = this.serve(url);
      if (error) {
        onError(error);
        return;
      }
      onProgress(text.length, announced);
      this.stored.set(path, text);
      onSuccess();
    });
  };

  /** Completes the downloads that have begun. */
  arrive(count = this.waiting.length): void {
    for (const finish of this.waiting.splice(0, count)) finish();
  }
}
