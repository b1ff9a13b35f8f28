/**
 * One player completes the entire journey: 29 places with their bonus levels, every star and every reward, the races
 * and the theater's plays on the way, and the four seasonal events. Some levels take more than one try, and again and
 * again the game is closed in the middle of a level.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import schedule from '../../native/events.json';
import { type EventPlace, eventLevels, journey, levelsPerEpisode } from '../data/locations/places';
import { levelFiles } from '../levels/files';
import { provideLevels } from '../levels/levels';
import { episodeStars } from '../match3_level/model/constants';
import { seededRandom } from '../match3_level/model/random';
import type { LevelId } from '../models/ids';
import { LevelLogic } from '../models/level_logic';
import { Locations } from '../models/locations';
import type { TimedEventsData } from '../models/player/player_record';
import { setHostPage } from '../platform/host_page';
import { dayMs } from '../platform/time';
import type { ActionName, ActionRequest } from '../transport/actions/actions';
import { TestGame } from './game';

const minute = 60_000;
const levelsADay = 9;
/** Characters; a browser keeps a hundred times as many for a page. */
const roomForSaves = 50_000;

const lastLevel = LevelLogic.lastLevelByEpisode(Locations.count);

let game: TestGame;
let random: () => number;
let wonToday: number;

beforeEach(() => {
  game = new TestGame();
  random = seededRandom(1);
  provideLevels(levelFiles);
  beginDay();
});
afterEach(() => game.close());

function grant<Name extends ActionName>(name: Name, data: ActionRequest<Name>) {
  const end = game.act(name, data);
  if (!end.granted) throw new Error(`${name} was refused: ${end.failure}`);
  return end.data;
}

/** The server's time and schedule arrive, as after every start. */
function connect(): void {
  game.arriveServerTime();
  const { eventStartAfter, events } = schedule;
  const time = game.device.now / 1000;
  grant('events_data_loaded', { time, eventStartAfter, events: events as TimedEventsData });
}

function beginDay(): void {
  game.device.advance(dayMs);
  wonToday = 0;
  connect();
}

function closeAndStart(): void {
  const { money, lives, boosters, theaterLevelId, level } = game.player;
  const { progress, eventProgress } = game.stored();
  game.start();
  expect(game.player).toMatchObject({ money, lives, boosters, theaterLevelId, level });
  expect([game.player.progress, game.player.eventProgress]).toEqual([progress, eventProgress]);
  connect();
}

/** Starts a level, sometimes again after the game was closed during it. Returns the id under which it is played. */
async function start(id: LevelId): Promise<LevelId> {
  const { device, player } = game;
  expect(player.isLevelUnlocked(id), `level ${id}`).toBe(true);
  await LevelLogic.fetchLevelData(id);
  expect(LevelLogic.getLevelData(id), `level ${id}`).toBeDefined();
  if (player.restorableLives() === 0) device.advance(30 * minute);
  grant('start_level', { levelId: id, startupBoosters: '' });
  device.advance(2 * minute);
  if (random() < 0.05) {
    closeAndStart();
    return start(id);
  }
  return LevelLogic.isTheaterLevel(id) ? LevelLogic.getTheaterLevelData(id).id : id;
}

async function lose(id: LevelId): Promise<void> {
  grant('lose_level', { levelId: await start(id), score: 10 });
}

async function win(id: LevelId, stars = 0) {
  if (wonToday === levelsADay) beginDay();
  wonToday += 1;
  return grant('win_level', { levelId: await start(id), score: 1000 * (stars + 1), stars });
}

/** The seasonal event runs until the player has won this many of its levels; at the next start it is over. */
async function celebrate(name: EventPlace, levels: number) {
  setHostPage({ gameEvent: { name, finishAt: game.device.now + 14 * dayMs } });
  let last: Awaited<ReturnType<typeof win>> | undefined;
  for (let number = 1; number <= levels; number += 1) {
    expect(game.player.currentEventLevel(name)).toBe(`${name}_${number}`);
    game.player.changeCurrentEpisode('event');
    last = await win(`${name}_${number}`, 3);
  }
  setHostPage({});
  closeAndStart();
  expect(game.player.currentEpisode).toBe(game.player.episode);
  return last;
}

/** Plays while the theater is open, and returns the play that was completed. Losing starts it over. */
async function visitTheater(): Promise<string | undefined> {
  const { set } = LevelLogic.getTheaterLevelData('');
  while (game.player.isEventActive('theater') && !game.player.isEpisodeCompleted('theater')) {
    const level = `theater_${game.player.currentTheaterLevelNumber()}`;
    await (random() < 0.1 ? lose(level) : win(level, 3));
    if (game.player.isEpisodeCompleted('theater')) return set;
  }
  return undefined;
}

/** Facts and souvenirs, stars, and the rewards for both. */
async function collectAll(episode: number): Promise<void> {
  for (let index = 1; index <= levelsPerEpisode; index += 1) {
    const level = LevelLogic.levelNumberByIndex(episode, index);
    if (game.player.getStars(level) < 3) await win(level, 3);
  }
  for (const starsIndex of episodeStars.keys()) {
    expect(game.player.getFirstStarsRewardIndex(episode)).toBe(starsIndex);
    grant('collect_stars_reward', { episode, starsIndex });
  }
  for (const number of Object.keys(LevelLogic.bonusLevelsRelations)) {
    const bonus = `${episode}_${number}`;
    game.device.advance(game.player.getBonusLevelTime(bonus));
    expect(await win(bonus)).toMatchObject({ boosterPack: ['hammer', 'crossed_arrows'] });
  }
  for (const itemsCount of [3, 6, 7]) {
    expect(game.player.collectionRewardNextTarget(episode)).toBe(itemsCount);
    expect(grant('get_collection_reward', { episode, itemsCount })).toHaveProperty('reward');
  }
}

/** The place after which the player gets an event. The first one ends before it is completed, and returns later. */
const feasts: Readonly<Record<number, readonly [event: EventPlace, levels: number]>> = {
  1: ['halloween', 7],
  4: ['new_year', 20],
  9: ['valentines_day', 10],
  12: ['march_eight', 10],
  16: ['halloween', 20],
};

test('the entire journey', async () => {
  const plays: string[] = [];
  let races = 0;
  for (let level = 1; level <= lastLevel; level += 1) {
    if (LevelLogic.isHardLevel(level)) await lose(level);
    const won = await win(level, random() < 0.8 ? 3 : 1);
    if (won.regattaEventReward?.ingameBooster === 'crystal') races += 1;
    const play = await visitTheater();
    if (play) plays.push(play);

    if (!won.changedEpisode) continue;
    const episode = level / levelsPerEpisode;
    expect(game.player).toMatchObject({ level: level + 1, episode: episode + 1 });
    await collectAll(episode);
    const [event, levels] = feasts[episode] ?? [];
    if (!event || !levels) continue;
    const last = await celebrate(event, levels);
    const isWhole = levels === eventLevels[event];
    expect(last?.unlimitedLivesDuration).toBe(isWhole ? dayMs : undefined);
  }

  closeAndStart();
  const { player, device } = game;
  expect(player).toMatchObject({ level: lastLevel + 1, currentEpisode: Locations.count });
  const album = [...journey.keys()].map((place) => player.collectionUnlockedCount(place + 1));
  expect(album).toEqual(journey.map(() => 7));
  expect(player.participatedEvents().toSorted()).toEqual(Object.keys(eventLevels).toSorted());
  expect(plays).toEqual(plays.map((_, visit) => LevelLogic.getTheaterSetPrefix(visit)));
  expect(new Set(plays).size).toBe(15);
  expect(races).toBeGreaterThan(10);
  expect([...device.texts.values()].join('').length).toBeLessThan(roomForSaves);
}, 120_000);
