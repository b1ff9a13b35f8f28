// How a board is written as text, in level records and in tests. A cell is a piece with its marks and, in
// brackets, its cover; cells stand apart by spaces, the top row first, the lowest line is row 0.
//
//   pieces   r g b c p y a  red green blue cyan purple yellow apple      *  crystal     G  gift
//            I1..I4  ice creams    S1..S3  stumps    #  ground    $  gold    @  compass
//            W1..W4  wheel    B  boss    %  boss placeholder    H  sump hatch    M  mouse hole
//   marks    ↔ ↕ + o  arrows and balloon    ~ ~~ ~~~  ribbon    j jj  jelly    m  mouse
//            s  stamp    t  paint can    k  alarm clock    x  spidey
//   covers   r[1] .. r[5]  suitcases    r[d]  dirt    r[l]  leaf    r[w]  web    [1]  over any colour
//   cells    .  any colour    _  empty    -  no cell    r!  a closed cell: what stands on it never falls on

import {
  type Decorator,
  decorators,
  type Modifier,
  modifiers,
  type PieceType,
  pieceTypes,
  type TileType,
  tileTypes,
  type WrapperType,
  wrapperTypes,
} from './codes';

export const pieceSymbols: Readonly<Record<string, PieceType>> = {
  '.': pieceTypes.random,
  r: pieceTypes.red,
  g: pieceTypes.green,
  b: pieceTypes.blue,
  c: pieceTypes.cyan,
  p: pieceTypes.purple,
  y: pieceTypes.yellow,
  a: pieceTypes.apple,
  '*': pieceTypes.crystal,
  G: pieceTypes.gift,
  I1: pieceTypes.icecream,
  I2: pieceTypes.icecream_2,
  I3: pieceTypes.icecream_3,
  I4: pieceTypes.icecream_4,
  S1: pieceTypes.stump,
  S2: pieceTypes.stump_2,
  S3: pieceTypes.stump_3,
  '#': pieceTypes.ground,
  $: pieceTypes.gold,
  '@': pieceTypes.compass,
  W1: pieceTypes.wheel_1,
  W2: pieceTypes.wheel_2,
  W3: pieceTypes.wheel_3,
  W4: pieceTypes.wheel_4,
  B: pieceTypes.boss,
  '%': pieceTypes.boss_placeholder,
  H: pieceTypes.sump_hatch,
  M: pieceTypes.mouse_hole,
};

/** Longer marks first, so that a ribbon of three levels isn't read as three of one. */
export const markSymbols: readonly (readonly [string, Decorator | Modifier])[] = [
  ['↔', modifiers.horizontal_arrow],
  ['↕', modifiers.vertical_arrow],
  ['+', modifiers.crossed_arrows],
  ['o', modifiers.balloon],
  ['~~~', decorators.ribbon_3],
  ['~~', decorators.ribbon_2],
  ['~', decorators.ribbon],
  ['jj', decorators.jelly_2],
  ['j', decorators.jelly],
  ['m', decorators.mouse],
  ['s', decorators.stamp],
  ['t', decorators.paint_can],
  ['k', decorators.alarm_clock],
  ['x', decorators.spidey],
];

export const coverSymbols: Readonly<Record<string, WrapperType>> = {
  1: wrapperTypes.suitcase,
  2: wrapperTypes.suitcase_2,
  3: wrapperTypes.suitcase_3,
  4: wrapperTypes.suitcase_4,
  5: wrapperTypes.suitcase_5,
  d: wrapperTypes.dirt,
  l: wrapperTypes.leaf,
  w: wrapperTypes.web,
};

/** The cells of a picture, top row first. */
export function cellsOf(picture: string): string[][] {
  return picture
    .trim()
    .split('\n')
    .map((line) => line.trim().split(/\s+/));
}

export interface CellPicture {
  piece: PieceType;
  marks: (Decorator | Modifier)[];
  cover: WrapperType | 0;
  tile: TileType;
}

export function readCell(text: string): CellPicture {
  const [whole, piece, cover, closed] = /^([^[!]*)(?:\[(.)\])?(!)?$/.exec(text) ?? [];
  if (whole === undefined) throw new Error(`What is "${text}"?`);
  const body = piece || '.';
  const coverCode = cover === undefined ? 0 : coverSymbols[cover];
  const tile = closed === undefined ? tileTypes.open : tileTypes.closed;
  if (body === '-') return { piece: 0, marks: [], cover: 0, tile: tileTypes.empty };
  if (body === '_') return { piece: 0, marks: [], cover: coverCode, tile };
  const symbol = [body.slice(0, 2), body[0]].find((name) => name in pieceSymbols);
  if (symbol === undefined) throw new Error(`What piece is "${text}"?`);
  const marks: (Decorator | Modifier)[] = [];
  for (let rest = body.slice(symbol.length); rest !== ''; ) {
    const mark = markSymbols.find(([name]) => rest.startsWith(name));
    if (mark === undefined) throw new Error(`What is "${rest}" in "${text}"?`);
    marks.push(mark[1]);
    rest = rest.slice(mark[0].length);
  }
  return { piece: pieceSymbols[symbol], marks, cover: coverCode, tile };
}
