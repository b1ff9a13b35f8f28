import type { Level } from '../level';
import type { Element } from '../objects/element';

export function fillHoles(_level: Level, _callback: (moved: Element[]) => void): void {
  throw new Error('to be written');
}
