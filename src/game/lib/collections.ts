/**
 * Small operations on lists and plain records, shared by the entire game. Records are trees of JSON-like values; a
 * list counts as a value, not as a record.
 */

export type PlainRecord = Record<string, unknown>;

export function isRecord(value: unknown): value is PlainRecord {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** Appends the value unless the list already contains it. */
export function addUniq<T>(list: T[], value: T): void {
  if (!list.includes(value)) list.push(value);
}

export function average(numbers: readonly number[]): number {
  return numbers.reduce((sum, number) => sum + number, 0) / numbers.length;
}

/** Keys through which external data could reach the prototype shared by all records. */
const unsafeKeys = new Set(['__proto__', 'constructor', 'prototype']);

/**
 * Merges the source into the target, in place. Records merge key by key, and `null` leaves a record unchanged; any
 * other value replaces the target's.
 */
export function deepMerge<T extends object>(target: T, source: object): T {
  const record = target as PlainRecord;
  for (const [key, value] of Object.entries(source)) {
    if (unsafeKeys.has(key)) continue;
    const current = Object.hasOwn(record, key) ? record[key] : undefined;
    if (!isRecord(current)) record[key] = value;
    else if (isRecord(value)) deepMerge(current, value);
    else if (value !== null) record[key] = value;
  }
  return target;
}

export function removeNulls(record: PlainRecord): void {
  for (const [key, value] of Object.entries(record)) if (value === null) delete record[key];
}

/** A copy with new records and new lists at every depth; records inside lists stay the same objects. */
export function deepClone<T>(value: T): T {
  if (Array.isArray(value)) return value.slice() as T;
  if (!isRecord(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, member]) => [key, deepClone(member)])) as T;
}

/** Whether two JSON-like values have the same members with the same values, in any order of keys. */
export function deepEqual(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (Array.isArray(a) && Array.isArray(b)) {
    return a.length === b.length && a.every((item, index) => deepEqual(item, b[index]));
  }
  if (!isRecord(a) || !isRecord(b)) return false;
  const keys = Object.keys(a);
  return (
    keys.length === Object.keys(b).length &&
    keys.every((key) => Object.hasOwn(b, key) && deepEqual(a[key], b[key]))
  );
}
