import { afterEach, beforeEach, expect, test } from 'vitest';
import { setHttp } from '../../../engine';
import { GameEvents } from '../../events/game_events';
import { dialogs } from '../../platform/registry';
import type { RewardedPlacement } from '../../platform/services/advertising';
import { services } from '../../platform/services/services';
import { ScreenGame } from '../../testing/screen_game';
import { initiateEvent } from '../../transport/actions/game_events';

let game: ScreenGame;

beforeEach(async () => {
  game = new ScreenGame();
  game.player.updateAttributes({ level: 12, money: 25 });
  game.arriveServerTime();
  setHttp(async () => ({
    status: 200,
    headers: {},
    text: JSON.stringify({ event_type: 'time_loaded', time: game.device.now / 1000 }),
  }));
  services.advertising.checkRewarded = () => true;
  dialogs.open('RewardForAdsDialog');
  await game.play(1);
});
afterEach(() => {
  setHttp();
  game.close();
});

const watch = (advertisingTarget: RewardedPlacement) =>
  initiateEvent('advertising_success', { advertisingTarget, advertisingType: 'rewarded' });
const gained = () => game.heard.filter(({ name }) => name === GameEvents.getRewardForAds).length;

test('the chest opens once for its own video ad, and its contents fly to the counters', async () => {
  watch('lives');
  initiateEvent('time_loaded', { currentTime: game.device.now });
  await game.play(1);
  expect([gained(), game.find('watch')]).toEqual([0, expect.anything()]);
  services.advertising.showRewarded = watch;
  await game.press('watch');
  initiateEvent('time_loaded', { currentTime: game.device.now });
  await game.play(4);
  expect([gained(), game.player.money, game.player.hasUnlimitedLives()]).toEqual([1, 45, true]);
  expect(game.player.rewardForAdsTimeLeft()).toBeGreaterThan(3 * 3_600_000);
  game.forget();
  game.tap('continue');
  game.tap('continue');
  await game.play(3);
  expect(game.forget()).toEqual(['lives_updated', 'money_updated']);
  expect(game.open).toEqual([]);
});

test('an ad that was skipped enables the button again', async () => {
  services.advertising.showRewarded = (advertisingTarget) =>
    initiateEvent('advertising_failed', { advertisingTarget, advertisingType: 'rewarded' });
  await game.press('watch');
  await game.play(5);
  services.advertising.showRewarded = watch;
  await game.press('watch');
  await game.play(1);
  expect(gained()).toBe(1);
});
