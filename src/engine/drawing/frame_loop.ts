// Plays the game frame by frame as the browser asks for pictures. Where time jumps (a hidden page, a phone that was
// locked, a long decoding) the game goes on from where it was. Test pages may stop the loop and play frames by hand.
import { director } from '../director';

/** After a pause this many times as long as usual, the usual frame time is played. */
const HICCUP = 3;
const LONGEST_FRAME = 0.1;
const SHORTEST_FRAME = 0.001;
const STEP = 1 / 60;

/** How much of the time that has passed is played. A browser's first frame may lie before its own start. */
export function frameTimer(): (passed: number) => number {
  let usual = STEP;
  return (difference) => {
    const passed = Math.max(0, difference);
    const played = passed > usual * HICCUP ? usual : passed;
    // A slow device raises what is usual within some frames.
    const now = usual * 0.9 + Math.min(passed, usual * HICCUP) * 0.1;
    usual = Math.min(LONGEST_FRAME, Math.max(SHORTEST_FRAME, now));
    return played;
  };
}

/** Answers and promises that wait have their turn. Browsers let 4 ms pass before a timer's, however short it is. */
export function nextTask(): Promise<void> {
  return new Promise((resolve) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => {
      port1.close();
      resolve();
    };
    port2.postMessage(undefined);
  });
}

export class FrameLoop {
  /** Nothing moves but by `play`. */
  isStopped = false;

  constructor(private readonly draw: () => void) {}

  start(): void {
    const timeToPlay = frameTimer();
    let last = performance.now();
    const frame = (now: number) => {
      requestAnimationFrame(frame);
      const seconds = timeToPlay((now - last) / 1000);
      last = now;
      if (!this.isStopped) this.step(seconds);
    };
    requestAnimationFrame(frame);
  }

  /**
   * Plays so many seconds in frames of the usual length, of which only the last is drawn. Promises that wait go on after
   * each.
   */
  async play(seconds: number): Promise<void> {
    let left = seconds;
    for (; left > STEP; left -= STEP) {
      director.step(STEP);
      await nextTask();
    }
    this.step(Math.max(0, left));
    await nextTask();
  }

  private step(seconds: number): void {
    try {
      director.step(seconds);
    } finally {
      // A fault in one step is reported by the page; the picture goes on.
      this.draw();
    }
  }
}
