/**
 * Reduces the typefaces to the characters the game can show, and writes the style sheet that tells the browser which
 * file has which characters, so that it only loads those it needs.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import subsetFont from 'subset-font';

import { type Face, faces } from '../../art/fonts';
import { outputFolder, root } from './inventory';
import { cached, hashOf, write } from './render';

/** All texts in the translation tables of these languages. */
function spoken(locales: readonly string[]): string {
  const folder = `${root}src/locales`;
  if (!existsSync(folder)) return '';
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => locales.some((locale) => file.split(/[/\\.]/).includes(locale)))
    .filter((file) => /\.(ts|json)$/.test(file))
    .map((file) => readFileSync(`${folder}/${file}`, 'utf8'))
    .join('');
}

function charactersOf({ ranges, locales = [] }: Face): string {
  const codes = new Set<number>();
  for (const [from, to] of ranges) for (let code = from; code <= to; code += 1) codes.add(code);
  for (const character of spoken(locales)) {
    const code = character.codePointAt(0) ?? 0;
    if (code >= 0x2e80) codes.add(code);
  }
  return String.fromCodePoint(...[...codes].sort((a, b) => a - b));
}

/** The code points of a text in CSS syntax, with neighbours joined. */
function unicodeRange(characters: string): string {
  const runs: [number, number][] = [];
  for (const character of characters) {
    const code = character.codePointAt(0) ?? 0;
    const last = runs.at(-1);
    if (last && last[1] === code - 1) last[1] = code;
    else runs.push([code, code]);
  }
  const hex = (code: number): string => code.toString(16).toUpperCase();
  return runs.map(([from, to]) => `U+${hex(from)}${from === to ? '' : `-${hex(to)}`}`).join(',');
}

export async function buildFont(name: string): Promise<string[]> {
  const face = faces.find((candidate) => candidate.name === name);
  if (!face) return [];
  const characters = charactersOf(face);
  const source = await readFile(face.file);
  const hash = hashOf('font', source, characters);
  const file = cached(hash, 'woff2');
  if (!existsSync(file)) await write(file, await subsetFont(source, characters, { targetFormat: 'woff2' }));
  const path = `res/fonts/${name}.woff2`;
  await write(`${outputFolder}/${path}`, await readFile(file));
  return [path];
}

/** Some browsers never ask again for an address whose font got lost, but for the next one in the list. */
const sourcesOf = ({ name }: Face): string =>
  ['', '?2', '?3'].map((query) => `url('${name}.woff2${query}') format('woff2')`).join(', ');

export async function writeFontStyles(): Promise<string> {
  const rules = faces.map(
    (face) => `@font-face {
  font-family: '${face.family}';
  font-weight: ${face.weight};
  font-display: swap;
  src: ${sourcesOf(face)};
  unicode-range: ${unicodeRange(charactersOf(face))};
}`,
  );
  const path = 'res/fonts/fonts.css';
  await write(`${outputFolder}/${path}`, `${rules.join('\n')}\n`);
  return path;
}
