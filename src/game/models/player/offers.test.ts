/*
 * Exercises the player's timed events, offers, notices and social profile against a simulated
 * device. Each test gets a new device and player, sets the player's fields directly or moves the
 * device clock, and then reads the resulting status. Many results depend on whether startTimer has
 * supplied a server time: until then, the offers are measured on the device clock. Units differ
 * between fields, so some times are divided by 1000 before they are stored or compared.
 */
import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { setHostPage } from '../../platform/host_page';
import { services } from '../../platform/services/services';
import { TestDevice } from '../../testing/device';
import { incrementDailyVisits, setLastViewDate } from '../storage/local_records';
import { Player } from './player';
import type { TimedEventsData } from './player_record';

const hour = 3_600_000;
/**
 * Lengths are in seconds: 86,400 is the 24 hours expected below.
 */
const schedule: TimedEventsData = {
  regatta: { name: 'regatta', minLevel: 15, length: 86_400, totalLevels: 12 },
  theater: { name: 'theater', minLevel: 15, length: 86_400 },
};
const status = Player.eventStatus;

let device: TestDevice;
let player: Player;
beforeEach(() => {
  device = new TestDevice();
  player = Player.createCurrentPlayer();
});
afterEach(() => device.close());

describe('timed events', () => {
  test('a regatta only starts if twelve levels are left', () => {
    player.storeEventsData(schedule);
    player.startTimer(device.now);
    // The 29 episodes of 20 levels end at 580, so starting at 570 leaves eleven levels and
    // starting at 569 leaves exactly twelve.
    player.level = 570;
    expect([player.registerEvent('regatta', device.now), player.canRegattaLaunch()]).toEqual([false, false]);
    // This time, in seconds, is set even though the regatta was refused.
    expect(player.firstEventHasBeenStartedAt).toBe(device.now / 1000);
    player.level = 569;
    expect([player.registerEvent('regatta', device.now), player.canRegattaLaunch()]).toEqual([true, true]);
    // The regatta covers the level it was started at and the eleven after it, 569 to 580
    // inclusive.
    expect([568, 569, 580, 581].filter((id) => player.isRegattaLevel(id))).toEqual([569, 580]);
    player.level = 581;
    expect([player.regattaPlayedLevels(), player.isRegattaFinished()]).toEqual([12, true]);
    expect(player.getEventStatus('regatta')).toBe(status.unavailable);
  });

  test('a theater visit counts once a level has been won in it, and starts with empty progress', () => {
    player.storeEventsData(schedule);
    player.level = 20;
    // These stars are set before the event is registered, to show that registering clears them.
    player.setStars('theater_1', 3);
    player.registerEvent('theater', device.now);
    expect([player.theaterPlayedSets, player.getStars('theater_1')]).toEqual([0, 0]);
    // The flag stands in for a won theater level; the next registration turns it into one played
    // set and resets it.
    player.theaterFirstLevelCompleted = true;
    player.registerEvent('theater', device.now);
    expect([player.theaterPlayedSets, player.theaterFirstLevelCompleted]).toEqual([1, false]);
    expect(player.registerEvent('regatta', device.now)).toBe(true);
    expect(player.isEventActive('theater')).toBe(false);
  });

  test('without a server time an event continues by the device clock, but is not active', () => {
    player.storeEventsData(schedule);
    player.level = 20;
    player.registerEvent('theater', device.now);
    expect([player.isEventActive('theater'), player.canEventBeContinued('theater')]).toEqual([false, true]);
    // The player has no time yet because startTimer wasn't called, so the full 24 hours are
    // measured from the device clock.
    expect(player.eventTimeLeft('theater', player.time)).toBe(24 * hour);
    device.advance(25 * hour);
    expect([player.canEventBeContinued('theater'), player.eventTimeLeft('theater')]).toEqual([false, 0]);
  });

  test('an event that is due reports what it is waiting for', () => {
    // No schedule is stored here, so the due event can only report that it needs the internet.
    Object.assign(player, { eventCanStart: true, nearestEvent: { name: 'theater', start: 0 }, level: 570 });
    expect(player.getEventStatus('theater')).toBe(status.needInternet);
    // The theater is no longer the event that is due, and the regatta has too few levels left at
    // 570.
    player.nearestEvent = { name: 'regatta', start: 0 };
    expect([player.getEventStatus('theater'), player.getEventStatus('regatta')]).toEqual([
      status.unavailable,
      status.unavailable,
    ]);
    // Level 14 is below the minimum, but that minimum is only known once the schedule is stored,
    // so the status changes with it.
    player.level = 14;
    expect(player.getEventStatus('regatta')).toBe(status.needInternet);
    player.storeEventsData(schedule);
    expect(player.getEventStatus('regatta')).toBe(status.needToReachMinLevel);
    player.level = 15;
    player.startTimer(device.now);
    player.registerEvent('regatta', device.now);
    expect(player.getEventStatus('regatta')).toBe(status.available);
  });
});

test('the wheel opens at level 10, with a level won today', () => {
  // The changes stay on the same player, so each expectation builds on those before it.
  const statusAt = (changes: object) => Object.assign(player, changes).getGachaStatus();
  expect(statusAt({ level: 9 })).toBe('unavailable');
  expect(statusAt({ level: 10 })).toBe('play_level');
  expect(statusAt({ isWonLevelsToday: true })).toBe('free_spin');
  expect(statusAt({ gachaFreeSpinAvailable: false })).toBe('unavailable');
  services.advertising.checkRewarded = (placement) => placement === 'gacha';
  expect([player.getGachaStatus(), player.needShowGachaAfterLevel()]).toEqual(['advertising', true]);
  // The theater isn't a regular episode, so without a win today the wheel is unavailable instead
  // of asking for a level.
  expect(statusAt({ isWonLevelsToday: false, currentEpisode: 'theater' })).toBe('unavailable');
});

test('every open progressive reward waits two more hours', () => {
  // The corrected clock runs an hour ahead: two pending rewards take 2 × 2 hours from the start,
  // of which 3 remain.
  player.timeDelta = hour;
  Object.assign(player, {
    progressiveRewardAvailableCount: 3,
    progressiveRewardGainedCount: 1,
    progressiveRewardStartAt: device.now,
  });
  expect(player.progressiveRewardTimeLeft()).toBe(3 * hour);
  expect(player.isProgressiveRewardAvailableForShow()).toBe(true);
});

test('the piggy bank grows with five video ads and appears once a day', () => {
  // Two calls more than the limit, to show that the surplus ones change nothing.
  for (let i = 0; i < 7; i += 1) player.piggyBankEnlargeCapacity();
  expect([player.getPiggyBankCapacity(), player.isPiggyBankEnlargeAvailable()]).toEqual([400, false]);
  // This expiry is in seconds, unlike the newbie pack's, which is in milliseconds.
  player.piggyBankExpireAt = device.now / 1000 + 7200;
  expect(player.isPiggyBankAvailableForShow()).toBe(true);
  setLastViewDate('PiggyBankDialog');
  expect(player.isPiggyBankAvailableForShow()).toBe(false);
});

test('offers are timed by the device clock until the server time arrives', () => {
  player.newbiePackExpiredAt = device.now + hour;
  player.rewardForAdsGainedAt = device.now;
  expect([player.newbieOfferTimeLeft(), player.rewardForAdsTimeLeft()]).toEqual([hour, 4 * hour]);
  device.advance(hour);
  expect(player.isNewbieOfferLastChance()).toBe(true);
  // The player clock now starts an hour behind the device clock, which puts the expiry an hour
  // ahead again and ends the last chance.
  player.startTimer(device.now - hour);
  expect(player.isNewbieOfferLastChance()).toBe(false);
  expect(player.isNewbieOfferAvailableForDisplay()).toBe(false);
  // Display needs a package of this type in the shop as well as an expiry time.
  services.shop.creditPackages.populate([{ id: 1, key: 'newbie_pack', type: 'newbie_pack' }]);
  expect(player.isNewbieOfferAvailableForDisplay()).toBe(true);
});

test('a sale is offered at the 1st, 4th … start of a day, for three purchases', () => {
  incrementDailyVisits();
  expect([player.getSaleData(), player.saleDisplayAvailable()]).toEqual([false, false]);
  services.shop.sales.populate([{ key: 'spring', time_left: hour }]);
  // A record left by another sale: its key doesn't match, so counting starts again at 0 although
  // it already holds three purchases.
  device.texts.set('sale', '{"key":"winter","count":3,"date":"20190412"}');
  expect(player.saleDisplayAvailable()).toBe(true);
  // The second start of the day gives 2 % 3 = 2, so the sale stays hidden until the fourth.
  incrementDailyVisits();
  expect(player.saleDisplayAvailable()).toBe(false);
  for (let i = 0; i < 3; i += 1) player.incrementSalePurchases();
  expect(device.stored('sale')).toEqual({ key: 'spring', count: 3, date: '20190412' });
  expect(player.salePurchasesAvailable()).toBe(false);
});

test('notices appear at the right time', () => {
  player.level = 16;
  // The player's age is measured from its creation on this device clock; the rating is due at
  // exactly 24 hours, not before.
  device.advance(23 * hour);
  expect(player.showRateDialog()).toBe(false);
  device.advance(hour);
  expect(player.showRateDialog()).toBe(true);
  // The first call stores the time of display, which is why the second one, at the same moment, is
  // refused.
  expect([player.regattaEventDialogDisplayAvailable(), player.regattaEventDialogDisplayAvailable()]).toEqual([
    true,
    false,
  ]);
  // At exactly two hours the notice would still be held back, hence the extra millisecond.
  device.advance(2 * hour + 1);
  expect(player.regattaEventDialogDisplayAvailable()).toBe(true);
});

describe('friends', () => {
  // The next target is five friends further on, counted from 0 if nothing was collected.
  test.each([
    [undefined, 5, { ingameBooster: ['hammer', 5] }],
    [20, 25, { money: 700 }],
    [25, 30, { ingameBooster: ['hammer', 5] }],
    [45, 50, { money: 700 }],
  ])('with %s friends rewarded the next are %i', (collected, next, reward) => {
    player.friendsBonusCollected = collected;
    expect([player.friendsBonusNumber(), player.friendsBonusReward()]).toEqual([next, reward]);
  });

  test("the profile is adopted from each network's format, and reported if it is new", async () => {
    const users: Record<string, object> = {
      vk: { sex: 1, photo_100: 'https://p/1.jpg', first_name: 'Ann', last_name: 'Lee' },
      facebook: { first_name: 'Ann', last_name: 'Lee', email: 'a@b' },
    };
    const reported: unknown[] = [];
    // The player is kept while the device is replaced, so each network's profile is applied over
    // the previous one. The stubs are set after the new device is in place.
    const ask = (platform: string) => {
      device.close();
      device = new TestDevice(undefined, 'web', platform);
      setHostPage({});
      services.socialNetwork.updateSocialData = (user) => reported.push(user);
      services.socialNetwork.fetchUsersInfo = async () => [users[platform] ?? {}] as never;
      return player.checkSocialData();
    };
    await ask('vk');
    expect(player).toMatchObject({ avatar: 'https://p/1.jpg', gender: 'female', name: 'Ann Lee' });
    await ask('facebook');
    // This user has no gender, so the one adopted from the previous network is cleared and
    // getGender falls back to male.
    expect([player.gender, player.getGender(), player.email]).toEqual([undefined, 'male', 'a@b']);
    await ask('wizq');
    // An empty user causes no third report and leaves the known name alone.
    expect([reported.length, player.firstName()]).toEqual([2, 'Ann']);
  });

  test('placeholder pictures are not loaded', () => {
    expect(['', 'https://p/camera_100.png', 'https://p/1.jpg'].map(Player.avatarUrl)).toEqual([
      undefined,
      undefined,
      'https://p/1.jpg',
    ]);
  });
});
