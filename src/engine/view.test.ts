import { afterEach, expect, test } from 'vitest';
import { director, Layer, Scene, view } from './index';

afterEach(() => {
  director.run(undefined);
  view.setFrameSize(1920, 1080);
  view.setDesignSize(1920, 1080);
});

const windowSize = () => [view.width, view.height];

test('the design size fits exactly along one side and has more room along the other', () => {
  view.setFrameSize(2340, 1080);
  expect(windowSize()).toEqual([2340, 1080]);
  view.setFrameSize(640, 480);
  expect(windowSize()).toEqual([1920, 1440]);
  view.setDesignSize(1080, 1920);
  view.setFrameSize(360, 800);
  expect(windowSize()).toEqual([1080, 2400]);
});

test('all listeners are notified of a rotated window, and by then the scene has its new size', () => {
  const scene = new Scene();
  const away = new Scene();
  director.run(away);
  director.run(scene);
  const sizes: number[][] = [];
  const stop = view.onChange(() => {
    const sheet = new Layer();
    sizes.push([scene.width, scene.height, sheet.width, sheet.height]);
  });
  view.setFrameSize(960, 1920);
  stop();
  view.setFrameSize(1080, 1080);
  expect(sizes).toEqual([[1920, 3840, 1920, 3840]]);
  director.run(away);
  expect([away.width, away.height]).toEqual([1920, 1920]);
});
