import { afterEach, beforeEach, expect, test } from 'vitest';
import { dialogs } from '../../platform/registry';
import { ScreenGame } from '../../testing/screen_game';
import { TestStore } from '../../testing/test_store';

let game: ScreenGame;
let store: TestStore;
const pack = 'v4_newbie_pack';

beforeEach(() => {
  game = new ScreenGame();
  store = new TestStore();
  game.player.money = 25;
});
afterEach(() => {
  store.close();
  game.close();
});

async function open(secondsLeft: number): Promise<void> {
  game.player.updateAttributes({ newbiePackExpiredAt: game.device.now + 1000 * secondsLeft });
  dialogs.open('NewbieOfferDialog');
  await game.play(0.1);
}

test('the starter offer can be bought once it has appeared, and includes the present for a first purchase', async () => {
  await open(60);
  await game.press(pack);
  expect(store.boxes).toEqual([]);
  await game.press(pack);
  store.pay();
  await game.play(0.5);
  expect([store.boxes, game.open]).toEqual([[pack], ['FirstPurchaseGiftDialog']]);
  expect(game.player).toMatchObject({ money: 145, newbiePackExpiredAt: undefined });
});

test('a slow purchase still arrives, and the map can be used meanwhile', async () => {
  await open(60);
  await game.play(1);
  await game.press(pack);
  await game.play(5);
  await game.press('CloseButton');
  expect([game.open, game.find('RequestLoader')]).toEqual([[], undefined]);
  store.pay();
  await game.play();
  expect([game.open, game.player.money, game.player.newbiePackExpiredAt]).toEqual([[], 145, undefined]);
});

test('the last chance is gone when the player closes it, not when something else was bought', async () => {
  await open(1);
  await game.play(2);
  store.pay('v4_coins_60');
  await game.play();
  expect([game.open, game.player.isNewbieOfferLastChance()]).toEqual([['NewbieOfferDialog'], true]);
  await game.press('CloseButton');
  expect([game.open, game.player.newbiePackExpiredAt]).toEqual([[], undefined]);
});
