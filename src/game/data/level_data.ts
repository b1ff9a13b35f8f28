/**
 * The records of all levels that are at hand, by record key (`LevelLogic` makes it from a level's id). One table for the
 * whole game, filled by whoever loads level records, and read through `getLevelData` of `LevelLogic`.
 */
import type { LevelRecord } from '../match3_level/model/record';

export const levelData: Record<string, LevelRecord> = {};

export function addLevels(records: Readonly<Record<string, LevelRecord>>): void {
  Object.assign(levelData, records);
}

/** A record that is made when it is first read. */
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
