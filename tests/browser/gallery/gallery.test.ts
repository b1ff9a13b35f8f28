import { afterAll, beforeAll, expect, test } from 'vitest';
import { Gallery, modules } from './gallery';
import { comparePicture } from './pictures';

/** s, when everything is in place */
const shownFor = 2;

let gallery: Gallery;
beforeAll(async () => {
  gallery = await Gallery.open();
});
afterAll(() => gallery?.close());

test.each(['landscape', 'portrait'] as const)('everything can be shown in %s', async (window) => {
  await gallery.resize(window, 0.25);
  const before = (await gallery.faults()).length;
  const faults: string[] = [];
  for (const module of modules) {
    for (const exhibit of await gallery.exhibitsOf(module)) {
      await gallery.show(module, exhibit);
      await gallery.game.play(shownFor);
      const found = (await gallery.faults()).slice(before + faults.length);
      faults.push(...found.map((fault) => `${module} ${exhibit}: ${fault}`));
    }
  }
  expect(faults).toEqual([]);
});

test.each([
  ['widgets', 'goals', 'landscape'],
  ['levels', 'level', 'landscape'],
  ['levels', 'level', 'portrait'],
  ['map', 'map-plain', 'landscape'],
  ['map', 'map-plain', 'portrait'],
  ['dialogs', 'start-hard-level-friends', 'landscape'],
  ['dialogs', 'moves-ended-friend', 'portrait'],
] as const)('the picture is as it was: %s, %s in %s', async (module, exhibit, window) => {
  await gallery.resize(window);
  await gallery.show(module, exhibit);
  await gallery.game.play(shownFor);
  const name = `${exhibit}-${window}`;
  expect(await comparePicture(name, await gallery.game.keepPicture(`pictures/${name}`))).toBeUndefined();
});
