/** Serves the native build, and opens it in a browser if there is one. */
import { createServer, mergeConfig } from 'vite';
import config from '../vite.config';
import { drawFirst, drawTheRest } from './assets/while_playing';
import { root } from './setup.mjs';

const startedAt = performance.now();

/** A machine without a screen has no browser to open; a server for tests doesn't need one. */
const hasScreen =
  !process.env.CI &&
  (process.platform !== 'linux' || Boolean(process.env.DISPLAY ?? process.env.WAYLAND_DISPLAY));

async function serveGame(): Promise<string> {
  const server = await createServer(
    mergeConfig(config, {
      root,
      configFile: false,
      logLevel: 'warn',
      server: { open: hasScreen, warmup: { clientFiles: ['src/main.ts'] } },
    }),
  );
  await server.listen();
  return server.resolvedUrls?.local[0] ?? '';
}

await drawFirst();
await drawTheRest();
const address = await serveGame();
const seconds = ((performance.now() - startedAt) / 1000).toFixed(1);
console.log(`\n  Tidewend plays at ${address}  (ready after ${seconds} s; Ctrl+C ends it)\n`);
