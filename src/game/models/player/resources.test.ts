import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { services } from '../../platform/services/services';
import { TestDevice } from '../../testing/device';
import { Player } from './player';

const minute = 60_000;
let device: TestDevice;
let player: Player;
beforeEach(() => {
  device = new TestDevice();
  player = Player.createCurrentPlayer();
});
afterEach(() => device.close());

describe('lives', () => {
  test('are restored every half hour, and a change keeps the current period', () => {
    const start = device.now - 65 * minute;
    Object.assign(player, { lives: 2, livesUpdatedAt: start });
    expect([player.restorableLives(), player.timeToLivesRestore()]).toEqual([4, 25 * minute]);
    player.addLives(1);
    expect([player.lives, player.livesUpdatedAt]).toEqual([5, start + 60 * minute]);
    expect([player.hasMaxLives(), player.timeToLivesRestore()]).toEqual([true, 0]);
  });

  test('a life taken from full lives starts a period; one taken later does not', () => {
    player.setLives(4);
    expect(player.livesUpdatedAt).toBe(device.now);
    device.advance(10 * minute);
    player.setLives(3);
    device.advance(20 * minute);
    expect(player.restorableLives()).toBe(4);
  });

  test('a clock that was set back restores nothing; one that was far ahead starts a new period', () => {
    Object.assign(player, { lives: 2, livesUpdatedAt: device.now + 10 * minute });
    expect([player.restorableLives(), player.timeToLivesRestore()]).toEqual([2, 40 * minute]);
    player.livesUpdatedAt = device.now + 31 * minute;
    expect([player.restorableLives(), player.timeToLivesRestore()]).toEqual([2, 30 * minute]);
    expect(device.stored('state')).toMatchObject({ livesUpdatedAt: device.now });
  });

  test('unlimited lives add up and refuse changes', () => {
    const start = device.now;
    player.getUnlimitedLives();
    player.getUnlimitedLives();
    expect(player.unlimitedLivesExpireAt).toBe(start + 2 * 12 * 60 * minute);
    const saved = device.texts.get('state');
    expect([player.setLives(0), player.lives, player.restorableLivesString()]).toEqual([undefined, 5, '']);
    expect(device.texts.get('state')).toBe(saved);
    device.advance(25 * 60 * minute);
    expect([player.setLives(0), player.restorableLivesString()]).toEqual([0, '0']);
  });
});

test('coins never fall below zero, and a refused amount is not reported', () => {
  const exec = vi.fn();
  services.analytics.exec = exec;
  expect(player.addMoney(75, 'test')).toBe(100);
  expect(player.takeMoney(-5, 'test')).toBeUndefined();
  expect(player.takeMoney(150, 'test')).toBe(0);
  expect(exec.mock.calls).toEqual([
    ['earn_virtual_currency', { value: 75, target: 'test' }],
    ['spend_virtual_currency', { item_name: 'test', value: 150 }],
  ]);
});

describe('boosters', () => {
  test('only known boosters are stocked, and startup boosters are used from level 9 on', () => {
    player.giveBooster('toString');
    player.giveBooster('arrows');
    player.giveBooster('hammer', 0);
    expect(player.boosters).toEqual({});
    player.giveStartupBooster('arrows', 150);
    player.takeStartupBooster('arrows');
    expect([player.startupBoosters?.arrows, player.startupBoostersAmount('arrows')]).toEqual([150, 99]);
    player.level = 9;
    player.takeStartupBooster('arrows');
    expect(player.startupBoosters?.arrows).toBe(149);
    player.takeBooster('crystal');
    expect(player.boosters).toEqual({});
  });

  test.each([
    [7, 'hammer'],
    [8, 'crossed_arrows'],
    [10, 'crystal'],
    [11, 'balloon'],
    [12, undefined],
  ])('the first win of level %i gives %s', (level, booster) => {
    Object.assign(player, { level, currentLevel: level });
    expect(player.checkBoosterGift()).toEqual(booster ? [booster, 1] : undefined);
    expect(player.boosters).toEqual(booster ? { [booster]: 1 } : {});
    player.currentLevel = level - 1;
    expect(player.checkBoosterGift()).toBeUndefined();
  });

  test('a purchase gives three and deducts their price', () => {
    player.money = 200;
    player.purchaseBooster('crystal', 'startup');
    player.purchaseBooster('hammer', 'ingame');
    expect([player.money, player.startupBoosters, player.boosters]).toEqual([
      20,
      { crystal: 3 },
      { hammer: 3 },
    ]);
  });
});

test('a reward gives everything it lists and ignores the rest', () => {
  const reward = {
    money: 10,
    unlimitedLives: 1000,
    ingameBooster: 'hammer',
    startupBooster: ['arrows', 2] as const,
    boosterPack: ['hammer', ['crystal', 2] as const],
    startupBoosterPack: ['balloon'],
    levelId: 7,
  };
  expect(player.applyReward(reward, 'test')).toBe(reward);
  expect(device.stored('state')).toMatchObject({
    money: 35,
    unlimitedLivesExpireAt: device.now + 1000,
    boosters: { hammer: 2, crystal: 2 },
    startupBoosters: { arrows: 2, balloon: 1 },
  });
});
