/** Mice run from piece to piece. */
import { Sprite } from '../../../../engine';
import { decorators } from '../../model/codes';
import type { MouseMove } from '../../model/moves/obstacles';
import { decoratorNodeName } from '../../model/objects/view_nodes';
import type { Match3ElementsLayer } from '../match3_elements_layer';

export async function animateMice(_view: Match3ElementsLayer, moves: readonly MouseMove[]): Promise<void> {
  for (const [from, to] of moves) {
    const mouse = from.sprite?.childByName(decoratorNodeName(decorators.mouse));
    if (mouse instanceof Sprite) to.sprite?.addChild(mouse);
  }
}
