/**
 * The player's three saved records: "state", "progress" and "eventProgress", each a JSON text in local storage.
 *
 * On the native build, the only one that reads them back, each has a twin: the same text under another key. A record
 * that can't be read is set aside and its twin takes its place, so damage costs at most one change. A change of more
 * than one record is first written as a whole, as the "change": if the game is killed in the middle, the next start
 * completes it, so that coins are never saved without the note that they were collected.
 *
 * Other records that mustn't get lost, such as paid purchases, are stored the same way: `readSafely`, `writeSafely`.
 */
import { log, storage } from '../../../engine';
import { isRecord } from '../../lib/collections';
import { Integration } from '../../platform/integration';

const playerRecords = ['state', 'progress', 'eventProgress'] as const;

const twinKey = (key: string): string => `${key}_copy`;
const damagedKey = (key: string): string => `${key}_damaged`;
const twinsOfOthers = (key: string): string[] => playerRecords.filter((name) => name !== key).map(twinKey);

export type SavedRecord = Record<string, unknown>;

const damaged = Symbol('damaged');

type Check<Value> = (value: unknown) => value is Value;

/** Parses a text; nothing for a missing one or null. An empty text is a truncated one. */
function parse<Value>(text: string | undefined, isIntact: Check<Value>): Value | typeof damaged | undefined {
  if (text === undefined) return undefined;
  try {
    const value: unknown = JSON.parse(text);
    if (value === null) return undefined;
    return isIntact(value) ? value : damaged;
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

/** Reads a stored value, or its twin if the value is damaged or missing; nothing if neither can be read. */
export function readSafely<Value>(key: string, isIntact: Check<Value>): Value | undefined {
  const text = storage.get(key);
  const value = parse(text, isIntact);
  if (value !== damaged && text !== undefined) return value;

  const twin = storage.get(twinKey(key));
  const restored = parse(twin, isIntact);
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

/** Stores a value, and its twin if there is room for it. */
export function writeSafely(key: string, value: object): void {
  storeWithTwin(key, JSON.stringify(value), true);
}

function storeWithTwin(key: string, text: string, hasTwin: boolean): void {
  // Its own twin is dropped last: until the new text is stored, it may be the only good one.
  storeText(key, text, [...twinsOfOthers(key), ...playerRecords.map(damagedKey), twinKey(key)]);
  if (hasTwin && storage.get(twinKey(key)) !== text) storage.set(twinKey(key), text);
}

/** Stores a value once. If storage is full, it takes the place of other records' twins. */
export function writeInAnyCase(key: string, value: object): void {
  storeWithTwin(key, JSON.stringify(value), false);
}

export function writePlayerRecord(key: string, record: object): void {
  storeWithTwin(key, JSON.stringify(record), Integration.isNative);
}

// ---- changes of several records

const changeKey = 'change';

/** The records of a change that isn't completed. Nothing has been written of one that can't be read. */
function openChange(): SavedRecord {
  const change = parse(storage.get(changeKey), isRecord);
  return change && change !== damaged ? change : {};
}

/** Completes a change that was interrupted. */
export function completeChange(): void {
  for (const [key, record] of Object.entries(openChange())) writePlayerRecord(key, record as SavedRecord);
  storage.remove(changeKey);
}

/** While another page is saving, or if it was killed then, the change has what isn't in the record yet. */
export function readPlayerRecord(key: string): SavedRecord | undefined {
  const changed = openChange()[key];
  return isRecord(changed) ? changed : readSafely(key, isRecord);
}

const savedTexts = (): string => playerRecords.map((key) => storage.get(key)).join('\n');

/** As last read or saved by this page. */
let ownTexts: string | undefined;

export function noteSavedTexts(): void {
  ownTexts = savedTexts();
}

export function savePlayerToLocalStorage(state: object, progress: object, eventProgress: object): void {
  const records = { state, progress, eventProgress };
  const texts = playerRecords.map((key) => [key, JSON.stringify(records[key])] as const);
  const changed = texts.filter(([key, text]) => storage.get(key) !== text);
  // A change that a killed page has left would undo this one at the next start, so it is replaced in one step.
  const isCombined = Integration.isNative && (changed.length > 1 || storage.get(changeKey) !== undefined);
  if (isCombined) storage.set(changeKey, `{${changed.map(([key, text]) => `"${key}":${text}`)}}`);
  for (const [key, text] of texts) storeWithTwin(key, text, Integration.isNative);
  if (isCombined) storage.remove(changeKey);
  noteSavedTexts();
}

/** Whether another page of the game has saved since this one last read or saved the player. */
export const isSavedElsewhere = (): boolean => ownTexts !== undefined && savedTexts() !== ownTexts;

/** Removes the saved player permanently. */
export function resetState(): void {
  for (const key of playerRecords) {
    storage.remove(key);
    storage.remove(twinKey(key));
  }
}
