/** Picnic baskets: apples fly into them, and a full one leaves the board. */
import { fadeOut, moveBy, moveTo, removeSelf, sequence, together, wait } from '../../../../../engine';
import type { Chain } from '../../../model/matches/chain';
import type { Element } from '../../../model/objects/element';
import { pause } from '../../clock';
import type { Match3ElementsLayer } from '../../match3_elements_layer';
import { timing } from '../../timing';
import { runGoalElementAnimation } from '../goal_flights';
import { motions } from '../motions';
import { fly, runExplodeActions } from '../sparks';

/** Resolves when the full basket has left with its cloth. */
export async function explodeBoss(view: Match3ElementsLayer, { elements }: Chain): Promise<void> {
  const [boss] = elements;
  if (!boss) return;
  boss.bossBasket?.updateProgress();
  const goal = view.level.goals.find(({ type }) => type === boss.type || type === boss.oldType);
  if (goal) runGoalElementAnimation(view, boss, goal);
  await runBasketAnimation(view, boss);
  for (const part of elements) {
    part.sprite?.removeFromParent();
    part.setSprite(null);
  }
}

async function runBasketAnimation(
  view: Match3ElementsLayer,
  { bossBasket, bossPlaid }: Element,
): Promise<void> {
  const { rest, duration, rise } = motions.basketLeaves;
  bossBasket?.setFrame('apple_basket_2.png');
  bossBasket?.run(sequence(wait(rest), together(moveBy(duration, 0, rise), fadeOut(duration))));
  bossPlaid?.run(sequence(wait(rest), fadeOut(duration), removeSelf()));
  await pause(view, rest + duration);
}

/** The basket counts an apple on arrival; the last ones are counted by the boss's own chain. */
export async function runAppleAnimation(view: Match3ElementsLayer, apple: Element): Promise<void> {
  const boss = apple.target;
  if (!boss?.coordinates) return;
  const { tileSize } = view;
  const start = view.positionForElement(apple);
  const cloth = view.fromScreen(boss.coordinates);
  const x = Math.round(cloth.x + tileSize);
  const y = Math.round(cloth.y + tileSize);
  const duration = Math.hypot(x - start.x, y - start.y) * timing.goalProjectileDuration;
  const particles = view.getParticleSet('goal_projectile', start);
  runExplodeActions(particles, apple.type);
  fly(particles, moveTo(duration, x, y));
  await pause(view, duration);
  if (boss.bossAppleCount > 0) boss.bossBasket?.updateProgress();
}
