/** A portal swells briefly when a piece passes through. */
import { scaleTo, sequence, wait } from '../../../../engine';
import type { Portal } from '../../model/objects/portal';
import { motions } from '../timing';

export function animatePortal({ sprite }: Portal): void {
  const { duration, scale } = motions.portalPulse;
  sprite?.stopAllActions();
  sprite?.run(sequence(scaleTo(duration, scale), wait(duration), scaleTo(duration, 1)));
}
