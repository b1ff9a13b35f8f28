import type { Level } from '../level';
import type { InteractionsMap } from '../matches/chain';
import type { BonusTarget, BoosterData } from '../matches/options';
import type { Element } from '../objects/element';
import type { Wrapper } from '../objects/wrapper';

export function boosterAvailableFor(_level: Level, _column: number, _row: number): boolean {
  throw new Error('to be written');
}
/** The pieces and covers hit and, for the crossed arrows only, the rays. */
export function applyBooster(
  _level: Level,
  _data: BoosterData,
): { elements: Element[]; wrappers: Wrapper[]; interactions: InteractionsMap | null } {
  throw new Error('to be written');
}
export function prepareBonus(_level: Level): BonusTarget[] {
  throw new Error('to be written');
}
/** One entry for each target, in order. */
export function applyBonus(
  _level: Level,
  _targets: readonly BonusTarget[],
): { target: Element; elements: Element[]; wrappers: Wrapper[] }[] {
  throw new Error('to be written');
}
