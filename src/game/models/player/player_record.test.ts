import { afterEach, beforeEach, expect, test } from 'vitest';
import { setHostPage } from '../../platform/host_page';
import { TestDevice } from '../../testing/device';
import { Player } from './player';
import { stateFields } from './player_record';

let device: TestDevice;
beforeEach(() => {
  device = new TestDevice();
});
afterEach(() => device.close());

test('a new player is saved with absent, null, "" and 0 kept distinct', () => {
  const player = Player.createCurrentPlayer();
  expect(device.texts.size).toBe(0);
  player.save();
  const state = device.stored('state');
  expect(state).toMatchObject({
    tutorial: '',
    livesUpdatedAt: null,
    ratedAs: null,
    lastVisitAt: 0,
    money: 25,
  });
  expect(Object.keys(state)).toEqual(stateFields.filter((field) => field in state));
  for (const field of ['avatar', 'name', 'eventKey', 'piggyBankMoney', 'id'])
    expect(state).not.toHaveProperty(field);
  expect([device.texts.get('progress'), device.texts.get('eventProgress')]).toEqual(['{}', '{}']);
  expect(Object.keys(state)).toHaveLength(35);
});

test('the saved text survives a round trip; unknown members are dropped', () => {
  const text = '{"name":"","level":12,"money":0,"livesUpdatedAt":null,"currentLevel":"3_2","createdAt":5.25}';
  const player = new Player({ ...JSON.parse(text), id: 'vk1', oldField: 3 });
  player.save();
  expect(device.texts.get('state')).toBe(text);
  expect(player.id).toBe('vk1');
});

test('a change is always saved; equal values keep the existing list; undefined removes a field', () => {
  const player = Player.createCurrentPlayer();
  const boosters = { hammer: 1 };
  player.updateAttributes({ boosters, newbiePackExpiredAt: 5 });
  let writes = 0;
  device.onWrite = () => {
    writes += 1;
  };
  player.updateAttributes({ boosters: { hammer: 1 }, newbiePackExpiredAt: undefined, email: 'a@b' });
  expect(writes).toBeGreaterThanOrEqual(3);
  expect(player.boosters).toBe(boosters);
  expect(device.stored('state')).not.toHaveProperty('newbiePackExpiredAt');
  expect(device.stored('state')).not.toHaveProperty('email');
  expect(player.email).toBe('a@b');
});

test('the player clock follows the device clock, even after a pause', () => {
  const player = Player.createCurrentPlayer();
  expect(player.time).toBeUndefined();
  player.startTimer(1000);
  device.advance(3000);
  expect(player.time).toBe(4000);
  device.now += 10_000;
  device.advance(50 * 6);
  expect(player.time).toBeGreaterThanOrEqual(14_000);
  player.startTimer(0);
  device.advance(1000);
  expect(player.time).toBe(1000);
});

test('on a web page the clock and the schedule come with the page', () => {
  device.close();
  device = new TestDevice(undefined, 'web', 'vk');
  setHostPage({ playerTime: 5000, gameEventsData: { theater: { minLevel: 3 } } });
  const player = Player.setCurrentPlayer({ level: 4 });
  expect(player.time).toBe(5000);
  expect(player.gameEventsData?.theater?.minLevel).toBe(3);
  expect(Player.getCurrentPlayer()).toBe(player);
});

test("on a web page the server's times are read by its clock, however wrong the computer's is", () => {
  device.close();
  device = new TestDevice(undefined, 'web', 'vk');
  const hour = 3_600_000;
  const serverTime = device.now + 3 * hour;
  setHostPage({ playerTime: serverTime, loadStartedAt: device.now });
  const player = Player.setCurrentPlayer({
    lives: 0,
    livesUpdatedAt: serverTime - 1.5 * hour,
    unlimitedLivesExpireAt: serverTime - 1,
    piggyBankExpireAt: serverTime / 1000 + 60,
    bonusLevelUnlock: { '1_2': serverTime / 1000 + 120 },
  });
  expect(player.restorableLives()).toBe(3);
  expect(player.hasUnlimitedLives()).toBe(false);
  expect([player.piggyBankTimeLeft(), player.getBonusLevelTime('1_2')]).toEqual([60_000, 120_000]);
});
