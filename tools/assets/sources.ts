/**
 * Finds and loads the art files. A sheet, picture or skeleton is a file or a folder with an `index.ts`; its name is
 * its key, its default export is described in `art/lib/sources.ts`. The pictures of places are in folders with one
 * file per place: "maps/egypt".
 */
import { existsSync, readdirSync } from 'node:fs';
import { pathToFileURL } from 'node:url';
import type {
  DrawFrame,
  Frames,
  FramesByLocale,
  Picture,
  Pictures,
  PicturesOfPlace,
  SizedFrame,
} from '../../art/lib/sources';
import { overhang } from '../../art/lib/sources';
import { svgPicture } from '../../art/lib/svg';
import { isPlace } from '../../src/game/data/locations/places';
import { availableLocales, type LocaleCode } from '../../src/locales/languages';
import { frameEntries, root } from './inventory';
import type { Keep } from './pack';
import { hashOf } from './render';

export type Kind = 'sheets' | 'pictures' | 'skeletons';

const fileOf = (kind: Kind, name: string): string => {
  const [file, folder] = [`${root}art/${kind}/${name}.ts`, `${root}art/${kind}/${name}/index.ts`];
  return existsSync(file) ? file : folder;
};

const isSource = (name: string): boolean => name.endsWith('.ts') && !name.endsWith('.test.ts');

export const sourceNames = (kind: Kind): string[] =>
  (existsSync(`${root}art/${kind}`) ? readdirSync(`${root}art/${kind}`, { withFileTypes: true }) : [])
    .flatMap((entry) => {
      if (!entry.isDirectory()) return isSource(entry.name) ? [entry.name] : [];
      const files = readdirSync(`${root}art/${kind}/${entry.name}`).filter(isSource);
      if (kind !== 'pictures') return files.includes('index.ts') ? [entry.name] : [];
      return files.filter((file) => file !== 'index.ts').map((file) => `${entry.name}/${file}`);
    })
    .map((name) => name.replace(/\.ts$/, ''))
    .sort();

export async function load<T>(kind: Kind, name: string): Promise<T> {
  const module = (await import(pathToFileURL(fileOf(kind, name)).href)) as { default?: T };
  if (module.default === undefined) throw new Error(`art/${kind}/${name} has no default export`);
  return module.default;
}

// Sheets -----------------------------------------------------------------------------------------

/** Identifies the sheet being built; `locale` is the language of a text sheet. */
export interface SheetName {
  name: string;
  locale?: LocaleCode;
}

export interface DrawnFrame {
  name: string;
  keep: Keep;
  svg: string;
  hash: string;
}

const entries = new Map(frameEntries.map((entry) => [entry.name, entry]));

export async function sheetVariants(name: string): Promise<SheetName[]> {
  const source = await load<Frames | FramesByLocale>('sheets', name);
  return typeof source === 'function' ? availableLocales.map((locale) => ({ name, locale })) : [{ name }];
}

export async function sheetFrames({ name, locale }: SheetName): Promise<Frames> {
  const source = await load<Frames | FramesByLocale>('sheets', name);
  return typeof source === 'function' ? source(locale ?? 'en') : source;
}

/**
 * Draws a frame as SVG, with its size from the inventory or from the frame itself. It is drawn with a margin, so that
 * blurs and shadows aren't cut off at the edge.
 */
export function drawFrame(name: string, source: DrawFrame | SizedFrame): DrawnFrame {
  const entry = entries.get(name);
  const frame: SizedFrame = typeof source === 'function' ? { draw: source } : source;
  const [width, height] = frame.size ?? [entry?.width, entry?.height];
  if (!width || !height) throw new Error(`${name} isn't in the inventory, so it must state its size`);
  const [fullWidth, fullHeight] = [width + 2 * overhang, height + 2 * overhang];
  const svg = svgPicture(fullWidth, fullHeight, frame.draw(), -fullWidth / 2, -fullHeight / 2);
  const keep = frame.overhang ? 'overhang' : (frame.trim ?? entry?.trim ?? true) ? 'visible' : 'all';
  return { name, keep, svg, hash: hashOf(svg) };
}

// Pictures ---------------------------------------------------------------------------------------

export async function picturesOf(name: string): Promise<Pictures> {
  const [folder = '', place] = name.split('/');
  if (!place) return load('pictures', name);
  if (!isPlace(place)) throw new Error(`art/pictures/${name}: the journey has no place of this name`);
  const make = await load<PicturesOfPlace<unknown>>('pictures', folder);
  return make(place, await load('pictures', name));
}

export const pathsOf = (picture: Picture): string[] => Object.keys(picture.files);
