/** A pizza hit by a match: it loses slices, or is finished and leaves the board. */
import { fadeOut, removeSelf, sequence, wait } from '../../../../../engine';
import { AudioManager, audioManager } from '../../../../assets/audio_manager';
import type { Chain } from '../../../model/matches/chain';
import { animateWheel, animateWheelSector } from '../../changes/wheels';
import { pause } from '../../clock';
import type { Match3ElementsLayer } from '../../match3_elements_layer';
import { runGoalElementAnimation } from '../goal_flights';
import { motions } from '../motions';

/** Resolves immediately while there is some left. */
export async function explodeWheel(view: Match3ElementsLayer, { elements, goals }: Chain): Promise<void> {
  const [wheel] = elements;
  if (!wheel) return;
  if (wheel.wheelMatches) {
    animateWheel(view, wheel);
    return;
  }
  const goal = goals.find(({ type }) => elements.some((part) => part.type === type || part.oldType === type));
  if (goal) {
    audioManager.playSound(AudioManager.sounds.goalProgress);
    runGoalElementAnimation(view, wheel, goal);
  }
  while (wheel.wheelSectors?.length) animateWheelSector(wheel);
  const { rest, fade } = motions.wheelEnd;
  for (const part of elements) {
    part.sprite?.run(sequence(wait(rest), fadeOut(fade), removeSelf()));
    part.setSprite(null);
  }
  await pause(view, rest + fade);
}
