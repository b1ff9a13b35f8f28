/** The clocks on pieces show how many moves they leave, tick when few are left and ring at the end. */
import type { Element } from '../../model/objects/element';

export function updateAlarmClockMovesLabel({ alarmClockMoves, alarmClockMovesLabel }: Element): void {
  alarmClockMovesLabel?.setFrame(`alarm/${Math.max(0, alarmClockMoves ?? 0)}.png`);
}

export async function updateAlarmClockMoves(element: Element): Promise<void> {
  updateAlarmClockMovesLabel(element);
}
