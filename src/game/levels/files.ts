/** The pages of all places, each in a file of its own that is fetched when it is needed. */
import type { PlacePages } from './levels';

export const levelFiles = import.meta.glob<PlacePages>(['./*/levels.ts', './theater/*.ts']);
