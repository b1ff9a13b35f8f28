/** At the end of a move mice run from their pieces to neighbouring ones. */
import { moveTo, Sprite, together } from '../../../../engine';
import { AudioManager, audioManager } from '../../../assets/audio_manager';
import { decorators } from '../../model/codes';
import type { MouseMove } from '../../model/moves/obstacles';
import type { Element } from '../../model/objects/element';
import { decoratorNodeName } from '../../model/objects/view_nodes';
import { type Play, playAll } from '../clock';
import { mouseRuns, playOnce } from '../idle/frame_runs';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { timing } from '../timing';

const mouseName = decoratorNodeName(decorators.mouse);
const sittingMouse = 'mouse.png';

/** The rules have already moved the mice. */
export async function animateMice(view: Match3ElementsLayer, moves: readonly MouseMove[]): Promise<void> {
  if (moves.length === 0) return;
  audioManager.playSound(AudioManager.sounds.mouseJump);
  const mice = moves.map(([from]) => takeMouse(view, from));
  const runs = moves.map(([from, to], index): Play => {
    const { x, y } = view.positionForElement(to);
    const run = playOnce(mouseRuns[directionOf(from, to)]);
    return [mice[index], together(run, moveTo(timing.mouseAnimationDuration, x, y))];
  });
  await playAll(view, runs);
  for (const [index, [, to]] of moves.entries()) settle(mice[index], to);
}

function directionOf(from: Element, to: Element): keyof typeof mouseRuns {
  if (to.column !== from.column) return to.column > from.column ? 'right' : 'left';
  return to.row > from.row ? 'up' : 'down';
}

/** Off its piece, above the board. */
function takeMouse(view: Match3ElementsLayer, from: Element): Sprite {
  const shown = from.sprite?.childByName(mouseName);
  const mouse = shown instanceof Sprite ? shown : new Sprite(sittingMouse);
  mouse.position = view.positionForElement(from);
  view.animationLayer.addChild(mouse, 0, mouseName);
  return mouse;
}

function settle(mouse: Sprite, { sprite }: Element): void {
  mouse.setFrame(sittingMouse);
  mouse.scale = 1;
  if (!sprite) return;
  mouse.setPosition(sprite.width / 2, sprite.height / 2);
  sprite.addChild(mouse);
}
