// Opens one page of this repository in headless Chromium, served by Vite as it stands on disk. The engine's benchmark
// uses it as it is; tests that look or press take `tests/browser/game_page.ts`, which stands on it.
import { existsSync, readdirSync, rmSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import { join } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright-core';
import { createServer, type ViteDevServer } from 'vite';
import { isRunning } from './game_files';
import { findChromium, root } from './setup.mjs';

export interface OpenPage {
  readonly page: Page;
  close(): Promise<void>;
}

export interface PageOptions {
  width?: number;
  height?: number;
  /** Further switches for Chromium. */
  switches?: readonly string[];
  /** Called with the page before it loads. */
  prepare?(page: Page): void;
}

const SWITCHES = [
  '--no-sandbox',
  '--use-angle=swiftshader',
  '--enable-unsafe-swiftshader',
  '--ignore-gpu-blocklist',
];

/** Where Vite prepares the packages for each page, in a folder named by process and page. */
const caches = join(root, 'build/vite-pages');

/** A page that was killed couldn't clean up. */
function dropLeftovers(): void {
  for (const name of existsSync(caches) ? readdirSync(caches) : []) {
    if (!isRunning(Number.parseInt(name, 10))) rmSync(join(caches, name), { recursive: true, force: true });
  }
}

let opened = 0;

async function serveRoot(path: string, cacheDir: string): Promise<ViteDevServer> {
  const server = await createServer({
    root,
    logLevel: 'error',
    // Pages opened at the same time by several processes must not prepare the packages in one place.
    cacheDir,
    server: { port: 0, open: false, hmr: false, watch: null, headers: ISOLATED },
    // Found before the page asks, since finding one later would load the page again.
    optimizeDeps: { entries: [path.replace(/\?.*/, ''), 'src/**/!(*.test).ts'] },
  });
  return server.listen();
}

/**
 * `path` is the page's file as seen from the repository's root, and a query may follow; or the whole address of a page that
 * another server has.
 */
export async function openPage(path: string, options: PageOptions = {}): Promise<OpenPage> {
  const { width = 800, height = 600, switches = [], prepare } = options;
  let server: ViteDevServer | undefined;
  let browser: Browser | undefined;
  if (opened === 0) dropLeftovers();
  const cacheDir = join(caches, `${process.pid}-${++opened}`);
  const close = async () => {
    await browser?.close();
    await server?.close();
    await rm(cacheDir, { recursive: true, force: true });
  };
  try {
    if (!path.startsWith('http://')) server = await serveRoot(path, cacheDir);
    browser = await chromium.launch({ executablePath: findChromium(), args: [...SWITCHES, ...switches] });
    const page = await browser.newPage({ viewport: { width, height } });
    prepare?.(page);
    await page.goto(`${server?.resolvedUrls?.local[0] ?? ''}${path}`);
    return { page, close };
  } catch (error) {
    await close();
    throw error;
  }
}

/** A page that shares its process with no other gets the precise clock. */
const ISOLATED = {
  'Cross-Origin-Opener-Policy': 'same-origin',
  'Cross-Origin-Embedder-Policy': 'require-corp',
};
