/** Darkens the cells the player can't use during a tutorial step. */
import { DrawNode, fadeIn, rect } from '../../../../engine';
import { fieldSize } from '../../model/board/cells';
import { boardFillets } from '../../tiles/board_frame';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { motions } from '../timing';

const opacity = 170;

export class Shading {
  private node: DrawNode | undefined;
  private isWaiting = false;

  constructor(private readonly view: Match3ElementsLayer) {}

  /** Darkens all cells except these, each written as "column_row". An existing shading is kept. */
  add(brightCells: readonly string[]): void {
    if (this.node) return;
    const { view } = this;
    const { tileSize, level } = view;
    const node = new DrawNode();
    for (let column = 0; column < fieldSize; column++) {
      for (let row = 0; row < fieldSize; row++) {
        const tile = level.tileByPosition(column, row);
        if (!tile || tile.isEmpty() || brightCells.includes(`${column}_${row}`)) continue;
        const cell = rect((column - 0.5) * tileSize, (row - 0.5) * tileSize, tileSize, tileSize);
        node.rect(cell, 0x000000, opacity);
      }
    }
    for (const fillet of boardFillets(level, tileSize)) node.polygon(fillet, 0x000000, opacity);
    node.opacity = 0;
    // Above everything on the board, except for the round corners of its frame and whatever flies.
    view.addChild(node, view.wallsLayer.z);
    this.node = node;
    if (!this.isWaiting) this.appear();
  }

  private appear(): void {
    this.node?.run(fadeIn(motions.shadingFade));
  }

  /** A shading that starts with a move leaves the pieces removed by the move bright. */
  async waitFor(removal: Promise<void>): Promise<void> {
    const isNew = () => this.node?.opacity === 0;
    this.isWaiting = true;
    if (isNew()) this.node?.stopAllActions();
    try {
      await removal;
    } finally {
      this.isWaiting = false;
      if (isNew()) this.appear();
    }
  }

  remove(): void {
    this.node?.removeFromParent();
    this.node = undefined;
  }
}
