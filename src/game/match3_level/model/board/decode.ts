import type { Level } from '../level';

export function generateInitialElements(_level: Level): void {
  throw new Error('to be written');
}
