import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { director, input } from '../../../engine';
import { resources } from '../../assets/resource_manager';
import { Config } from '../../config/config';
import { GameEvents } from '../../events/game_events';
import { provideLevels } from '../../levels/levels';
import * as theaterSet from '../../levels/theater/one';
import type { TimedEventsData } from '../../models/player/player_record';
import { dayMs } from '../../platform/time';
import { openState } from '../../testing/dialog_states';
import { definePictures } from '../../testing/layout_faults';
import { ScreenGame } from '../../testing/screen_game';
import { endpoints } from '../../transport/server/endpoints';
import { DialogManager } from '../dialog_manager';

let game: ScreenGame;
const map = { enterTheaterEpisode: vi.fn(), exitEventEpisode: vi.fn() };
const { loadEventsData } = endpoints;

beforeEach(() => {
  vi.clearAllMocks();
  game = new ScreenGame();
  resources.setResolution('en');
  definePictures();
  provideLevels({ './theater/one.ts': async () => theaterSet });
  Object.assign(director.scene ?? {}, map);
});
afterEach(() => {
  endpoints.loadEventsData = loadEventsData;
  provideLevels({});
  game.close();
});

async function open(state: string): Promise<void> {
  openState(state);
  await game.play();
}

test.each([
  ['regatta', 0],
  ['theater', 3],
] as const)('%s: when the schedule comes, one new dialog takes the place', async (name, dayOfCycle) => {
  await open(`${name}-offline`);
  DialogManager.addToQueue('RateDialog');
  endpoints.loadEventsData = vi.fn();
  await game.press('play');
  await game.press('play');
  expect(endpoints.loadEventsData).toHaveBeenCalledTimes(1);
  await game.play(3);
  await game.press('play');
  expect(endpoints.loadEventsData).toHaveBeenCalledTimes(2);

  const events = { [name]: { name, minLevel: 1, length: 5, totalLevels: 12 } } satisfies TimedEventsData;
  game.player.startTimer(game.device.now);
  game.player.firstEventHasBeenStartedAt = (game.device.now - dayOfCycle * dayMs) / 1000;
  game.act(GameEvents.eventsDataLoaded, { time: game.device.now / 1000, events });
  await game.play(1.5);
  expect(game.open).toEqual([name === 'regatta' ? 'RegattaEventDialog' : 'TheaterEventDialog']);
  // It disappears with its event.
  await game.play(5);
  expect(game.open).toEqual(['RateDialog']);
});

test.each([
  ['to the theater', {}, []],
  ['to the next level in it', { currentEpisode: 'theater' }, ['StartLevelDialog']],
  ['on, when all are won', { currentEpisode: 'theater', theaterLevelId: 5 }, ['RateDialog']],
])('"Play" leads %s', async (_case, changes, dialogs) => {
  await open('theater');
  Object.assign(game.player, changes);
  DialogManager.addToQueue('RateDialog');
  await game.press('play');
  expect(game.open).toEqual(dialogs);
  expect(map.enterTheaterEpisode).toHaveBeenCalledTimes(dialogs.length === 0 ? 1 : 0);
});

test.each([
  ['a seasonal event is over', 'EventNotificationDialog'],
  ['there is no group', 'EpisodesFinishedDialog'],
] as const)('when %s, the next dialog comes', async (_case, name) => {
  Config.officialGroupUrl = '';
  DialogManager.addToQueue(name);
  DialogManager.addToQueue('RateDialog');
  DialogManager.runNextDialog();
  await game.play();
  expect(game.open).toEqual(['RateDialog']);
});

test('however the reward of a seasonal event is closed, the player returns to the journey', async () => {
  await open('event-finished');
  input.tap(5, 5);
  await game.play();
  expect([game.open, map.exitEventEpisode.mock.calls.length]).toEqual([[], 1]);
});
