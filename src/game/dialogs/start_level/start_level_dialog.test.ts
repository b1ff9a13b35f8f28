import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { events, input, setHttp } from '../../../engine';
import type { MenuItemSprite } from '../../components/buttons/levels_menu';
import { levelData } from '../../data/level_data';
import { CustomEvents } from '../../events/custom_events';
import { GameEvents } from '../../events/game_events';
import { type PlacePages, provideLevels } from '../../levels/levels';
import * as paris from '../../levels/paris/levels';
import type { LevelRecord } from '../../match3_level/model/record';
import { native } from '../../platform/native_bridge';
import { scenes } from '../../platform/registry';
import { services } from '../../platform/services/services';
import { ScreenGame } from '../../testing/screen_game';
import { DialogManager } from '../dialog_manager';
import type { NotEnoughMoneyDialog } from '../shop/not_enough_money_dialog';
import { StartLevelDialog } from './start_level_dialog';

let game: ScreenGame;
const records = { ...levelData };

beforeEach(() => {
  game = new ScreenGame();
  game.player.updateAttributes({ level: 12, money: 0, startupBoosters: { arrows: 2, crystal: 1 } });
});
afterEach(() => {
  setHttp();
  game.close();
  Object.assign(levelData, records);
  provideLevels({});
});

async function open(id: number | string): Promise<StartLevelDialog> {
  const dialog = new StartLevelDialog(id);
  await game.play();
  return dialog;
}
const isChosen = (name: string) => (game.find(name) as MenuItemSprite).isCurrent();
const isOpen = (name: string) => game.find(name) !== undefined;

/** The shop sells coins. */
async function pay(coins: number): Promise<void> {
  const shop = game.find('NotEnoughMoneyDialog') as NotEnoughMoneyDialog;
  game.player.addMoney(coins);
  shop.closeDialog(shop.paymentSuccessCallback);
  await game.play();
}

test('"Play" starts the level with the boosters in the order of selection', async () => {
  await open(12);
  for (const name of ['arrows', 'crystal', 'arrows', 'arrows']) await game.press(name);
  CustomEvents.trigger(GameEvents.screenOrientationChanged);
  expect([isChosen('arrows'), isChosen('crystal'), isChosen('balloon')]).toEqual([true, true, false]);
  await game.press('play');
  expect(game.levels).toMatchObject([{ id: 12, startupBoosters: ['crystal', 'arrows'] }]);
  expect(game.player.startupBoostersAmount('arrows')).toBe(1);
  expect(game.screens.filter((path) => path.startsWith('/level'))).toEqual([
    '/level/12/start',
    '/level/12/start/boosts/arrows/activate',
    '/level/12/start/boosts/crystal/activate',
    '/level/12/start/boosts/arrows/deactivate',
    '/level/12/start/boosts/arrows/activate',
  ]);
});

test('a booster that has run out can be bought, which also selects it', async () => {
  game.player.updateAttributes({ money: 60 });
  await open(12);
  await game.press('balloon');
  expect(game.open).toEqual(['StartLevelDialog', 'BuyBoosterDialog']);
  await game.press('buy');
  expect([game.open, isChosen('balloon'), game.player.money]).toEqual([['StartLevelDialog'], true, 0]);
  expect(game.player.startupBoostersAmount('balloon')).toBe(3);
});

test('with too few coins the purchase waits until enough have been bought', async () => {
  game.player.updateAttributes({ money: 20 });
  await open(12);
  await game.press('balloon');
  await game.press('buy');
  await pay(10);
  expect([game.open.at(-1), game.player.money]).toEqual(['NotEnoughMoneyDialog', 30]);
  await pay(40);
  expect([game.open, isChosen('balloon'), game.player.money]).toEqual([['StartLevelDialog'], true, 10]);
});

test('a booster that the level does not allow stays locked, even if a package includes some', async () => {
  const record = levelData['1_12'] as LevelRecord;
  levelData['1_12'] = { ...record, startup_boosters: { balloon: true } as LevelRecord['startup_boosters'] };
  await open(12);
  await game.press('arrows');
  events.raise(GameEvents.startupBoosterPurchased, 'arrows');
  events.raise(GameEvents.startupBoosterPurchased, 'balloon');
  expect([isChosen('arrows'), isChosen('balloon')]).toEqual([false, true]);
});

test('without a life the level does not start, but more lives are offered before all other dialogs', async () => {
  game.player.setLives(0);
  DialogManager.addToQueue('RateDialog');
  await open(12);
  await game.press('play');
  expect([game.open, game.levels]).toEqual([['MoreLivesDialog'], []]);
});

test('a piggy bank that is due appears between the dialog and the level, once a day', async () => {
  game.player.updateAttributes({ piggyBankExpireAt: game.device.now / 1000 + 3600, piggyBankMoney: 40 });
  await open(12);
  await game.press('play');
  expect([game.open, game.levels.length]).toEqual([['PiggyBankDialog'], 0]);
  await game.press('closeButton');
  expect(game.levels).toHaveLength(1);
  scenes.run('EpisodeScene');
  await open(12);
  await game.press('play');
  expect(game.levels).toHaveLength(2);
});

test('a tap on the map opens one dialog at a time; a level that does not exist opens none', async () => {
  DialogManager.addToQueue('RateDialog');
  new StartLevelDialog(999);
  expect([StartLevelDialog.isRunning, game.open]).toEqual([false, ['RateDialog']]);
  await game.press('closeButton');
  StartLevelDialog.create(12);
  expect(StartLevelDialog.create(11)).toBeUndefined();
  await game.play();
  await game.press('closeButton');
  expect(StartLevelDialog.create(11)).toBeDefined();
});

test('the player waits for a place that still has to be fetched; without a connection a later tap retries', async () => {
  let arrive = (_pages: PlacePages) => {};
  const offline = async () => Promise.reject(new Error('no connection'));
  const online = () => new Promise<PlacePages>((resolve) => (arrive = resolve));
  // The game itself asks three times.
  const connections = [offline, offline, offline, online];
  provideLevels({ './egypt/levels.ts': () => (connections.shift() ?? offline)() });
  StartLevelDialog.create(21);
  await game.play();
  expect([game.forget().includes('connectionLost'), game.open]).toEqual([true, []]);
  StartLevelDialog.create(21);
  await game.play();
  expect([StartLevelDialog.isRunning, game.open]).toEqual([true, []]);
  arrive(paris);
  await game.play();
  expect([game.forget().includes('connectionLost'), game.open]).toEqual([false, ['StartLevelDialog']]);
});

test.each([
  ['the server has another release', async () => new Response(undefined, { status: 404 }), true],
  ['the browser remembers the failure', async () => new Response(), true],
  ['the server is overloaded', async () => new Response(undefined, { status: 503 }), false],
  ['there is no connection', () => Promise.reject(new TypeError('Failed to fetch')), false],
])("levels that can't be fetched: if %s, a new page has them or not", async (_case, answer, isInNewPage) => {
  vi.stubGlobal('fetch', answer);
  const restart = vi.spyOn(native, 'restart').mockImplementation(() => {});
  provideLevels({ './rome/levels.ts': () => Promise.reject(new TypeError('Failed to fetch')) });
  StartLevelDialog.create(41);
  await game.play();
  expect(game.forget().includes('connectionLost')).toBe(!isInNewPage);
  expect(game.open).toEqual(isInNewPage ? ['InternetRequiredDialog'] : []);
  if (isInNewPage) await game.press('Button');
  expect(restart).toHaveBeenCalledTimes(isInNewPage ? 1 : 0);
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

const hours = (count: number) => count * 3_600_000;

test('a bonus level is locked for eight hours after a start; then it unlocks on its own', async () => {
  await open('1_2');
  await game.press('play');
  scenes.run('EpisodeScene');
  await open('1_2');
  expect([isOpen('play'), isOpen('arrows'), isOpen('pay'), isOpen('watch')]).toEqual([
    false,
    false,
    true,
    false,
  ]);
  game.device.advance(hours(8));
  await game.play();
  expect([isOpen('play'), isOpen('arrows'), isOpen('pay')]).toEqual([true, true, false]);
});

test('the lock can be removed for coins, and nobody pays for one that has expired meanwhile', async () => {
  const wait = () => game.player.updateBonusLevelTime({ '1_2': (game.device.now + hours(1)) / 1000 });
  game.player.updateAttributes({ money: 50 });
  wait();
  await open('1_2');
  await game.press('pay');
  expect([isOpen('play'), game.player.money]).toEqual([true, 0]);
  await game.press('closeButton');

  wait();
  await open('1_2');
  await game.press('pay');
  expect(game.open.at(-1)).toBe('NotEnoughMoneyDialog');
  game.device.advance(hours(1));
  await pay(200);
  expect([isOpen('play'), game.player.money]).toEqual([true, 200]);
});

test('video ads shorten the lock, three in a row', async () => {
  services.advertising.checkRewarded = () => true;
  services.advertising.showRewarded = (placement) =>
    game.act('advertising_success', { advertisingTarget: placement, advertisingType: 'rewarded' });
  game.player.updateBonusLevelTime({ '1_2': (game.device.now + hours(8)) / 1000 });
  await open('1_2');
  for (const left of [7.5, 7, 6.5]) {
    await game.press('watch');
    expect(game.player.getBonusLevelTime('1_2') / hours(1)).toBeCloseTo(left, 2);
  }
  expect(isOpen('watch')).toBe(false);
});

test('a video ad adds a random booster, which cannot be deselected', async () => {
  const shown: string[] = [];
  services.advertising.checkRewarded = () => true;
  services.advertising.showRewarded = (placement) => shown.push(placement);
  await open(12);
  await game.press('advertising');
  await game.press('advertising');
  await game.press('play');
  expect([shown, game.levels.length]).toEqual([['startupBooster'], 0]);
  game.act('advertising_success', { advertisingTarget: 'startupBooster', advertisingType: 'rewarded' });
  await game.play();
  expect(isChosen('advertising')).toBe(true);
  await game.press('play');
  expect(game.levels[0]?.randomStartupBooster).toMatch(/^advertising_/);
});

test('on a social network it waits for the scores, appears without them, and shows a lock known to the server', async () => {
  game.close();
  game = new ScreenGame({ build: 'web', platform: 'vk' });
  const now = game.device.now / 1000;
  const answers = [
    { status: 500, text: '' },
    {
      status: 200,
      text: JSON.stringify({
        event_type: 'event_initiated',
        eventName: 'start_level',
        data: { failure: 'bonus_level_unavailable', bonusLevelUnlocker: { '1_2': now + 3600 } },
      }),
    },
  ];
  setHttp(async () => ({ ...(answers.shift() ?? { status: 0, text: '' }), headers: {} }));
  new StartLevelDialog('1_2');
  expect(game.open).toEqual([]);
  await game.play();
  expect(isOpen('play')).toBe(true);
  await game.press('play');
  expect([isOpen('play'), isOpen('pay')]).toEqual([false, true]);
  input.tap(5, 5);
  await game.play();
  expect(game.open).toEqual([]);
});
