/** Whatever is sold for coins: the price on its button is what the player pays. */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { ingameBoosterInfo, startupBoosterInfo } from '../match3_level/model/constants';
import { Level } from '../match3_level/model/level';
import { board } from '../match3_level/model/testing/board';
import { dialogs } from '../platform/registry';
import { ScreenGame, textsOf } from '../testing/screen_game';
import type { BoosterOnSale } from './boosters/buy_booster_dialog';

const coins = 1000;
const hour = 3600;
let game: ScreenGame;
beforeEach(() => {
  game = new ScreenGame();
  game.player.updateAttributes({ level: 15, money: coins, lives: 1 });
});
afterEach(() => game.close());

function runOut(times: number): void {
  const level = new Level({ id: 6, data: board('r b').data });
  level.moves = 0;
  level.movesIncrementTimes = times;
  dialogs.open('MovesEndedDialog', level);
}

function openLocked(): void {
  game.player.updateBonusLevelTime({ '1_2': game.device.now / 1000 + hour });
  dialogs.open('StartLevelDialog', '1_2');
}

type Offer = [name: string, open: () => void, button: string];

const boosters = [
  ...Object.keys(ingameBoosterInfo).map((name) => ({ type: 'ingame', name, levelId: 12 })),
  ...Object.keys(startupBoosterInfo).map((name) => ({ type: 'startup', name, levelId: 12 })),
] as BoosterOnSale[];

test.each<Offer>([
  ['five lives', () => dialogs.open('MoreLivesDialog'), 'refill'],
  ...[0, 1, 4].map((times): Offer => [`moves, after ${times} times`, () => runOut(times), 'buy']),
  ['a bonus level', openLocked, 'pay'],
  ...boosters.map((booster): Offer => {
    return [`${booster.type} ${booster.name}`, () => dialogs.open('BuyBoosterDialog', booster), 'buy'];
  }),
])('%s', async (_offer, open, button) => {
  open();
  await game.play();
  const price = Number(textsOf(game.find(button)).at(-1));
  expect(price).toBeGreaterThan(0);
  await game.press(button);
  expect(coins - game.player.money).toBe(price);
});
