/**
 * Draws the pictures that the first minutes of play need, serves the native build, and opens it in a browser where
 * there is one. The other pictures are drawn while the game is played already, with what the machine has to spare, place
 * by place in the order of the journey.
 */
import { spawn } from 'node:child_process';
import { constants, setPriority } from 'node:os';
import { createServer, mergeConfig } from 'vite';
import config from '../vite.config';
import { buildAssets, type Progress, showProgress } from './assets/build';
import { root } from './setup.mjs';

const startedAt = performance.now();

/** A machine without a screen has no browser to open; a server for tests wants none. */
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

function drawTheRest(): void {
  const builder = spawn(process.execPath, ['--import', 'tsx', 'tools/assets/build.ts'], {
    cwd: root,
    stdio: ['ignore', 'inherit', 'inherit'],
  });
  if (builder.pid) setPriority(builder.pid, constants.priority.PRIORITY_LOW);
  builder.on('exit', (code) => {
    if (code !== 0) console.error('Some pictures could not be drawn: see the lines above.');
  });
  process.on('exit', () => builder.kill());
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit());
}

let isFirstStep = true;
function tellProgress(progress: Progress): void {
  if (isFirstStep) console.log('\nMaking pictures and sounds; the first time takes half a minute.');
  isFirstStep = false;
  showProgress(progress);
}

// The game leaves out a picture that could not be drawn, so it can be played without.
await buildAssets({ stage: 'first', onProgress: tellProgress }).catch((fault: Error) =>
  console.error(fault.message),
);
const address = await serveGame();
const seconds = ((performance.now() - startedAt) / 1000).toFixed(1);
console.log(`\n  Tidewend plays at ${address}  (ready after ${seconds} s; Ctrl+C ends it)\n`);
drawTheRest();
