import { timers } from '../../engine';

/** Ends with the promise, or without it after so many seconds: what only adorns the game must not hold it up. */
export const atMost = (seconds: number, promise: Promise<unknown>): Promise<unknown> =>
  Promise.race([promise, new Promise((resolve) => timers.after(seconds * 1000, () => resolve(undefined)))]);
