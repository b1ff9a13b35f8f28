import type { Level } from '../level';
import type { InteractionsMap } from '../matches/chain';
import type { Element } from '../objects/element';

/** Appends the four lines through the centre: down, up, left, right. */
export function crossInteraction(_level: Level, _centre: Element, _map: InteractionsMap): void {
  throw new Error('to be written');
}
