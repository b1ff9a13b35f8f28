import { expect, test } from 'vitest';
import { Player } from '../../models/player/player';
import { TestDevice } from '../../testing/device';
import { findKeptWin, forgetWin, keepWin } from './kept_win';

test('a win is kept even if storage is full', () => {
  const device = new TestDevice();
  Player.createCurrentPlayer().save();
  const room = [...device.texts.values()].join('').length;
  device.onWrite = (key, text) => {
    const others = [...device.texts].filter(([name]) => name !== key).map(([, value]) => value);
    if (others.join('').length + text.length > room) throw new Error('full');
  };
  keepWin('a', { levelId: 1, score: 5000, stars: 3 });
  expect(findKeptWin()?.win.score).toBe(5000);
  forgetWin();
  expect(findKeptWin()).toBeUndefined();
  device.close();
});
