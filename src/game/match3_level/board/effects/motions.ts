/**
 * How the effects of a cascade move, as one table. Times are in seconds, distances in design pixels, rotations in
 * degrees clockwise; values shared by several kinds of motion are in `timing`.
 */
import { backOut, easeIn, easeInOut, easeOut } from '../../../../engine';

const cell = 114;

export const motions = {
  /** A removed piece shrinks away, over `timing.scaleDuration`. */
  removal: { scale: 0.1, easing: easeOut(0.25) },

  /** A special piece grows from almost nothing. Times are fractions of `timing.elementGenerationDurations`. */
  birth: {
    scale: 0.01,
    rest: 1 / 3,
    swell: { share: 0.8, scale: 1.2 },
    settle: { share: 0.2, easing: easeOut(2) },
  },

  /** From the middle of a run to its ends. */
  runTrail: 0.4,
  /** Besides the fixed cells, the rays of two crystals hit this many random ones. */
  randomRays: 10,

  wheelEnd: { rest: 0.3, fade: 0.3 },
  basketLeaves: { rest: 0.2, duration: 0.5, rise: 2 * cell },

  sandSound: 0.2,
  /** A cover with a spider below it; it ends where it began. */
  coverShake: { way: [-5, 10, -10, 10, -10, 5], durations: [0.025, 0.05, 0.05, 0.05, 0.05, 0.025] },
  spiderAppears: { duration: 0.3, easing: backOut() },
  spiderJump: {
    /** Of the skeleton. */
    timeScale: 2,
    /** It is largest halfway. */
    grown: 1.1,
    half: 0.2,
    up: { overshoot: 20, rise: easeOut(2), fall: easeIn(2) },
    down: { crouch: { duration: 0.05, height: 20 }, fall: 0.35, easing: easeInOut(2) },
    sideways: { height: 50, easing: easeInOut(1.2) },
  },

  /** A picture swells and dips before it flies. */
  goalPicture: {
    swell: { duration: 0.25, scale: 1.3, sink: cell / 2, easing: easeOut(0.25) },
    flight: easeOut(0.3),
  },
  foundItem: {
    swell: { duration: 0.3, scale: 1.3, easing: easeOut(0.3) },
    pause: 0.3,
    /** Relative to the time a picture takes. */
    haste: 0.5,
    /** The maximum. */
    scale: 0.4,
    drift: { duration: 0.5, x: -50, y: 50 },
  },

  progressStar: {
    appear: { duration: 0.25, scale: 0.3, easing: easeIn(0.25) },
    pause: 0.5,
    /** It arrives larger than the star that it fills. */
    flight: { duration: 0.4, scale: 1.5 },
    land: { duration: 0.4, opacity: 150 },
  },
  /** From one star of the finishing bonus to the next. */
  bonusStarStagger: 0.15,
} as const;
