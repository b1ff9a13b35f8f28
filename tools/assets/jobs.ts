/**
 * The steps of the asset build that run in parallel. Each takes and returns plain data, as it is called in a separate
 * process, and skips what is already in the cache.
 */
import { existsSync, readFileSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { basename } from 'node:path';
import sharp, { type Sharp } from 'sharp';

import type { Picture, PictureFile } from '../../art/lib/sources';
import { svgPicture } from '../../art/lib/svg';
import { sizeEmoji } from './emoji';
import { buildFont } from './fonts';
import { outputFolder, sheetPath } from './inventory';
import { type Loose, pack } from './pack';
import { cached, cachedFrame, encode, hashOf, type Pixels, readPixels, render, write } from './render';
import { skeletonFrames, writeSkeleton } from './skeletons';
import { makeSound, type SoundFile, soundPath } from './sounds';
import { type DrawnFrame, drawFrame, picturesOf, type SheetName, sheetFrames } from './sources';

/**
 * Looks the same as a PNG six times its size, or a JPEG one and a half times. Browsers go by the content, not by the
 * file's extension.
 */
const webp = { preset: 'picture', quality: 86, alphaQuality: 80, smartSubsample: true, effort: 4 } as const;

/** A change there repacks all sheets. */
const packer = readFileSync(new URL('pack.ts', import.meta.url));

async function drawnFrames(sheet: SheetName): Promise<DrawnFrame[]> {
  if (sheet.name === 'animations') return skeletonFrames();
  return Object.entries(await sheetFrames(sheet)).map(([name, frame]) => drawFrame(name, frame));
}

/** Copies a cached file into place; an identical file is kept, so its date shows when it changed. */
async function deliver(hash: string, ending: string, path: string): Promise<string> {
  const target = `${outputFolder}/${path}`;
  const source = cached(hash, ending);
  const content = await readFile(source);
  // The game may be requesting it at this moment.
  if (!existsSync(target) || !content.equals(await readFile(target))) await write(target, content);
  return path;
}

export interface Preview {
  name: string;
  index: number;
  scale: number;
  file?: number | undefined;
}

/** What one file shows of a drawing, at `scale`. */
async function cutOut(pixels: Pixels, { part, over }: PictureFile, scale = 1): Promise<Sharp> {
  const image = encode(pixels);
  if (!part) return image;
  const sized = (value: number) => Math.floor(value * scale);
  const [width, height] = [sized(part.width), sized(part.height)];
  image.extract({ left: sized(part.x), top: sized(part.y), width, height });
  if (!over) return image;
  const layer = encode(await render(svgPicture(part.width, part.height, over), 1, scale));
  const input = await layer.resize(width, height, { fit: 'fill' }).png().toBuffer();
  return sharp(await image.png({ compressionLevel: 1 }).toBuffer()).composite([{ input }]);
}

/** Small pictures are drawn at double size, unless their files are reduced anyway. */
const oversamplingOf = ({ width, height, files }: Picture): number => {
  const isReduced = Object.values(files).every((file) => file.width && file.width * 2 <= width);
  return width * height <= 1_000_000 && !isReduced ? 2 : 1;
};

export const jobs = {
  /** The frames of a sheet that are missing from the cache. */
  async missingFrames(sheet: SheetName): Promise<string[]> {
    const frames = await drawnFrames(sheet);
    return frames.filter(({ hash }) => !existsSync(cached(hash, 'png'))).map(({ name }) => name);
  },

  async renderFrames({ sheet, names }: { sheet: SheetName; names: string[] }): Promise<void> {
    const wanted = new Set(names);
    for (const frame of await drawnFrames(sheet)) {
      if (wanted.has(frame.name)) await cachedFrame(frame.svg, frame.hash);
    }
  },

  /** Writes the texture of a sheet and its frame list next to it, a property list in JSON form. */
  async packSheet(sheet: SheetName): Promise<string[]> {
    const path = sheetPath(`${sheet.name}_png`, sheet.locale);
    const listPath =
      sheet.name === 'animations' ? path.replace('.png', '.atlas') : path.replace('.png', '.plist');
    const frames = await drawnFrames(sheet);
    const hash = hashOf(
      packer,
      JSON.stringify(webp),
      path,
      ...frames.flatMap((f) => [f.name, f.keep, f.hash]),
    );
    if (!existsSync(cached(hash, 'webp')) || !existsSync(cached(hash, 'json'))) {
      const loose: Loose[] = [];
      for (const { name, keep, svg, hash: frameHash } of frames) {
        loose.push({ name, keep, pixels: await readPixels(await cachedFrame(svg, frameHash)) });
      }
      const { pixels, list } = pack(loose, basename(path));
      await write(cached(hash, 'webp'), await encode(pixels).webp(webp).toBuffer());
      await write(cached(hash, 'json'), JSON.stringify(list));
    }
    return [await deliver(hash, 'webp', path), await deliver(hash, 'json', listPath)];
  },

  /** One drawing of `art/pictures`, as all its files. */
  async picture({ name, index }: { name: string; index: number }): Promise<string[]> {
    const picture = (await picturesOf(name))[index];
    if (!picture) return [];
    const { width, height, draw, files } = picture;
    const svg = sizeEmoji(svgPicture(width, height, draw()));
    const outputs = Object.entries(files).map(([path, file]) => ({
      path,
      file,
      hash: hashOf(svg, path, JSON.stringify([webp, file])),
    }));
    if (outputs.some(({ hash }) => !existsSync(cached(hash, 'webp')))) {
      const pixels = await render(svg, oversamplingOf(picture));
      for (const { path, file, hash } of outputs) {
        const { quality = 88 } = file;
        const image = await cutOut(pixels, file);
        if (file.width) image.resize({ width: file.width });
        if (path.endsWith('.jpg')) image.flatten();
        await write(cached(hash, 'webp'), await image.webp({ ...webp, quality }).toBuffer());
      }
    }
    return Promise.all(outputs.map(({ hash, path }) => deliver(hash, 'webp', path)));
  },

  /** Draws a preview of one drawing, or of what one of its files shows, and returns where it is. */
  async preview({ name, index, scale, file }: Preview): Promise<string> {
    const picture = (await picturesOf(name))[index];
    if (!picture) throw new Error(`${name} has no picture ${index}`);
    const shown = file === undefined ? {} : (Object.values(picture.files)[file] ?? {});
    const svg = sizeEmoji(svgPicture(picture.width, picture.height, picture.draw()));
    const target = cached(hashOf(svg, scale, JSON.stringify(shown)), 'png');
    if (!existsSync(target)) {
      const image = await cutOut(await render(svg, 1, scale), shown, scale);
      await write(target, await image.png().toBuffer());
    }
    return target;
  },

  skeleton: (name: string): Promise<string[]> => writeSkeleton(name),

  font: (name: string): Promise<string[]> => buildFont(name),

  /** A sound file in some of its encodings. */
  async sound(file: SoundFile): Promise<string[]> {
    const hash = await makeSound(file);
    return Promise.all(file.encodings.map((encoding) => deliver(hash, encoding, soundPath(file, encoding))));
  },
};

export type Jobs = typeof jobs;
