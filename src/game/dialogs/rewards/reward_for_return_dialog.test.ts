import { expect, test } from 'vitest';
import { dialogs } from '../../platform/registry';
import { ScreenGame } from '../../testing/screen_game';

test('the present for coming back is shown once', async () => {
  const game = new ScreenGame();
  const { player, device } = game;
  player.updateAttributes({ level: 5, lastVisitAt: device.now - 8 * 86_400_000 });
  const reward = game.arriveServerTime() ?? {};
  expect([reward.ingameBooster, player.rewardForReturn]).toEqual([['hammer', 1], reward]);
  dialogs.open('RewardForReturnDialog', reward);
  await game.play();
  await game.press('thanks');
  expect([game.open, player.rewardForReturn]).toEqual([[], undefined]);
  game.close();
});
