/** Whatever counts for a goal flies from the board to the goal's picture in the display. */
import type { Chain } from '../../model/matches/chain';
import type { Element } from '../../model/objects/element';
import type { Goal } from '../../model/objects/goal';
import type { Tile } from '../../model/objects/tile';
import type { Wrapper } from '../../model/objects/wrapper';
import type { Match3ElementsLayer } from '../match3_elements_layer';

/** Which of the piece's attributes the goal counts. */
export type GoalMode = 'type' | 'modifier' | 'decorator';

export function runGoalElementAnimation(
  view: Match3ElementsLayer,
  _element: Element,
  goal: Goal,
  _mode: GoalMode = 'type',
): void {
  view.infoLayer.completeStepFor(goal);
}

export function runGoalWrapperOrTileAnimation(
  view: Match3ElementsLayer,
  _object: Wrapper | Tile,
  goal: Goal,
): void {
  view.infoLayer.completeStepFor(goal);
}

export function animateFoundItems(_view: Match3ElementsLayer, chain: Chain): void {
  for (const item of chain.hiddenItems) {
    item.sprite?.removeFromParent();
    item.setSprite(null);
  }
}
