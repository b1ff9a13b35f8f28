import { expect, test } from 'vitest';
import { emoji, standing } from '../../art/lib/emoji';
import { at, mirrored, stretched, svgPicture } from '../../art/lib/svg';
import { sizeEmoji, withEmoji } from './emoji';
import { encode, render } from './render';

test('a 3D picture is put in at the size at which it appears', () => {
  const drawing = [
    at(100, 100, 0.5, mirrored(stretched(0.4, 0.4, emoji('1f42a', 0, 0, 200)), emoji('1f42a', 0, 0, 100))),
    standing('1f332', 50, 90, 60),
  ];
  const sizes = [...sizeEmoji(svgPicture(200, 200, drawing)).matchAll(/@([\d.×]+)"/g)].map(
    ([, size]) => size,
  );
  expect(sizes).toEqual(['40.0×40.0', '50.0×50.0', '120.0×60.0']);
});

test('small 3D pictures have smooth edges', async () => {
  const svg = svgPicture(60, 60, emoji('1f534', 30, 30, 50));
  /** Of a round picture, nearly every pixel on its edge is half covered. */
  const soft = async (drawing: string) => {
    const { data } = await encode(await render(drawing))
      .extractChannel('alpha')
      .raw()
      .toBuffer({ resolveWithObject: true });
    return data.filter((alpha) => alpha > 20 && alpha < 235).length;
  };
  expect(await soft(sizeEmoji(svg))).toBeGreaterThan(1.2 * (await soft(svg)));
  expect(await withEmoji(svg, 1)).not.toContain('emoji:');
});
