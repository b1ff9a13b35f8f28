/** What a phone says on its own screens, here on the cards of its stand-in (`src/native/`). `%s` is a number of seconds. */
import type { LocaleCode } from './languages';

interface PhoneTexts {
  /** The game has ended. */
  farewell: string;
  videoAd: string;
  videoAdText: string;
  skipVideoAd: string;
  purchase: string;
  purchaseText: string;
  /** Buttons that show how the game copes with errors. */
  failed: string;
  refused: string;
  late: string;
  silent: string;
}

export const phoneTexts: Readonly<Record<LocaleCode, PhoneTexts>> = {
  en: {
    farewell: 'See you soon!',
    videoAd: 'A word from our sponsor',
    videoAdText: 'Here a phone shows a video ad.\nThe game goes on in %s s.',
    skipVideoAd: 'Skip, no reward',
    purchase: 'Test purchase',
    purchaseText: 'Nobody pays: this box is a stand-in.',
    failed: 'Let it fail',
    refused: 'Refuse it',
    late: 'Answer late',
    silent: 'Never answer',
  },
  fr: {
    farewell: 'À bientôt\u00a0!',
    videoAd: 'Une petite page de pub',
    videoAdText: 'Ici, un téléphone montre une vidéo.\nLe jeu reprend dans %s s.',
    skipVideoAd: 'Passer, sans récompense',
    purchase: 'Achat pour de faux',
    purchaseText: 'Cela ne coûte rien.',
    failed: 'Faire échouer',
    refused: 'Refuser',
    late: 'Répondre tard',
    silent: 'Ne pas répondre',
  },
  de: {
    farewell: 'Bis bald!',
    videoAd: 'Kurze Werbepause',
    videoAdText: 'Hier zeigt ein Handy ein Werbevideo.\nIn %s s geht es weiter.',
    skipVideoAd: 'Überspringen, ohne Belohnung',
    purchase: 'Testkauf',
    purchaseText: 'Das kostet nichts.',
    failed: 'Fehlschlagen lassen',
    refused: 'Ablehnen',
    late: 'Spät antworten',
    silent: 'Nie antworten',
  },
  ru: {
    farewell: 'До встречи!',
    videoAd: 'Немного рекламы',
    videoAdText: 'На телефоне здесь идёт рекламный ролик.\nИгра продолжится через %s с.',
    skipVideoAd: 'Пропустить без награды',
    purchase: 'Пробная покупка',
    purchaseText: 'Платить не нужно.',
    failed: 'Вызвать сбой',
    refused: 'Отклонить',
    late: 'Ответить поздно',
    silent: 'Не отвечать',
  },
  es: {
    farewell: '¡Hasta pronto!',
    videoAd: 'Pausa publicitaria',
    videoAdText: 'Aquí un teléfono muestra un anuncio.\nEl juego sigue en %s s.',
    skipVideoAd: 'Saltar, sin premio',
    purchase: 'Compra de prueba',
    purchaseText: 'No cuesta nada.',
    failed: 'Hacer que falle',
    refused: 'Rechazar',
    late: 'Responder tarde',
    silent: 'No responder',
  },
  it: {
    farewell: 'A presto!',
    videoAd: 'Un attimo di pubblicità',
    videoAdText: 'Qui un telefono mostra uno spot.\nIl gioco riprende tra %s s.',
    skipVideoAd: 'Salta, senza premio',
    purchase: 'Acquisto di prova',
    purchaseText: 'Non costa nulla.',
    failed: 'Fai fallire',
    refused: 'Rifiuta',
    late: 'Rispondi tardi',
    silent: 'Non rispondere',
  },
  fa: {
    farewell: 'به امید دیدار!',
    videoAd: 'پیام بازرگانی',
    videoAdText: 'اینجا گوشی یک ویدیوی تبلیغاتی نشان می‌دهد.\nبازی %s ثانیه دیگر ادامه پیدا می‌کند.',
    skipVideoAd: 'رد شدن، بدون جایزه',
    purchase: 'خرید آزمایشی',
    purchaseText: 'هزینه‌ای ندارد.',
    failed: 'ناموفق شود',
    refused: 'پذیرفته نشود',
    late: 'دیر جواب بده',
    silent: 'هیچ جوابی نده',
  },
  ja: {
    farewell: 'またね！',
    videoAd: 'ここで広告です',
    videoAdText: 'スマートフォンでは動画広告が流れます。\nあと%s秒でゲームに戻ります。',
    skipVideoAd: 'スキップ（ごほうびなし）',
    purchase: 'お試し購入',
    purchaseText: 'お金はかかりません。',
    failed: '失敗させる',
    refused: '断る',
    late: '遅れて答える',
    silent: '答えない',
  },
  tr: {
    farewell: 'Görüşürüz!',
    videoAd: 'Kısa bir reklam arası',
    videoAdText: 'Telefonda burada bir reklam videosu oynar.\nOyun %s sn sonra devam ediyor.',
    skipVideoAd: 'Geç, ödül yok',
    purchase: 'Deneme alışverişi',
    purchaseText: 'Hiçbir ücret alınmaz.',
    failed: 'Başarısız olsun',
    refused: 'Reddet',
    late: 'Geç yanıtla',
    silent: 'Hiç yanıtlama',
  },
};
