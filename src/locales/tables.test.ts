/**
 * The compiler compares the keys of the tables; this compares what their texts carry for the game: placeholders, places
 * for pictures, links, and what the texts that leave the game must do without.
 */
import { expect, test } from 'vitest';
import { TutorialSettings } from '../game/data/tutorials/scripts';
import { Locations } from '../game/models/locations';
import { findText } from '../game/platform/i18n';
import { en, type Texts } from './en';
import { otherTables } from './index';

const tables: [locale: string, fetchTable: () => Promise<Texts>][] = [
  ['en', async () => en],
  ...Object.entries(otherTables),
];

type Group = { readonly [key: string]: string | Group };

function textsOf(group: Group, path = ''): [key: string, text: string][] {
  return Object.entries(group).flatMap(([key, value]) =>
    typeof value === 'string' ? [[path + key, value]] : textsOf(value, `${path}${key}.`),
  );
}

const english = new Map(textsOf(en));

/** Sorted, as word order differs. Only the consent text, which has a page of its own, breaks its lines with tags. */
function marksOf(key: string, text: string): string[] {
  if (key.endsWith('increase_reward')) return text.match(/20/g) ?? [];
  const marks = text.match(/%?\{\w+\}|<.*?>/g) ?? [];
  return marks.filter((mark) => mark !== '<br/>' || key !== 'preloader.text.policy').sort();
}

/** Whether the form speaks of one number alone, and may write it as a word or leave it out. */
function namesNoCount(locale: string, key: string): boolean {
  // Russian says "one" of 21 and 31 too, but never are so many stars missing.
  const isOneForm = /\.one$/.test(key) && (locale !== 'ru' || key.startsWith('stars_reward.'));
  return isOneForm || /\.zero$/.test(key);
}

const leavesTheGame = /^(requests|notifications)\.|send_live_text|^moves_ended\.request_text/;
const breaksItself = /^inbox\.(request_text|friend_message|invite_more_friends)/;
const persianDigits = /[۰-۹]/;
const hasPersianDigits = /^notifications\.|^preloader\.text\.policy$/;

/** English writes some numbers as words. */
const numberWords: Readonly<Record<string, RegExp>> = {
  1: /\b(one|an|another|a)\b/i,
  2: /\b(two|twice)\b/i,
  3: /\bthree\b/i,
};
/** "Half price", "a match-three game", "yesterday". */
const mayUseWords = /^data\.sales\.\w+\.description$|^requests\.invite\.message$/;
/** "No. 1" for the best offer; "2 bombs" where a language has no plural. */
const mayAddNumber = /^shop\.badges\.best$|^data\.boosters\.startup\.balloon\.name$/;

function numbersIn(text: string): string[] {
  const ascii = text.replace(/[۰-۹]/g, (digit) => String(digit.charCodeAt(0) - 0x6f0));
  return ascii.replace(/%\{\w+\}|<.*?>/g, '').match(/\d+/g) ?? [];
}

function hasOtherNumbers(locale: string, key: string, text: string, original: string): boolean {
  const [own, given] = [numbersIn(text), numbersIn(original)];
  const ofForm = { zero: '0', one: '1' }[key.split('.').at(-1) ?? ''];
  const isSaid = (number: string) =>
    given.includes(number) || number === ofForm || numberWords[number]?.test(original);
  const isInvented = !own.every(isSaid) && !mayAddNumber.test(key);
  const isLeftOut = given.some((number) => !own.includes(number));
  return isInvented || (isLeftOut && !mayUseWords.test(key) && !namesNoCount(locale, key));
}

function faultOf(locale: string, key: string, text: string): string | undefined {
  const mainForm = key.replace(/\.(zero|one|few|many)$/, '.other');
  // The second is for a text that is plural in this language only.
  const original = english.get(mainForm) ?? english.get(mainForm.replace('.other', '')) ?? '';
  const needed = (words: string) =>
    marksOf(key, words).filter((mark) => mark !== '%{count}' || !namesNoCount(locale, key));
  if (!text.trim()) return 'is empty';
  if (needed(text).join() !== needed(original).join())
    return `needs ${needed(original).join(' ') || 'no marks'}`;
  if (text.includes('\n') && (leavesTheGame.test(key) || breaksItself.test(key))) return 'has a line break';
  if (persianDigits.test(text) && !hasPersianDigits.test(key)) return 'has Persian digits';
  if (locale === 'fa' && hasPersianDigits.test(key) && /\d/.test(text.replace(/<.*?>/g, ''))) {
    return 'lacks Persian digits';
  }
  if (!key.startsWith('fact.') && hasOtherNumbers(locale, key, text, original)) {
    return `has other numbers than "${original}"`;
  }
  return undefined;
}

test.each(tables)('texts in "%s" carry what the game looks for', async (locale, fetchTable) => {
  const table = await fetchTable();
  const faults = textsOf(table).flatMap(([key, text]) => {
    const fault = faultOf(locale, key, text);
    return fault ? [`${key} ${fault}`] : [];
  });
  expect(faults).toEqual([]);
  expect(table.preloader.text.policy).toMatch(/%\{termsUrl\}.*%\{privacyUrl\}/);
});

/** Words that a language shares with English, apart from the names of places. */
const sharedWords: Readonly<Record<string, string>> = {
  de: 'Shop, MAX., Bonus!, Bonus, Update, Support, Level %{level}, Halloween, Theater, HIT!, Hammer, Black Friday',
  es: 'Error, Bonus, Boosters, Halloween, Black Friday',
  fr: 'MAX., Menu, Bonus, Boosters, Score, Halloween, Black Friday',
  it: 'No!, MAX., Bonus!, Bonus, Menu, Halloween, Super set, Mega set, Black Friday',
  tr: 'Bonus!, Bonus, Mega set, Black Friday',
};
/** The pictures beside these are English. */
const staysEnglish = /^data\.locations\.|^timer\.|^newbie_pack\.discount$|^black_friday_sale_dialog\.sale$/;

test.each(Object.entries(otherTables))('nothing in "%s" was left in English', async (locale, fetchTable) => {
  const shared = sharedWords[locale]?.split(', ') ?? [];
  const isEnglish = ([key, text]: [key: string, text: string]) =>
    text === english.get(key) && /\p{L}/u.test(text.replace(/%\{\w+\}/g, ''));
  const left = textsOf(await fetchTable())
    .filter(isEnglish)
    .filter(([key, text]) => !staysEnglish.test(key) && !shared.includes(text));
  expect(left).toEqual([]);
});

test.each(tables)('facts in "%s" have room on their card', async (locale, fetchTable) => {
  const [lines, width] = locale === 'ja' ? [8, 25] : [11, 52];
  const tooLong = textsOf((await fetchTable()).fact).filter(([, text]) => {
    const rows = text.split('\n');
    return text.length > 362 || rows.length > lines || rows.some((row) => row.length > width);
  });
  expect(tooLong).toEqual([]);
});

test('what the game looks up by its ids is there: places, their facts, the steps of the tutorials', () => {
  const journey = Array.from({ length: Locations.count }, (_, i) => i + 1);
  const places = [...journey, ...Locations.eventEpisodes, Locations.theaterEpisode];
  const scripts = Object.values(TutorialSettings.match3).flatMap((script) => script ?? []);
  const keys = [
    ...places.map((id) => `data.locations.${id}`),
    ...journey.flatMap((id) => [1, 2, 3, 4].map((fact) => `fact.${id}.${fact}`)),
    ...scripts.flatMap((script) =>
      TutorialSettings[script].map((_, step) => `tutorial.${script}.${step}.text`),
    ),
  ];
  expect(keys.filter((key) => !findText(key))).toEqual([]);
});
