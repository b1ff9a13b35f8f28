import { expect, test } from 'vitest';

import { overhang } from '../../art/lib/sources';
import { availableLocales } from '../../src/locales/languages';
import { cachedFrame, readPixels } from './render';
import { drawFrame, sheetFrames } from './sources';

/** Only shadows may lie outside. */
const solid = 160;

async function framesOf(sheet: Parameters<typeof sheetFrames>[0], prefix: string) {
  return Object.entries(await sheetFrames(sheet)).filter(([name]) => name.startsWith(prefix));
}

async function isCut([name, source]: Parameters<typeof drawFrame>): Promise<boolean> {
  const { svg, hash } = drawFrame(name, source);
  const { width, height, data } = await readPixels(await cachedFrame(svg, hash));
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const isInside = x >= overhang && x < width - overhang && y >= overhang && y < height - overhang;
      if (!isInside && data[(y * width + x) * 4 + 3] > solid) return true;
    }
  }
  return false;
}

const cutOf = async (frames: readonly Parameters<typeof drawFrame>[]): Promise<string[]> =>
  (await Promise.all(frames.map(async (frame) => ((await isCut(frame)) ? [frame[0]] : [])))).flat();

test('every goal icon stays inside its frame', async () => {
  const icons = await framesOf({ name: 'ui_2' }, 'goals/');
  expect(icons.length).toBeGreaterThan(40);
  expect(await cutOf(icons)).toEqual([]);
}, 60_000);

test.each(availableLocales)('no letter of the praise in "%s" is cut off', async (locale) => {
  const praise = await framesOf({ name: 'text', locale }, 'text_');
  expect(praise).toHaveLength(8);
  expect(await cutOf(praise)).toEqual([]);
});
