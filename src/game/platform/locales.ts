/** The languages of the game, in the order of the settings dialog's list. */
export const availableLocales = ['en', 'fr', 'de', 'ru', 'es', 'it', 'fa', 'ja', 'tr'] as const;

export type LocaleCode = (typeof availableLocales)[number];

export function isAvailableLocale(locale: string | undefined): locale is LocaleCode {
  return (availableLocales as readonly (string | undefined)[]).includes(locale);
}

/** The language itself if it is supported, otherwise English. */
export function spokenLocale(locale: string | undefined): LocaleCode {
  return isAvailableLocale(locale) ? locale : 'en';
}

/** The short code of the device's language. */
export function systemLanguage(): string {
  const language = typeof navigator === 'undefined' ? undefined : navigator.language;
  return (language ?? 'en').slice(0, 2).toLowerCase();
}
