/**
 * The records of all levels, by record key (`LevelLogic` makes it from a level's id). One table for the whole
 * game, filled by whoever loads level records, and read through `getLevelData` of `LevelLogic`.
 */
import type { LevelRecord } from '../match3_level/model/record';

export const levelData: Record<string, LevelRecord> = {};

export function addLevels(records: Readonly<Record<string, LevelRecord>>): void {
  Object.assign(levelData, records);
}
