import { afterEach, expect, test, vi } from 'vitest';
import type { PictureSource } from '../drawing/picture_source';
import type { Pixi } from '../drawing/pixi';
import { textures } from './textures';

const path = 'map.png';
/** Stands in for the renderer's half. */
const pixi = {
  PictureSource: class {
    onSent?: () => void;
    once(): void {}
    destroy(): void {}
  },
} as unknown as Pixi;

afterEach(() => textures.forget(path));

test('pixels are kept until the graphics card has them, even if the scene changes before that', async () => {
  const close = vi.fn();
  const unpack = async () => ({ width: 8, height: 8, close }) as ImageBitmap;
  textures.add(path, { width: 8, height: 8, unpack });
  await textures.prepare(path);
  const source = textures.source(path, pixi) as PictureSource;
  textures.packOthers(new Set([source]));
  expect(close).not.toHaveBeenCalled();
  source.onSent?.();
  expect(close).toHaveBeenCalledOnce();
});
