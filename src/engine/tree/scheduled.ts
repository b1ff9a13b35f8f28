// A call that a node's scheduler makes once or again and again. It sleeps while the node is off stage and dies
// when the node is taken out.
import type { Body } from './body';
import type { Ticker } from './ticking';

/** Sums of frame times miss a whole number by a hair; a call must not slip a frame for that. */
const HAIR = 1e-6;

export class Scheduled implements Ticker {
  ended = false;
  listed = false;
  private elapsed = 0;

  constructor(
    readonly body: Body,
    private readonly fn: (seconds: number) => void,
    private readonly seconds: number,
    private readonly once: boolean,
  ) {}

  tick(seconds: number): void {
    this.elapsed += seconds;
    if (this.once) {
      if (this.elapsed < this.seconds - HAIR) return;
      this.ended = true;
      this.fn(this.elapsed);
    } else if (this.seconds <= 0) {
      this.fn(seconds);
    } else {
      while (!this.ended && this.body.isRunning && this.elapsed >= this.seconds - HAIR) {
        this.elapsed -= this.seconds;
        this.fn(this.seconds);
      }
    }
  }
}
