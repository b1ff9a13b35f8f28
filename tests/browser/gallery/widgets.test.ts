import { expect, test } from 'vitest';
import { Gallery, type WindowName, windows } from './gallery';

const module = 'tests/browser/gallery/widgets.ts';
/** Exhibits that move, and the moments worth a picture. */
const shown: readonly (readonly [exhibit: string, at?: readonly number[]])[] = [
  ['buttons'],
  ['long-texts'],
  ['labels'],
  ['captions'],
  ['controls'],
  ['progress'],
  ['episode-progress', [1]],
  ['goals'],
  ['goals-progress'],
  ['regatta', [1.2]],
  ['piggy-bank', [0.1, 1.6]],
  ['prices'],
  ['gift', [0.2, 1.2, 2]],
  ['big-rewards', [2]],
  ['rewards'],
  ['waiting', [0.8, 2]],
  ['browser'],
  ['highscores'],
  ['fireworks', [1.5, 2.6]],
  ['ribbon'],
];

test.each(Object.keys(windows) as WindowName[])('every widget can be looked at in %s', async (window) => {
  const gallery = await Gallery.open(window);
  try {
    for (const [exhibit, at = [0]] of shown) await gallery.show({ module, exhibit, at });
    expect(await gallery.faults()).toEqual([]);
  } finally {
    await gallery.close();
  }
});
