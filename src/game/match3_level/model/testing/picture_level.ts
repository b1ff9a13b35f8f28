// Boards as pictures, so that a test of the rules reads like a puzzle page. A cell is a piece with its marks
// and, in brackets, its cover; cells stand apart by spaces, the top row first, the lowest line is row 0.
//
//   pieces   r g b c p y a  red green blue cyan purple yellow apple      *  crystal     G  gift
//            I1..I4  ice creams    S1..S3  stumps    #  ground    $  gold    @  compass
//            W1..W4  wheel    B  boss    %  boss placeholder    H  sump hatch    M  mouse hole
//   marks    ↔ ↕ + o  arrows and balloon    ~ ~~ ~~~  ribbon    j jj  jelly    m  mouse
//            s  stamp    t  paint can    k  alarm clock    x  spidey
//   covers   r[1] .. r[5]  suitcases    r[d]  dirt    r[l]  leaf    r[w]  web
//   cells    .  some piece that matches nothing    _  empty    -  no cell    ?  (expected) anything
//            r!  a closed cell: what stands on it never falls on
//
// `.` stands for the same pieces before and after: one that is shown as `.` has not been touched.

import {
  type BoardCode,
  decorators,
  modifiers,
  type PieceType,
  pieceTypes,
  type TileType,
  tileTypes,
  wrapperTypes,
} from '../codes';
import { Level } from '../level';
import type { Chain } from '../matches/chain';
import type { Element } from '../objects/element';
import { seededRandom } from '../random';
import type { LevelRecord } from '../record';

const pieceSymbols: Readonly<Record<string, PieceType>> = {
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
const markSymbols: readonly (readonly [string, BoardCode])[] = [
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

const coverSymbols: Readonly<Record<string, BoardCode>> = {
  1: wrapperTypes.suitcase,
  2: wrapperTypes.suitcase_2,
  3: wrapperTypes.suitcase_3,
  4: wrapperTypes.suitcase_4,
  5: wrapperTypes.suitcase_5,
  d: wrapperTypes.dirt,
  l: wrapperTypes.leaf,
  w: wrapperTypes.web,
};

const emptyRow = () => new Array<number>(9).fill(0);

/** The cells of a picture, top row first. */
export function cellsOf(picture: string): string[][] {
  return picture
    .trim()
    .split('\n')
    .map((line) => line.trim().split(/\s+/));
}

interface CellPicture {
  piece: PieceType;
  marks: BoardCode[];
  cover: BoardCode;
  tile: TileType;
}

function readCell(text: string): CellPicture {
  const [, body, cover, closed] = /^([^[!]+)(?:\[(.)\])?(!)?$/.exec(text) ?? [];
  if (body === undefined) throw new Error(`What is "${text}"?`);
  const coverCode = cover === undefined ? 0 : coverSymbols[cover];
  const tile = closed === undefined ? tileTypes.open : tileTypes.closed;
  if (body === '_') return { piece: 0, marks: [], cover: coverCode, tile };
  const symbol = [body.slice(0, 2), body[0]].find((name) => name in pieceSymbols);
  if (symbol === undefined) throw new Error(`What piece is "${text}"?`);
  const marks: BoardCode[] = [];
  for (let rest = body.slice(symbol.length); rest !== ''; ) {
    const mark = markSymbols.find(([name]) => rest.startsWith(name));
    if (mark === undefined) throw new Error(`What is "${rest}" in "${text}"?`);
    marks.push(mark[1]);
    rest = rest.slice(mark[0].length);
  }
  return { piece: pieceSymbols[symbol], marks, cover: coverCode, tile };
}

/** Two colours in pairs, shifted from row to row, so that no three of them ever stand in a line. */
function fillerAt(column: number, row: number, colors: readonly PieceType[]): PieceType {
  return colors[((column + 2 * row) >> 1) & 1];
}

export class PictureLevel extends Level {
  private readonly fillers = new Set<Element>();
  private readonly width: number;
  private readonly height: number;

  constructor(picture: string, record: Partial<LevelRecord>, seed: number) {
    const cells = cellsOf(picture);
    const grids = {
      tiles: Array.from({ length: 9 }, emptyRow),
      backings: Array.from({ length: 9 }, emptyRow),
      elements: Array.from({ length: 9 }, emptyRow),
      wrappers: Array.from({ length: 9 }, emptyRow),
      decorators: Array.from({ length: 9 }, () => Array.from({ length: 9 }, (): number[] => [])),
    };
    const drawn = new Set(cells.flat().map((text) => pieceSymbols[text[0]]));
    const fillers = ([5, 8, 6, 10, 4, 9, 62] as const).filter((color) => !drawn.has(color));
    const places: [number, number][] = [];
    cells.forEach((line, i) => {
      const dataRow = 9 - cells.length + i;
      line.forEach((text, column) => {
        if (text === '-') return;
        grids.tiles[dataRow][column] = 1;
        if (text === '.') {
          places.push([column, 8 - dataRow]);
          grids.elements[dataRow][column] = fillerAt(column, 8 - dataRow, fillers);
          return;
        }
        const { piece, marks, cover, tile } = readCell(text);
        grids.tiles[dataRow][column] = tile;
        grids.elements[dataRow][column] = piece;
        grids.wrappers[dataRow][column] = cover;
        grids.decorators[dataRow][column] = marks;
      });
    });
    const data = {
      colors: { 4: 1, 6: 1, 9: 1, 10: 1 },
      moves: 20,
      points: [1000, 2000, 3000],
      goals: [],
      startup_boosters: {},
      ingame_boosters: {},
      ...grids,
      ...record,
    };
    super({ data: data as unknown as LevelRecord }, seededRandom(seed));
    this.width = cells[0].length;
    this.height = cells.length;
    this.generateInitialElements();
    for (const [column, row] of places) {
      const element = this.elements[column][row];
      if (element !== null) this.fillers.add(element);
    }
  }

  /** The piece on a cell that the test knows to be there. */
  at(column: number, row: number): Element {
    const element = this.elementByPosition(column, row);
    if (element === null) throw new Error(`There is no piece at ${column}, ${row}`);
    return element;
  }

  /** The player's swap and the first step of its cascade; nothing falls afterwards. */
  swap(from: readonly [number, number], to: readonly [number, number]): Chain[] {
    const pair: [Element, Element] = [this.at(...from), this.at(...to)];
    const isCrystalPair = pair.some((element) => element.type === pieceTypes.crystal);
    const isMerge = pair.every((element) => element.isSpecial());
    this.updateMoves();
    this.prepareForMatches();
    if (!isCrystalPair && !isMerge) this.performSwap(pair);
    return this.processMatches({ swappedElements: pair });
  }

  /** Fills the holes as if the fall had been shown; returns the pieces that moved. */
  fall(): Element[] {
    const fallen: Element[] = [];
    this.fillHoles((moved) => fallen.push(...moved));
    for (const element of fallen) element.movesPath.length = 0;
    return fallen;
  }

  draw(): string[][] {
    return Array.from({ length: this.height }, (_, i) =>
      Array.from({ length: this.width }, (_, column) => this.drawCell(column, this.height - 1 - i)),
    );
  }

  private drawCell(column: number, row: number): string {
    if (this.tiles[column][row].isEmpty()) return '-';
    const element = this.elements[column][row];
    const wrapper = this.wrappers[column][row];
    const closed = this.tiles[column][row].isClosed() ? '!' : '';
    const cover = (wrapper === null ? '' : `[${keyOf(coverSymbols, wrapper.type)}]`) + closed;
    if (element === null) return `_${cover}`;
    if (this.fillers.has(element)) return `.${cover}`;
    const codes: BoardCode[] = [element.modifier, ...element.decorators];
    const marks = markSymbols.filter(([, code]) => codes.includes(code)).map(([symbol]) => symbol);
    return `${keyOf(pieceSymbols, element.type)}${marks.join('')}${cover}`;
  }
}

function keyOf(table: Readonly<Record<string, BoardCode>>, code: BoardCode): string {
  return Object.keys(table).find((key) => table[key] === code) ?? `(${code})`;
}

/** Draws a board. What the picture can't show (goals, walls, sand, backings) comes as fields of the record. */
export function board(picture: string, record: Partial<LevelRecord> = {}, seed = 1): PictureLevel {
  return new PictureLevel(picture, record, seed);
}
