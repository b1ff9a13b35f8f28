/**
 * The player's three saved records: "state", "progress" and "eventProgress", each a JSON text in local storage.
 *
 * They are written at every change, so even after a crash they are at most one write apart. On the native build, the
 * only one that reads them back, each has a twin: the same text under another key. A record that can't be read is set
 * aside and its twin takes its place, so damage costs at most one change.
 */
import { log, storage } from '../../../engine';
import { Integration } from '../../platform/integration';

const playerRecords = ['state', 'progress', 'eventProgress'] as const;

const twinKey = (key: string): string => `${key}_copy`;
const damagedKey = (key: string): string => `${key}_damaged`;
const twinsOfOthers = (key: string): string[] => playerRecords.filter((name) => name !== key).map(twinKey);

export type SavedRecord = Record<string, unknown>;

const damaged = Symbol('damaged');

/** Parses a record; nothing for a missing text or null. An empty text is a truncated one. */
function parseRecord(text: string | undefined): SavedRecord | typeof damaged | undefined {
  if (text === undefined) return undefined;
  try {
    const value: unknown = JSON.parse(text);
    if (value === null) return undefined;
    return typeof value === 'object' && !Array.isArray(value) ? (value as SavedRecord) : damaged;
  } catch {
    return damaged;
  }
}

/** Stores a text. If storage is full, it drops the spare texts one by one until there is room. */
function storeText(key: string, text: string, spareKeys: readonly string[]): void {
  if (storage.set(key, text)) return;
  for (const spare of spareKeys) {
    storage.remove(spare);
    if (storage.set(key, text)) return;
  }
}

/** Copies the text stored under the key to where no later save can overwrite it. */
export function setAside(key: string): void {
  const text = storage.get(key);
  if (text) storeText(damagedKey(key), text, twinsOfOthers(key));
}

const debugPlayerKey = 'debug_player';

/**
 * A debug player is saved in place of the device's own, whose records are set aside at the first start with the debug
 * file: after that the records are the debug player's.
 */
export function noteDebugPlayer(isPlaying: boolean): void {
  if (!isPlaying) storage.remove(debugPlayerKey);
  else if (storage.get(debugPlayerKey) === undefined) {
    for (const key of playerRecords) setAside(key);
    storage.set(debugPlayerKey, 'true');
  }
}

/** Reads a saved record, or its twin if the record is damaged or missing; nothing if neither can be read. */
export function readPlayerRecord(key: string): SavedRecord | undefined {
  const text = storage.get(key);
  const record = parseRecord(text);
  if (record !== damaged && text !== undefined) return record;

  const twin = storage.get(twinKey(key));
  const restored = parseRecord(twin);
  if (text !== undefined) {
    log.error(`The saved record "${key}" can't be read`);
    setAside(key);
  }
  if (twin === undefined || restored === undefined || restored === damaged) {
    storage.remove(key);
    return undefined;
  }
  storeText(key, twin, twinsOfOthers(key));
  return restored;
}

export function writePlayerRecord(key: string, record: object): void {
  const text = JSON.stringify(record);
  // Its own twin is dropped last: until the new text is stored, it may be the only good one.
  storeText(key, text, [...twinsOfOthers(key), ...playerRecords.map(damagedKey), twinKey(key)]);
  if (Integration.isNative && storage.get(twinKey(key)) !== text) storage.set(twinKey(key), text);
}

const savedTexts = (): string => playerRecords.map((key) => storage.get(key)).join('\n');

/** As last seen by this page. */
let ownTexts: string | undefined;

export function savePlayerToLocalStorage(state: object, progress: object, eventProgress: object): void {
  writePlayerRecord('state', state);
  writePlayerRecord('progress', progress);
  writePlayerRecord('eventProgress', eventProgress);
  ownTexts = savedTexts();
}

/** Returns true once for each save by another page of the game. */
export function isSavedElsewhere(): boolean {
  const texts = savedTexts();
  const isChanged = ownTexts !== undefined && texts !== ownTexts;
  ownTexts = texts;
  return isChanged;
}

/** Removes the saved player permanently. */
export function resetState(): void {
  for (const key of playerRecords) {
    storage.remove(key);
    storage.remove(twinKey(key));
  }
}
