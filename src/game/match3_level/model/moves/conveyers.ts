import type { Level } from '../level';
import type { Element } from '../objects/element';
import type { Wrapper } from '../objects/wrapper';

export type Step = readonly [column: number, row: number];

export interface ConveyerMove {
  element: Element | Wrapper;
  moveTo: Step;
  direction: Step;
  previousDirection: Step;
  nextDirection: Step;
  isOnBlockedPath: boolean;
  isOnLastConveyer: boolean;
}

export function decodeConveyers(_level: Level): void {
  throw new Error('to be written');
}
export function decodePortals(_level: Level): void {
  throw new Error('to be written');
}
export function updateElementsOnConveyers(_level: Level): ConveyerMove[] {
  throw new Error('to be written');
}
