/**
 * Puts the pictures of places side by side on one sheet for review:
 *
 *     npm run art -- maps                      all maps in both orientations
 *     npm run art -- maps egypt rome           only these, larger
 *     npm run art -- maps egypt --buttons      with level buttons, and in red what menus cover at the lower end
 *     npm run art -- maps egypt --slots        with the names and sizes of the slots for landmarks
 *     npm run art -- photographs [places]
 *     npm run art -- souvenirs [places]        also as small twins and recesses, as the album shows them
 *     npm run art -- kits [part of a name]     the parts for building places
 *
 * Everything is drawn at the size of the sheet, which takes a few seconds; it prints where the sheet is.
 */
import sharp, { type OverlayOptions } from 'sharp';

import { at, type Drawing, ellipse, rect, stroke, svgPicture } from '../../art/lib/svg';
import { text } from '../../art/lib/text';
import { layoutOf } from '../../art/motifs/maps/layout';
import { samples } from '../../art/motifs/places/samples';
import { isPlace, type PlaceName, placeNames } from '../../src/game/data/locations/places';
import { coveredByMenus, mapSizes, type Orientation } from '../../src/game/data/locations/roads';
import { type Pool, startPool } from '../pool';
import { root } from './inventory';
import type { Jobs } from './jobs';
import { encode, render, write } from './render';
import { sourceNames } from './sources';

const sheetWidth = 2000;
const gap = 14;

// What the game draws over a map --------------------------------------------------------------------

function buttons(place: PlaceName, orientation: Orientation): Drawing {
  const { levels, bonusLevels } = layoutOf(place, orientation);
  const button = ([x, y]: readonly [number, number], number: number, colour: string): Drawing => [
    ellipse(x, y + 5, 54, 40, '#12306a'),
    ellipse(x, y, 54, 38, colour, { stroke: '#ffffff', strokeWidth: 5 }),
    text(x, y + 13, `${number}`, { size: 38, fill: '#ffffff', weight: 900 }),
  ];
  return [
    coveredByMenus[orientation].map(({ left, right, top, bottom }) =>
      rect(left, top, right - left, bottom - top, '#ff2020', 0, { opacity: 0.3 }),
    ),
    bonusLevels.map(({ from, to }) =>
      stroke(`M${from.join(' ')}L${to.join(' ')}`, '#ffffff', 11, { strokeDasharray: '1 22' }),
    ),
    bonusLevels.map(({ to }, i) => button(to, i + 1, '#9248ee')),
    levels.map((spot, i) => button(spot, i + 1, '#2f8ff0')),
  ];
}

const slots = (place: PlaceName, orientation: Orientation): Drawing =>
  Object.entries(layoutOf(place, orientation).slots).map(([name, { x, y, width, height }]) => [
    rect(x - width / 2, y - height, width, height, '#ffffff', 0, {
      fillOpacity: 0.35,
      stroke: '#d0104a',
      strokeWidth: 5,
    }),
    text(x, y - height / 2, name, { size: 44, fill: '#d0104a', weight: 900 }),
    text(x, y - height / 2 + 44, `${width} × ${height}`, { size: 32, fill: '#d0104a', weight: 800 }),
  ]);

// What hangs on the sheet --------------------------------------------------------------------------

/** The pictures of one place in the pixels of its files; `index` counts the pictures of its source. */
interface Exhibit {
  readonly place: PlaceName;
  readonly width: number;
  readonly height: number;
  readonly parts: readonly { index: number; file?: number; x: number; y: number; scale: number }[];
  readonly over?: Drawing;
}

type Hang = (place: PlaceName, options: readonly string[]) => readonly Exhibit[];

const folders: Readonly<Record<string, { inRow: number; hang: Hang }>> = {
  maps: {
    inRow: 10,
    hang: (place, options) =>
      (['landscape', 'portrait'] as const).map((orientation, index) => ({
        place,
        ...mapSizes[orientation],
        parts: [{ index, x: 0, y: 0, scale: 1 }],
        over: [
          options.includes('--slots') && slots(place, orientation),
          options.includes('--buttons') && buttons(place, orientation),
        ],
      })),
  },
  photographs: {
    inRow: 4,
    hang: (place) => [
      { place, width: 1302, height: 936, parts: [{ index: 0, file: 1, x: 0, y: 0, scale: 1 }] },
    ],
  },
  souvenirs: {
    inRow: 4,
    hang: (place) => [
      {
        place,
        width: 1560,
        height: 850,
        parts: [0, 1, 2].flatMap((i) => [
          { index: i * 2, x: i * 520, y: 0, scale: 1 },
          { index: i * 2, x: i * 520 + 176, y: 520, scale: 148 / 500 },
          { index: i * 2 + 1, x: i * 520 + 176, y: 690, scale: 148 / 500 },
        ]),
      },
    ],
  },
};

async function picture(pool: Pool<Jobs>, folder: string, exhibit: Exhibit, scale: number): Promise<Buffer> {
  const { place, width, height, parts, over } = exhibit;
  const layers = parts.map(async ({ index, file, x, y, scale: share }): Promise<OverlayOptions> => {
    const input = await pool.run('preview', {
      name: `${folder}/${place}`,
      index,
      file,
      scale: share * scale,
    });
    return { input, left: Math.round(x * scale), top: Math.round(y * scale) };
  });
  const [wide, high] = [Math.ceil(width * scale), Math.ceil(height * scale)];
  const front = over && encode(await render(svgPicture(width, height, over), 1, scale)).png();
  return sharp({ create: { width: wide + 1, height: high + 1, channels: 4, background: '#fff2d4' } })
    .composite([...(await Promise.all(layers)), ...(front ? [{ input: await front.toBuffer() }] : [])])
    .png()
    .toBuffer();
}

/** Rows of equal height, as large as they fit. */
async function sheetOf(pool: Pool<Jobs>, folder: string, exhibits: readonly Exhibit[]): Promise<Buffer> {
  const inRow = Math.min(folders[folder]?.inRow ?? 1, exhibits.length);
  const widest = exhibits.slice(0, inRow).reduce((sum, { width }) => sum + width, 0);
  const scale = Math.min(0.55, (sheetWidth - gap * (inRow + 1)) / widest);
  const pictures = await Promise.all(exhibits.map((exhibit) => picture(pool, folder, exhibit, scale)));
  const layers: OverlayOptions[] = [];
  const labels: Drawing[] = [];
  let [x, y, rowHeight] = [gap, gap, 0];
  exhibits.forEach(({ place, width, height }, i) => {
    if (x + width * scale > sheetWidth) [x, y, rowHeight] = [gap, y + rowHeight + gap + 24, 0];
    layers.push({ input: pictures[i], left: Math.round(x), top: Math.round(y) });
    const below = y + height * scale + 20;
    labels.push(text(x, below, place, { size: 18, fill: '#203050', weight: 800, anchor: 'start' }));
    x += width * scale + gap;
    rowHeight = Math.max(rowHeight, height * scale);
  });
  const height = Math.ceil(y + rowHeight + 34);
  const page = svgPicture(sheetWidth, height, [rect(0, 0, sheetWidth, height, '#ffffff'), labels]);
  return encode(await render(page))
    .composite(layers)
    .png()
    .toBuffer();
}

async function placesSheet(folder: string, words: readonly string[]): Promise<Buffer> {
  const options = words.filter((word) => word.startsWith('--'));
  const wanted = words.filter((word) => !word.startsWith('--'));
  const unknown = wanted.filter((name) => !isPlace(name));
  if (unknown.length > 0)
    throw new Error(`No place is called ${unknown.join(', ')}; there are ${placeNames.join(', ')}`);
  const drawn = sourceNames('pictures');
  const places = placeNames
    .filter((place) => wanted.length === 0 || wanted.includes(place))
    .filter((place) => drawn.includes(`${folder}/${place}`));
  if (places.length === 0) throw new Error(`art/pictures/${folder} has no file for ${wanted.join(', ')}`);
  const pool = startPool<Jobs>(new URL('worker.ts', import.meta.url));
  try {
    const exhibits = places.flatMap((place) => folders[folder]?.hang(place, options) ?? []);
    return await sheetOf(pool, folder, exhibits);
  } finally {
    pool.close();
  }
}

/** All kits on grass, each with the call that draws it; the pale boxes are the sizes that maps assume. */
async function kitsSheet(words: readonly string[]): Promise<Buffer> {
  const [width, between] = [2600, 26];
  const room = (name: string) => Math.max(samples[name]?.width ?? 0, 190) + between;
  const rows: string[][] = [[]];
  for (const name of Object.keys(samples).filter((name) => words.every((word) => name.includes(word)))) {
    const row = rows.at(-1) ?? [];
    const full = row.reduce((sum, other) => sum + room(other), room(name)) > width;
    if (full) rows.push([name]);
    else row.push(name);
  }
  let y = gap;
  const parts = rows.map((row) => {
    let x = gap;
    y += Math.max(0, ...row.map((name) => samples[name]?.height ?? 0));
    const things = row.map((name): Drawing => {
      const thing = samples[name];
      if (!thing) return [];
      const middle = x + (room(name) - between) / 2;
      const label = {
        size: 18,
        fill: '#1f4014',
        weight: 800,
        anchor: 'start',
        fit: room(name) - 10,
      } as const;
      const drawing = [
        rect(middle - thing.width / 2, y - thing.height, thing.width, thing.height, '#ffffff', 0, {
          opacity: 0.2,
        }),
        at(middle, y, 1, thing.draw()),
        text(x, y + 26, name, label),
      ];
      x += room(name);
      return drawing;
    });
    y += 50;
    return things;
  });
  const page = svgPicture(width, y, [rect(0, 0, width, y, '#a8d878'), parts]);
  return encode(await render(page, 1, sheetWidth / width))
    .png()
    .toBuffer();
}

const [what = 'maps', ...words] = process.argv.slice(2);
if (what !== 'kits' && !(what in folders)) {
  throw new Error(`There are sheets of kits, ${Object.keys(folders).join(', ')}, not of ${what}`);
}
const target = `${root}build/art/${what}.png`;
await write(target, what === 'kits' ? await kitsSheet(words) : await placesSheet(what, words));
console.log(target);
