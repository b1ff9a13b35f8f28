/**
 * The records of all levels loaded so far, by record key (`LevelLogic` derives it from a level's id). One table for
 * the entire game, filled by whatever loads level records, and read through `getLevelData` of `LevelLogic`.
 */
import type { LevelRecord } from '../match3_level/model/record';

export const levelData: Record<string, LevelRecord> = {};

export function addLevels(records: Readonly<Record<string, LevelRecord>>): void {
  Object.assign(levelData, records);
}

/** Adds a record that is created when it is first read. */
export function addLevelPage(key: string, read: () => LevelRecord): void {
  const define = (property: PropertyDescriptor) =>
    Object.defineProperty(levelData, key, { configurable: true, enumerable: true, ...property });
  define({
    get() {
      const value = read();
      define({ value, writable: true });
      return value;
    },
    set: (value: LevelRecord) => define({ value, writable: true }),
  });
}
