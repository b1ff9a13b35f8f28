/**
 * What live reload asks of the local server: when a source file was changed last, which Vite doesn't tell, and a dialog's
 * file without its folder.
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

/** Tells the time of a file's last change; other requests get the file's full path. Answers whether that was all. */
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
