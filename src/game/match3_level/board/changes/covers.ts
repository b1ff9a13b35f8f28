/** Covers over cells: how they appear on the board, lose their layers and leave it. */
import {
  call,
  fadeIn,
  fadeOut,
  moveBy,
  removeSelf,
  Sprite,
  scaleTo,
  sequence,
  together,
  wait,
} from '../../../../engine';
import { AudioManager, audioManager } from '../../../assets/audio_manager';
import { SpineAnimation } from '../../../components/rewards/spine_animation';
import { pieceTypes, wrapperTypes } from '../../model/codes';
import type { Chain } from '../../model/matches/chain';
import type { Element } from '../../model/objects/element';
import type { Wrapper } from '../../model/objects/wrapper';
import { restingScale, setDecoratorsVisibleFor, updateElement } from '../building/pieces';
import { runGoalWrapperOrTileAnimation } from '../effects/goal_flights';
import { runExplodeActions } from '../effects/sparks';
import { frameRuns, playOnce } from '../idle/frame_runs';
import { spideyName, startIdleAnimationFor } from '../idle/idle_animations';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { motions, timing } from '../timing';

const { sounds } = AudioManager;

// ---- appearing

export function createSpriteForWrapper(view: Match3ElementsLayer, wrapper: Wrapper): Sprite {
  const sprite = new Sprite(wrapper.spriteName());
  sprite.position = view.positionForElement(wrapper);
  return sprite;
}

/** Shows every cover that has no picture yet. */
export function addSpritesForWrappers(view: Match3ElementsLayer): void {
  for (const column of view.level.wrappers) {
    for (const wrapper of column) {
      if (!wrapper || wrapper.sprite) continue;
      const sprite = createSpriteForWrapper(view, wrapper);
      wrapper.setSprite(sprite);
      view.wrappersLayer.addChild(sprite);
      animateAddingWrapper(view, wrapper, sprite);
    }
  }
}

/** Those the level starts with appear immediately; later ones have spread. */
function animateAddingWrapper(view: Match3ElementsLayer, wrapper: Wrapper, sprite: Sprite): void {
  const element = view.level.elementByPosition(wrapper.column, wrapper.row);
  const hasBegun = view.level.totalMoves > 0;
  if (hasBegun && wrapper.type === wrapperTypes.dirt) animateAddingDirt(view, wrapper, sprite);
  else if (hasBegun && wrapper.type === wrapperTypes.web) animateAddingWeb(view, wrapper, sprite, element);
  else finishAddingWrapper(view, wrapper);
}

/** The piece below is hidden, and the cover begins to move. */
function finishAddingWrapper(view: Match3ElementsLayer, wrapper: Wrapper): void {
  if (!wrapper.sprite) return;
  const element = view.level.elementByPosition(wrapper.column, wrapper.row);
  if (element?.sprite) element.sprite.visible = false;
  setDecoratorsVisibleFor(element, false);
  startIdleAnimationFor(view, wrapper, wrapper.sprite);
}

function animateAddingDirt(view: Match3ElementsLayer, wrapper: Wrapper, sprite: Sprite): void {
  runExplodeActions(view.getParticleSet('create_dirt', sprite.position));
  audioManager.playSound(sounds.waterCreation);
  sprite.opacity = 0;
  sprite.run(
    sequence(
      fadeIn(motions.spreadingDirt),
      call(() => finishAddingWrapper(view, wrapper)),
    ),
  );
}

function animateAddingWeb(
  view: Match3ElementsLayer,
  wrapper: Wrapper,
  sprite: Sprite,
  element: Element | null,
): void {
  sprite.run(
    sequence(
      playOnce(frameRuns.web),
      call(() => finishAddingWrapper(view, wrapper)),
    ),
  );
  if (!element?.sprite) return;
  if (element.type === pieceTypes.gold) fadeToGround(view, element.sprite);
  const spidey = element.sprite.childByName(spideyName);
  if (spidey instanceof SpineAnimation) {
    spidey.stopAllActions();
    spidey.play('jump');
    spidey.run(sequence(scaleTo(motions.webbedSpider, 0), removeSelf()));
  }
}

/** Gold under a web counts as ground, so that is what it fades to. */
function fadeToGround(view: Match3ElementsLayer, gold: Sprite): void {
  const duration = frameRuns.web.frames.length * timing.webAnimationDuration;
  const ground = new Sprite('ground.png');
  ground.position = gold.position;
  ground.run(sequence(wait(duration), removeSelf()));
  view.elementsLayer.addChild(ground, gold.z - 1);
  gold.run(fadeOut(duration));
}

// ---- leaving

/** Nothing waits for what this starts. */
export function animateWrappers(view: Match3ElementsLayer, chains: readonly Chain[]): void {
  const hit = new Set<Wrapper>();
  for (const { wrappers, goals } of chains) {
    for (const wrapper of wrappers) {
      if (!wrapper.sprite) continue;
      hit.add(wrapper);
      const goal = goals.find(({ type }) => type === wrapper.type);
      if (!goal) continue;
      audioManager.playSound(sounds.goalProgress);
      runGoalWrapperOrTileAnimation(view, wrapper, goal);
    }
  }
  if ([...hit].some(({ type }) => type === wrapperTypes.suitcase)) {
    audioManager.playSound(sounds.suitcaseRemoved);
  }
  for (const wrapper of hit) {
    revealPiece(view, wrapper);
    if (wrapper.sprite) takeOff(view, wrapper, wrapper.sprite);
    wrapper.setSprite(null);
  }
  addSpritesForWrappers(view);
}

/** Shows the piece again once its last cover is gone. */
function revealPiece(view: Match3ElementsLayer, { column, row, type }: Wrapper): void {
  const element = view.level.elementByPosition(column, row);
  if (!element?.sprite || view.level.wrapperByPosition(column, row)) return;
  updateElement(view, element);
  if (type !== wrapperTypes.suitcase) return;
  const { duration, scale } = motions.freedPiece;
  element.sprite.scale = scale;
  element.sprite.run(scaleTo(duration, restingScale(element)));
}

function takeOff(view: Match3ElementsLayer, wrapper: Wrapper, sprite: Sprite): void {
  switch (wrapper.type) {
    case wrapperTypes.suitcase: {
      const { lift, pause, slide, stay } = motions.lastSuitcase;
      sprite.run(
        sequence(
          moveBy(lift.duration, 0, lift.height).ease(lift.easing),
          wait(pause),
          together(moveBy(slide.duration, slide.distance, 0).ease(slide.easing), fadeOut(slide.duration)),
          wait(stay),
          removeSelf(),
        ),
      );
      break;
    }
    case wrapperTypes.leaf:
      runExplodeActions([view.getParticle('destroy_ground_front', sprite.position)]);
      sprite.removeFromParent();
      break;
    case wrapperTypes.web:
      runExplodeActions(view.getParticleSet('explosion', sprite.position));
      sprite.removeFromParent();
      break;
    case wrapperTypes.dirt:
      sprite.removeFromParent();
      break;
    default:
      // Another suitcase: the one below it appears immediately.
      view.animationLayer.addChild(sprite);
      sprite.run(sequence(fadeOut(motions.suitcaseLayerFade), removeSelf()));
  }
}
