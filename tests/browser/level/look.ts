// Runs in the game's page: tells what a player sees of the level that is being played, and lets time pass.
import { dialogStack, director, view } from '../../../src/engine';
import { isInputEnabled } from '../../../src/game/lib/input_switch';
import { Match3Scene } from '../../../src/game/match3_level/match3_scene';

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
  /** The game waits for the player. */
  readonly canMove: boolean;
  /** Where a swap is possible; during a tutorial, the one that it asks for. */
  readonly swap: readonly [Place, Place] | undefined;
}

/** `pick` chooses among the possible swaps, 0 to below 1. */
export function lookAtLevel(pick: number): LevelLook | undefined {
  const { scene } = director;
  const canvas = document.querySelector('canvas')?.getBoundingClientRect();
  if (!(scene instanceof Match3Scene) || !canvas) return undefined;
  const { level, elementsLayer } = scene.match3GameLayer;
  const unit = canvas.width / view.width;
  const swaps = level.possibleSwaps.filter((pair) =>
    pair.every((element) => element.isAvailableForEventProcess()),
  );
  const swap = swaps[Math.floor(pick * swaps.length)]?.map(({ column, row }) => {
    const { x, y } = elementsLayer.coordsForPosition(column, row);
    return { x: canvas.left + x * unit, y: canvas.bottom - y * unit };
  });
  return {
    levelId: String(level.id),
    moves: level.moves,
    dialog: dialogStack.top?.name,
    canMove: isInputEnabled() && !level.isFinished(),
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
