/**
 * What a chain shows before its pieces leave: a blast along a row, rays, a departing basket. Kinds missing from both
 * tables have no effect of their own.
 */
import { AudioManager, audioManager } from '../../../../assets/audio_manager';
import type { ParticleSetName } from '../../../../assets/particles';
import type { SoundKey } from '../../../../data/sounds';
import { fieldSize } from '../../../model/board/cells';
import { modifiers } from '../../../model/codes';
import { Chain, type ChainType } from '../../../model/matches/chain';
import { Element } from '../../../model/objects/element';
import type { Wrapper } from '../../../model/objects/wrapper';
import type { Match3ElementsLayer } from '../../match3_elements_layer';
import { runElementExplodeAction, runExplodeActions } from '../sparks';
import { explodeBoss } from './bosses';
import { explodeColor, explodeSpecialCrystal, explodeTwoCrystals } from './crystals';
import { runArrowProjectileAction, runChainExplodeAction } from './projectiles';
import { explodeWheel } from './wheels';

const { sounds } = AudioManager;
const { types } = Chain;

// ---- blasts around the piece that fires

/** Where the light is: in the middle of the board's row or column, or on the piece itself. */
type Light = 'row' | 'column' | { readonly set: ParticleSetName; readonly hasOwnColors?: true };
/** Points of light fly past the edge of the board. */
type Axis = 'across' | 'vertical';

interface Blast {
  readonly lights: readonly Light[];
  readonly projectiles?: readonly Axis[];
  readonly sounds: readonly SoundKey[];
  /** Replaces `sounds` when crossed arrows fire: they make two chains but should sound once. */
  readonly soundsOfCross?: readonly SoundKey[];
}

const { arrowBlast, arrowBlastCross, threeRows, threeOnThreeExplosion, fiveOnFiveExplosion } = sounds;
const cross: Blast = { lights: ['row', 'column'], sounds: [arrowBlastCross] };
const balloon: Blast = { lights: [{ set: 'balloon' }], sounds: [threeOnThreeExplosion] };

const blasts: Readonly<Partial<Record<ChainType, Blast>>> = {
  [types.row]: { lights: ['row'], sounds: [arrowBlast], soundsOfCross: [arrowBlastCross] },
  [types.column]: { lights: ['column'], sounds: [arrowBlast], soundsOfCross: [] },
  [types.boosterCrossedArrows]: cross,
  [types.specialCrossedArrows]: cross,
  [types.square]: balloon,
  [types.boosterBalloon]: balloon,
  [types.specialTwoBalloons]: {
    lights: [{ set: 'big_explosion', hasOwnColors: true }],
    sounds: [fiveOnFiveExplosion],
  },
  [types.specialThreeRows]: { lights: ['row'], projectiles: ['across'], sounds: [threeRows] },
  [types.specialThreeColumns]: { lights: ['column'], projectiles: ['vertical'], sounds: [threeRows] },
  [types.specialCrossedThreeArrows]: {
    lights: ['row', 'column'],
    projectiles: ['across', 'vertical'],
    sounds: [threeRows, arrowBlastCross],
  },
  [types.specialCrossedThreeRows]: {
    lights: ['column'],
    projectiles: ['across'],
    sounds: [threeRows, arrowBlast],
  },
  [types.specialCrossedThreeColumns]: {
    lights: ['row'],
    projectiles: ['vertical'],
    sounds: [threeRows, arrowBlast],
  },
};

function explodeAround(view: Match3ElementsLayer, centre: Element | Wrapper, blast: Blast): void {
  for (const light of blast.lights) shineAround(view, centre, light);
  for (const axis of blast.projectiles ?? []) shootFrom(view, centre, axis);
  const isCross = centre instanceof Element && centre.modifier === modifiers.crossed_arrows;
  for (const sound of (isCross && blast.soundsOfCross) || blast.sounds) audioManager.playSound(sound);
}

function shineAround(view: Match3ElementsLayer, centre: Element | Wrapper, light: Light): void {
  const { middle } = view;
  const { type } = centre;
  const { x, y } = view.positionForElement(centre);
  if (light === 'row') {
    runExplodeActions(view.getParticleSet('arrow_horizontal', { x: middle.x, y }), type);
  } else if (light === 'column') {
    runExplodeActions(view.getParticleSet('arrow_vertical', { x, y: middle.y }), type);
  } else {
    runExplodeActions(view.getParticleSet(light.set, { x, y }), light.hasOwnColors ? undefined : type);
  }
}

function shootFrom(view: Match3ElementsLayer, { column, row }: Element | Wrapper, axis: Axis): void {
  const { tileSize } = view;
  const from = view.positionByColumnAndRow(column, row);
  if (axis === 'across') {
    runArrowProjectileAction(view, from, -(column + 1) * tileSize, 0);
    runArrowProjectileAction(view, from, (fieldSize - column) * tileSize, 0);
  } else {
    runArrowProjectileAction(view, from, 0, (fieldSize - row) * tileSize);
    runArrowProjectileAction(view, from, 0, -(row + 1) * tileSize);
  }
}

// ---- everything else

type Effect = (view: Match3ElementsLayer, chain: Chain) => void | Promise<void>;

const effects: Readonly<Partial<Record<ChainType, Effect>>> = {
  [types.horizontal]: explodeRun,
  [types.vertical]: explodeRun,
  [types.boosterHammer]: strike,
  [types.bonus]: explodeStar,
  [types.color]: explodeColor,
  [types.boosterCrystal]: explodeColor,
  [types.specialTwoCrystals]: explodeTwoCrystals,
  [types.specialCrystal]: explodeSpecialCrystal,
  [types.boss]: explodeBoss,
  [types.wheel]: explodeWheel,
};

/** Trails fly from the piece that made the run to both its ends. */
function explodeRun(view: Match3ElementsLayer, { rootElement, elements }: Chain): void {
  const centre = rootElement ?? elements[Math.floor(elements.length / 2)];
  if (!centre?.sprite) return;
  runElementExplodeAction(view, centre);
  const { position } = centre.sprite;
  for (const end of [elements[0], elements.at(-1)]) {
    if (!end || end === centre) continue;
    const { x, y } = view.positionForElement(end);
    runChainExplodeAction(view, centre.type, position, x - position.x, y - position.y);
  }
}

function strike(view: Match3ElementsLayer, { elements: [element] }: Chain): void {
  if (element && !element.hasJellySprite()) runElementExplodeAction(view, element);
}

/** The most pieces that a small star of the finishing bonus takes. */
const smallStarPieces = 9;

function explodeStar(view: Match3ElementsLayer, { rootElement, elements }: Chain): void {
  if (!rootElement) return;
  const isBig = elements.length > smallStarPieces;
  const place = view.positionForElement(rootElement);
  runExplodeActions(view.getParticleSet(isBig ? 'star_explode_big' : 'star_explode_small', place));
  audioManager.playSound(isBig ? fiveOnFiveExplosion : sounds.threeOnThreeExplosionStar);
}

/** Resolves when the chain's pieces may leave. */
export async function animateChainExplosion(view: Match3ElementsLayer, chain: Chain): Promise<void> {
  const blast = blasts[chain.type];
  if (blast && chain.specialRootElement) explodeAround(view, chain.specialRootElement, blast);
  await effects[chain.type]?.(view, chain);
}
