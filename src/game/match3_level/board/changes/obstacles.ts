/** Obstacles that take several hits: each shows what is left of it. */
import { fadeOut, removeSelf, rotateBy, type Sprite, sequence, together } from '../../../../engine';
import { AudioManager, audioManager } from '../../../assets/audio_manager';
import { group, is, pieceTypes } from '../../model/codes';
import type { Element } from '../../model/objects/element';
import { createSpriteForElement, putOnBoard } from '../building/pieces';
import { runExplodeActions } from '../effects/sparks';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { motions } from '../timing';

/** The piece's type has just changed from `oldType`. */
export function animateMutable(view: Match3ElementsLayer, element: Element): void {
  const { sprite: old, oldType } = element;
  if (!old) return;
  if (is(oldType, group.stump)) {
    runExplodeActions(view.getParticleSet('explosion', old.position), pieceTypes.yellow);
    showNext(view, element, old);
    old.removeFromParent();
  } else if (oldType === pieceTypes.ground) {
    runExplodeActions([view.getParticle('destroy_tile_front', old.position)], 'earth');
    element.setSprite(null);
    old.removeFromParent();
  } else {
    view.animationLayer.addChild(old);
    showNext(view, element, old);
    audioManager.playSound(AudioManager.sounds.eaten);
    const { fade, rock, step } = motions.lostLayer;
    const rocking = sequence(...rock.map((degrees) => rotateBy(step, degrees)));
    old.run(sequence(together(fadeOut(fade), rocking), removeSelf()));
  }
}

/** Replaces the old sprite with what is left of the obstacle, decorators included. */
function showNext(view: Match3ElementsLayer, element: Element, old: Sprite): void {
  element.setSprite(null);
  if (element.type === pieceTypes.empty) return;
  const next = createSpriteForElement(view, element);
  next.position = old.position;
  putOnBoard(view, element, next);
}

/** A layer of jelly bursts. */
export function animateJelly(view: Match3ElementsLayer, { sprite }: Element): void {
  if (sprite) runExplodeActions([view.getParticle('destroy_jelly_front', sprite.position)]);
}
