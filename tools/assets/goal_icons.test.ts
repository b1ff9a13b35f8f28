import { expect, test } from 'vitest';

import { overhang } from '../../art/lib/sources';
import { cachedFrame, readPixels } from './render';
import { drawFrame, sheetFrames } from './sources';

/** Only shadows may lie outside. */
const solid = 160;

test('every goal icon stays inside its frame', async () => {
  const icons = Object.entries(await sheetFrames({ name: 'ui_2' })).filter(([name]) =>
    name.startsWith('goals/'),
  );
  const tooLarge = await Promise.all(
    icons.map(async ([name, source]) => {
      const { svg, hash } = drawFrame(name, source);
      const { width, height, data } = await readPixels(await cachedFrame(svg, hash));
      for (let y = 0; y < height; y++) {
        for (let x = 0; x < width; x++) {
          const isInside = x >= overhang && x < width - overhang && y >= overhang && y < height - overhang;
          if (!isInside && data[(y * width + x) * 4 + 3] > solid) return name;
        }
      }
      return undefined;
    }),
  );
  expect(icons.length).toBeGreaterThan(40);
  expect(tooLarge.filter((name) => name !== undefined)).toEqual([]);
}, 60_000);
