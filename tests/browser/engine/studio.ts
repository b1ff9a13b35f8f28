// Photographs the engine's scenes in headless Chromium: a small Vite server for the page, one browser, one picture for
// each scene, kept under `build/engine/` to be looked at. Tests ask for colours at places, counted as in the engine
// (design units, y up), so they don't depend on the last bit of a renderer.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { type OpenPage, openPage } from '../../../tools/browser_page';
import { root } from '../../../tools/setup.mjs';

const pictures = join(root, 'build/engine');

export class Photo {
  constructor(
    private readonly bytes: Buffer,
    private readonly width: number,
    private readonly height: number,
  ) {}

  /** 0xrrggbb */
  at(x: number, y: number): number {
    const start = ((this.height - 1 - Math.floor(y)) * this.width + Math.floor(x)) * 3;
    return this.bytes.readUIntBE(start, 3);
  }

  /** The colour as #rgb, rounded to 16 steps each, for readable tests. */
  colorAt(x: number, y: number): string {
    const color = this.at(x, y);
    const digits = [16, 8, 0].map((shift) => Math.round(((color >> shift) & 255) / 17).toString(16));
    return `#${digits.join('')}`;
  }
}

export class Studio {
  /** What the page wrote into its console as warnings and errors. */
  readonly complaints: string[] = [];
  private opened: OpenPage | undefined;

  static async open(): Promise<Studio> {
    const studio = new Studio();
    studio.opened = await openPage('tests/browser/engine/index.html', {
      prepare(page) {
        page.on('console', (line) => {
          if (line.type() === 'warning' || line.type() === 'error') studio.complaints.push(line.text());
        });
        page.on('pageerror', (error) => studio.complaints.push(String(error)));
      },
    });
    await studio.page.waitForFunction(() => window.isReady, undefined, { timeout: 60_000 });
    return studio;
  }

  get page(): Page {
    if (!this.opened) throw new Error('The studio is closed');
    return this.opened.page;
  }

  /** Runs a scene of `scenes/`, waits as long as asked, and takes its picture. */
  async photograph(scene: string, afterMs = 0): Promise<Photo> {
    await this.page.evaluate((name) => window.show(name), scene);
    if (afterMs > 0) await this.page.waitForTimeout(afterMs);
    mkdirSync(pictures, { recursive: true });
    const png = await this.page.screenshot({ path: join(pictures, `${scene}.png`) });
    const { data, info } = await sharp(png).removeAlpha().raw().toBuffer({ resolveWithObject: true });
    return new Photo(data, info.width, info.height);
  }

  async close(): Promise<void> {
    await this.opened?.close();
    this.opened = undefined;
  }
}
