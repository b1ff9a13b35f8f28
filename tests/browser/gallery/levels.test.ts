import { expect, test } from 'vitest';
import { Gallery, type WindowName, windows } from './gallery';

const module = 'tests/browser/gallery/levels.ts';
/** The hard level last: its record stays. */
const shown = [
  'level',
  'level-desktop',
  'level-film',
  'ground',
  'ground-changes',
  'guide-1',
  'guide-7',
  'level-hard',
];

test.each(Object.keys(windows) as WindowName[])('a level can be looked at in %s', async (window) => {
  const gallery = await Gallery.open(window);
  try {
    for (const exhibit of shown) await gallery.show({ module, exhibit, at: [1.6] });
    expect(await gallery.faults()).toEqual([]);
  } finally {
    await gallery.close();
  }
});
