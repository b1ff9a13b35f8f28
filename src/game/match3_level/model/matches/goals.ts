import type { Level } from '../level';
import type { Chain } from './chain';

export function updateGoals(_level: Level, _chains: readonly Chain[]): number {
  throw new Error('to be written');
}
