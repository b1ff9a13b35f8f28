// An item buried under hiding tiles. Its name tells its size; it lies from its top left cell to the right
// and downward, and is found once no cell of it keeps a hiding layer.

import type { Cell } from '../board/cells';
import { type HiddenItemType, hiddenItemTypes } from '../codes';

export class HiddenItem {
  static readonly types = hiddenItemTypes;

  found = false;

  constructor(
    readonly column: number,
    readonly row: number,
    readonly type: HiddenItemType,
  ) {}

  typeName(): string {
    throw new Error('to be written');
  }

  dimensions(): { width: number; height: number } {
    throw new Error('to be written');
  }

  /** The covered cells, top row first, each row from left to right. */
  elements(): readonly Cell[] {
    throw new Error('to be written');
  }

  spriteName(): string {
    throw new Error('to be written');
  }

  isRotated(): boolean {
    throw new Error('to be written');
  }
}
