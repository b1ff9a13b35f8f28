import type { Level } from '../level';
import type { Chain } from './chain';
import type { MatchOptions } from './options';

export function processMatches(_level: Level, _options: MatchOptions = {}): Chain[] {
  throw new Error('to be written');
}
