/** Stars that fly: into the display when its next star is reached, and onto the board in the finishing bonus. */
import type { Node } from '../../../../engine';
import type { BonusTarget } from '../../model/matches/options';
import type { Match3ElementsLayer } from '../match3_elements_layer';

export function animateProgressStar(_view: Match3ElementsLayer, _progressStar: Node): void {}

/** Ends when every star has arrived. */
export async function animateBonusStars(
  _view: Match3ElementsLayer,
  _targets: readonly BonusTarget[],
): Promise<void> {}
