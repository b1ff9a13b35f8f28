/**
 * Counts the animations of one step of a turn, so that the turn goes on when the last has ended. Each ends exactly once.
 * A watchdog names an animation that doesn't: its node has left the stage too early, or nobody has called. The step then
 * goes on without it, for a late picture is better than a board that waits for ever.
 */
import { type Action, call, director, log, type Node, sequence } from '../../../engine';

/** s of frames; shorter than the turn's own patience with a whole step */
const patience = 10;

export class StepCounter {
  private readonly pending = new Set<string>();
  private counted = 0;
  private tellAllEnded: (() => void) | undefined;
  private stopWatching = () => {};

  /** The name is for the log. Off stage nothing moves, so nothing has to end. */
  constructor(
    private readonly step: string,
    private readonly stage: Node,
  ) {}

  /** Counts one more animation. Call what it gives when that has ended. */
  add(name: string): () => void {
    const key = `${name} (${++this.counted})`;
    this.pending.add(key);
    return () => {
      if (this.pending.delete(key)) this.check();
      else log.error(`${this.step}: ${key} has ended before`);
    };
  }

  /** Runs an action that counts. */
  run(node: Node, action: Action, name: string): void {
    node.run(sequence(action, call(this.add(name))));
  }

  /** Ends with the last of those counted, at once when there is none. Ask when all have been counted. */
  allEnded(): Promise<void> {
    if (this.pending.size === 0) return Promise.resolve();
    this.watch();
    return new Promise((resolve) => {
      this.tellAllEnded = resolve;
    });
  }

  private check(): void {
    if (this.pending.size > 0 || !this.tellAllEnded) return;
    this.stopWatching();
    this.tellAllEnded();
    this.tellAllEnded = undefined;
  }

  private watch(): void {
    let waited = 0;
    this.stopWatching = director.onStep((seconds) => {
      if (!this.stage.isRunning) this.stopWatching();
      waited += seconds;
      if (waited < patience) return;
      log.error(`${this.step}: no end of ${[...this.pending].join(', ')}`);
      this.pending.clear();
      this.check();
    });
  }
}
