// One cell of a conveyor ring: the direction in which it carries what stands on it, and its neighbours in
// the ring.

import { type ConveyerType, conveyerTypes } from '../codes';

export class Conveyer {
  static readonly types = conveyerTypes;

  next: Conveyer | null = null;
  prev: Conveyer | null = null;
  /** The start and the end of a ring that is an open line. */
  isFirst = false;
  isLast = false;
  /** A turn. */
  angle = false;

  constructor(
    readonly column: number,
    readonly row: number,
    readonly type: ConveyerType,
  ) {}
}

/** The conveyors of one ring by cell key, in ascending order of the keys. */
export type ConveyerRing = ReadonlyMap<number, Conveyer>;
