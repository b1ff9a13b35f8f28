/** For when neither the game's screens nor its texts have arrived. The page itself holds these words. */
import type { LocaleCode } from './languages';

export const noConnection: Readonly<Record<LocaleCode, readonly [text: string, button: string]>> = {
  en: ["The game can't be loaded. Is there an Internet connection?", 'Try again'],
  fr: ['Le jeu ne se charge pas. As-tu Internet\u00a0?', 'Réessayer'],
  de: ['Das Spiel lädt nicht. Hast du Internet?', 'Noch mal'],
  ru: ['Игра не загружается. Есть ли интернет?', 'Повторить'],
  es: ['El juego no se carga. ¿Hay conexión a Internet?', 'Reintentar'],
  it: ['Il gioco non si carica. Internet funziona?', 'Riprova'],
  fa: ['بازی بارگذاری نمی‌شود. اینترنت وصل است؟', 'دوباره'],
  ja: ['ゲームを読みこめません。インターネットにつながっているかな？', 'もう一度'],
  tr: ['Oyun yüklenmiyor. İnternet bağlantın var mı?', 'Yeniden dene'],
};
