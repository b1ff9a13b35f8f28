import { afterEach, beforeEach, expect, test } from 'vitest';
import { Config } from '../../config/config';
import { Player } from '../../models/player/player';
import { native } from '../../platform/native_bridge';
import { TestDevice } from '../../testing/device';
import { notificationScheduler } from './notification_scheduler';

const minute = 60_000;
const hour = 60 * minute;
const day = 24 * hour;

let device: TestDevice;
let player: Player;
/** By name: the title and when it is shown, or that it was cancelled. */
let planned: Map<string, readonly [title: string, at: number] | 'withdrawn'>;

beforeEach(() => {
  device = new TestDevice();
  player = Player.createCurrentPlayer();
  Config.firstInstallTime = device.now;
  planned = new Map();
  native.NotificationScheduler = {
    schedule: (id, title, _text, delay) => planned.set(id, [title, device.now + delay]),
    unschedule: (id) => planned.set(id, 'withdrawn'),
  };
});
afterEach(() => device.close());

const times = () => [...planned.values()].map((plan) => (plan === 'withdrawn' ? plan : plan[1]));

test('the five tips are a day apart, and not for a player who has just played', () => {
  const installed = device.now;
  device.now += 10 * minute;
  notificationScheduler.scheduleAfterInstall();
  expect(times()).toEqual([1, 2, 3, 4, 5].map((days) => installed + days * day));
  expect(planned.get('lives_restored')?.[0]).toBe('Paris is Waiting!');

  player.episode = 3;
  device.now = installed + 17 * hour;
  notificationScheduler.scheduleAfterInstall();
  expect(planned.get('lives_restored')?.[0]).toBe('Are you ready?');
  device.now = installed + 20 * hour;
  notificationScheduler.scheduleAfterInstall();
  expect(times()).toEqual(['withdrawn', ...[2, 3, 4, 5].map((days) => installed + days * day)]);

  planned.clear();
  device.now = installed + 6 * day + 1;
  notificationScheduler.scheduleAfterInstall();
  expect(times()).toEqual([]);
});

test("players who stay away are reminded of presents they haven't had yet, starting from now", () => {
  player.rewardedInactivityDays = 7;
  notificationScheduler.scheduleRewardForReturn();
  expect([...planned]).toEqual([
    ['reward_for_return_14', ['Something special for you', device.now + 14 * day]],
    ['reward_for_return_28', ['Play and travel right now!', device.now + 28 * day]],
  ]);
});

const at = (days: number, hours: number) => new Date(2026, 4, 12 + days, hours).getTime();

test.each([
  ['by day as it is', 8, [at(3, 8), at(6, 8), at(9, 8), at(12, 8), at(15, 8)]],
  ['late in the evening the next morning', 23, [at(4, 11), at(7, 11), at(10, 11), at(13, 11), at(16, 11)]],
])('an event that begins %s', (_when, hours, expected) => {
  player.firstEventHasBeenStartedAt = at(0, hours) / 1000;
  device.now = at(1, hours) + 1;
  notificationScheduler.scheduleEvents(device.now);
  expect(times()).toEqual(expected);
  expect([...planned.values()].slice(0, 2).map(([title]) => title)).toEqual([
    'Theater is waiting!',
    'Air Regatta!',
  ]);
});

test('a race is not announced if the map has no room for it or its time has passed', () => {
  notificationScheduler.scheduleEvents(device.now);
  expect(planned.size).toBe(1);
  planned.clear();
  notificationScheduler.scheduleEvents(device.now + 3 * day);
  expect(planned.size).toBe(0);

  player.firstEventHasBeenStartedAt = device.now / 1000;
  player.level = 575;
  notificationScheduler.scheduleEvents(device.now);
  const theaters = [3, 9, 15, 21, 27].map((days) => device.now + days * day);
  expect(times()).toEqual(theaters);
  Config.notifications.enabled = false;
  planned.clear();
  notificationScheduler.scheduleEvents(device.now);
  expect(planned.size).toBe(0);
});
