import { expect, test } from 'vitest';
import { clock, director, random, Scene, setRandom, TestTime, timers, wait } from './index';

test('test time moves clock, timers and frames together, in order', async () => {
  const time = new TestTime(1000);
  const told: string[] = [];
  const scene = new Scene();
  director.run(scene);
  timers.after(30, () => told.push(`after ${clock.now()}`));
  const often = timers.every(20, () => told.push(`every ${clock.now()}`));
  timers.after(50, () => timers.cancel(often));
  time.advance(100);
  expect(told).toEqual(['every 1020', 'after 1030', 'every 1040']);

  const walk = async () => {
    for (let i = 0; i < 3; i++) await scene.run(wait(0.1));
    told.push('arrived');
  };
  walk();
  await time.play(400);
  expect(told.at(-1)).toBe('arrived');
  expect(clock.now()).toBe(1500);
  director.run(undefined);
  time.restore();
});

test('random numbers reach both ends', () => {
  setRandom(() => 0.999999);
  expect([random.int(1, 6), random.pick(['a', 'b'])]).toEqual([6, 'b']);
  setRandom(() => 0);
  expect([random.int(1, 6), random.shuffled([1, 2, 3])]).toEqual([1, [2, 3, 1]]);
  setRandom();
});
