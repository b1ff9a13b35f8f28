// How a level went: one entry for each recorded move and counts for the whole level. The record is sent with
// the won or lost level; the separate statistics belong to a level under test.

import type { statisticNames } from './constants';
import type { Level } from './level';
import type { Chain } from './matches/chain';
import type { MatchOptions } from './matches/options';
import type { Element } from './objects/element';

export interface MoveEntry {
  type: 'move' | 'booster' | 'shuffle' | 'auto';
  /** Milliseconds. */
  duration: number;
  sourceColumn?: number;
  sourceRow?: number;
  targetColumn?: number;
  targetRow?: number;
  booster?: string;
  specials?: number[];
  number: number;
  chainsCount: number;
  score: number;
  goal_1: number;
  goal_2: number;
  goal_3: number;
  praise?: string;
}

export interface ProgressData {
  moves: MoveEntry[];
  shuffles: number;
  finishingMatches: number;
  startingMatch?: true;
  isFinished?: boolean;
  startupBoosters: string[];
  ingameBoosters: Record<string, number> | { name: string; amount: number }[];
  /** Milliseconds since the epoch by the device's clock, like the two below. */
  startedAt?: number;
  moveStartedAt?: number;
  finishedAt?: number;
  movesPurchased?: number;
  movesLeft?: number;
  movesMade?: number;
  /** Seconds. */
  levelDuration?: number;
  finishingDuration?: number;
}

export interface LevelStatistics {
  startupBoosters?: readonly string[];
  generatedBoosters?: Record<string, number>;
  ingameBoosters?: Record<string, number>;
  timestamp?: number;
  level_id?: number | null;
  revision_id?: number | null;
  levelCompleted?: boolean;
  movesLeft?: number;
  score?: number;
  stars?: number;
  movesPurchased?: number;
  goals?: Record<string, string>;
}

export function collectStatistic(
  level: Level,
  name: typeof statisticNames.generatedBoosters | typeof statisticNames.ingameBoosters,
  value: string,
): void {
  const counts = level.stats[name] ?? {};
  counts[value] = (counts[value] ?? 0) + 1;
  level.stats[name] = counts;
}

export function startTrackingMove(_level: Level, _options: MatchOptions): void {}
export function setTrackingMoveChain(_level: Level, _chain: Chain): void {}
export function endTrackingMove(
  _level: Level,
  _chainsCount: number,
  _pieces: readonly Element[],
  _praise: string,
): void {}
export function getProgressData(level: Level): ProgressData {
  return level.progressData;
}
export function sendStatistics(_level: Level): void {}
