import { afterEach, expect, test, vi } from 'vitest';
import { setHostPage } from '../platform/host_page';
import { Integration } from '../platform/integration';
import { type ListOptions, type LoadMode, ResourceManager } from './resource_manager';

afterEach(() => {
  Integration.reset();
  setHostPage();
  vi.unstubAllGlobals();
});

interface World {
  platform?: string;
  level?: number;
  event?: string;
}

/** The files of a list by name, for a player of that level; without a platform on a phone. */
function list({ platform, level = 30, event }: World, mode: LoadMode, options?: ListOptions): string[] {
  Integration.reset(platform ? 'web' : 'native', platform);
  setHostPage({ document: { assetRevision: 7 } });
  const resources = new ResourceManager();
  resources.world = {
    player: () => ({ level, currentEpisode: 4, isEpisodeCompleted: () => false }),
    locations: {
      ...resources.world.locations,
      isEvent: () => event !== undefined,
      eventEpisode: () => event,
    },
  };
  resources.setResolution('en');
  return resources
    .getResources(mode, options)
    .map((path) => path.replace(/^res\/((locations|backgrounds|audio)\/)?(1080\/)?/, ''));
}

const map = ['4_1.jpg', '4_2.jpg', 'vertical_4_1.jpg', 'vertical_4_2.jpg'];
const onWeb = (names: readonly string[]) => names.map((name) => `${name}?7`);

test('maps come in halves for both orientations, on phones with low-resolution placeholders from the fourth on', () => {
  expect(list({ platform: 'vk' }, 'episode', { episode: 4 })).toEqual(onWeb(map));
  expect(list({}, 'episode', { episode: 4 })).toEqual([...map, ...map.map((name) => `lowres_${name}`)]);
  expect(list({}, 'episode', { episode: 3 })).toHaveLength(4);
  expect(list({}, 'episode', { episode: 'theater' })).toEqual(['theater.jpg', 'vertical_theater.jpg']);
  expect(list({}, 'collection', { episode: 'theater' })).toEqual([]);
  expect(list({}, 'episode', { episode: 'halloween' })).toEqual([]);
  expect(list({ event: 'halloween' }, 'episode', { episode: 'halloween' })).toHaveLength(4);
});

test("on a page a new player doesn't wait for the map or dialogs; they follow later", () => {
  const later = onWeb(['dialog_bg.png']);
  expect(list({ platform: 'vk', level: 1 }, 'base')).not.toEqual(expect.arrayContaining(later));
  expect(list({ platform: 'vk', level: 1 }, 'secondary')).toEqual(expect.arrayContaining(later));
  expect(list({ platform: 'vk' }, 'base')).toEqual(expect.arrayContaining([...later, ...onWeb(map)]));
  expect(list({ platform: 'vk' }, 'secondary')).not.toEqual(expect.arrayContaining(later));
});

test('a campaign includes its pictures, with portrait ones where the page can be rotated', () => {
  const ofSale = (platform: string) =>
    list({ platform }, 'base', { sale: { key: 'ok_friday_sale' } }).filter((path) => path.includes('friday'));
  const names = ['game_friday', 'game_friday_text'].map((name) => `web_only/${name}.png`);
  expect(ofSale('ok')).toEqual(onWeb(names));
  expect(ofSale('ok_mobile')).toEqual(onWeb([...names, 'web_only/game_friday_vertical.png']));
});

test("a phone's browser plays music while it loads", () => {
  const music = () => list({ platform: 'vk' }, 'base').filter((path) => path.endsWith('ogg?7'));
  expect(music()).toHaveLength(3);
  vi.stubGlobal('navigator', { userAgent: 'iPhone' });
  expect(music()).toEqual([]);
});

test('requesting a list that does not exist is an error', () => {
  expect(() => list({}, 'Base' as LoadMode)).toThrow('undefined loading mode');
});
