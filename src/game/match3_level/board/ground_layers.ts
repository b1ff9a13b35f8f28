/** What the board asks of its layers of sand and walls. */
import { Node } from '../../../engine';
import type { Level } from '../model/level';
import type { Wall } from '../model/objects/wall';

export class SandsStandIn extends Node {
  setLevel(_level: Level): void {}
  updateTiles(): void {}
  /** Shows sand that has just spread into a cell, after a delay in seconds. */
  animateTile(_column: number, _row: number, _delay: number): void {}
}

export class WallsStandIn extends Node {
  setLevel(_level: Level): void {}
  updateTiles(): void {}
  updateWall(_wall: Wall): void {}
}
