/** Small JSON records in local storage. One that can't be read counts as missing: it must not stop the game. */
import { log, storage } from '../../../engine';

export function readJson<T>(key: string): T | undefined {
  const text = storage.get(key);
  if (!text) return undefined;
  try {
    return (JSON.parse(text) as T | null) ?? undefined;
  } catch {
    log.error(`The stored record "${key}" can't be read`);
    return undefined;
  }
}

/** As `readJson`, for records that map keys to values; any other stored value counts as empty. */
export function readMap<T>(key: string): Record<string, T> {
  const value = readJson<unknown>(key);
  return typeof value === 'object' && !Array.isArray(value) && value ? (value as Record<string, T>) : {};
}

/** As `readJson`, for lists; any other stored value counts as empty. */
export function readList<Item>(key: string): readonly Item[] {
  const value = readJson<unknown>(key);
  return Array.isArray(value) ? value : [];
}

export function writeJson(key: string, value: unknown): void {
  storage.set(key, JSON.stringify(value));
}
