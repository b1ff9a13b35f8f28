import { afterEach, beforeEach, expect, test } from 'vitest';
import { director, frames, Scene, textures } from '../../engine';
import { setFileSource } from '../../engine/files/loader';
import { resources } from '../assets/resource_manager';
import { getCurrentPlayer } from '../models/player/current_player';
import { Player } from '../models/player/player';
import { currentLocale, setCurrentLocale } from '../platform/i18n';
import { native, provideNativePart } from '../platform/native_bridge';
import { scenes } from '../platform/registry';
import { TestDevice } from '../testing/device';
import { PhoneFiles } from '../testing/phone_files';
import { GameLauncher } from './launcher';

let device: TestDevice;
let launcher: GameLauncher;
let files: PhoneFiles;

beforeEach(() => {
  device = new TestDevice();
  files = new PhoneFiles();
  provideNativePart({ files });
  native.InAppPurchases.networkReachable = () => true;
  Player.createCurrentPlayer();
  resources.setResolution('en');
  launcher = new GameLauncher();
});
afterEach(() => {
  director.run(undefined);
  setFileSource();
  setCurrentLocale('en');
  device.close();
});

/** The episodes whose files were requested since the last call. */
function fetched(): string[] {
  const episodes = files.downloads.splice(0).map((url) => /(\d+)_[^/]*$/.exec(url)?.[1] ?? '');
  return [...new Set(episodes)].filter(Boolean);
}
function finishDownloads(): void {
  for (let batch = 0; batch < 3; batch += 1) files.arrive();
}

test('the pictures of the next episodes are prefetched, one episode at each opportunity', () => {
  getCurrentPlayer().episode = 27;
  for (const expected of [['27'], ['28'], ['29'], []]) {
    launcher.checkAndLoadEpisodeResources();
    // While one is running a second call does nothing.
    launcher.checkAndLoadEpisodeResources();
    finishDownloads();
    expect(fetched()).toEqual(expected);
  }
});

test('no pictures are prefetched while those of the new episode itself are missing, nor beyond four episodes', () => {
  getCurrentPlayer().episode = 5;
  launcher.checkAndLoadEpisodeResources(undefined, true);
  expect(fetched()).toEqual([]);
  for (let occasion = 0; occasion < 9; occasion += 1) {
    launcher.checkAndLoadEpisodeResources(undefined, occasion > 0);
    finishDownloads();
  }
  expect(fetched()).toEqual(['5', '6', '7', '8', '9']);
});

test('a phone without a connection can try again at the next opportunity', () => {
  native.InAppPurchases.networkReachable = () => false;
  launcher.checkAndLoadEpisodeResources();
  native.InAppPurchases.networkReachable = () => true;
  launcher.checkAndLoadEpisodeResources();
  expect(fetched()).toEqual(['1']);
});

test('another language loads its own text pictures, and every open screen updates its texts', async () => {
  files.exists = () => true;
  setFileSource(async (url) => {
    const [, locale = ''] = /_(\w\w)\.plist/.exec(url) ?? [];
    const frame = { frame: { x: 0, y: 0, w: 9, h: 9 } };
    return locale
      ? { kind: 'data', value: { frames: { [`word_${locale}.png`]: frame }, meta: { image: 'text.png' } } }
      : { kind: 'picture', picture: { width: 9, height: 9 } };
  });
  await launcher.addSpriteFrames(resources.path('text_png'));

  const told: unknown[] = [];
  const level = Object.assign(new Scene('Match3Scene'), {
    updateView: (options: unknown) => told.push(options),
  });
  director.run(level);
  getCurrentPlayer().locale = 'de';
  await launcher.changeLocale();
  expect(currentLocale()).toBe('de');
  expect([frames.has('word_en.png'), frames.has('word_de.png')]).toEqual([false, true]);
  expect(told).toEqual([{ localeChanged: true }]);

  // Immediately, although the sheet loads slowly; and when it arrives it is no longer needed.
  const arrivals: (() => void)[] = [];
  setFileSource(async (url) => {
    const [, locale = ''] = /text_1080_(\w\w)\./.exec(url) ?? [];
    if (locale === 'es') await new Promise<void>((arrive) => arrivals.push(arrive));
    const frame = { frame: { x: 0, y: 0, w: 9, h: 9 } };
    return url.includes('.plist')
      ? { kind: 'data', value: { frames: { [`word_${locale}.png`]: frame }, meta: { image: 'text.png' } } }
      : { kind: 'picture', picture: { width: 9, height: 9 } };
  });
  getCurrentPlayer().locale = 'es';
  const late = launcher.changeLocale();
  expect(told).toHaveLength(2);
  getCurrentPlayer().locale = 'it';
  await launcher.changeLocale();
  for (const arrive of arrivals) arrive();
  await late;
  expect(['es', 'de', 'it'].filter((locale) => frames.has(`word_${locale}.png`))).toEqual(['it']);

  // The map is rebuilt; if the sheet can't be loaded, the old text pictures stay.
  let released = 0;
  const opened: object[] = [];
  scenes.register('EpisodeScene', {
    instance: (options = {}) => {
      opened.push(options);
      return new Scene('EpisodeScene');
    },
    release: () => {
      released += 1;
    },
  });
  scenes.run('EpisodeScene');
  setFileSource(async () => {
    throw new Error('broken');
  });
  getCurrentPlayer().locale = 'fr';
  await launcher.changeLocale();
  expect(frames.has('word_it.png')).toBe(true);
  expect([released, opened.at(-1)]).toEqual([1, { noAdjustCurrentEpisode: true, episodeToLoad: 1 }]);
  for (const locale of ['de', 'es', 'it']) textures.forget(`res/text_1080_${locale}.png`);
});
