/**
 * Large words as pictures: the logo, the praise over the board, the seal of a record. Letters are on a gentle arc,
 * each slightly rotated, and drawn in layers, so that no letter's outline covers its neighbour. Cursive scripts can't
 * be taken apart, so they stay on one straight line.
 */
import { clay, glowing } from '../../../lib/light';
import { goldRim } from '../../../lib/palette';
import { across, at, circle, type Drawing, down, mirrored, path, starPath, turned } from '../../../lib/svg';
import { text, textExtent, textWidth } from '../../../lib/text';

/** The colours of a letter from top to bottom. */
export type LetterColours = readonly [string, string, string];

export const sunGold: LetterColours = ['#fff6a0', '#ffd22e', '#ff9d14'];

const candy: readonly LetterColours[] = [
  ['#ffd0e6', '#ff5aa8', '#e82a86'],
  ['#ffe6a0', '#ffb02a', '#f57f0a'],
  ['#fffab0', '#ffe02e', '#ffb914'],
  ['#dcffa0', '#7fdc32', '#3fae1e'],
  ['#c4f0ff', '#3fb8ff', '#1a86ea'],
  ['#ecd2ff', '#b06cff', '#7f38e0'],
];

interface Lettering {
  size: number;
  /** How much lower the ends are than the middle. */
  bend: number;
  /** Taken in turn, letter by letter. */
  colours: readonly LetterColours[];
  /** The lower edge that makes the letters look solid. */
  shade?: string;
  outline?: string;
}

const isJoined = (words: string): boolean => /[\u0600-\u06ff]/.test(words);
/** Slightly wider than usual, because the outlines need room. */
const widthOf = (letter: string, size: number): number =>
  letter === ' ' ? size * 0.3 : textWidth(letter, size) + size * 0.04;

interface Placed {
  letter: string;
  x: number;
  y: number;
  angle: number;
  fill: string;
}

function placed(words: string, { size, bend, colours }: Lettering): Placed[] {
  if (isJoined(words)) {
    const fill = across(...colours.map(([, middle]) => middle));
    return [{ letter: words, x: 0, y: 0, angle: 0, fill }];
  }
  const letters = [...words];
  const total = letters.reduce((sum, letter) => sum + widthOf(letter, size), 0);
  let x = -total / 2;
  let colour = 0;
  return letters.flatMap((letter) => {
    const width = widthOf(letter, size);
    const middle = x + width / 2;
    x += width;
    if (letter === ' ') return [];
    const share = middle / (total / 2);
    const fill = down(...(colours[colour++ % colours.length] ?? sunGold));
    return [{ letter, x: middle, y: bend * share ** 2, angle: share * bend * 0.22, fill }];
  });
}

/** A line of letters; 0, 0 is the middle of its baseline. */
export function lettering(words: string, look: Lettering): Drawing {
  const { size, shade, outline = '#0c2a5c' } = look;
  const letters = placed(words, look);
  const layer = (dy: number, draw: (letter: Placed) => string): Drawing =>
    letters.map((letter) => at(letter.x, letter.y + dy, 1, turned(letter.angle, draw(letter))));
  const edge =
    (colour: string, width: number) =>
    ({ letter }: Placed): string =>
      text(0, 0, letter, { size, fill: colour, outline: colour, edge: width * size, thickness: 0 });
  return [
    layer(size * 0.08, edge(outline, 0.25)),
    layer(0, edge(outline, 0.25)),
    layer(size * 0.012, edge('#ffffff', 0.125)),
    shade !== undefined && layer(size * 0.038, edge(shade, 0.03)),
    layer(0, ({ letter, fill }) => text(0, 0, letter, { size, fill })),
  ];
}

/** The glowing outline of letters at size 1. */
const praiseEdge = { above: 0.2, below: 0.28 } as const;

/** Praise over the board: candy-coloured, one or two lines, as large as fits into the box. */
export function praise(words: string, width: number, height: number): Drawing {
  const lines = words.split('\n');
  const joined = isJoined(words);
  const lineWidth = (line: string): number =>
    joined ? textWidth(line, 1) : [...line].reduce((sum, letter) => sum + widthOf(letter, 1), 0);
  const widest = Math.max(...lines.map(lineWidth));
  const lineHeight = joined ? 1.36 : 1.04;
  const above = textExtent(lines[0] ?? '').above + praiseEdge.above;
  const below = textExtent(lines.at(-1) ?? '').below + praiseEdge.below;
  const high = above + (lines.length - 1) * lineHeight + below;
  const leastBend = joined ? 0 : 0.1;
  const size = Math.min((width - 70) / (widest + 0.3), height / (high + leastBend));
  const bend = joined ? 0 : Math.min(size * (lines.length > 1 ? 0.1 : 0.26), height - size * high);
  const firstLine = (size * (2 * above - high) - bend) / 2;
  return lines.map((line, i) =>
    at(
      0,
      firstLine + i * size * lineHeight,
      1,
      glowing('#ffffff', size * 0.05, lettering(line, { size, bend, colours: candy, outline: '#3c1470' })),
    ),
  );
}

/** A rosette with ribbons, and a band with the words for a new record across it; 300 by 96. */
export function recordSeal(words: string): Drawing {
  const tail = path('M-14 20L-34 46L-18 44L-8 50L4 22Z', down('#d8284a', '#8e0a2c'));
  const rays = starPath(14, 46, 38);
  const red = down('#ff7a86', '#e8284a', '#b3103a');
  const band = 'M-92 -21H146L130 2L146 25H-92Z';
  return at(
    0,
    -2,
    0.93,
    clay(
      { light: 2, shade: 4, outline: '#5f0420', outlineWidth: 2.2, shadow: 3 },
      path(band, red, { stroke: '#ffd06a', strokeWidth: 3, strokeLinejoin: 'round' }),
      at(-100, 0, 1, tail, mirrored(tail)),
      at(-100, 0, 1, path(rays, down(...goldRim))),
    ),
    at(
      -100,
      0,
      1,
      circle(0, 0, 29, red, { stroke: '#fffbe0', strokeWidth: 2.5 }),
      path(starPath(5, 19, 9.5, 0, 1), '#ffe96a', {
        stroke: '#ffe96a',
        strokeWidth: 4,
        strokeLinejoin: 'round',
      }),
    ),
    text(38, 14, words, { size: 35, fit: 164, outline: '#5f0420', edge: 6 }),
  );
}
