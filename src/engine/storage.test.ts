import { afterEach, beforeEach, expect, test } from 'vitest';
import { setLog } from './log';
import { memoryStorage, type StorageBackend, setStorage, storage } from './storage';

const lines: string[] = [];
beforeEach(() => setLog((_level, parts) => lines.push(String(parts[0]))));
afterEach(() => {
  setLog();
  setStorage();
  lines.length = 0;
});

const refuse = () => {
  throw new Error('QuotaExceededError');
};

test('a missing key differs from an empty text', () => {
  setStorage(memoryStorage({ empty: '' }));
  expect([storage.get('empty'), storage.get('missing')]).toEqual(['', undefined]);
});

test('a full storage is reported once, and the game continues with its values in memory', () => {
  const full: StorageBackend = { ...memoryStorage({ lives: '5' }), setItem: refuse };
  setStorage(full);
  expect(storage.set('lives', '4')).toBe(false);
  expect(storage.set('lives', '3')).toBe(false);
  expect(storage.get('lives')).toBe('3');
  expect(lines).toHaveLength(1);
});

test('a refused value does not come back after a later one was stored', () => {
  const backend = memoryStorage();
  let room = false;
  setStorage({ ...backend, setItem: (key, text) => (room ? backend.setItem(key, text) : refuse()) });
  storage.set('coins', '10');
  room = true;
  expect(storage.set('coins', '20')).toBe(true);
  expect(storage.get('coins')).toBe('20');
});

test('a blocked storage never throws', () => {
  setStorage({ getItem: refuse, setItem: refuse, removeItem: refuse });
  expect(storage.get('a')).toBeUndefined();
  storage.set('a', '1');
  storage.remove('a');
  expect(storage.get('a')).toBeUndefined();
});
