/*
 * Checks how ids are sorted into kinds of episode, how the running event follows from the host
 * page and the clock, and how the buttons lie on each map. The host page and clock are shared
 * state, so both setters are called without an argument after each test to keep one test's values
 * out of the next.
 */
import { afterEach, expect, test } from 'vitest';
import { setClock } from '../../engine';
import { setHostPage } from '../platform/host_page';
import { LevelLogic } from './level_logic';
import { Locations } from './locations';

afterEach(() => {
  setHostPage();
  setClock();
});

test('episode ids are distinguished', () => {
  // The regular range ends at 29, so 30 falls just outside; '7' passes because the check converts
  // with Number, while undefined becomes NaN and fails both comparisons.
  const ids = [0, 1, 29, 30, '7', 'theater', 'theater_four', 'new_year', 'event', undefined];
  expect(ids.filter(Locations.isRegularEpisode)).toEqual([1, 29, '7']);
  expect(ids.filter(Locations.isTheaterEpisode)).toEqual(['theater', 'theater_four']);
  expect(ids.filter(Locations.isEventEpisode)).toEqual(['new_year']);
  expect(ids.filter(Locations.isValidEpisode)).toEqual([1, 29, '7', 'theater', 'theater_four', 'new_year']);
});

test('a seasonal event runs only when the host page says so', () => {
  for (const page of [{}, { gameEvent: {} }, { gameEvent: { name: 'moon_festival' } }]) {
    setHostPage(page);
    expect([Locations.isEvent(), Locations.eventEpisode(), Locations.eventEpisodeTimeLeft()]).toEqual([
      false,
      undefined,
      0,
    ]);
  }
  setClock(() => 1000);
  // The name alone decides whether an event runs, so one past its end still counts, with 900 -
  // 1000 = -100 ms left.
  setHostPage({ gameEvent: { name: 'halloween', finishAt: 900 } });
  expect([Locations.isEvent(), Locations.eventEpisode(), Locations.eventEpisodeTimeLeft()]).toEqual([
    true,
    'halloween',
    -100,
  ]);
});

const maps = [...Array.from({ length: 29 }, (_, i) => i + 1), ...Locations.eventEpisodes, 'theater'];

test.each(maps)('the buttons of map %s stand apart and inside both pictures', (episode) => {
  const landscape = Locations.loadLocation(episode)?.levels ?? [];
  const portrait = Locations.loadLocation(`vertical_${episode}`)?.levels ?? [];
  const ids = landscape.map(({ id }) => id);
  expect(portrait.map(({ id }) => id)).toEqual(ids);
  expect(ids.every((id) => LevelLogic.episodeByLevel(id) === episode)).toBe(true);
  if (typeof episode === 'number') {
    // Episode 2, for example, must list levels 21 to 40 and then 2_1 to 2_6.
    expect(ids.slice(0, 20)).toEqual(Array.from({ length: 20 }, (_, i) => 20 * (episode - 1) + i + 1));
    expect(ids.slice(20)).toEqual([1, 2, 3, 4, 5, 6].map((bonus) => `${episode}_${bonus}`));
  }
  const pictures = [
    { levels: landscape, width: 1920, height: 2700 },
    { levels: portrait, width: 1080, height: 2800 },
  ];
  for (const { levels, width, height } of pictures) {
    // Positions are percentages, so 50 across the landscape picture becomes 960 pixels; distances
    // need pixels because width and height differ.
    const spots = levels.map(({ position: [x, y] }) => ({ x: (x * width) / 100, y: (y * height) / 100 }));
    spots.forEach((spot, i) => {
      expect(spot.x).toBeGreaterThan(80);
      expect(spot.x).toBeLessThan(width - 80);
      for (const other of spots.slice(i + 1)) {
        expect(Math.hypot(spot.x - other.x, spot.y - other.y)).toBeGreaterThan(125);
      }
    });
  }
});
