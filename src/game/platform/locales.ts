/** Which language the game speaks, given what a page, a saved game or the device asks for. */
import { availableLocales, type LocaleCode } from '../../locales/languages';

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
