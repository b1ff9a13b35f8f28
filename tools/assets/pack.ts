/**
 * Packs frames into one texture with sides that are powers of two, and writes the list that tells the engine where
 * each frame is. Frames are never rotated. Each one's outermost pixels are repeated in the gap around it, so
 * adjoining cells show no seam when the board is scaled. On small screens the engine shows the texture at a half or a
 * quarter of its size; frames start at whole pixels of those too, so that none picks up colour from its neighbours.
 */
import { overhang } from '../../art/lib/sources';
import type { Pixels } from './render';

export interface PackedFrame {
  frame: { x: number; y: number; w: number; h: number };
  rotated: false;
  trimmed: boolean;
  /** Where the kept part is in the full frame, from its upper left corner; negative for an overhang. */
  spriteSourceSize: { x: number; y: number; w: number; h: number };
  sourceSize: { w: number; h: number };
}

export interface FrameList {
  frames: Record<string, PackedFrame>;
  meta: { image: string; format: 'RGBA8888'; size: { w: number; h: number }; scale: '1' };
}

/** What goes into the sheet: the full frame, its visible part, or also what extends beyond its edge. */
export type Keep = 'all' | 'visible' | 'overhang';

export interface Loose {
  name: string;
  keep: Keep;
  /** The frame with a margin of `overhang` px on every side. */
  pixels: Pixels;
}

interface Box {
  x: number;
  y: number;
  w: number;
  h: number;
}

const largest = 4096;
const margin = 4;
const withMargin = (side: number): number => Math.ceil(side / margin) * margin + 2 * margin;

/** The visible part of a picture, within `limits`; a transparent picture keeps one pixel. */
export function visiblePart({ width, data }: Pixels, limits: Box): Box {
  const [endX, endY] = [limits.x + limits.w, limits.y + limits.h];
  let [left, top, right, bottom] = [endX, endY, -1, -1];
  for (let y = limits.y; y < endY; y += 1) {
    for (let x = limits.x; x < endX; x += 1) {
      if ((data[(y * width + x) * 4 + 3] ?? 0) < 3) continue;
      left = Math.min(left, x);
      right = Math.max(right, x);
      top = Math.min(top, y);
      bottom = Math.max(bottom, y);
    }
  }
  return right < 0
    ? { x: limits.x, y: limits.y, w: 1, h: 1 }
    : { x: left, y: top, w: right - left + 1, h: bottom - top + 1 };
}

/**
 * Places boxes of decreasing height along a skyline: each goes where its upper edge is highest. Returns nothing when
 * they don't fit.
 */
function place(sizes: readonly { w: number; h: number }[], width: number, height: number): Box[] | undefined {
  const skyline = new Int32Array(width);
  const boxes: Box[] = [];
  for (const { w, h } of sizes) {
    let best: { x: number; y: number } | undefined;
    for (let x = 0; x + w <= width; x += margin) {
      let y = 0;
      for (let i = x; i < x + w; i += 1) y = Math.max(y, skyline[i] ?? 0);
      if (y + h <= height && (!best || y < best.y)) best = { x, y };
    }
    if (!best) return undefined;
    skyline.fill(best.y + h, best.x, best.x + w);
    boxes.push({ ...best, w, h });
  }
  return boxes;
}

/** The smallest texture that fits all boxes; of two equal ones the squarer. */
function layOut(sizes: readonly { w: number; h: number }[]): { width: number; height: number; boxes: Box[] } {
  const area = sizes.reduce((sum, { w, h }) => sum + w * h, 0);
  const sides = [64, 128, 256, 512, 1024, 2048, largest];
  const textures = sides
    .flatMap((width) => sides.map((height) => ({ width, height })))
    .filter(({ width, height }) => width * height >= area)
    .sort((a, b) => a.width * a.height - b.width * b.height || a.width + a.height - b.width - b.height);
  for (const { width, height } of textures) {
    const boxes = place(sizes, width, height);
    if (boxes) return { width, height, boxes };
  }
  throw new Error(`The frames don't fit a texture of ${largest} by ${largest}`);
}

/** Copies `part` of a frame to its box and repeats its edge in the margin around it. */
function copy(frame: Pixels, part: Box, sheet: Pixels, x: number, y: number): void {
  const source = new Uint32Array(frame.data.buffer, frame.data.byteOffset, frame.width * frame.height);
  const target = new Uint32Array(sheet.data.buffer, sheet.data.byteOffset, sheet.width * sheet.height);
  const clamp = (value: number, most: number): number => Math.min(most, Math.max(0, value));
  for (let row = -margin; row < part.h + margin; row += 1) {
    const from = (part.y + clamp(row, part.h - 1)) * frame.width + part.x;
    const to = (y + row) * sheet.width + x;
    for (let column = -margin; column < part.w + margin; column += 1) {
      target[to + column] = source[from + clamp(column, part.w - 1)] ?? 0;
    }
  }
}

export function pack(frames: readonly Loose[], image: string): { pixels: Pixels; list: FrameList } {
  const parts = frames
    .map(({ name, keep, pixels }) => {
      const room = keep === 'overhang' ? 0 : overhang;
      const limits = { x: room, y: room, w: pixels.width - 2 * room, h: pixels.height - 2 * room };
      return { name, pixels, part: keep === 'all' ? limits : visiblePart(pixels, limits) };
    })
    .sort((a, b) => b.part.h - a.part.h || b.part.w - a.part.w || (a.name < b.name ? -1 : 1));
  const { width, height, boxes } = layOut(
    parts.map(({ part }) => ({ w: withMargin(part.w), h: withMargin(part.h) })),
  );
  const pixels: Pixels = { width, height, data: Buffer.from(new ArrayBuffer(width * height * 4)) };
  const placed = parts.map(({ name, part, pixels: frame }, i): [string, PackedFrame] => {
    const [x, y] = [(boxes[i]?.x ?? 0) + margin, (boxes[i]?.y ?? 0) + margin];
    copy(frame, part, pixels, x, y);
    const [w, h] = [frame.width - 2 * overhang, frame.height - 2 * overhang];
    return [
      name,
      {
        frame: { x, y, w: part.w, h: part.h },
        rotated: false,
        trimmed: part.w !== w || part.h !== h,
        spriteSourceSize: { ...part, x: part.x - overhang, y: part.y - overhang },
        sourceSize: { w, h },
      },
    ];
  });
  placed.sort(([a], [b]) => (a < b ? -1 : 1));
  return {
    pixels,
    list: {
      frames: Object.fromEntries(placed),
      meta: { image, format: 'RGBA8888', size: { w: width, h: height }, scale: '1' },
    },
  };
}
