// Opens one page of this repository in headless Chromium, served by Vite as it stands on disk. Picture tests and the
// engine's benchmark share it.
import { join } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright-core';
import { createServer, type ViteDevServer } from 'vite';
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

/** `path` is the page's file as seen from the repository's root. */
export async function openPage(path: string, options: PageOptions = {}): Promise<OpenPage> {
  const { width = 800, height = 600, switches = [], prepare } = options;
  let server: ViteDevServer | undefined;
  let browser: Browser | undefined;
  const close = async () => {
    await browser?.close();
    await server?.close();
  };
  try {
    server = await createServer({
      root,
      configFile: false,
      logLevel: 'error',
      cacheDir: join(root, 'build/vite-pages', path.replaceAll('/', '_')),
      server: { port: 0, hmr: false, watch: null, headers: ISOLATED },
      optimizeDeps: { include: ['pixi.js', 'howler'] },
    });
    await server.listen();
    browser = await chromium.launch({ executablePath: findChromium(), args: [...SWITCHES, ...switches] });
    const page = await browser.newPage({ viewport: { width, height } });
    prepare?.(page);
    await page.goto(`${server.resolvedUrls?.local[0]}${path}`);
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
