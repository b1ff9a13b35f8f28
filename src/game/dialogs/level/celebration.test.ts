import { afterEach, expect, test } from 'vitest';
import { director, Scene, setLog } from '../../../engine';
import { Confetti } from './celebration';

afterEach(() => {
  director.run(undefined);
  setLog();
});

test('confetti never shows as a dot: no two visible scraps are at the same point', () => {
  setLog(() => {});
  const scene = new Scene('Match3Scene');
  director.run(scene);
  const confetti = new Confetti(600, 400);
  scene.addChild(confetti);
  confetti.burst();
  const places = () =>
    confetti.children
      .filter(({ opacity }) => opacity > 0)
      .map(({ x, y }) => `${x.toFixed(1)},${y.toFixed(1)}`);
  expect(places()).toEqual([]);
  director.step(1 / 60);
  expect(places()).toHaveLength(68);
  expect(new Set(places()).size).toBe(68);
});
