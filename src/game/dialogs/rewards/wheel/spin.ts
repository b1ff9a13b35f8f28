/**
 * How the wheel of fortune turns, in numbers: it speeds up, slows down until a pin rests against the pointer, half a
 * sector past the prize, and rolls back to the middle of the prize. Angles are in degrees, clockwise, times in
 * seconds.
 */
import { type Easing, easeInOut, quadIn, quadOut } from '../../../../engine';
import type { GachaKey } from '../../../models/event_server/tables';

/** Counter-clockwise on the disc, the first one under the pointer at rotation 0. */
export const sectors: readonly string[] = [
  'booster_crossed_arrows',
  'money_10',
  'money_30',
  'unlimited_lives_30',
  'booster_hammer',
  'money_100',
  'unlimited_lives_15',
  'booster_crystal',
] satisfies GachaKey[];
const sectorAngle = 360 / sectors.length;

const speedUpAcceleration = 200;
const targetSpeed = 600;
const extraTurns = 3;
const overshoot = sectorAngle / 2;
const rollBackTime = 2;

export interface Turn {
  readonly degrees: number;
  readonly seconds: number;
  readonly easing: Easing;
}

/** Starting from the disc's current rotation; each phase begins at the speed at which the previous one ended. */
export function turnsTo(key: string, rotation: number): { speedUp: Turn; runOut: Turn; rollBack: Turn } {
  const speedingUp = targetSpeed / speedUpAcceleration;
  const speedUp = { seconds: speedingUp, degrees: (targetSpeed * speedingUp) / 2, easing: quadIn };
  const toZero = 360 - ((rotation + speedUp.degrees) % 360);
  const way = toZero + 360 * extraTurns + sectors.indexOf(key) * sectorAngle + overshoot;
  return {
    speedUp,
    runOut: { seconds: (2 * way) / targetSpeed, degrees: way, easing: quadOut },
    rollBack: { seconds: rollBackTime, degrees: -overshoot, easing: easeInOut(2) },
  };
}

// ---- the pointer

/** How far a pin pushes the cap, from 17 degrees into a sector, in steps of one degree. */
const capAngles = [
  -1, -4, -8, -10, -14, -17, -20, -22, -25, -27, -29, -30, -32, -33, -34, -34, -34, -34, -34,
] as const;
const firstTouch = 17;
const lastTouch = firstTouch + capAngles.length - 1;
/** The speed of the cap swinging back, per second. */
const pointerWeight = 110;

/** The cap's next angle: it swings back until a pin holds it up, and follows one that rolls back. */
export function moveCap(cap: number, disc: number, seconds: number, isRollingBack: boolean): number {
  const swung = Math.min(0, cap + pointerWeight * seconds);
  const touched = (disc % sectorAngle) - firstTouch;
  const [before, after] = touched < 0 ? [] : capAngles.slice(Math.floor(touched));
  if (before === undefined || after === undefined) return swung;
  const pushed = before + (after - before) * (touched % 1);
  return isRollingBack ? pushed : Math.min(swung, pushed);
}

/** Increases by one whenever a pin snaps past the pointer. */
export const pinsPassed = (disc: number): number => Math.floor((disc - lastTouch) / sectorAngle);
