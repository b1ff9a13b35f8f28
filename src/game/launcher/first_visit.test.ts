import { expect, test } from 'vitest';
import { resources } from '../assets/resource_manager';
import { Player } from '../models/player/player';
import { TestDevice } from '../testing/device';
import { withoutTheater } from './first_visit';

test("the theater's music is only loaded for players who are there", () => {
  const device = new TestDevice();
  resources.setResolution('en');
  const musicOf = (currentEpisode: number | 'theater') => {
    Player.createCurrentPlayer().currentEpisode = currentEpisode;
    const files = withoutTheater(resources.getResources('base'));
    return files.flatMap((path) => /audio\/(\w+)/.exec(path)?.[1] ?? []);
  };
  expect(musicOf(2)).toEqual(['level_music_loop']);
  expect(musicOf('theater')).toEqual(['level_music_loop', 'theater_level', 'theater_map']);
  device.close();
});
