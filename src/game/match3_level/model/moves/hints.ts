import type { Level } from '../level';
import type { Element } from '../objects/element';

export type Direction = 'top' | 'down' | 'left' | 'right';
export interface Hint {
  direction: Direction;
  elements: Element[];
}

export function getElementsForHint(_level: Level): Hint {
  throw new Error('to be written');
}
