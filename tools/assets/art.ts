/**
 * Puts the pictures of places side by side on one sheet, for the eye of an art director:
 *
 *     npm run art -- maps                      all maps in both forms
 *     npm run art -- maps egypt rome           only these, larger
 *     npm run art -- maps egypt --buttons      with level buttons, and in red what menus cover at the lower end
 *     npm run art -- maps egypt --slots        with the names and sizes of the slots for landmarks
 *     npm run art -- photographs [places]
 *     npm run art -- souvenirs [places]        also as small twins and recesses, as the album shows them
 *     npm run art -- kits [part of a name]     what is there to build places from
 *
 * It draws what is missing first, and says where the sheet is.
 */
import sharp, { type OverlayOptions } from 'sharp';

import { at, circle, type Drawing, ellipse, rect, stroke, svgPicture } from '../../art/lib/svg';
import { text } from '../../art/lib/text';
import { layoutOf } from '../../art/motifs/maps/layout';
import type { SlotName } from '../../art/motifs/maps/slots';
import { samples } from '../../art/motifs/places/samples';
import { isPlace, type PlaceName, placeNames } from '../../src/game/data/locations/places';
import { coveredByMenus, type Orientation } from '../../src/game/data/locations/roads';
import { startPool } from '../pool';
import { outputFolder, root } from './inventory';
import type { Jobs } from './jobs';
import { encode, render, write } from './render';
import { pathsOf, picturesOf, sourceNames } from './sources';

const [what = 'maps', ...words] = process.argv.slice(2);
const options = words.filter((word) => word.startsWith('--'));
const wanted = words.filter((word) => !word.startsWith('--'));
const sheetWidth = 2000;
const gap = 14;

/** A picture of the sheet, in the size in which it is drawn. */
interface Exhibit {
  label: string;
  width: number;
  height: number;
  parts: readonly { file: string; x: number; y: number }[];
  over?: Drawing;
}

// What the game lays over a map --------------------------------------------------------------------

function buttons(place: PlaceName, orientation: Orientation): Drawing {
  const { levels, bonusLevels } = layoutOf(place, orientation);
  const button = ([x, y]: readonly [number, number], words: string, colour: string): Drawing => [
    ellipse(x, y + 5, 54, 40, '#12306a'),
    ellipse(x, y, 54, 38, colour, { stroke: '#ffffff', strokeWidth: 5 }),
    text(x, y + 13, words, { size: 38, fill: '#ffffff', weight: 900 }),
  ];
  return [
    coveredByMenus[orientation].map(({ left, right, top, bottom }) =>
      rect(left, top, right - left, bottom - top, '#ff2020', 0, { opacity: 0.3 }),
    ),
    bonusLevels.map(({ from, to }) =>
      stroke(`M${from.join(' ')}L${to.join(' ')}`, '#ffffff', 11, { strokeDasharray: '1 22' }),
    ),
    bonusLevels.map(({ to }, i) => button(to, `${i + 1}`, '#9248ee')),
    levels.map((spot, i) => button(spot, `${i + 1}`, '#2f8ff0')),
  ];
}

function slots(place: PlaceName, orientation: Orientation): Drawing {
  const layout = layoutOf(place, orientation);
  return Object.keys(layout.slots).map((name) => {
    const slot = layout.slots[name as SlotName];
    if (!slot) return [];
    const { x, y, width, height } = slot;
    return [
      rect(x - width / 2, y - height, width, height, '#ffffff', 0, {
        fillOpacity: 0.35,
        stroke: '#d0104a',
        strokeWidth: 5,
      }),
      text(x, y - height / 2, name, { size: 44, fill: '#d0104a', weight: 900 }),
      text(x, y - height / 2 + 44, `${width} × ${height}`, { size: 32, fill: '#d0104a', weight: 800 }),
    ];
  });
}

// What is on the sheet -----------------------------------------------------------------------------

async function exhibitsOf(name: string): Promise<Exhibit[]> {
  const place = name.split('/')[1] ?? '';
  const pictures = await picturesOf(name);
  const paths = pictures.flatMap(pathsOf);
  if (!isPlace(place)) return [];
  if (what === 'photographs') {
    const file = paths.find((path) => path.includes('/normal/')) ?? '';
    return [{ label: place, width: 1302, height: 936, parts: [{ file, x: 0, y: 0 }] }];
  }
  if (what === 'souvenirs') {
    const kinds = { large: [0, 0, 520], normal: [180, 520, 520], locked: [180, 690, 520] } as const;
    const parts = paths.map((file) => {
      const [, kind = 'large', number = '1'] = /(large|normal|locked)\/\w+_(\d)\./.exec(file) ?? [];
      const [x, y, step] = kinds[kind as keyof typeof kinds];
      return { file, x: x + step * (Number(number) - 1), y };
    });
    return [{ label: place, width: 1560, height: 850, parts }];
  }
  return pictures.map(({ width, height, files }, i) => {
    const halves = Object.keys(files).filter((path) => !path.includes('lowres'));
    const orientation = i ? 'portrait' : 'landscape';
    return {
      label: place,
      width,
      height,
      parts: halves.map((file, half) => ({ file, x: 0, y: (half * height) / 2 })),
      over: [
        options.includes('--slots') && slots(place, orientation),
        options.includes('--buttons') && buttons(place, orientation),
      ],
    };
  });
}

async function picture({ width, height, parts, over }: Exhibit, scale: number): Promise<Buffer> {
  const layers: OverlayOptions[] = parts.map(({ file, x, y }) => ({
    input: `${outputFolder}/${file}`,
    left: x,
    top: y,
  }));
  if (over)
    layers.push({
      input: await encode(await render(svgPicture(width, height, over)))
        .png()
        .toBuffer(),
    });
  const whole = await sharp({ create: { width, height, channels: 4, background: '#fff2d4' } })
    .composite(layers)
    .png({ compressionLevel: 1 })
    .toBuffer();
  return sharp(whole)
    .resize({ width: Math.round(width * scale) })
    .png()
    .toBuffer();
}

/** Rows of equal height, as large as they fit. */
async function sheetOf(exhibits: readonly Exhibit[], inRow: number): Promise<Buffer> {
  const widest = exhibits.slice(0, inRow).reduce((sum, { width }) => sum + width, 0);
  const scale = Math.min(0.55, (sheetWidth - gap * (inRow + 1)) / widest);
  const layers: OverlayOptions[] = [];
  const labels: Drawing[] = [];
  let [x, y, rowHeight] = [gap, gap, 0];
  for (const exhibit of exhibits) {
    const [width, height] = [Math.round(exhibit.width * scale), Math.round(exhibit.height * scale)];
    if (x + width > sheetWidth) [x, y, rowHeight] = [gap, y + rowHeight + gap + 24, 0];
    layers.push({ input: await picture(exhibit, scale), left: x, top: y });
    labels.push(
      text(x, y + height + 20, exhibit.label, { size: 18, fill: '#203050', weight: 800, anchor: 'start' }),
    );
    x += width + gap;
    rowHeight = Math.max(rowHeight, height);
  }
  const height = y + rowHeight + 34;
  const page = await render(
    svgPicture(sheetWidth, height, [rect(0, 0, sheetWidth, height, '#ffffff'), labels]),
  );
  return encode(page).composite(layers).png().toBuffer();
}

/** All kits on grass, each with the call that draws it; the pale boxes are the sizes that maps reckon with. */
async function kits(): Promise<Buffer> {
  const things = Object.entries(samples).filter(([name]) => wanted.every((word) => name.includes(word)));
  const parts: Drawing[] = [];
  let [x, y, row] = [gap, gap, [] as typeof things];
  const finish = () => {
    const height = Math.max(0, ...row.map(([, thing]) => thing.height));
    x = gap;
    for (const [name, thing] of row) {
      const width = Math.max(thing.width, 190);
      parts.push(
        rect(
          x + (width - thing.width) / 2,
          y + height - thing.height,
          thing.width,
          thing.height,
          '#ffffff',
          0,
          { opacity: 0.2 },
        ),
        at(x + width / 2, y + height, 1, thing.draw()),
        text(x, y + height + 26, name, {
          size: 18,
          fill: '#1f4014',
          weight: 800,
          anchor: 'start',
          fit: width + 16,
        }),
      );
      x += width + 26;
    }
    [x, y, row] = [gap, y + height + 50, []];
  };
  for (const thing of things) {
    const width = Math.max(thing[1].width, 190) + 26;
    if (x + width > 2600) finish();
    row.push(thing);
    x += width;
  }
  finish();
  const page = await render(svgPicture(2600, y, [rect(0, 0, 2600, y, '#a8d878'), parts, circle(0, 0, 0)]));
  return encode(page).resize({ width: sheetWidth }).png().toBuffer();
}

async function places(): Promise<Buffer> {
  const unknown = wanted.filter((name) => !isPlace(name));
  if (unknown.length > 0)
    throw new Error(`The journey has no ${unknown.join(', ')}, but ${placeNames.join(', ')}`);
  const order: readonly string[] = placeNames;
  const names = sourceNames('pictures')
    .filter(
      (name) =>
        name.startsWith(`${what}/`) && (wanted.length === 0 || wanted.includes(name.split('/')[1] ?? '')),
    )
    .sort((a, b) => order.indexOf(a.split('/')[1] ?? '') - order.indexOf(b.split('/')[1] ?? ''));
  if (names.length === 0) throw new Error(`art/pictures/${what} has nothing of ${wanted.join(', ')}`);
  const pool = startPool<Jobs>(new URL('worker.ts', import.meta.url));
  try {
    const jobs = names.map(async (name) =>
      Promise.all((await picturesOf(name)).map((_, index) => pool.run('picture', { name, index }))),
    );
    await Promise.all(jobs);
  } finally {
    pool.close();
  }
  const exhibits = (await Promise.all(names.map(exhibitsOf))).flat();
  const inRow = { maps: 10, photographs: 5, souvenirs: 4 }[what] ?? 4;
  return sheetOf(exhibits, Math.min(inRow, exhibits.length));
}

const target = `${root}build/art/${what}.png`;
await write(target, what === 'kits' ? await kits() : await places());
console.log(target);
