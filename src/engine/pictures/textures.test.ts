import type { TextureSource } from 'pixi.js';
import { afterEach, expect, test, vi } from 'vitest';
import type { Pixi } from '../drawing/pixi';
import { textures } from './textures';

const path = 'map.png';
let send = (): void => {};
let unload = (): void => {};
/** Stands in for the renderer's half. */
const pixi = {
  createPictureSource(_options: unknown, onSent: () => void) {
    send = onSent;
    return {
      once: (_name: string, listener: () => void) => {
        unload = listener;
      },
      unload() {},
    };
  },
} as unknown as Pixi;

afterEach(() => textures.forget(path));

test('pixels are kept until the graphics card has them, even if the scene changes before that', async () => {
  const close = vi.fn();
  const unpack = async () => ({ width: 8, height: 8, close }) as ImageBitmap;
  textures.add(path, { width: 8, height: 8, unpack });
  // The second time after the card has freed its copy.
  for (const times of [1, 2]) {
    await textures.prepare(path);
    const source = textures.source(path, pixi) as TextureSource;
    textures.packOthers(new Set([source]));
    expect(close).toHaveBeenCalledTimes(times - 1);
    send();
    expect(close).toHaveBeenCalledTimes(times);
    unload();
  }
});
