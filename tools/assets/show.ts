/**
 * Draws the frames of one sheet, or one picture, and shows them on one page, for review:
 *
 *     npx tsx tools/assets/show.ts match3 /tmp/match3.png [part of a name] [scale]
 *     npx tsx tools/assets/show.ts res/backgrounds/match3_bg.jpg /tmp/bg.png
 *
 * Frames are on the colours of the board, each at its full size, with its name below.
 */
import sharp, { type OverlayOptions, type Sharp } from 'sharp';

import { cellColours } from '../../art/lib/palette';
import { overhang } from '../../art/lib/sources';
import { rect, svgPicture } from '../../art/lib/svg';
import { text } from '../../art/lib/text';
import { availableLocales } from '../../src/locales/languages';
import { cachedFrame, encode, render, write } from './render';
import { skeletonFrames } from './skeletons';
import { type DrawnFrame, drawFrame, pathsOf, picturesOf, sheetFrames, sourceNames } from './sources';

const [what = '', target = '/tmp/sheet.png', part = '', zoom = '1'] = process.argv.slice(2);
const pageWidth = 1600;
const gap = 12;

async function drawnFrames(): Promise<DrawnFrame[]> {
  const [name = '', language] = what.split(':');
  const locale = availableLocales.find((available) => available === language);
  if (name === 'animations') return skeletonFrames();
  const frames = Object.entries(await sheetFrames({ name, ...(locale && { locale }) }));
  return frames.filter(([frame]) => frame.includes(part)).map(([frame, source]) => drawFrame(frame, source));
}

/** A frame without its margin. */
const withoutMargin = async (file: string): Promise<Sharp> => {
  const { width = 0, height = 0 } = await sharp(file).metadata();
  const [left, top] = [overhang, overhang];
  return sharp(file).extract({ left, top, width: width - 2 * left, height: height - 2 * top });
};

async function showSheet(): Promise<Buffer> {
  let [x, y, rowHeight] = [gap, gap, 0];
  const labels: string[] = [];
  const pictures: OverlayOptions[] = [];
  for (const { name, keep, svg, hash } of await drawnFrames()) {
    const file = await cachedFrame(svg, hash);
    const frame = keep === 'overhang' ? sharp(file) : await withoutMargin(file);
    const { data, info } = await frame.png().toBuffer({ resolveWithObject: true });
    const [width = 0, height = 0] = [info.width, info.height].map((side) => Math.round(side * Number(zoom)));
    if (x + width + gap > pageWidth) [x, y, rowHeight] = [gap, y + rowHeight + gap + 16, 0];
    const words = name.replace('.png', '');
    labels.push(
      rect(x, y, width, height, cellColours[labels.length % 2]),
      text(x, y + height + 13, words, {
        size: 12,
        fill: '#5a3010',
        weight: 800,
        anchor: 'start',
        fit: width,
      }),
    );
    const input = await sharp(data).resize(width, height, { fit: 'fill' }).png().toBuffer();
    pictures.push({ input, left: x, top: y });
    x += width + gap;
    rowHeight = Math.max(rowHeight, height);
  }
  const height = y + rowHeight + 24;
  const page = await render(
    svgPicture(pageWidth, height, [rect(0, 0, pageWidth, height, '#ffeecb'), ...labels]),
  );
  return encode(page).composite(pictures).png().toBuffer();
}

async function showPicture(): Promise<Buffer> {
  for (const name of sourceNames('pictures')) {
    for (const { width, height, draw, files } of await picturesOf(name)) {
      if (!pathsOf({ width, height, draw, files }).includes(what)) continue;
      return encode(await render(svgPicture(width, height, draw())))
        .png()
        .toBuffer();
    }
  }
  throw new Error(`No file in art/pictures makes ${what}`);
}

await write(target, what.startsWith('res/') ? await showPicture() : await showSheet());
console.log(target);
