import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { setHostPage } from '../../platform/host_page';
import { services } from '../../platform/services/services';
import { TestDevice } from '../../testing/device';
import { LevelLogic } from '../level_logic';
import { incrementBonusLevelAdCounter } from '../storage/local_records';
import { Player } from './player';

let device: TestDevice;
let player: Player;
beforeEach(() => {
  device = new TestDevice();
  player = Player.createCurrentPlayer();
  LevelLogic.resetLastPlayedLevel();
});
afterEach(() => device.close());

describe('the frontier', () => {
  test.each([
    [19, 19, { level: 20, episode: 1, currentEpisode: 1, currentLevel: 19 }],
    [20, 20, { level: 21, episode: 2, currentEpisode: 2, currentLevel: 21 }],
    [12, 5, { level: 12, episode: 1, currentEpisode: 1, currentLevel: 5 }],
  ])('at level %i, level %i was won', (level, currentLevel, after) => {
    Object.assign(player, { level, currentLevel });
    player.changeLevel();
    expect(player).toMatchObject(after);
  });

  test('the map shows the episode last played, or that of the frontier', () => {
    Object.assign(player, { episode: 30, level: 581 });
    player.adjustCurrentEpisode();
    expect(player.currentEpisode).toBe(29);
    LevelLogic.lastPlayedLevel = '3_2';
    player.adjustCurrentEpisode();
    expect(player.currentEpisode).toBe(3);
  });
});

test('the map moves from episode to episode, and back to the old one', () => {
  player.episode = 5;
  expect(player.changeCurrentEpisode('previous')).toBe(false);
  expect(player.changeCurrentEpisode('next')).toBe(true);
  expect(player.changeCurrentEpisode('event')).toBe(false);
  setHostPage({ gameEvent: { name: 'halloween', finishAt: device.now + 1 } });
  player.changeCurrentEpisode('event');
  expect([player.currentEpisode, player.oldCurrentEpisode]).toEqual(['halloween', 2]);
  expect(player.changeCurrentEpisode('next')).toBe(false);
  player.changeCurrentEpisode('globe');
  expect(player.currentEpisode).toBe(5);
  player.changeCurrentEpisode('old');
  expect(player.currentEpisode).toBe('halloween');
  expect(player.changeCurrentEpisode('theater')).toBe(false);
});

test('an event episode starts over after another was begun, and keeps its best result', () => {
  player.changeEventKeyBy('halloween_1');
  player.changeEventLevel('halloween_3');
  expect(player.currentEventLevel('halloween')).toBe('halloween_4');
  player.changeEventKeyBy('new_year_1');
  expect([player.currentEventLevelNumber('halloween'), player.currentEventLevelNumber(3)]).toEqual([
    1,
    undefined,
  ]);
  expect(['halloween_3', 'halloween_4'].map((id) => player.isLevelCompleted(id))).toEqual([true, false]);
  player.changeEventLevel('march_eight_10');
  expect(player.isEpisodeCompleted('march_eight')).toBe(true);
});

test('both ids of a theater level mean the same progress; a loss empties it', () => {
  player.setStars('theater_four_3', 2);
  player.changeTheaterLevel('theater_four_3');
  expect([player.getStars('theater_3'), player.isLevelCompleted('theater_four_3')]).toEqual([2, true]);
  expect(device.stored('progress')).toEqual({
    theater: { levels: { theater_3: 2 }, sum: 2, starsReward: [] },
  });
  expect(player.isLevelUnlocked('theater_4')).toBe(true);
  player.resetTheaterLevel('theater_four_3');
  expect([player.getStars('theater_3'), player.theaterLevelId]).toEqual([0, 0]);
});

test('stars never decrease, and bonus levels count towards the sum', () => {
  player.setStars(41, 3);
  player.setStars(41, 2);
  player.setStars('3_2', 0);
  player.setStars('3_1', 1);
  player.setStars('new_year_5', 2);
  player.setStars(undefined, 3);
  expect(player.progress).toMatchObject({
    3: { levels: { 41: 3, '3_2': 0, '3_1': 1 }, sum: 4 },
    event: { levels: { new_year_5: 2 }, sum: 2 },
  });
  expect([player.isLevelCompleted('3_2'), player.starsCountByEpisode(3)]).toEqual([true, 4]);
});

test('a bonus level unlocks after its branch, later ones also need their lock to expire', () => {
  Object.assign(player, { episode: 3, level: 44 });
  const open = () => ['3_1', 44, 45, '2_6', '4_1'].filter((id) => player.isLevelUnlocked(id));
  expect(open()).toEqual([44, '2_6']);
  player.level = 45;
  expect(open()).toEqual(['3_1', 44, 45, '2_6']);
});

test('each video ad takes half an hour off the lock of a bonus level', () => {
  services.advertising.checkRewarded = () => true;
  player.updateBonusLevelTime({ '1_2': device.now / 1000 + 3600 });
  incrementBonusLevelAdCounter('1_2');
  expect(player.getBonusLevelTime('1_2')).toBe(1_800_000);
  incrementBonusLevelAdCounter('1_2');
  expect([player.getBonusLevelTime('1_2'), player.isBonusLevelAdAvailable('1_2')]).toEqual([0, true]);
  incrementBonusLevelAdCounter('1_2');
  expect(player.isBonusLevelAdAvailable('1_2')).toBe(false);
  player.removeBonusLevelTime('1_2');
  expect(device.stored('state').bonusLevelUnlock).toEqual({});
});

describe('star rewards and the collection', () => {
  test('the next reward depends on the sum and on those already collected', () => {
    player.progress[1] = { levels: {}, sum: 45, starsReward: [] };
    const answers = () => [
      player.getFirstStarsRewardIndex(1),
      player.isStarsRewardAvailable(1),
      player.leftStarsForReward(1),
    ];
    expect(answers()).toEqual([0, 20, 15]);
    player.applyStarsReward(1, 0, { money: 10 });
    player.applyStarsReward(1, 0, { money: 10 });
    player.applyStarsReward(1, 1, { money: 25 });
    expect(answers()).toEqual([undefined, undefined, 15]);
    expect(device.stored('progress')).toMatchObject({ 1: { starsReward: [0, 1] } });
    expect(player.money).toBe(25 + 10 + 10 + 25);
    expect(player.canGetStarsReward('halloween')).toBe(false);
  });

  test('bonus levels and star rewards fill a travel album', () => {
    for (const id of ['2_1', '2_2', '2_3']) player.setStars(id, 0);
    for (const index of [0, 2, 1]) player.applyStarsReward(2, index, {});
    expect(player.collectionUnlockedCount(2)).toBe(4);
    expect([player.collectionRewardNextTarget(2), player.collectionRewardAvailable(2)]).toEqual([3, true]);
    player.applyCollectionReward(2, 3, { money: 1 });
    expect([player.collectionRewardNextTarget(2), player.collectionRewardAvailable(2)]).toEqual([6, false]);
    player.applyCollectionReward(2, 7, { money: 1 });
    expect(player.collectionRewardNextTarget(2)).toBeUndefined();
  });

  test('an event episode joins the album with its first souvenir, the current one always', () => {
    Object.assign(player.eventProgress, { new_year: 4, halloween: 5 });
    expect(player.participatedEvents()).toEqual(['halloween']);
    setHostPage({ gameEvent: { name: 'march_eight' } });
    expect(player.participatedEvents()).toEqual(['halloween', 'march_eight']);
    expect(player.collectionUnlockedCount('halloween')).toBe(1 + 4);
  });
});
