// What a node may listen to. Listeners belong to their node: they sleep off stage, can be paused with the
// whole subtree, and end when the node is taken out.
import type { Point } from '../geometry';
import type { Node } from '../node';

/** One finger or mouse button from pressing to lifting, in screen coordinates. */
export interface Touch {
  readonly x: number;
  readonly y: number;
  readonly start: Point;
  readonly previous: Point;
}

interface Lasting {
  /** A widget's own listener: it survives taking the widget out, so that the widget works wherever it goes. */
  lasting?: boolean;
}

export interface TouchHandlers extends Lasting {
  /** Answers whether the node takes this touch; only then the others follow. */
  began(touch: Touch): boolean;
  moved?(touch: Touch): void;
  ended?(touch: Touch): void;
  cancelled?(touch: Touch): void;
  /** The touch it had taken ended while it could not hear (paused, covered by a dialog): only mend your looks. */
  lost?(): void;
  /**
   * The mouse wheel turned over the page, with or without a touch; `distance` is how far things should move up.
   * Answers whether it was of use here; if not, the node below is asked.
   */
  wheel?(place: Point, distance: number): boolean;
  /** Whether something is there to be pressed: the mouse pointer becomes a hand. */
  isButtonAt?(place: Point): boolean;
  /** Hides a taken touch from the nodes below; true by default. */
  swallow?: boolean;
}

export interface KeyHandlers extends Lasting {
  pressed?(key: string): void;
  released?(key: string): void;
}

export type MouseHandler = (place: Point) => void;

export interface Hearing {
  readonly touch?: TouchHandlers;
  readonly mouse?: MouseHandler;
  readonly key?: KeyHandlers;
}

export class Listener {
  paused = false;
  removed = false;

  constructor(
    readonly node: Node,
    readonly hears: Hearing,
    readonly lasting = false,
  ) {}
}
