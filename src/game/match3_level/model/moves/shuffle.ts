import type { Level } from '../level';
import type { Element } from '../objects/element';

export class LevelShuffler {
  success: boolean | null = null;
  result = '';

  constructor(
    readonly level: Level,
    readonly iterationsLimit = 5,
  ) {}
}

export function shuffle(_level: Level): Element[] | null {
  throw new Error('to be written');
}

/** The level-start check: repairs a fresh board without a swap or with a ready match. */
export function checkFreshBoard(_level: Level, _randomPieces: readonly Element[]): void {
  throw new Error('to be written');
}
