// One end of a portal pair. Pieces that fall into the in end come out of the out end, at most
// `maxFalling` of them in one refill, so that two portals can never feed each other for ever.

import { type PortalType, portalTypes } from '../codes';

export class Portal {
  static readonly types = portalTypes;

  /** The other end. */
  pair: Portal | null = null;
  index = 0;
  fallingCounter = 0;
  readonly maxFalling = 81;

  constructor(
    readonly column: number,
    readonly row: number,
    readonly type: PortalType,
  ) {}

  isIn(): boolean {
    return this.type === portalTypes.in;
  }

  isOut(): boolean {
    return this.type === portalTypes.out;
  }
}
