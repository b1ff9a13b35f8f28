/** Buried items that have been uncovered: they fly to their goal, or drift away if they aren't part of one. */
import {
  easeIn,
  fadeOut,
  moveBy,
  removeSelf,
  rotateBy,
  scaleTo,
  sequence,
  together,
  wait,
} from '../../../../engine';
import { AudioManager, audioManager } from '../../../assets/audio_manager';
import { group, is } from '../../model/codes';
import type { Chain } from '../../model/matches/chain';
import type { Goal } from '../../model/objects/goal';
import type { HiddenItem } from '../../model/objects/hidden_item';
import { pause } from '../clock';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { timing } from '../timing';
import { countOnLanding, wayToGoal } from './goal_flights';
import { motions } from './motions';

export function animateFoundItems(view: Match3ElementsLayer, { hiddenItems, goals }: Chain): void {
  const goal = goals.find(({ type }) => is(type, group.hiddenItem));
  if (goal) audioManager.playSound(AudioManager.sounds.goalProgress);
  for (const item of hiddenItems) {
    if (goal) void countOnLanding(view, goal, flyToGoal(view, item, goal));
    else driftAway(item);
    item.setSprite(null);
  }
}

function driftAway({ sprite }: HiddenItem): void {
  const { duration, x, y } = motions.foundItem.drift;
  sprite?.run(sequence(together(moveBy(duration, x, y), fadeOut(duration)), removeSelf()));
}

/** A rotated item straightens up while it swells. */
async function flyToGoal(view: Match3ElementsLayer, item: HiddenItem, goal: Goal): Promise<void> {
  const { sprite } = item;
  const { swell, pause: rest, haste, scale } = motions.foundItem;
  const way = wayToGoal(view, goal, timing.goalElementDuration * haste);
  if (!sprite || !way) return;
  const { width, height } = sprite;
  const isTurned = item.isRotated();
  const icon = view.infoLayer.getGoalIconByType(goal.type)?.boundingBox();
  // A large item would land on the counter too.
  const landingScale = Math.min(scale, (icon?.width ?? 0) / width);
  // Its anchor was the upper left corner on the board.
  const [across, down] = isTurned ? [height, width] : [width, height];
  sprite.setPosition(sprite.x + across / 2, sprite.y - down / 2);
  sprite.setAnchor(0.5, 0.5);
  view.animationLayer.addChild(sprite);
  sprite.run(
    sequence(
      together(
        scaleTo(swell.duration, swell.scale).ease(swell.easing),
        rotateBy(swell.duration, isTurned ? -90 : 0),
      ),
      wait(rest),
      together(way.ease(easeIn(way.duration)), scaleTo(way.duration, landingScale)),
      removeSelf(),
    ),
  );
  await pause(view, swell.duration + rest + way.duration);
}
