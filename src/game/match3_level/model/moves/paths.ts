import type { Level } from '../level';

export interface FallStep {
  readonly column: number;
  readonly row: number;
  readonly portal: 'in' | 'out' | null;
}
/** From top to bottom. */
export type FallPath = readonly FallStep[];

/** Also fills `columnHeights` and `columnBottoms`. */
export function createPathDefinition(_level: Level): FallPath[] {
  throw new Error('to be written');
}
