/**
 * The life of one player, from the first start to the third episode and back after two weeks, on a clock that the
 * test controls. After every action the saved records are read back and must match the player.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Config } from '../config/config';
import type { LevelId } from '../models/ids';
import type { TimedEventsData } from '../models/player/player_record';
import { services } from '../platform/services/services';
import type { ActionName, ActionRequest } from '../transport/actions/actions';
import { TestGame } from './game';

const minute = 60_000;
const hour = 60 * minute;
const day = 24 * hour;

const schedule: TimedEventsData = {
  regatta: { name: 'regatta', minLevel: 15, length: 86_400, totalLevels: 12, reward: { 1: { money: 7 } } },
  theater: { name: 'theater', minLevel: 15, length: 86_400, reward: { 1: { money: 9 } } },
};

let game: TestGame;
beforeEach(() => {
  game = new TestGame();
});
afterEach(() => game.close());

/** These are saved with the player's next change. */
const savedLater = ['dailyRewardAvailable', 'eventCanStart', 'nearestEvent'];

function act<Name extends ActionName>(name: Name, data?: ActionRequest<Name>) {
  const end = game.act(name, data);
  const { state, progress, eventProgress } = game.stored();
  const live = game.player.state() as Record<string, unknown>;
  const saved = { ...(state as Record<string, unknown>) };
  for (const field of savedLater) {
    delete live[field];
    delete saved[field];
  }
  expect(saved).toEqual(live);
  expect(progress).toEqual(game.player.progress);
  expect(eventProgress).toEqual(game.player.eventProgress);
  return end;
}

function grant<Name extends ActionName>(name: Name, data?: ActionRequest<Name>) {
  const end = act(name, data);
  if (!end.granted) throw new Error(`${name} was refused: ${end.failure}`);
  return end.data;
}

function win(levelId: LevelId, stars = 2) {
  grant('start_level', { levelId, startupBoosters: '' });
  game.device.advance(2 * minute);
  return grant('win_level', { levelId, stars, score: 1000 * stars });
}

function lose(levelId: LevelId) {
  grant('start_level', { levelId, startupBoosters: '' });
  game.device.advance(minute);
  return grant('lose_level', { levelId, score: 10 });
}

test('a complete life', () => {
  const { player } = game;
  Config.firstInstallTime = game.device.now;

  // The first evening.
  expect(game.arriveServerTime()).toBeUndefined();
  expect(player.state()).toMatchObject({ level: 1, money: 25, lives: 5, tutorial: '' });
  grant('learn_tutorial', { step: 'first_swap' });
  expect(player.tutorial).toEqual({ first_swap: 1 });
  for (let level = 1; level <= 6; level++) expect(win(level)).toMatchObject({ firstSuccess: true });
  expect(player.boosters).toEqual({});
  expect(win(7)).toMatchObject({ boosterGift: ['hammer', 1] });
  expect(player.boosters).toEqual({ hammer: 1 });

  // Five losses use up all lives; the sixth start is refused, half an hour later one life is restored.
  game.device.advance(3 * hour);
  for (let loss = 1; loss <= 5; loss++) lose(8);
  expect(player.restorableLives()).toBe(0);
  expect(act('start_level', { levelId: 8, startupBoosters: '' })).toEqual({
    granted: false,
    failure: 'not_enough_lives',
  });
  game.device.advance(30 * minute);
  expect(player.restorableLives()).toBe(1);
  expect(win(8)).toMatchObject({ boosterGift: ['crossed_arrows', 1], bonusLevelUnlocker: expect.anything() });

  // Not enough coins for lives, until a coin package adds coins and the gift for a first purchase.
  expect(act('buy_lives')).toEqual({ granted: false, failure: 'not_enough_money' });
  expect(player.money).toBe(25);
  services.shop.creditPackages.populate([{ id: 121, key: 'v4_coins_350', type: 'money', amount: 350 }]);
  expect(grant('payment_success', { package: 121 })).toMatchObject({ firstPurchaseGiftGained: true });
  expect(player).toMatchObject({ money: 375, spentMoney: true });
  expect(player.boostersAmount('hammer')).toBe(4);
  game.device.advance(2 * hour);
  grant('buy_lives');
  expect(player.money).toBe(275);
  grant('buy_ingame_booster', { booster: 'hammer' });
  expect(player.boostersAmount('hammer')).toBe(7);

  // The second bonus level is locked for eight hours; paying unlocks it immediately.
  expect(player.getBonusLevelTime('1_2')).toBeGreaterThan(5 * hour);
  grant('bonus_level_remove_timelock', { levelId: '1_2' });
  expect(player.getBonusLevelTime('1_2')).toBe(0);
  expect(player.money).toBe(165);
  expect(win('1_2', 0)).toMatchObject({ boosterPack: ['hammer', 'crossed_arrows'] });
  expect(player.isFactUnlocked(1, 2)).toBe(true);

  // The next days: the wheel once a day, a gift once a day, the rest of the first episode.
  game.device.advance(day);
  game.arriveServerTime();
  expect(act('spin_gacha', { currentTime: game.device.now }).granted).toBe(false);
  for (let level = 9; level <= 19; level++) win(level, 3);
  grant('spin_gacha', { currentTime: game.device.now });
  expect(act('spin_gacha', { currentTime: game.device.now }).granted).toBe(false);
  grant('get_daily_reward', { currentTime: game.device.now });
  expect(act('get_daily_reward', { currentTime: game.device.now })).toEqual({
    granted: false,
    failure: 'daily_reward_unavailable',
  });
  expect(win(20)).toMatchObject({ changedEpisode: true });
  expect(player).toMatchObject({ level: 21, episode: 2, currentEpisode: 2 });

  // Stars of the first episode, and its collection.
  expect(player.starsCountByEpisode(1)).toBe(8 * 2 + 11 * 3 + 2);
  for (const starsIndex of [0, 1]) grant('collect_stars_reward', { episode: 1, starsIndex });
  expect(player.progress[1]?.starsReward).toEqual([0, 1]);
  expect(grant('get_collection_reward', { episode: 1, itemsCount: 3 })).not.toHaveProperty('reward');
  for (const bonus of ['1_1', '1_3']) win(bonus, 0);
  expect(grant('get_collection_reward', { episode: 1, itemsCount: 3 })).toMatchObject({
    reward: { ingameBooster: ['balloon', 1] },
  });
  expect(player.progress[1]?.collectionReward).toBe(3);

  // The first timed event is a regatta; its levels give rewards.
  game.device.advance(day);
  game.arriveServerTime();
  grant('events_data_loaded', { time: game.device.now / 1000, eventStartAfter: 3600, events: schedule });
  expect(player).toMatchObject({ currentEvent: 'regatta', regattaStartLevelId: 21 });
  expect(win(21)).toMatchObject({ regattaEventReward: { money: 7 } });
  for (let level = 22; level <= 40; level++) win(level);
  expect(player.isRegattaFinished()).toBe(true);

  // The game is closed in the middle of it all and restarted: nothing is missing.
  const before = JSON.stringify(player.state());
  game.start();
  expect(game.player).not.toBe(player);
  expect(JSON.stringify(game.player.state())).toBe(before);

  // Three days after the first event the theater opens; a lost level sends the visit back to its start.
  game.device.advance(3 * day);
  game.arriveServerTime();
  grant('events_data_loaded', { time: game.device.now / 1000, eventStartAfter: 3600, events: schedule });
  expect(game.player.currentEvent).toBe('theater');
  grant('start_level', { levelId: 'theater_1', startupBoosters: '' });
  expect(grant('win_level', { levelId: 'theater_one_1', stars: 3, score: 5 })).toMatchObject({
    theaterEventReward: { money: 9 },
  });
  expect(game.player).toMatchObject({ theaterLevelId: 1, theaterFirstLevelCompleted: true });
  grant('start_level', { levelId: 'theater_2', startupBoosters: '' });
  grant('lose_level', { levelId: 'theater_one_2', score: 5 });
  expect(game.player.theaterLevelId).toBe(0);
  expect(game.player.progress.theater).toEqual({ levels: {}, sum: 0, starsReward: [] });

  for (let level = 41; level <= 60; level++) win(level, 1);
  expect(game.player).toMatchObject({ level: 61, episode: 4 });

  // Fifteen days away: a reward for returning, once.
  game.device.advance(15 * day);
  game.start();
  const hammers = game.player.boostersAmount('hammer');
  expect(game.arriveServerTime()).toEqual({ unlimitedLives: 30 * minute, ingameBooster: ['hammer', 3] });
  expect(game.player.boostersAmount('hammer')).toBe(hammers + 3);
  expect(game.arriveServerTime()).toBeUndefined();
  expect(game.player).toMatchObject({ rewardedInactivityDays: 14, dailyRewardAvailable: true });
});
