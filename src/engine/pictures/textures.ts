// The loaded pictures by path. The loader puts images in; sheets and sprites ask for them. Their copies in graphics
// memory are made when first drawn and freed when a picture is forgotten.
import type { Texture, TextureSource } from 'pixi.js';
import { loadedPictures } from '../drawing/changes';
import type { Pixi } from '../drawing/pixi';
import { fileKey } from '../files/paths';
import type { Size } from '../geometry';
import { log } from '../log';
import { view } from '../view';

/** What a browser can upload; tests give a bare size. */
export type Picture = ImageBitmap | HTMLImageElement | HTMLCanvasElement | Size;

interface Entry {
  readonly picture: Picture;
  /** Only its size is known yet. */
  readonly isExpected?: boolean;
  source?: TextureSource;
}

const entries = new Map<string, Entry>();
/** Frames and pictures that were asked for and aren't there. */
export const missingPictures = new Set<string>();
/** Pictures that were shown before they had come. */
export const earlyPictures = new Set<string>();

/** One line for each, however often it is asked for. */
export function reportMissing(name: string, text: string): void {
  if (missingPictures.has(name)) return;
  missingPictures.add(name);
  log.warn(text);
}

export const textures = {
  add(path: string, picture: Picture): void {
    const isMissed = missingPictures.delete(fileKey(path)) || entries.get(fileKey(path))?.isExpected;
    textures.forget(path);
    entries.set(fileKey(path), { picture });
    if (isMissed) loadedPictures.stale = true;
  },

  /** Keeps the place of a picture that will come: it can be laid out, and shows nothing yet. */
  expect(path: string, { width, height }: Size): void {
    entries.set(fileKey(path), { picture: { width, height }, isExpected: true });
  },

  /** Expected ones count too. */
  has: (path: string): boolean => entries.has(fileKey(path)),

  hasCome(path: string): boolean {
    const entry = entries.get(fileKey(path));
    return entry !== undefined && !entry.isExpected;
  },

  size(path: string): Size | undefined {
    const picture = entries.get(fileKey(path))?.picture;
    return picture && { width: picture.width, height: picture.height };
  },

  /** The picture itself, to be drawn on a canvas. */
  picture: (path: string): Picture | undefined => entries.get(fileKey(path))?.picture,

  /** Frees one picture. Sprites that still show it go blank. */
  forget(path: string): void {
    const entry = entries.get(fileKey(path));
    entries.delete(fileKey(path));
    if (entry?.source) {
      entry.source.destroy();
      loadedPictures.stale = true;
    }
    if (entry && 'close' in entry.picture) entry.picture.close();
  },

  /** For the renderer. */
  source(path: string, pixi: Pixi): TextureSource | undefined {
    const entry = entries.get(fileKey(path));
    if (entry?.isExpected) earlyPictures.add(fileKey(path));
    if (!entry || entry.isExpected) return undefined;
    entry.source ??= new pixi.ImageSource({
      resource: entry.picture as ImageBitmap,
      alphaMode: 'premultiply-alpha-on-upload',
      // Only coarse screens shrink pictures so far that they would look jagged.
      autoGenerateMipmaps: view.pixelRatio < 2,
    });
    return entry.source;
  },
};

export type { Texture };
