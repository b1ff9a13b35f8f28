/**
 * A crystal sends a ray to every piece it takes. When the last one has arrived, they all go off together: pieces of
 * one colour burst, two crystals blast the entire board, a special piece beside the crystal turns the colour into its
 * own kind. Whatever follows in the step waits for that.
 */
import { type Point, random } from '../../../../../engine';
import { AudioManager, audioManager } from '../../../../assets/audio_manager';
import { fieldSize } from '../../../model/board/cells';
import { pieceTypes } from '../../../model/codes';
import type { Chain } from '../../../model/matches/chain';
import { Element } from '../../../model/objects/element';
import type { Wrapper } from '../../../model/objects/wrapper';
import { startIdleAnimationFor } from '../../idle/idle_animations';
import type { Match3ElementsLayer } from '../../match3_elements_layer';
import { timing } from '../../timing';
import { animateGeneratedElement } from '../generated_element';
import { runGoalElementAnimation } from '../goal_flights';
import { motions } from '../motions';
import { runElementRemoveAction } from '../removal';
import { putOut, runExplodeActions } from '../sparks';
import { runCrystalProjectileAction } from './projectiles';

const { sounds } = AudioManager;

/** Sends rays to all points at once. Resolves with the farthest one, returning the particles that still glow. */
async function sendRays(view: Match3ElementsLayer, from: Point, places: readonly Point[]) {
  const rays = places.map(async ({ x, y }) => {
    const particles = await runCrystalProjectileAction(view, from, x - from.x, y - from.y);
    audioManager.playSound(sounds.crystalParticlesFall);
    return particles;
  });
  return (await Promise.all(rays)).flat();
}

/** The crystal flashes and leaves. */
function burst(view: Match3ElementsLayer, centre: Element | Wrapper): void {
  audioManager.playSound(sounds.crystalParticlesEmit);
  runExplodeActions(view.getParticleSet('explosion', view.positionForElement(centre)), centre.type);
  if (centre instanceof Element && isCrystal(centre)) void runElementRemoveAction(view, centre);
}

const isCrystal = ({ type }: Element | Wrapper): boolean => type === pieceTypes.crystal;

/** A crystal and all pieces of a colour, or the booster that does the same. */
export async function explodeColor(view: Match3ElementsLayer, chain: Chain): Promise<void> {
  const { rootElement: centre, goals } = chain;
  if (!centre) return;
  const targets = chain.elements.filter((element) => !isCrystal(element));
  const goal = isCrystal(centre) ? goals.find(({ type }) => type === centre.type) : undefined;
  burst(view, centre);
  if (goal) runGoalElementAnimation(view, centre, goal);
  const last = targets.at(-1);
  if (!last) return;
  const places = targets.map((element) => view.positionForElement(element));
  const glowing = await sendRays(view, view.positionForElement(centre), places);
  audioManager.playSound(sounds.crystalParticlesExplode);
  for (const place of places) runExplodeActions(view.getParticleSet('explosion', place), last.type);
  putOut(glowing);
}

export async function explodeTwoCrystals(view: Match3ElementsLayer, chain: Chain): Promise<void> {
  const centre = chain.specialRootElement;
  if (!centre) return;
  const at = (cell: readonly [number, number]) => view.positionByColumnAndRow(...cell);
  const blasts = timing.crystalExplosionPositions.map(at);
  const anywhere = () => random.int(0, fieldSize - 1);
  const others = Array.from({ length: motions.randomRays }, () => at([anywhere(), anywhere()]));
  burst(view, centre);
  const glowing = await sendRays(view, view.positionForElement(centre), [...blasts, ...others]);
  audioManager.playSound(sounds.crystalParticlesExplode);
  for (const place of blasts) runExplodeActions(view.getParticleSet('big_explosion', place));
  putOut(glowing);
  audioManager.playSound(sounds.fiveOnFiveExplosion);
}

/** A crystal and a special piece: the rules have made all pieces of its colour special. */
export async function explodeSpecialCrystal(view: Match3ElementsLayer, chain: Chain): Promise<void> {
  const centre = chain.specialRootElement;
  if (!centre) return;
  const targets = chain.elements.filter(({ modifier }) => modifier !== 0);
  const from = view.positionForElement(centre);
  burst(view, centre);
  if (targets.length === 0) return;
  await Promise.all(targets.map((element) => makeSpecial(view, element, from)));
  audioManager.playSound(sounds.crystalParticlesExplode);
}

async function makeSpecial(view: Match3ElementsLayer, element: Element, from: Point): Promise<void> {
  const { x, y } = view.positionForElement(element);
  putOut(await runCrystalProjectileAction(view, from, x - from.x, y - from.y));
  const { sprite } = element;
  if (!sprite) return;
  // Its decorators stay visible: the explosions that follow remove them.
  sprite.setFrame(element.spriteName());
  startIdleAnimationFor(view, element, sprite);
  await animateGeneratedElement(view, element);
}
