import type { Level } from '../level';
import type { Chain } from '../matches/chain';
import type { HiddenItem } from '../objects/hidden_item';

export function decodeHiddenItems(_level: Level): void {
  throw new Error('to be written');
}
export function handleHiddenItems(_level: Level): Chain | null {
  throw new Error('to be written');
}
/** The item that is not yet found and covers the cell. */
export function hiddenItemPartByPosition(_level: Level, _column: number, _row: number): HiddenItem | null {
  throw new Error('to be written');
}
