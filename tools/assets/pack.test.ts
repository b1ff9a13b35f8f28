import { expect, test } from 'vitest';

import { overhang } from '../../art/lib/sources';
import { type Keep, type Loose, pack } from './pack';

/** A frame of 10 by 8 with a margin, containing one opaque box, positioned from the frame's corner. */
function frame(name: string, keep: Keep, box: { x: number; y: number; w: number; h: number }): Loose {
  const [width, height] = [10 + 2 * overhang, 8 + 2 * overhang];
  const data = Buffer.alloc(width * height * 4);
  for (let y = box.y; y < box.y + box.h; y += 1) {
    for (let x = box.x; x < box.x + box.w; x += 1) {
      data.writeUInt32BE(0xff8040ff, ((y + overhang) * width + x + overhang) * 4);
    }
  }
  return { name, keep, pixels: { width, height, data } };
}

test('a frame keeps its position whatever is trimmed, and its edge is repeated around it', () => {
  const small = { x: 2, y: 3, w: 4, h: 2 };
  const wide = { x: -5, y: -6, w: 20, h: 20 };
  const { pixels, list } = pack(
    [frame('whole', 'all', small), frame('cut', 'visible', small), frame('glow', 'overhang', wide)],
    'sheet.png',
  );

  const kept = Object.entries(list.frames).map(([name, { spriteSourceSize, sourceSize }]) => [
    name,
    spriteSourceSize,
    sourceSize,
  ]);
  expect(kept).toEqual([
    ['cut', small, { w: 10, h: 8 }],
    ['glow', wide, { w: 10, h: 8 }],
    ['whole', { x: 0, y: 0, w: 10, h: 8 }, { w: 10, h: 8 }],
  ]);
  expect([pixels.width, pixels.height].every((side) => Number.isInteger(Math.log2(side)))).toBe(true);

  const { x = 0, y = 0 } = list.frames.cut?.frame ?? {};
  expect(pixels.data.readUInt32BE(((y - 1) * pixels.width + x - 1) * 4)).toBe(0xff8040ff);
});
