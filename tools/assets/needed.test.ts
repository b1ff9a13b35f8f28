import { expect, test } from 'vitest';
import { needOfNewPlayer } from './needed';

test('the first start only waits for the first level; later ones for all that the game begins with', () => {
  const files = [
    'match3_1080.png',
    'ui_1080-0.png',
    'text_1080_tr.plist',
    'locations/1080/1_1.jpg',
    'locations/1080/9_1.jpg',
  ];
  const drawnAtStart = (exists: boolean) => {
    const { isAtStart } = needOfNewPlayer(() => exists);
    return files.map((file) => isAtStart([`res/${file}`]));
  };
  expect(drawnAtStart(false)).toEqual([true, false, false, false, false]);
  expect(drawnAtStart(true)).toEqual([true, true, true, true, false]);
});
