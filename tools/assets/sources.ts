/**
 * Finds the art files and reads them. A sheet, picture or skeleton is a file or a folder with an
 * `index.ts`; its name is its key, its default export what `art/lib/sources.ts` describes.
 */
import { existsSync, readdirSync } from 'node:fs';
import { pathToFileURL } from 'node:url';

import type { DrawFrame, Frames, FramesByLocale, Picture, Pictures, SizedFrame } from '../../art/lib/sources';
import { svgPicture } from '../../art/lib/svg';
import { frameEntries, locales, root } from './inventory';
import { hashOf } from './render';

export type Kind = 'sheets' | 'pictures' | 'skeletons' | 'sounds';

const fileOf = (kind: Kind, name: string): string => {
  const [file, folder] = [`${root}art/${kind}/${name}.ts`, `${root}art/${kind}/${name}/index.ts`];
  return existsSync(file) ? file : folder;
};

export const sourceNames = (kind: Kind): string[] =>
  (existsSync(`${root}art/${kind}`) ? readdirSync(`${root}art/${kind}`, { withFileTypes: true }) : [])
    .filter((entry) =>
      entry.isDirectory()
        ? existsSync(`${root}art/${kind}/${entry.name}/index.ts`)
        : entry.name.endsWith('.ts') && !entry.name.endsWith('.test.ts'),
    )
    .map((entry) => entry.name.replace(/\.ts$/, ''))
    .sort();

export async function load<T>(kind: Kind, name: string): Promise<T> {
  const module = (await import(pathToFileURL(fileOf(kind, name)).href)) as { default?: T };
  if (module.default === undefined) throw new Error(`art/${kind}/${name} has no default export`);
  return module.default;
}

// Sheets -----------------------------------------------------------------------------------------

/** One picture of a sheet in the making; `locale` tells the language of a text sheet. */
export interface SheetName {
  name: string;
  locale?: string;
}

export interface DrawnFrame {
  name: string;
  trim: boolean;
  svg: string;
  hash: string;
}

const entries = new Map(frameEntries.map((entry) => [entry.name, entry]));

export async function sheetVariants(name: string): Promise<SheetName[]> {
  const source = await load<Frames | FramesByLocale>('sheets', name);
  return typeof source === 'function' ? locales.map((locale) => ({ name, locale })) : [{ name }];
}

export async function sheetFrames({ name, locale }: SheetName): Promise<Frames> {
  const source = await load<Frames | FramesByLocale>('sheets', name);
  return typeof source === 'function' ? source(locale ?? 'en') : source;
}

/** Draws a frame as SVG, with its size from the inventory or from the frame itself. */
export function drawFrame(name: string, frame: DrawFrame | SizedFrame): DrawnFrame {
  const entry = entries.get(name);
  const sized = typeof frame === 'function' ? undefined : frame;
  const [width, height] = sized?.size ?? [entry?.width, entry?.height];
  if (!width || !height) throw new Error(`${name} stands in no inventory, so it must state its size`);
  const draw = typeof frame === 'function' ? frame : frame.draw;
  const svg = svgPicture(width, height, draw(), -width / 2, -height / 2);
  return { name, trim: sized?.trim ?? entry?.trim ?? true, svg, hash: hashOf(svg) };
}

// Pictures ---------------------------------------------------------------------------------------

export async function picturesOf(name: string): Promise<Pictures> {
  const source = await load<Pictures | (() => Pictures)>('pictures', name);
  return typeof source === 'function' ? source() : source;
}

export const pathsOf = (picture: Picture): string[] => Object.keys(picture.files);
