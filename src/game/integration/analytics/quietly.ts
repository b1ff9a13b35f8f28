/** Nobody waits for a report, so one that fails is only logged: it must not disturb the screen that made it. */
import { log } from '../../../engine';

export function quietly(report: () => void): void {
  try {
    report();
  } catch (error) {
    log.error('A report could not be sent', error);
  }
}
