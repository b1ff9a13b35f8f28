/** At the end of a move mice run from their pieces to neighbouring ones. */
import { call, moveTo, Sprite, sequence, together } from '../../../../engine';
import { AudioManager, audioManager } from '../../../lib/audio_manager';
import { decorators } from '../../model/codes';
import type { MouseMove } from '../../model/moves/obstacles';
import type { Element } from '../../model/objects/element';
import { decoratorNodeName } from '../../model/objects/view_nodes';
import { mouseRuns, playOnce } from '../idle/frame_runs';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { StepCounter } from '../step_counter';
import { timing } from '../timing';

const mouseName = decoratorNodeName(decorators.mouse);
const sittingMouse = 'mouse.png';

/** The rules have moved the mice already. */
export async function animateMice(view: Match3ElementsLayer, moves: readonly MouseMove[]): Promise<void> {
  if (moves.length === 0) return;
  audioManager.playSound(AudioManager.sounds.mouseJump);
  const counter = new StepCounter('animateMice', view);
  for (const [from, to] of moves) {
    const { x, y } = view.positionForElement(to);
    const mouse = takeMouse(from);
    mouse.position = view.positionForElement(from);
    view.animationLayer.addChild(mouse);
    const run = together(
      playOnce(mouseRuns[directionOf(from, to)]),
      moveTo(timing.mouseAnimationDuration, x, y),
    );
    const landed = counter.add(`${to.column}_${to.row}`);
    // In one call: settling takes the mouse from its layer, which ends its actions.
    mouse.run(
      sequence(
        run,
        call(() => {
          settle(mouse, to);
          landed();
        }),
      ),
    );
  }
  await counter.allEnded();
}

function directionOf(from: Element, to: Element): keyof typeof mouseRuns {
  if (to.column !== from.column) return to.column > from.column ? 'right' : 'left';
  return to.row > from.row ? 'up' : 'down';
}

function takeMouse({ sprite }: Element): Sprite {
  const shown = sprite?.childByName(mouseName);
  if (shown instanceof Sprite) return shown;
  const mouse = new Sprite(sittingMouse);
  mouse.name = mouseName;
  return mouse;
}

function settle(mouse: Sprite, { sprite }: Element): void {
  mouse.setFrame(sittingMouse);
  mouse.scale = 1;
  if (!sprite) return;
  mouse.setPosition(sprite.width / 2, sprite.height / 2);
  sprite.addChild(mouse);
}
