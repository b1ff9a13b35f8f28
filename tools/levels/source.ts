/** Writes the workshop's results into the source of a level page, and aligns its pictures. */
import type { LevelPage } from '../../src/game/levels/page';

export type ListName = 'levels' | 'bonusLevels';

/** Comments, strings and pictures are skipped as single tokens. */
const tokens = /\/\/.*|\/\*[\s\S]*?\*\/|'(?:\\.|[^'\\])*'|`[^`]*`|[{}[\]]/g;

/** The range of each page in a list, from the opening to the closing brace. */
function findPages(source: string, list: ListName): [start: number, end: number][] {
  const [head] = new RegExp(`export const ${list}\\b[^=]*= `).exec(source) ?? [];
  if (head === undefined) throw new Error(`There is no list "${list}"`);
  const pages: [number, number][] = [];
  let depth = 0;
  let start = 0;
  tokens.lastIndex = source.indexOf(head) + head.length;
  for (let found = tokens.exec(source); found; found = tokens.exec(source)) {
    const [token] = found;
    if (token === '{' && depth === 1) start = found.index;
    if (token === '{' || token === '[') depth++;
    else if (token === '}' || token === ']') depth--;
    else continue;
    if (token === '}' && depth === 1) pages.push([start, tokens.lastIndex]);
    if (depth === 0) break;
  }
  return pages;
}

const written = (value: number) =>
  value < 10_000 ? String(value) : String(value).replace(/(?<=\d)(?=(\d{3})+$)/g, '_');

/** Gives all cells of a picture the same width. */
function alignPictures(page: string): string {
  return page.replace(/`\s*\n([^`]*)`/g, (_, picture: string) => {
    const lines = picture
      .trim()
      .split('\n')
      .map((line) => line.trim().split(/\s+/));
    const width = Math.max(...lines.flat().map((cell) => cell.length));
    const aligned = lines.map((line) =>
      `      ${line.map((cell) => cell.padEnd(width)).join(' ')}`.trimEnd(),
    );
    return `\`\n${aligned.join('\n')}\``;
  });
}

function setField(page: string, name: string, value: string): string {
  const field = new RegExp(`(\\n\\s*)${name}: [^\\n]*`);
  if (field.test(page)) return page.replace(field, `$1${name}: ${value},`);
  return page.replace(/(\n\s*)board:/, `$1${name}: ${value},$1board:`);
}

function writePage(text: string, { goals, moves, points }: LevelPage): string {
  const goalTexts = Object.entries(goals).map(([name, wanted]) => {
    const value = typeof wanted === 'object' ? `[${wanted.join(', ')}]` : wanted;
    return `${name}: ${value === 'all' ? "'all'" : value}`;
  });
  let page = alignPictures(text).replace(/goals: \{[^}]*\}/, `goals: { ${goalTexts.join(', ')} }`);
  page = setField(page, 'moves', String(moves));
  return setField(page, 'points', `[${points.map(written).join(', ')}]`);
}

/** `pages` by their index in the list. */
export function writePages(source: string, list: ListName, pages: ReadonlyMap<number, LevelPage>): string {
  let text = source;
  // Starts from the last, so that the remaining positions stay valid.
  for (const [index, [start, end]] of [...findPages(source, list).entries()].reverse()) {
    const page = pages.get(index);
    if (page) text = text.slice(0, start) + writePage(text.slice(start, end), page) + text.slice(end);
  }
  return text;
}
