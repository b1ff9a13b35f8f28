/**
 * What art files export for the build. The build finds them by folder, so a new sheet, picture or skeleton needn't be
 * registered anywhere; names and sizes come from `art/inventory`.
 */
import type { PlaceName } from '../../src/game/data/locations/places';
import type { LocaleCode } from '../../src/locales/languages';
import { at, type Drawing } from './svg';

/** How far a drawing can extend beyond its frame. */
export const overhang = 24;

/** Draws a frame: 0, 0 is its centre, and y points down. */
export type DrawFrame = () => Drawing;

/** A frame that differs from the inventory. One that isn't in the inventory has to state its size. */
export interface SizedFrame {
  size?: readonly [width: number, height: number];
  draw: DrawFrame;
  /**
   * Keeps what is drawn up to `overhang` px outside the frame, such as a glow or a shadow. The frame's stated size,
   * and so the position of everything on it, stays the same. Not for frames that are stretched or cropped.
   */
  overhang?: boolean;
  /** Trims transparent margins in the sheet; by default the inventory decides. */
  trim?: boolean;
}

/** The default export of `art/sheets/<sheet>`: its frames by name. */
export type Frames = Readonly<Record<string, DrawFrame | SizedFrame>>;

/** Frames named after the entries of a table, all at the same scale. */
export const scaledFrames = (
  table: Readonly<Record<string, DrawFrame>>,
  name: (key: string) => string,
  scale: number,
): Frames =>
  Object.fromEntries(
    Object.entries(table).map(([key, draw]) => [
      name(key),
      { draw: () => at(0, 0, scale, draw()), overhang: true },
    ]),
  );

/** A sheet with a version for each language exports a function instead. */
export type FramesByLocale = (locale: LocaleCode) => Frames;

/** One drawing that becomes one or more picture files; 0, 0 is its upper left corner. */
export interface Picture {
  width: number;
  height: number;
  draw: () => Drawing;
  /** Path below the game's resources, such as "res/backgrounds/match3_bg.jpg", and what it contains. */
  files: Readonly<Record<string, PictureFile>>;
}

export interface PictureFile {
  /** The part to take, in the units of the drawing; the whole by default. */
  part?: { x: number; y: number; width: number; height: number };
  /** Drawn over the part, in the part's own units. */
  over?: Drawing;
  /** The width of the file in pixels; the width of the part by default. */
  width?: number;
  /** 0 to 100; 88 by default. */
  quality?: number;
}

/** The default export of `art/pictures/<name>`. */
export type Pictures = readonly Picture[];

/**
 * Folders in `art/pictures` have one file for each place, named after it. What it exports is up to the folder: the
 * default export of `index.ts` turns it into the place's pictures.
 */
export type PicturesOfPlace<Content> = (place: PlaceName, content: Content) => Pictures;

/** The simple case: one drawing, one file of the same size. */
export const picture = (path: string, width: number, height: number, draw: () => Drawing): Picture => ({
  width,
  height,
  draw,
  files: { [path]: {} },
});
