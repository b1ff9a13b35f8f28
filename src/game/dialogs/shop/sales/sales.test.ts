import { afterEach, beforeEach, expect, test } from 'vitest';
import { creditPackagesIn } from '../../../../../hosts/server/credit_packages';
import { dialogs } from '../../../platform/registry';
import { services } from '../../../platform/services/services';
import { definePictures } from '../../../testing/layout_faults';
import { ScreenGame, textsOf } from '../../../testing/screen_game';
import { TestStore } from '../../../testing/test_store';
import { DialogManager } from '../../dialog_manager';

let game: ScreenGame;
let store: TestStore;
const day = 86_400_000;

beforeEach(() => {
  game = new ScreenGame();
  definePictures();
  store = new TestStore();
  services.shop.creditPackages.populate(creditPackagesIn());
  game.player.updateAttributes({ money: 0, spentMoney: true });
  DialogManager.addToQueue('SettingsDialog');
});
afterEach(() => {
  store.close();
  game.close();
});

type SaleName = 'BlackFridaySaleDialog' | 'NewYearSaleDialog' | 'OkFridaySaleDialog' | 'VkFridaySaleDialog';

async function open(dialog: SaleName, key: string, time_left = day): Promise<void> {
  services.shop.sales.populate([{ key, time_left }]);
  dialogs.open(dialog);
  await game.play(0.6);
}

async function buy(product: string): Promise<void> {
  game.tap(product);
  store.pay();
  await game.play(3);
}

test.each<
  [SaleName, sale: string, product: string, coins: number, afterFirst: string[], afterLast: string[]]
>([
  [
    'BlackFridaySaleDialog',
    'black_friday_sale',
    'v2_black_friday_coins_1500',
    1500,
    ['BlackFridaySaleDialog'],
    ['SettingsDialog'],
  ],
  [
    'NewYearSaleDialog',
    'new_year_sale_2019',
    'v2_new_year_coins_1000_boosters',
    1000,
    ['NewYearSaleDialog'],
    ['SettingsDialog'],
  ],
  ['VkFridaySaleDialog', 'vk_friday_sale', 'vk_friday_coins_1500', 1500, ['VkFridaySaleDialog'], []],
  ['OkFridaySaleDialog', 'ok_friday_sale', 'ok_friday_coins_350_boosters', 350, [], []],
])(
  '%s sells until it has nothing left for the player',
  async (dialog, sale, product, coins, afterFirst, afterLast) => {
    await open(dialog, sale);
    await buy(product);
    expect([game.open, game.player.money]).toEqual([afterFirst, coins]);
    const counted = textsOf(game.find('CoinCounter'));
    if (counted.length > 0) expect(counted).toEqual([String(coins)]);
    for (let count = 1; count < 3; count += 1) {
      if (game.open.length === 0) await open(dialog, sale);
      await buy(product);
    }
    expect([game.open, game.player.money]).toEqual([afterLast, 3 * coins]);
    await open(dialog, sale);
    expect(game.open).toEqual(['SettingsDialog']);
  },
);

test('a sale without its packages gives way to the next dialog', async () => {
  services.shop.creditPackages.populate([]);
  await open('VkFridaySaleDialog', 'vk_friday_sale');
  expect([game.open, game.screens]).toEqual([['SettingsDialog'], ['/settings_dialog/open']]);
});

test('a payment after the end of the sale still counts', async () => {
  await open('VkFridaySaleDialog', 'vk_friday_sale', 2000);
  await game.press('vk_friday_coins_1500');
  await game.play(2);
  expect([game.open, game.find('RequestLoader')]).toEqual([[], undefined]);
  store.pay();
  await game.play();
  expect([game.player.money, game.player.getSaleData()]).toEqual([1500, false]);
});

test("the draw uses its network's own texts, and leads to the shop", async () => {
  const args = { text_horizontal: 'wide', text_vertical: 'narrow' };
  services.shop.promotions.populate([{ key: 'ok_game_friday', time_left: 59_900, args }]);
  dialogs.open('OkGameFridayDialog');
  await game.play();
  expect(textsOf(game.find('OkGameFridayDialog'))).toEqual(expect.arrayContaining(['wide', '00:59']));
  game.turn({ width: 1080, height: 1920 });
  expect(textsOf(game.find('OkGameFridayDialog'))).toContain('narrow');
  await game.press('button');
  expect([game.open, game.screens.at(-1)]).toEqual([['ShopDialog'], '/shop/open/ok_game_friday']);
});
