/**
 * Which tables there are beside the English one, which is part of the game. A table is fetched when its language is
 * chosen, facts included: they are a few kilobytes. Without a table, or without a connection, the game speaks English.
 */
import { importPersistently } from '../engine';
import type { Texts } from './en';
import type { LocaleCode } from './languages';

type Tables = { readonly [Locale in Exclude<LocaleCode, 'en'>]: () => Promise<Texts> };

export const otherTables: Tables = {
  de: async () => (await importPersistently(() => import('./de'))).de,
  es: async () => (await importPersistently(() => import('./es'))).es,
  fa: async () => (await importPersistently(() => import('./fa'))).fa,
  fr: async () => (await importPersistently(() => import('./fr'))).fr,
  it: async () => (await importPersistently(() => import('./it'))).it,
  ja: async () => (await importPersistently(() => import('./ja'))).ja,
  ru: async () => (await importPersistently(() => import('./ru'))).ru,
  tr: async () => (await importPersistently(() => import('./tr'))).tr,
};
