/**
 * One server for a web build on this machine: it serves the host page, the game's code through Vite, and the
 * responses of the game server. It is only reachable from this machine. Browser tests use it too.
 */
import { existsSync, readFileSync } from 'node:fs';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { createServer as createVite } from 'vite';
import type { HostPage } from '../src/game/platform/host_page';
import { type HostName, hostPageHtml, pageValues } from './pages/page';
import { GameServer } from './server/game_server';
import { answerForSource } from './source_files';

const root = fileURLToPath(new URL('..', import.meta.url));

export interface HostOptions {
  /** 0 for any free one. */
  port?: number;
  /** Where the players are stored. */
  folder?: string;
  /** Whether pages reload when the code changes; tests don't want that. */
  isWatching?: boolean;
}

export interface Host {
  readonly url: string;
  close(): Promise<void>;
}

/** Written by the asset build, and read again for each page, as pictures may still be drawn meanwhile. */
function frameTable(): HostPage['spriteFrameData'] {
  const file = join(root, 'build/assets/res/sprite_frames.json');
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : undefined;
}

export async function openHost(
  name: HostName,
  { port = 0, folder, isWatching = true }: HostOptions = {},
): Promise<Host> {
  const game = new GameServer({ folder: folder ?? join(root, 'build/hosts', name), platform: name });
  const server = createServer();
  const vite = await createVite({
    root,
    appType: 'custom',
    cacheDir: join(root, 'build/vite-hosts', name),
    server: { middlewareMode: true, ws: { server }, ...(isWatching ? {} : { hmr: false, watch: null }) },
  });

  async function servePage(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const address = request.url ?? '/';
    const values = pageValues(game, name, new URL(address, 'http://localhost').searchParams);
    const page = hostPageHtml(readFileSync(join(root, 'index.html'), 'utf8'), name, {
      ...values,
      spriteFrameData: frameTable(),
    });
    const ready = await vite.transformIndexHtml(address, page);
    // Vite's own script would load the whole page again after each change, where live reload changes one dialog.
    const html = values.development ? ready.replace('/@vite/client', '/@vite/env') : ready;
    const headers = { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' };
    response.writeHead(200, headers).end(html);
  }

  server.on('request', (request, response) => {
    game.handle(request, response, () => {
      if (!/^\/(?:\?.*)?$/.test(request.url ?? '')) {
        if (!answerForSource(request, response)) vite.middlewares(request, response);
        return;
      }
      servePage(request, response).catch((error: unknown) => {
        console.error(error);
        response.writeHead(500).end('The host page could not be made.');
      });
    });
  });

  await new Promise<void>((resolve, reject) => {
    server.once('error', reject).listen(port, '127.0.0.1', resolve);
  });
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}/`,
    async close() {
      await vite.close();
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
    },
  };
}
