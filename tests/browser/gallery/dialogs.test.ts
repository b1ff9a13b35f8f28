import { expect, test } from 'vitest';
import { Gallery, type WindowName, windows } from './gallery';

const module = 'tests/browser/gallery/dialogs.ts';
/** s, when a dialog has come in */
const open = [0.7] as const;
const shown: readonly (readonly [exhibit: string, at?: readonly number[]])[] = [
  ['error'],
  ['offline'],
  ['offline-in-page'],
  ['offline-downloader'],
  ['maintenance'],
  ['internet-required'],
  ['rate'],
  ['rate-two'],
  ['rate-five', [1]],
  ['quit-game'],
  ['settings', [0.2, 0.7]],
  ['settings-in-page'],
  ['settings-info', [0.8]],
  ['settings-languages', [0.8]],
  ['reward', [0.5, 2.2, 4]],
  ['reward-offer', [4]],
];

test.each(Object.keys(windows) as WindowName[])('every dialog can be looked at in %s', async (window) => {
  const gallery = await Gallery.open(window);
  try {
    for (const [exhibit, at = open] of shown) await gallery.show({ module, exhibit, at });
    expect(await gallery.faults()).toEqual([]);
  } finally {
    await gallery.close();
  }
});

test.each(['phone-landscape', 'phone-portrait'] as const)(
  'there is room for long texts in %s',
  async (window) => {
    const gallery = await Gallery.open(window);
    try {
      for (const locale of ['de', 'ru', 'fa', 'ja']) {
        for (const [exhibit, at = open] of shown) {
          await gallery.show({ module, exhibit, locale, at: at.slice(-1) });
        }
      }
      expect(await gallery.faults()).toEqual([]);
    } finally {
      await gallery.close();
    }
  },
);
