/**
 * Which tables there are beside the English one, which is part of the game. A table is fetched when its language is
 * chosen, facts included: they are a few kilobytes. Without a table, or without a connection, the game speaks English.
 */
import type { Texts } from './en';
import type { LocaleCode } from './languages';

type Tables = { readonly [Locale in Exclude<LocaleCode, 'en'>]: () => Promise<Texts> };

export const otherTables: Tables = {
  de: async () => (await import('./de')).de,
  es: async () => (await import('./es')).es,
  fa: async () => (await import('./fa')).fa,
  fr: async () => (await import('./fr')).fr,
  it: async () => (await import('./it')).it,
  ja: async () => (await import('./ja')).ja,
  ru: async () => (await import('./ru')).ru,
  tr: async () => (await import('./tr')).tr,
};
