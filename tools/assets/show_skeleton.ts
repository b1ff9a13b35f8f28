/**
 * Shows how a skeleton moves: a row of eight moments for each of its animations, posed by the engine's own player.
 * The cross marks the skeleton's own position, the box its bounds.
 *
 *     npx tsx tools/assets/show_skeleton.ts chest /tmp/chest.png
 */
import { type Drawing, group, rect, stroke, svgPicture } from '../../art/lib/svg';
import { text } from '../../art/lib/text';
import { frames, Skeleton, Sprite } from '../../src/engine';
import { encode, render, write } from './render';
import { atlasParts, skeletonData } from './skeletons';
import { sourceNames } from './sources';

const [name = '', target = '/tmp/skeleton.png'] = process.argv.slice(2);
const moments = 8;
const [cell, gap] = [190, 8];

const parts = Object.assign({}, ...(await Promise.all(sourceNames('skeletons').map(atlasParts)))) as Awaited<
  ReturnType<typeof atlasParts>
>;
for (const [part, { size }] of Object.entries(parts)) frames.define({ [part]: size });
const data = await skeletonData(name);

/** The pictures of a skeleton in its current pose, in its own space with y down. */
function pose(skeleton: Skeleton): Drawing {
  const { bounds } = data;
  return skeleton.children.map((picture) => {
    const part = picture instanceof Sprite && parts[picture.frameName ?? ''];
    if (!part || !picture.visible) return false;
    const { a, b, c, d, x, y } = picture.toParent();
    const { width, height } = picture;
    const [left, low] = [x + (a * width + c * height) / 2, y + (b * width + d * height) / 2];
    const transform = `matrix(${[a, -b, -c, d, left + bounds.x, -low - bounds.y].map((n) => n.toFixed(4)).join(' ')})`;
    return group({ transform, opacity: picture.opacity / 255 }, part.draw());
  });
}

const { bounds } = data;
const scale = (cell * 0.6) / Math.max(bounds.width, bounds.height);
const rows = Object.entries(data.animations).map(([animation, { duration }], row) => {
  const skeleton = new Skeleton(data);
  skeleton.play(animation);
  const shown = Array.from({ length: moments }, (_, i) => {
    if (i > 0) skeleton.update((duration / (moments - 1)) * 0.9999);
    const [x, y] = [gap + i * (cell + gap) + cell / 2, row * (cell + 24) + cell / 2 + gap];
    const [midX, midY] = [bounds.x + bounds.width / 2, bounds.y + bounds.height / 2];
    return [
      rect(x - cell / 2, y - cell / 2, cell, cell, '#3a6aa0'),
      group(
        { transform: `translate(${x} ${y}) scale(${scale}) translate(${-midX} ${midY})` },
        rect(bounds.x, -bounds.y - bounds.height, bounds.width, bounds.height, 'none', 0, {
          stroke: '#ffffff',
          strokeWidth: 1 / scale,
          opacity: 0.4,
        }),
        pose(skeleton),
        stroke(`M${-6 / scale} 0H${6 / scale}M0 ${-6 / scale}V${6 / scale}`, '#ff3060', 1.5 / scale),
      ),
    ];
  });
  const label = text(gap, (row + 1) * (cell + 24) + 2, `${animation}, ${duration} s`, {
    size: 14,
    fill: '#5a3010',
    weight: 800,
    anchor: 'start',
  });
  return [shown, label];
});
const [width, height] = [gap + moments * (cell + gap), rows.length * (cell + 24) + 2 * gap];
const page = svgPicture(width, height, [rect(0, 0, width, height, '#ffeecb'), rows]);
await write(
  target,
  await encode(await render(page))
    .png()
    .toBuffer(),
);
console.log(target);
