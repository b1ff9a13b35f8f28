/** Words that are pictures, with a sheet for each language. */
import type { LocaleCode } from '../../src/locales/languages';
import type { FramesByLocale } from '../lib/sources';
import { at } from '../lib/svg';
import { praise, recordSeal } from '../motifs/ui/widgets/lettering';

type Word = 'noMoves' | 'amazing' | 'great' | 'wow' | 'didYouSee' | 'excellent' | 'impossible' | 'record';

const english: Readonly<Record<Word, string>> = {
  noMoves: 'No moves left!',
  amazing: 'Amazing!',
  great: 'Great!',
  wow: 'Wow!',
  didYouSee: 'Did you\nsee that?!',
  excellent: 'Excellent!',
  impossible: 'Impossible!',
  record: 'New record!',
};

/**
 * A line feed breaks the longest praise into two lines. The mark after Persian words keeps the punctuation on the
 * left.
 */
const words: Readonly<Record<LocaleCode, typeof english>> = {
  en: english,
  ru: {
    noMoves: 'Ходов больше нет!',
    amazing: 'Потрясающе!',
    great: 'Отлично!',
    wow: 'Ух ты!',
    didYouSee: 'Вот это да!',
    excellent: 'Великолепно!',
    impossible: 'Невероятно!',
    record: 'Новый рекорд!',
  },
  de: {
    noMoves: 'Keine Züge mehr!',
    amazing: 'Fantastisch!',
    great: 'Super!',
    wow: 'Wow!',
    didYouSee: 'Hast du das\ngesehen?!',
    excellent: 'Ausgezeichnet!',
    impossible: 'Unglaublich!',
    record: 'Neuer Rekord!',
  },
  es: {
    noMoves: '¡No quedan jugadas!',
    amazing: '¡Asombroso!',
    great: '¡Genial!',
    wow: '¡Guau!',
    didYouSee: '¡¿Has visto\neso?!',
    excellent: '¡Excelente!',
    impossible: '¡Increíble!',
    record: '¡Nuevo récord!',
  },
  fr: {
    noMoves: 'Plus aucun coup !',
    amazing: 'Fantastique !',
    great: 'Super !',
    wow: 'Waouh !',
    didYouSee: 'Tu as\nvu ça ?!',
    excellent: 'Excellent !',
    impossible: 'Incroyable !',
    record: 'Nouveau record !',
  },
  it: {
    noMoves: 'Mosse finite!',
    amazing: 'Fantastico!',
    great: 'Grande!',
    wow: 'Wow!',
    didYouSee: 'Hai visto\nche roba?!',
    excellent: 'Eccellente!',
    impossible: 'Incredibile!',
    record: 'Nuovo record!',
  },
  fa: {
    noMoves: 'حرکتی نمانده!\u200f',
    amazing: 'شگفت‌انگیز!\u200f',
    great: 'عالی!\u200f',
    wow: 'وای!\u200f',
    didYouSee: 'دیدی چی شد؟!\u200f',
    excellent: 'بی‌نظیر!\u200f',
    impossible: 'باورنکردنی!\u200f',
    record: 'رکورد جدید!\u200f',
  },
  ja: {
    noMoves: 'もう動かせない！',
    amazing: 'すばらしい！',
    great: 'いいね！',
    wow: 'わあ！',
    didYouSee: '今の見た？！',
    excellent: '最高！',
    impossible: '信じられない！',
    record: '新記録！',
  },
  tr: {
    noMoves: 'Hamle kalmadı!',
    amazing: 'Harika!',
    great: 'Süper!',
    wow: 'Vay canına!',
    didYouSee: 'Bunu\ngördün mü?!',
    excellent: 'Mükemmel!',
    impossible: 'İnanılmaz!',
    record: 'Yeni rekor!',
  },
};

const frames: FramesByLocale = (locale) => {
  const say = words[locale];
  return {
    'text_no_moves.png': () => praise(say.noMoves, 900, 200),
    'text_amazing.png': () => praise(say.amazing, 880, 220),
    'text_great.png': () => praise(say.great, 880, 220),
    'text_wow.png': () => praise(say.wow, 880, 220),
    'text_did_you_see.png': () => praise(say.didYouSee, 960, 260),
    'text_excellent.png': () => praise(say.excellent, 960, 240),
    'text_impossible.png': () => praise(say.impossible, 960, 240),
    'text_record.png': () => recordSeal(say.record),
    'vertical_text_record.png': () => at(0, 0, 1.58, recordSeal(say.record)),
  };
};

export default frames;
