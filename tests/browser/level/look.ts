// Runs in the game's page: tells what a player sees of the level that is being played, and lets time pass.
import { dialogStack, director, random, view } from '../../../src/engine';
import { isInputEnabled } from '../../../src/game/lib/input_switch';
import { Match3Scene } from '../../../src/game/match3_level/match3_scene';
import type { Level } from '../../../src/game/match3_level/model/level';
import type { Element } from '../../../src/game/match3_level/model/objects/element';
import { chooseSwap } from '../../../src/game/match3_level/turn/testing/fair_player';
import { Tutorial } from '../../../src/game/tutorials/tutorial';

/** Pixels of the page. */
export interface Place {
  readonly x: number;
  readonly y: number;
}

export interface LevelLook {
  readonly levelId: string;
  readonly moves: number;
  /** The name of the dialog that lies above it. */
  readonly dialog: string | undefined;
  /** The step that the tutorial asks for. */
  readonly guide: string | undefined;
  /** The player's next swap, while the level waits for one. */
  readonly swap: readonly [Place, Place] | undefined;
}

/** The level workshop's fair player says which swap; a tutorial leaves him no choice. */
function choosePair(level: Level): readonly Element[] | undefined {
  if (!Tutorial.isBlocking()) return chooseSwap(level, random.next);
  return level.possibleSwaps.find((pair) => pair.every((element) => element.isAvailableForEventProcess()));
}

export function lookAtLevel(): LevelLook | undefined {
  const { scene } = director;
  const canvas = document.querySelector('canvas')?.getBoundingClientRect();
  if (!(scene instanceof Match3Scene) || !canvas) return undefined;
  const { level, elementsLayer } = scene.match3GameLayer;
  const unit = canvas.width / view.width;
  const dialog = dialogStack.top?.name;
  // During a turn the list of swaps is that of the last move.
  const canMove = isInputEnabled() && level.hasPossibleSwaps() && !level.isFinished() && !dialog;
  const swap = canMove
    ? choosePair(level)?.map(({ column, row }) => {
        const { x, y } = elementsLayer.coordsForPosition(column, row);
        return { x: canvas.left + x * unit, y: canvas.bottom - y * unit };
      })
    : undefined;
  return {
    levelId: String(level.id),
    moves: level.moves,
    dialog,
    guide: Tutorial.currentStep ? `${Tutorial.currentStep} ${Tutorial.iteration}` : undefined,
    swap: swap?.[0] && swap[1] && [swap[0], swap[1]],
  };
}

const frame = 1 / 30;

/** Plays so many seconds of a frozen game without drawing them, which takes a small part of that time. */
export async function passTime(seconds: number): Promise<void> {
  for (let left = seconds; left > 0; left -= frame) {
    director.step(frame);
    // Answers and promises have their turn.
    await new Promise((resolve) => setTimeout(resolve));
  }
}
