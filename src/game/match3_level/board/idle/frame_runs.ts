/** The frames of everything on the board that is animated frame by frame. */
import { type Action, animate, forever } from '../../../../engine';
import { timing } from '../timing';

export interface FrameRun {
  readonly frames: readonly string[];
  /** s */
  readonly frameDuration: number;
}

const numbered = (first: number, last: number, nameOf: (number: number) => string): string[] =>
  Array.from({ length: last - first + 1 }, (_, i) => nameOf(first + i));

const fourDigits = (number: number): string => String(number).padStart(4, '0');

const mouse = (first: number, last: number): FrameRun => ({
  frames: numbered(first, last, (number) => `mouse_${fourDigits(number)}.png`),
  frameDuration: timing.mouseSpriteAnimationDuration,
});

const booster = (name: string, last: number, frameDuration: number): FrameRun => ({
  frames: numbered(0, last, (number) => `boosters/${name}_${number}.png`),
  frameDuration,
});

export const mouseRuns = {
  right: mouse(0, 10),
  left: mouse(10, 20),
  up: mouse(20, 30),
  down: mouse(30, 40),
} as const;

export const frameRuns = {
  dirt: {
    frames: numbered(0, 14, (number) => `water/water_${fourDigits(number)}.png`),
    frameDuration: timing.dirtAnimationDuration,
  },
  web: {
    frames: [...numbered(0, 14, (number) => `web/web_${fourDigits(number)}.png`), 'web.png'],
    frameDuration: timing.webAnimationDuration,
  },
  singleArrow: booster('horizontal_arrow', 16, timing.arrowAnimationDuration),
  crossedArrows: booster('crossed_arrow', 16, timing.arrowAnimationDuration),
  balloon: booster('balloon', 5, timing.balloonAnimationDuration),
} as const satisfies Record<string, FrameRun>;

export const playOnce = ({ frames, frameDuration }: FrameRun): Action => animate(frames, frameDuration);

/** Loops from the given frame, so that neighbours don't move in step. */
export function playRound({ frames, frameDuration }: FrameRun, start: number): Action {
  return forever(animate([...frames.slice(start), ...frames.slice(0, start)], frameDuration));
}
