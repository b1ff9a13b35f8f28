/** Nobody waits for a report, so a failure is only logged: it must not affect the screen that sent it. */
import { log } from '../../../engine';

export function quietly(report: () => void): void {
  try {
    report();
  } catch (error) {
    log.error('A report could not be sent', error);
  }
}
