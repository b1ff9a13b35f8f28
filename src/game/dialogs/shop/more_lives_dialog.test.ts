/*
 * Plays the dialog for more lives on a simulated screen, pressing buttons by name and then
 * comparing the open dialogs with the player's coins and lives. `open` prepares everything: the
 * game, for native builds a test store, the player's state and then the dialog. A payment only
 * completes when a test calls `store.pay()`, so a test can look at the state in between. The game
 * and the store are shared variables, set anew by `open` and closed after each test.
 */
import { afterEach, expect, test } from 'vitest';
import { events } from '../../../engine';
import { GameEvents } from '../../events/game_events';
import type { BuildKind } from '../../platform/integration';
import { dialogs } from '../../platform/registry';
import { services } from '../../platform/services/services';
import { ScreenGame, textsOf } from '../../testing/screen_game';
import { TestStore } from '../../testing/test_store';
import { initiateEvent } from '../../transport/actions/game_events';

let game: ScreenGame;
let store: TestStore | undefined;

async function open(lives: number, { money = 0, build = 'native', platform = 'native' } = {}): Promise<void> {
  game = new ScreenGame({ build: build as BuildKind, platform });
  // Web tests get no store. The refresh has to follow its creation.
  if (build === 'native') {
    store = new TestStore();
    services.payments.refresh();
  }
  // Lives and coins are set before opening because the dialog decides on its free row while it is
  // being constructed.
  game.player.setLives(lives);
  game.player.updateAttributes({ money });
  dialogs.open('MoreLivesDialog');
  await game.play();
}
afterEach(() => {
  store?.close();
  // Otherwise a later web test would close the store of an earlier test again.
  store = undefined;
  game.close();
});

/**
 * The text of the button in the third row, or an empty string when that row is missing.
 */
const offer = () => textsOf(game.find('free')).join();

// The price is 100: 150 coins become 50, and 3 lives become 5.
test('a refill deducts its price and restores all lives', async () => {
  await open(3, { money: 150 });
  await game.press('refill');
  expect([game.open, game.player.money, game.player.lives]).toEqual([[], 50, 5]);
});

test('with too few coins some are bought, and then the lives', async () => {
  await open(0, { money: 60 });
  // A player who has paid before gets no present, which would otherwise bring unlimited lives, as
  // in the next test.
  game.player.updateAttributes({ spentMoney: true });
  await game.press('refill');
  expect(game.open).toEqual(['NotEnoughMoneyDialog']);
  await game.press('v4_coins_60');
  store?.pay();
  await game.play(1);
  // 60 coins and 60 bought make 120, and the refill takes 100 of them.
  expect([game.open, game.player.money, game.player.lives]).toEqual([[], 20, 5]);
});

test("lives that are no longer needed thanks to the present for a first purchase aren't paid for", async () => {
  await open(0, { money: 60 });
  await game.press('refill');
  await game.press('v4_coins_60');
  store?.pay();
  await game.play(5);
  await game.press('continue');
  await game.play(3);
  // All 120 coins are left: the present made the lives unlimited, so the refill that was waiting
  // is dropped.
  expect([game.open, game.player.money, game.player.hasUnlimitedLives()]).toEqual([[], 120, true]);
});

test('unlimited lives are bought once, however often the price is tapped', async () => {
  await open(5);
  // The first tap locks buying, so the press that follows must not open a second payment box.
  game.tap('v4_unlimited_lives');
  await game.press('v4_unlimited_lives');
  expect(store?.boxes).toEqual(['v4_unlimited_lives']);
  store?.pay();
  await game.play();
  expect([game.open, game.player.hasUnlimitedLives()]).toEqual([[], true]);
});

test.each([
  [GameEvents.advertisingSuccess, 3],
  [GameEvents.advertisingFailed, 2],
] as const)(
  'a video ad is offered when one is ready: after %s there are %d lives',
  async (outcome, lives) => {
    await open(2);
    expect(offer()).toBe('');
    // Replaced only after the dialog has opened, so the row is missing at first and appears with
    // the event below.
    services.advertising.checkRewarded = () => true;
    services.advertising.showRewarded = (advertisingTarget) =>
      initiateEvent(outcome, { advertisingTarget, advertisingType: 'rewarded' });
    events.raise(GameEvents.advertisingCheck, { type: 'rewarded', result: true });
    await game.play();
    expect(offer()).toBe('Watch');
    await game.press('free');
    // The dialog closes after either outcome; only a successful video adds a life, from 2 to 3.
    expect([game.open, game.player.lives]).toEqual([[], lives]);
  },
);

// Friends are asked only below the maximum of 5 lives, and not on `vk_mobile`.
test.each([
  ['vk', 4, 'Ask'],
  ['vk', 5, ''],
  ['vk_mobile', 4, ''],
])('on %s with %d lives friends are asked: "%s"', async (platform, lives, label) => {
  await open(lives, { build: 'web', platform });
  expect(offer()).toBe(label);
});
