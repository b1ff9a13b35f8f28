import type { Level } from '../level';

export function detectPossibleSwaps(_level: Level): void {
  throw new Error('to be written');
}
