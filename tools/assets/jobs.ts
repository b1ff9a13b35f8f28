/**
 * The steps of the asset build that run in parallel. Each takes and returns plain data, as it is called in a separate
 * process, and skips what is already in the cache.
 */
import { existsSync, readFileSync } from 'node:fs';
import { copyFile, mkdir, readFile } from 'node:fs/promises';
import { basename, dirname } from 'node:path';

import { svgPicture } from '../../art/lib/svg';
import { buildFont } from './fonts';
import { outputFolder, sheetPath } from './inventory';
import { type Loose, pack } from './pack';
import { cached, cachedFrame, encode, hashOf, readPixels, render, write } from './render';
import { skeletonFrames, writeSkeleton } from './skeletons';
import { makeSound, type SoundFile } from './sounds';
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
  await mkdir(dirname(target), { recursive: true });
  const same = existsSync(target) && Buffer.compare(await readFile(target), await readFile(source)) === 0;
  if (!same) await copyFile(source, target);
  return path;
}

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
    const svg = svgPicture(width, height, draw());
    const outputs = Object.entries(files).map(([path, file]) => ({
      path,
      file,
      hash: hashOf(svg, path, JSON.stringify([webp, file])),
    }));
    if (outputs.some(({ hash }) => !existsSync(cached(hash, 'webp')))) {
      const pixels = await render(svg, width * height <= 1_000_000 ? 2 : 1);
      for (const { path, file, hash } of outputs) {
        const { part, quality = 88 } = file;
        const image = encode(pixels);
        if (part) image.extract({ left: part.x, top: part.y, width: part.width, height: part.height });
        if (file.width) image.resize({ width: file.width });
        if (path.endsWith('.jpg')) image.flatten();
        await write(cached(hash, 'webp'), await image.webp({ ...webp, quality }).toBuffer());
      }
    }
    return Promise.all(outputs.map(({ hash, path }) => deliver(hash, 'webp', path)));
  },

  /** Draws a preview of one drawing, or the part of it that is used, and returns where it is. */
  async preview({ name, index, scale }: { name: string; index: number; scale: number }): Promise<string> {
    const picture = (await picturesOf(name))[index];
    if (!picture) throw new Error(`${name} has no picture ${index}`);
    const [first, ...others] = Object.values(picture.files);
    const part = others.length === 0 ? first?.part : undefined;
    const svg = svgPicture(picture.width, picture.height, picture.draw());
    const file = cached(hashOf(svg, scale), 'png');
    if (!existsSync(file)) {
      const image = encode(await render(svg, 1, scale));
      const sized = (value: number) => Math.floor(value * scale);
      if (part) {
        image.extract({
          left: sized(part.x),
          top: sized(part.y),
          width: sized(part.width),
          height: sized(part.height),
        });
      }
      await write(file, await image.png().toBuffer());
    }
    return file;
  },

  skeleton: (name: string): Promise<string[]> => writeSkeleton(name),

  font: (name: string): Promise<string[]> => buildFont(name),

  /** A sound file in some of its encodings. */
  async sound(file: SoundFile): Promise<string[]> {
    const hash = await makeSound(file);
    return Promise.all(
      file.encodings.map((encoding) => deliver(hash, encoding, `res/audio/${file.name}.${encoding}`)),
    );
  },
};

export type Jobs = typeof jobs;
