/**
 * What live reload needs of the local server: the time when a source file was last changed, which Vite doesn't send, and
 * dialogs by their file name alone, whatever folder they are in.
 */
import { existsSync, readdirSync, statSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { basename, join, relative, sep } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const source = join(root, 'src');
const dialogs = join(source, 'game/dialogs');

/** Only files of the game's source. */
function findSource(path: string): string | undefined {
  const file = join(root, path);
  if (!file.startsWith(source + sep)) return undefined;
  if (existsSync(file)) return file;
  const inFolder = readdirSync(dialogs, { recursive: true, encoding: 'utf8' }).find(
    (name) => basename(name) === basename(file),
  );
  return join(file, '..') === dialogs && inFolder ? join(dialogs, inFolder) : undefined;
}

/** Responds to HEAD itself and returns true; in other requests it only completes the file's path. */
export function answerForSource(request: IncomingMessage, response: ServerResponse): boolean {
  const { pathname, search } = new URL(request.url ?? '/', 'http://localhost');
  if (!/^\/src\/[\w/]+\.ts$/.test(pathname)) return false;
  const file = findSource(pathname);
  if (file) request.url = `/${relative(root, file).split(sep).join('/')}${search}`;
  if (request.method !== 'HEAD') return false;
  const headers = { 'cache-control': 'no-store' };
  if (file) response.writeHead(200, { ...headers, 'last-modified': statSync(file).mtime.toUTCString() });
  else response.writeHead(404, headers);
  response.end();
  return true;
}
