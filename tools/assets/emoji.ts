/**
 * Puts the 3D pictures into a drawing. The renderer only looks at a few pixels around each point, so a picture that is
 * much larger than it appears would get stepped edges; `sizeEmoji` has it scaled down first.
 */
import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';

const folder = fileURLToPath(
  new URL('assets/', import.meta.resolve('@lobehub/fluent-emoji-3d/package.json')),
);
const pictures = new Map<string, Promise<Buffer>>();
const links = new Map<string, Promise<string>>();

/** One entry for each key, made when it is first asked for. */
function once<T>(known: Map<string, Promise<T>>, key: string, make: () => Promise<T>): Promise<T> {
  const value = known.get(key) ?? make();
  known.set(key, value);
  return value;
}

/** A picture, cropped to its visible part. */
async function read(code: string): Promise<Buffer> {
  const file = [code, `${code}-fe0f`].map((name) => `${folder}${name}.webp`).find((name) => existsSync(name));
  if (!file) throw new Error(`The emoji set has no picture ${code}`);
  return sharp(file)
    .trim({ background: { r: 0, g: 0, b: 0, alpha: 0 }, threshold: 24 })
    .png({ compressionLevel: 1 })
    .toBuffer();
}

/** The data of an SVG image; `box` is where the picture has to fit, as "width×height" in pixels. */
async function link(code: string, box: string): Promise<string> {
  const picture = await once(pictures, code, () => read(code));
  const [width, height] = box.split('×').map(Number);
  const data =
    width && height
      ? await sharp(picture)
          .resize({ width, height, fit: 'inside', withoutEnlargement: true })
          .png({ compressionLevel: 1 })
          .toBuffer()
      : picture;
  return `data:image/png;base64,${data.toString('base64')}`;
}

/** Sizes grow by steps, so that things of nearly the same size share a picture. */
const sizeStep = 1.15;
const stepUp = (pixels: number): number =>
  Math.ceil(sizeStep ** Math.ceil(Math.log(Math.max(2, pixels)) / Math.log(sizeStep)));

/** `zoom` is by how much the whole drawing is enlarged. */
export async function withEmoji(svg: string, zoom: number): Promise<string> {
  const data = new Map<string, string>();
  const boxIn = (width: string, height: string): string =>
    width && height ? [width, height].map((side) => stepUp(Number(side) * zoom)).join('×') : '';
  const references = /href="emoji:([^"@]+)(?:@([\d.]+)×([\d.]+))?"/g;
  for (const [, code = '', width = '', height = ''] of svg.matchAll(references)) {
    const box = boxIn(width, height);
    const key = `${code}@${box}`;
    if (!data.has(key)) data.set(key, await once(links, key, () => link(code, box)));
  }
  return svg.replace(
    references,
    (_, code: string, width = '', height = '') => `href="${data.get(`${code}@${boxIn(width, height)}`)}"`,
  );
}

const numberIn = (attributes: string, name: string): number =>
  Number(attributes.match(new RegExp(` ${name}="([\\d.]+)"`))?.[1] ?? 0);

/** Adds to each reference to a 3D picture how large it appears, with all groups around it. */
export function sizeEmoji(svg: string): string {
  const scales = [1];
  return svg.replace(/<(\/?)(g|image)\b([^>]*)>/g, (tag, end: string, name: string, attributes: string) => {
    if (end) {
      if (name === 'g') scales.pop();
      return tag;
    }
    const factors = [...attributes.matchAll(/scale\((-?[\d.]+)/g)].map(([, factor]) =>
      Math.abs(Number(factor)),
    );
    const scale = factors.reduce((product, factor) => product * factor, scales.at(-1) ?? 1);
    if (name === 'g') {
      scales.push(scale);
      return tag;
    }
    const sides = ['width', 'height'].map((side) => (numberIn(attributes, side) * scale).toFixed(1));
    return tag.replace(/href="emoji:([^"]+)"/, `href="emoji:$1@${sides.join('×')}"`);
  });
}
