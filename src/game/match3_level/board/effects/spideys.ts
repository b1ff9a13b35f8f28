/**
 * Spiders live on ground and gold and flee from a hit to a neighbouring piece. The rules say from where to where;
 * here they jump, or rustle below a leaf.
 */
import { type Action, call, moveBy, type Point, scaleTo, sequence, together } from '../../../../engine';
import { SpineAnimation } from '../../../components/rewards/spine_animation';
import { positions } from '../../../layout/positions';
import { pieceTypes } from '../../model/codes';
import type { Chain } from '../../model/matches/chain';
import type { Element } from '../../model/objects/element';
import type { Wrapper } from '../../model/objects/wrapper';
import { updateElement } from '../building/pieces';
import { spideyName, startIdleAnimationFor } from '../idle/idle_animations';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { motions } from './motions';

function spideyOn({ sprite }: Element): SpineAnimation | undefined {
  const spidey = sprite?.childByName(spideyName);
  return spidey instanceof SpineAnimation ? spidey : undefined;
}

/** The piece is leaving, so its spider waits on the one it will jump to. */
export function handOverSpidey(piece: Element): void {
  const { spideyTo } = piece;
  const spidey = spideyOn(piece);
  if (!spideyTo || !spidey) return;
  spideyTo.sprite?.addChild(spidey);
  piece.spideyTo = null;
}

/** Nothing waits for what this starts. */
export function animateSpideys(view: Match3ElementsLayer, { spideys }: Chain): void {
  for (const piece of spideys ?? []) {
    const { spideyFrom } = piece;
    piece.spideyFrom = null;
    if (spideyFrom) spideyFrom.spideyTo = null;
    // A rebuilt piece already shows a spider if there is one on it now.
    if (piece.type !== pieceTypes.empty && !(spideyFrom && spideyOn(piece))) updateElement(view, piece);
    const wrapper = view.level.wrapperByPosition(piece.column, piece.row);
    if (wrapper) rustle(wrapper);
    else if (spideyFrom) runSpideyAnimation(view, spideyFrom, piece);
    else appear(spideyOn(piece));
  }
}

function rustle({ sprite }: Wrapper): void {
  const { way, durations } = motions.coverShake;
  sprite?.run(sequence(...way.map((x, i) => moveBy(durations[i] ?? 0, x, 0))));
}

function appear(spidey: SpineAnimation | undefined): void {
  if (!spidey) return;
  const { duration, easing } = motions.spiderAppears;
  const { scaleX, scaleY } = spidey;
  spidey.scale = 0;
  spidey.run(scaleTo(duration, scaleX, scaleY).ease(easing));
}

function runSpideyAnimation(view: Match3ElementsLayer, from: Element, to: Element): void {
  const spidey = spideyOn(to);
  if (!spidey) return;
  const start = view.positionForElement(from);
  const end = view.positionForElement(to);
  const way = { x: end.x - start.x, y: end.y - start.y };
  const { timeScale, half, grown } = motions.spiderJump;
  view.animationLayer.addChild(spidey);
  spidey.position = start;
  spidey.timeScale = timeScale;
  spidey.play('jump');
  // It faces left.
  const side = way.x === 0 ? Math.sign(spidey.scaleX) : -Math.sign(way.x);
  spidey.scaleX = side;
  spidey.scaleY = 1;
  const turn = sequence(scaleTo(half, side * grown, grown), scaleTo(half, side, 1));
  const land = call(() => landOn(view, to, spidey));
  spidey.run(sequence(together(jump(way), turn), land));
}

function jump({ x, y }: Point): Action {
  const { half, up, down, sideways } = motions.spiderJump;
  if (x === 0 && y > 0) {
    return sequence(
      moveBy(half, 0, y + up.overshoot).ease(up.rise),
      moveBy(half, 0, -up.overshoot).ease(up.fall),
    );
  }
  if (x === 0) {
    const { duration, height } = down.crouch;
    return sequence(
      moveBy(duration, 0, height).ease(down.easing),
      moveBy(down.fall, 0, y - height).ease(down.easing),
    );
  }
  return together(
    moveBy(2 * half, x, y).ease(sideways.easing),
    sequence(moveBy(half, 0, sideways.height), moveBy(half, 0, -sideways.height)),
  );
}

function landOn(view: Match3ElementsLayer, piece: Element, spidey: SpineAnimation): void {
  spidey.removeFromParent();
  // Meanwhile the piece may have gone, or been rebuilt with its spider.
  if (!piece.sprite || spideyOn(piece)) return;
  spidey.timeScale = 1;
  spidey.position = positions.match3SpideyPosition();
  piece.sprite.addChild(spidey);
  startIdleAnimationFor(view, piece, piece.sprite);
}
