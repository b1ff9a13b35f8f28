/**
 * The game's texts: one table for each language, one current language, look-up by dotted keys. Placeholders are
 * written `%{name}`; a `count` also picks among the forms zero, one, few, many and other. Whatever a table lacks
 * is taken from the English one, so no screen ever shows a raw key.
 */
import { type Dict, I18n } from 'i18n-js';
import { log } from '../../engine';
import { otherTables } from '../../locales';
import { en } from '../../locales/en';

export type TextOptions = Readonly<Record<string, string | number | undefined>>;
export type TextTable = { readonly [key: string]: string | TextTable };

const runtime = new I18n({ en: en as Dict }, { locale: 'en', defaultLocale: 'en', enableFallback: true });

/** Signs that screens put beside numbers. */
export const characters = { multiply: '×', infinity: '∞' } as const;

/** Russian names exactly one form for a count; a table that lacks it falls back to `other`. */
export function russianPluralForm(count: number): 'zero' | 'one' | 'few' | 'many' | 'other' {
  const ten = count % 10;
  const hundred = count % 100;
  const teen = hundred >= 11 && hundred <= 14 && Number.isInteger(hundred);
  if (count === 0) return 'zero';
  if (ten === 1 && !teen) return 'one';
  if ([2, 3, 4].includes(ten) && !teen) return 'few';
  if (teen || [0, 5, 6, 7, 8, 9].includes(ten)) return 'many';
  return 'other';
}

runtime.pluralization.register('ru', (_runtime, count) => [russianPluralForm(count), 'other']);

/** A text with its placeholders filled in, plain ASCII digits included. */
export function t(key: string, options: TextOptions = {}): string {
  const text: unknown = runtime.t(key, options);
  return typeof text === 'string' ? text : '';
}

/** A whole group, for callers that pick a member by a value of the game: `record('data.locations')[episode]`. */
export function record<T = string>(key: string): Readonly<Record<string, T | undefined>> {
  const group = (locale: string) => {
    const members: unknown = key
      .split('.')
      .reduce<unknown>((table, name) => (table as Dict | undefined)?.[name], runtime.translations[locale]);
    return typeof members === 'object' ? (members as Record<string, T>) : {};
  };
  return { ...group('en'), ...group(runtime.locale) };
}

export function currentLocale(): string {
  return runtime.locale;
}

export function setCurrentLocale(locale: string): void {
  runtime.locale = locale;
}

/** Fetches a language's table when it is not there yet. Ends also when that fails: the texts are English then. */
export async function loadTexts(locale: string): Promise<void> {
  const fetchTable = otherTables[locale];
  if (!fetchTable || runtime.translations[locale]) return;
  try {
    runtime.store({ [locale]: (await fetchTable()) as Dict });
  } catch (error) {
    log.error(`The texts of "${locale}" can't be loaded`, error);
  }
}

/** Stores a language's table and makes the language the current one. */
export function registerTable(locale: string, table: TextTable): void {
  runtime.locale = locale;
  runtime.store({ [locale]: table as Dict });
}

/** The value as text, with Persian digits while the game speaks Persian. */
export function localizeNumbers(value: unknown): string {
  const text = String(value);
  if (runtime.locale !== 'fa') return text;
  return text.replace(/[0-9]/g, (digit) => String.fromCharCode(digit.charCodeAt(0) + 1728));
}
