import { expect, test } from 'vitest';
import { TestTime } from '../../engine';
import { TestDevice } from '../testing/device';
import { laterScreens } from './later_screens';

test('screens that never come are asked for again, and a waiting player is told until they are here', async () => {
  const device = new TestDevice();
  const time = new TestTime();
  let isOnline = false;
  let isTold = false;
  let asked = 0;
  laterScreens.provide(
    async () => {
      asked += 1;
      if (!isOnline) throw new Error('Failed to fetch');
    },
    () => {
      isTold = true;
      return () => {
        isTold = false;
      };
    },
  );
  void laterScreens.fetch();
  await time.play(30_000);
  expect([asked > 3, isTold]).toEqual([true, false]);

  let isHere = false;
  void laterScreens.need().then(() => {
    isHere = true;
  });
  expect([isTold, isHere]).toEqual([true, false]);
  isOnline = true;
  await time.play(10_000);
  expect([isTold, isHere, laterScreens.areComing]).toEqual([false, true, false]);
  time.restore();
  device.close();
});
