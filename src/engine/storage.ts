// The game's key-value store of texts. It answers at once and never throws: what the device refuses to keep
// (full or forbidden storage) stays in memory, so that the running game sees its own values to the end.
import { log } from './log';

export interface StorageBackend {
  getItem(key: string): string | null;
  setItem(key: string, text: string): void;
  removeItem(key: string): void;
}

/** A store that lives as long as the process: for tests, and where the browser gives no other. */
export function memoryStorage(initial: Readonly<Record<string, string>> = {}): StorageBackend {
  const texts = new Map(Object.entries(initial));
  return {
    getItem: (key) => texts.get(key) ?? null,
    setItem: (key, text) => void texts.set(key, text),
    removeItem: (key) => void texts.delete(key),
  };
}

/** Merely reading `localStorage` throws where the page may not keep anything; Node has none that lasts. */
function deviceStorage(): StorageBackend {
  try {
    if (typeof window !== 'undefined' && window.localStorage) return window.localStorage;
  } catch (error) {
    log.warn('The browser forbids storage; the game is kept in memory only.', error);
  }
  return memoryStorage();
}

let backend: StorageBackend | undefined;
/** Values that the backend refused; `undefined` stands for a key that it refused to remove. */
const refused = new Map<string, string | undefined>();

function opened(): StorageBackend {
  backend ??= deviceStorage();
  return backend;
}

/** Puts another store in place, or with no argument the device's own again. */
export function setStorage(replacement?: StorageBackend): void {
  backend = replacement;
  refused.clear();
}

/** Tells when another page has changed the store that it shares with this one. */
export function watchStorage(changed: () => void): void {
  if (typeof window !== 'undefined') window.addEventListener('storage', changed);
}

export const storage = {
  /** The stored text; `undefined` for a missing key, which differs from an empty text. */
  get(key: string): string | undefined {
    if (refused.has(key)) return refused.get(key);
    try {
      return opened().getItem(key) ?? undefined;
    } catch (error) {
      log.warn(`Storage can't read "${key}".`, error);
      return undefined;
    }
  },

  /** True when the device keeps the text, false when it lasts only until the game is closed. */
  set(key: string, text: string): boolean {
    try {
      opened().setItem(key, text);
      refused.delete(key);
      return true;
    } catch (error) {
      if (!refused.has(key)) log.warn(`Storage can't keep "${key}"; it stays in memory.`, error);
      refused.set(key, text);
      return false;
    }
  },

  remove(key: string): void {
    try {
      opened().removeItem(key);
      refused.delete(key);
    } catch (error) {
      log.warn(`Storage can't remove "${key}".`, error);
      refused.set(key, undefined);
    }
  },
};
