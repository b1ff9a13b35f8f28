// What the rules of a level ask of the rest of the game: the time, the level records, the tutorial, the
// place of a boss's basket on the screen, and where reports go. The game connects its own answers once at
// start; without them the plain stand-ins below let a level play through at once, alone and silently, as
// tests, the benchmark and the level workshop want it.

import type { Element } from './objects/element';
import type { LevelStatistics } from './progress';
import { type RandomSource, seededRandom } from './random';
import type { LevelId, LevelRecord } from './record';

export interface BoardEnvironment {
  /** Draws for levels that were given no source of their own. */
  random: RandomSource;
  /** Milliseconds since the epoch by the device's clock. */
  now(): number;
  /** Runs the next slice of a long refill after the engine has had its turn. */
  later(next: () => void): void;
  levelRecord(id: LevelId): LevelRecord | undefined;
  /** The id under which a level is played; only a theater level's differs, as it names the set in play. */
  playedLevelId(id: LevelId): LevelId;
  /** Whether a running tutorial holds the piece back from the player. */
  isHeldBackByTutorial(piece: Element): boolean;
  /** Where a boss's basket stands on the screen; nothing when it is not drawn. */
  basketPosition(boss: Element): { x: number; y: number } | null;
  warn(text: string): void;
  error(text: string): void;
  logDebugEvent(name: string, data: Readonly<Record<string, string>>): void;
  sendStatistics(statistics: LevelStatistics): void;
}

export const plainEnvironment: Readonly<BoardEnvironment> = {
  random: seededRandom(1),
  now: () => 0,
  later: (next) => next(),
  levelRecord: () => undefined,
  playedLevelId: (id) => id,
  isHeldBackByTutorial: () => false,
  basketPosition: () => null,
  warn: () => {},
  error: () => {},
  logDebugEvent: () => {},
  sendStatistics: () => {},
};

/** The answers in force. The game has one tutorial, one clock and one log, so this stands once. */
export const environment: BoardEnvironment = { ...plainEnvironment };

export function connectBoard(answers: Partial<BoardEnvironment>): void {
  Object.assign(environment, answers);
}
