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
  if (persianDigits.test(text) && !key.startsWith('notifications.')) return 'has Persian digits';
  if (locale === 'fa' && key.startsWith('notifications.') && /\d/.test(text)) return 'lacks Persian digits';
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
