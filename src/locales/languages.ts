/**
 * The game's languages by their own names, in the order of the settings dialog's list. Everything that exists once for
 * each language is typed by this table, so a new line here doesn't compile until the language is complete.
 */
export const languages = {
  en: 'English',
  fr: 'Français',
  de: 'Deutsch',
  ru: 'Русский',
  es: 'Español',
  it: 'Italiano',
  fa: 'زبان فارسی',
  ja: '日本人',
  tr: 'Türk',
} as const;

export type LocaleCode = keyof typeof languages;

export const availableLocales = Object.keys(languages) as readonly LocaleCode[];
