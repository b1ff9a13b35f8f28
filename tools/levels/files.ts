/** The pages of all places, read from disk for programs that run without Vite. */
import { readdirSync } from 'node:fs';
import type { PlacePages } from '../../src/game/levels/levels';

export const levelsFolder = new URL('../../src/game/levels/', import.meta.url);

const paths = readdirSync(levelsFolder, { recursive: true, encoding: 'utf8' })
  .map((path) => `./${path.replaceAll('\\', '/')}`)
  .filter((path) => /^\.\/(\w+\/levels|theater\/\w+)\.ts$/.test(path));

/** By path relative to the levels' folder, like the game's own `levelFiles`. */
export const levelFiles = Object.fromEntries(
  paths.map((path) => [
    path,
    (): Promise<PlacePages> => import(new URL(path, levelsFolder).href) as Promise<PlacePages>,
  ]),
);
