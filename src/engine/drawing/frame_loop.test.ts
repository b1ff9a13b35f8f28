import { expect, test } from 'vitest';
import { frameTimer } from './frame_loop';

test('time continues after a first frame from the past, after doubled frames and after a pause', () => {
  const timeToPlay = frameTimer();
  expect([timeToPlay(-2), timeToPlay(-0.5)]).toEqual([0, 0]);
  for (let frame = 0; frame < 500; frame++) timeToPlay(0);
  for (let frame = 0; frame < 60; frame++) timeToPlay(1 / 60);
  expect(timeToPlay(1 / 60)).toBe(1 / 60);
  expect(timeToPlay(3600)).toBeLessThan(0.02);
});
