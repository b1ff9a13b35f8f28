/**
 * The phone's files. Here the entire package is on the page's own server, so every file counts as present and the
 * game loads it from there; what is downloaded or removed in the meantime stays in memory.
 */
import type { NativePart } from '../game/platform/native_bridge';

const stored = new Map<string, Blob>();
/** The same file keeps its URL. */
const addresses = new WeakMap<Blob, string>();

export const files: NativePart['files'] = {
  writablePath: 'writable/',
  searchPaths: [''],
  /** Everything with a relative path is in the package. */
  exists: (path) => stored.has(path) || !(path.startsWith(files.writablePath) || path.startsWith('/')),
  urlOf(path) {
    const folder = files.searchPaths.find((one) => stored.has(one + path));
    const file = folder === undefined ? undefined : stored.get(folder + path);
    if (!file) return undefined;
    // The loader goes by the file's extension.
    const address = addresses.get(file) ?? `${URL.createObjectURL(file)}#${path}`;
    addresses.set(file, address);
    return address;
  },
  size: (path) => stored.get(path)?.size ?? 0,
  rename(from, to) {
    const file = stored.get(from);
    if (!file) return false;
    stored.set(to, file);
    stored.delete(from);
    return true;
  },
  remove: (path) => void stored.delete(path),
  async hash(path) {
    const file = stored.get(path);
    if (!file) return undefined;
    const digest = await crypto.subtle.digest('SHA-256', await file.arrayBuffer());
    return [...new Uint8Array(digest)].map((byte) => byte.toString(16).padStart(2, '0')).join('');
  },
  read: async (path) => stored.get(path)?.text(),
  write: async (path, text) => void stored.set(path, new Blob([text])),
  async download(url, path, { onProgress, onSuccess, onError }) {
    let file: Blob;
    try {
      const response = await fetch(url);
      if (!response.ok) throw new Error(`The server answered ${response.status}`);
      file = await response.blob();
      // The browser itself rejects truncated files.
      onProgress(file.size, file.size);
    } catch (error) {
      // A browser without a connection throws this kind of error.
      const errorCode = error instanceof TypeError ? -3 : -1;
      onError({ errorCode, errorCodeInternal: 0, errorStr: String(error) });
      return;
    }
    stored.set(path, file);
    onSuccess();
  },
};
