import { afterEach, beforeEach, expect, test } from 'vitest';
import { LevelLogic } from '../models/level_logic';
import { setHostPage } from '../platform/host_page';
import { TestGame } from '../testing/game';
import { enterEvent, enterTheater, leaveEvent, leaveTheater } from './episode_switches';

let game: TestGame;

beforeEach(() => {
  game = new TestGame({ build: 'web', platform: 'vk' });
  setHostPage({ gameEvent: { name: 'halloween', finishAt: game.device.now + 1e6 } });
  Object.assign(game.player, { level: 50, episode: 3, currentEpisode: 2 });
});
afterEach(() => {
  LevelLogic.resetLastPlayedLevel();
  game.close();
});

const startTheater = () => {
  const { player, device } = game;
  player.startTimer(device.now);
  player.storeEventsData({ theater: { name: 'theater', minLevel: 1, length: 1000, reward: {} } });
  player.registerEvent('theater', device.now);
};

test('enters the event and returns to where the player was', () => {
  const { player } = game;
  expect([enterEvent(), player.currentEpisode]).toEqual([
    { noAdjustCurrentEpisode: true, levelId: 'halloween_1' },
    'halloween',
  ]);
  expect([leaveEvent(), player.currentEpisode]).toEqual([{ noAdjustCurrentEpisode: true, levelId: 50 }, 2]);
});

test("a finished event opens no level, and one that has ended can't be entered", () => {
  game.player.eventProgress.halloween = 20;
  expect(enterEvent()).toEqual({ noAdjustCurrentEpisode: true });
  setHostPage({});
  expect(enterEvent()).toBeUndefined();
});

test("leaving an event the player started in leads to the player's own place", () => {
  const { player } = game;
  Object.assign(player, { currentEpisode: 'halloween' });
  LevelLogic.lastPlayedLevel = 'halloween_3';
  // Refused, but it remembers the event as the place to return to.
  enterTheater();
  expect(leaveEvent()).toEqual({ levelId: 50 });
  player.adjustCurrentEpisode();
  expect(player.currentEpisode).toBe(3);
});

test("enters the theater and returns to the player's own place", () => {
  const { player } = game;
  expect([enterTheater(), player.currentEpisode]).toEqual([undefined, 2]);
  startTheater();
  expect(enterTheater()).toEqual({
    noAdjustCurrentEpisode: true,
    music: 'theater_map',
    levelId: 'theater_1',
  });
  LevelLogic.lastPlayedLevel = 'theater_1';
  expect(leaveTheater()).toEqual({ music: 'level', levelId: 50 });
  player.adjustCurrentEpisode();
  expect(player.currentEpisode).toBe(3);
});

test('a player who has won every level returns from an event without a next one', () => {
  Object.assign(game.player, { level: 581, episode: 30, currentEpisode: 29 });
  enterEvent();
  expect([leaveEvent(), leaveTheater()]).toEqual([{ noAdjustCurrentEpisode: true }, { music: 'level' }]);
});
