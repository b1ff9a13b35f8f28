/**
 * What an art file hands to the build. The build finds the files by their folder, so a new sheet,
 * picture or skeleton needs no entry anywhere else; names and sizes come from `art/inventory`.
 */

import type { PlaceName } from '../../src/game/data/locations/places';
import type { LocaleCode } from '../../src/locales/languages';
import { at, type Drawing } from './svg';

/** How far outside its frame a drawing can still count. */
export const overhang = 24;

/** Draws a frame round its middle: 0, 0 is the centre, y runs down. */
export type DrawFrame = () => Drawing;

/** A frame that differs from the inventory; one that is not in it must state its size. */
export interface SizedFrame {
  size?: readonly [width: number, height: number];
  draw: DrawFrame;
  /**
   * Keep what is drawn up to `overhang` px outside the frame: a glow, a shadow. The frame's size, and
   * so the place of everything on it, stays as stated. Not for frames that are stretched or cut.
   */
  overhang?: boolean;
  /** Cut the clear edges off in the sheet; by default the inventory decides. */
  trim?: boolean;
}

/** The default export of `art/sheets/<sheet>`: its frames by their exact names. */
export type Frames = Readonly<Record<string, DrawFrame | SizedFrame>>;

/** Frames by the names of a table's entries, all drawn at one scale. */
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

/** A sheet that exists once for each language exports a function instead. */
export type FramesByLocale = (locale: LocaleCode) => Frames;

/** One drawing that becomes one or more picture files; 0, 0 is its upper left corner. */
export interface Picture {
  width: number;
  height: number;
  draw: () => Drawing;
  /** Path below the game's resources, such as "res/backgrounds/match3_bg.jpg", and what to write there. */
  files: Readonly<Record<string, PictureFile>>;
}

export interface PictureFile {
  /** The part to take, in the units of the drawing; the whole by default. */
  part?: { x: number; y: number; width: number; height: number };
  /** Lies over the part, in its own units. */
  over?: Drawing;
  /** The width of the file in pixels; the width of the part by default. */
  width?: number;
  /** 0 to 100; 88 by default. */
  quality?: number;
}

/** The default export of `art/pictures/<name>`. */
export type Pictures = readonly Picture[];

/**
 * Folders of `art/pictures` have one file for each place, named like it. What such a file exports is up to the folder:
 * the default export of its `index.ts` makes the place's pictures from it.
 */
export type PicturesOfPlace<Content> = (place: PlaceName, content: Content) => Pictures;

/** The simple case: one drawing, one file of the same size. */
export const picture = (path: string, width: number, height: number, draw: () => Drawing): Picture => ({
  width,
  height,
  draw,
  files: { [path]: {} },
});
