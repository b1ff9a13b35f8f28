import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { director, Scene, TestTime } from '../../engine';
import { gameProfiler } from '../platform/fps_profiler';
import { Integration } from '../platform/integration';
import { ParticleLayer, scaledCount } from './particles';

let time: TestTime;
let layer: ParticleLayer;

beforeEach(() => {
  time = new TestTime();
  const scene = new Scene('particles');
  layer = new ParticleLayer();
  layer.addParticleEffects();
  scene.addChild(layer);
  director.run(scene);
});
afterEach(() => {
  director.run(undefined);
  time.restore();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  Integration.reset();
});

test("a device draws as many particles as its frame rate allows, a phone's browser only a few", () => {
  const counts = [5, 6, 10, 30, 100];
  const rate = vi.spyOn(gameProfiler, 'getFrameRate');
  for (const [frameRate, expected] of [
    [0, [5, 3, 5, 15, 50]],
    [45, [5, 5, 8, 23, 75]],
    [61, [5, 7, 11, 31, 102]],
  ] as const) {
    rate.mockReturnValue(frameRate);
    expect(counts.map(scaledCount)).toEqual(expected);
  }
  Integration.reset('web', 'vk_mobile');
  vi.stubGlobal('navigator', { userAgent: 'Android' });
  expect(counts.map(scaledCount)).toEqual([5, 5, 5, 10, 15]);
});

test('a burst ends permanently one duration after its last start, and leaves when its last particle is gone', () => {
  const burst = layer.getParticle('big_explosion_1', { x: 0, y: 0 });
  burst.resetSystem();
  time.advance(100);
  burst.resetSystem();
  time.advance(150);
  expect(burst.isStopped).toBe(false);
  time.advance(100);
  expect([burst.isStopped, burst.system.parent !== undefined]).toEqual([true, true]);
  burst.resetSystem();
  time.advance(1000);
  expect(burst.system.parent).toBeUndefined();
});

test('a set is placed at one point, each effect with its own offset and in the batch of its blend mode', () => {
  const [light, dark] = layer.getParticleSet('create_dirt', { x: 100, y: 100 });
  expect([light?.getPosition(), dark?.getPosition()]).toEqual([
    { x: 100, y: 123 },
    { x: 100, y: 125 },
  ]);
  const batches = [...(layer.particleEffects?.values() ?? [])].map((effect) => effect.layer);
  expect([light?.system.parent, dark?.system.parent]).toEqual(batches);
  director.run(undefined);
  expect(batches.map((batch) => batch.children)).toEqual([[], []]);
});
