/** The clocks on pieces show how many moves are left, tick when there are few and ring at the end. */
import {
  type Action,
  forever,
  moveBy,
  random,
  repeat,
  type Sprite,
  scaleTo,
  sequence,
  skewBy,
  together,
  wait,
} from '../../../../engine';
import type { Element } from '../../model/objects/element';
import { playAll } from '../clock';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { motions } from '../timing';

/** With this many moves left or fewer, a clock ticks continuously. */
const tickingMoves = 4;

export function updateAlarmClockMovesLabel({ alarmClockMoves, alarmClockMovesLabel }: Element): void {
  alarmClockMovesLabel?.setFrame(`alarm/${Math.max(0, alarmClockMoves ?? 0)}.png`);
}

/** Resolves when the clock has rung or ticked; a continuously ticking one keeps nobody waiting. */
export async function updateAlarmClockMoves(view: Match3ElementsLayer, element: Element): Promise<void> {
  const { alarmClockSprite: clock, alarmClockMoves } = element;
  if (!clock) return;
  const moves = alarmClockMoves ?? 0;
  if (moves > tickingMoves) await playAll(view, [[clock, createAlarmClockActions(clock)]]);
  updateAlarmClockMovesLabel(element);
  if (moves <= 0) {
    clock.stopAllActions();
    clock.scale = 1;
    clock.skewX = 0;
    await playAll(view, [[clock, createAlarmClockRingingActions(clock)]]);
  } else if (moves <= tickingMoves && clock.runningActionCount === 0) {
    clock.run(forever(createAlarmClockActions(clock)));
  }
}

/** One tick-tock: the clock stretches to one side, then to the other. */
function createAlarmClockActions({ width, height }: Sprite): Action {
  const { step, pause, lean, stretch, shift, lift } = motions.clockTick;
  const bendTo = (side: number) =>
    sequence(
      wait(pause),
      together(
        skewBy(step, lean * side),
        scaleTo(step, 1, stretch),
        moveBy(step, shift * width * side, lift * height),
      ),
      wait(pause),
      together(
        skewBy(step, -lean * side),
        scaleTo(step, 1, 1),
        moveBy(step, -shift * width * side, -lift * height),
      ),
    );
  const side = random.pick([-1, 1]);
  return sequence(bendTo(side), bendTo(-side));
}

/** The clock stays raised afterwards. */
function createAlarmClockRingingActions({ width, height }: Sprite): Action {
  const { step, times, lean, shift, lift } = motions.clockRing;
  const bend = (side: number) => together(skewBy(step, lean * side), moveBy(step, shift * width * side, 0));
  return sequence(
    moveBy(step, 0, lift * height),
    repeat(times, sequence(bend(1), bend(-1), bend(-1), bend(1))),
  );
}
