/**
 * Draws opening boards on one page, with the pictures of the game, so that a level can be judged by eye the moment its
 * text has been changed: its shape, what lies where, and whether its goals are seen at once.
 */
import sharp from 'sharp';
import { cellColours, goldRim } from '../../art/lib/palette';
import { at, type Drawing, rect, svgPicture, tag, turned } from '../../art/lib/svg';
import { text } from '../../art/lib/text';
import { allCells } from '../../src/game/match3_level/model/board/cells';
import { type Modifier, modifiers } from '../../src/game/match3_level/model/codes';
import { Level } from '../../src/game/match3_level/model/level';
import type { Element } from '../../src/game/match3_level/model/objects/element';
import { seededRandom } from '../../src/game/match3_level/model/random';
import type { LevelRecord } from '../../src/game/match3_level/model/record';
import { cachedFrame, encode, render, write } from '../assets/render';
import { drawFrame, sheetFrames } from '../assets/sources';

const cell = 40;
/** The cells of the game's pictures. */
const fullCell = 114;
const gap = 30;
const columns = 5;
const boardSize = 9 * cell;
const headHeight = 54;

const arrows: Readonly<Record<Modifier, readonly [frame: string, turn: number]>> = {
  [modifiers.horizontal_arrow]: ['boosters/horizontal_arrow_0.png', 0],
  [modifiers.vertical_arrow]: ['boosters/horizontal_arrow_0.png', 90],
  [modifiers.crossed_arrows]: ['boosters/crossed_arrow_0.png', 0],
  // A part of the piece's own picture.
  [modifiers.balloon]: ['', 0],
};

/** Frames of the board's sheets, each shrunk and held once on the page. */
class Stamps {
  readonly definitions: string[] = [];
  private readonly known = new Map<string, Promise<string>>();

  constructor(private readonly frames: Awaited<ReturnType<typeof sheetFrames>>) {}

  async put(name: string, x: number, y: number, turn = 0): Promise<Drawing> {
    const id = this.known.get(name) ?? this.define(name);
    this.known.set(name, id);
    return at(x, y, 1, turned(turn, tag('use', { href: `#${await id}` })));
  }

  private async define(name: string): Promise<string> {
    const id = `f${this.known.size}`;
    const frame = this.frames[name];
    if (!frame) throw new Error(`No sheet of the board has ${name}`);
    const { svg, hash } = drawFrame(name, frame);
    const file = sharp(await cachedFrame(svg, hash));
    const { width = 0, height = 0 } = await file.metadata();
    const [w, h] = [width, height].map((side) => Math.round((side * cell) / fullCell));
    const data = await file.resize(w, h).png().toBuffer();
    const href = `data:image/png;base64,${data.toString('base64')}`;
    this.definitions.push(tag('image', { id, href, x: -w / 2, y: -h / 2, width: w, height: h }));
    return id;
  }
}

async function drawPiece(stamps: Stamps, element: Element, x: number, y: number): Promise<Drawing> {
  const [arrow, turn] = element.modifier === 0 ? ['', 0] : arrows[element.modifier];
  return Promise.all([
    stamps.put(element.spriteName(), x, y),
    arrow && stamps.put(arrow, x, y, turn),
    ...element.decorators.map((code) => stamps.put(element.decoratorSpriteName(code), x, y)),
  ]);
}

async function drawBoard(stamps: Stamps, level: Level): Promise<Drawing> {
  const open = allCells.filter(({ column, row }) => !level.tiles[column][row].isEmpty());
  const corner = ({ column, row }: { column: number; row: number }) => [column * cell, (8 - row) * cell];
  const rim = open.map((place) => {
    const [x, y] = corner(place);
    return rect(x - 5, y - 5, cell + 10, cell + 10, goldRim[1], 10);
  });
  const cells = open.map(async (place) => {
    const { column, row } = place;
    const [left, top] = corner(place);
    const [x, y] = [left + cell / 2, top + cell / 2];
    const backing = level.tiles[column][row].backingSpriteName();
    const element = level.elements[column][row];
    const cover = level.wrappers[column][row];
    return Promise.all([
      rect(left, top, cell, cell, cellColours[(column + row) % 2]),
      backing !== null && stamps.put(backing, x, y),
      element !== null && cover === null && drawPiece(stamps, element, x, y),
      cover !== null && stamps.put(cover.spriteName(), x, y),
    ]);
  });
  return [rim, await Promise.all(cells)];
}

async function drawHead(stamps: Stamps, id: string, level: Level): Promise<Drawing> {
  const style = { size: 22, fill: '#5a3010', anchor: 'start' } as const;
  const goals = level.goals.map(async (goal, i) => {
    const x = 130 + i * 84;
    return [await stamps.put(`${goal.typeName()}.png`, x, 18), text(x + 22, 26, goal.count, style)];
  });
  return [text(0, 26, `${id} (${level.moves})`, style), await Promise.all(goals)];
}

export interface Drawn {
  readonly id: string;
  readonly record: LevelRecord;
}

/** Writes a PNG; colours left to chance are those of one of many games. */
export async function drawLevels(levels: readonly Drawn[], file: string): Promise<void> {
  const sheets = ['match3', 'match3_backings', 'match3_wrappers'].map((name) => sheetFrames({ name }));
  const stamps = new Stamps(Object.assign({}, ...(await Promise.all(sheets))));
  const [width, height] = [boardSize + gap, boardSize + headHeight + gap];
  const drawings = levels.map(async ({ id, record }, i) => {
    const level = new Level({ data: record }, seededRandom(1));
    level.generateInitialElements();
    const [x, y] = [gap + (i % columns) * width, gap + Math.floor(i / columns) * height];
    return [
      at(x, y, 1, await drawHead(stamps, id, level)),
      at(x, y + headHeight, 1, await drawBoard(stamps, level)),
    ];
  });
  const content = await Promise.all(drawings);
  const pageWidth = gap + Math.min(levels.length, columns) * width;
  const pageHeight = gap + Math.ceil(levels.length / columns) * height;
  const page = [tag('defs', {}, stamps.definitions), rect(0, 0, pageWidth, pageHeight, '#ffeecb'), content];
  await write(
    file,
    await encode(await render(svgPicture(pageWidth, pageHeight, page)))
      .png()
      .toBuffer(),
  );
}
