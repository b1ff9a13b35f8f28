/*
 * Checks which packages and campaigns are on offer as simulated time passes, and what the buyer of
 * one product gets. Before each test a shop is filled with four packages, two of them tied to a
 * sale. The tests then populate sales or promotions with a remaining time and move the device's
 * clock up to their end. The reward table needs no shop: it converts its products directly.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import type { CreditPackageData, ShopService } from '../../platform/services/shop';
import { TestDevice } from '../../testing/device';
import { creditPackage } from './credit_package';
import { openShop } from './shop';

let device: TestDevice;
let shop: ShopService;
const hour = 3_600_000;

beforeEach(() => {
  device = new TestDevice();
  shop = openShop();
  shop.creditPackages.populate([
    { id: 1, key: 'coins', type: 'money', amount: 60 },
    { id: 2, key: 'spring_coins', type: 'money', sale: 'spring' },
    { id: 3, key: 'winter_coins', type: 'money', sale: 'winter' },
    { id: 4, key: 'lives', type: 'lives' },
  ]);
});
afterEach(() => device.close());

test("a running sale's packages are first; without it they aren't on offer, but still known", () => {
  const { creditPackages, sales } = shop;
  const ids = (list?: readonly { id: number }[]) => list?.map(({ id }) => id);
  const offers = () => [ids(creditPackages.all()), ids(creditPackages.salePackages())];
  expect(offers()).toEqual([[1, 4], undefined]);
  sales.populate([{ key: 'spring', time_left: hour }]);
  expect(offers()).toEqual([[2, 1, 4], [2]]);
  expect(ids(creditPackages.byType('money'))).toEqual([2, 1]);
  const keys = ['spring_coins', 'winter_coins'];
  expect(keys.map((key) => creditPackages.findByKey(key)?.id)).toEqual([2, undefined]);
  expect([2, 3].map((id) => creditPackages.findById(id)?.id)).toEqual([2, undefined]);
  // After exactly one hour 0 ms are left, and a sale runs only while more than 0 remain, so its
  // package leaves the offer at this very moment.
  device.advance(hour);
  expect(offers()).toEqual([[1, 4], undefined]);
  expect(creditPackages.packages).toHaveLength(4);
  // A running sale without packages of its own gives an empty list, while no running sale gives
  // undefined.
  sales.populate([{ key: 'autumn', time_left: hour }]);
  expect(offers()).toEqual([[1, 4], []]);
});

test('only the first campaign counts, while it is running', () => {
  const { promotions } = shop;
  promotions.populate([{ key: 'draw', time_left: hour, args: { url: 'a' } }]);
  device.advance(hour - 1);
  expect(promotions.current()).toMatchObject({ key: 'draw', args: { url: 'a' } });
  expect(promotions.current()?.timeLeft()).toBe(1);
  // `check` is passed on without its object, so it must not depend on `this`.
  expect(['draw', 'next'].map(promotions.check)).toEqual([true, false]);
  // A missing entry, one without a time and one with 0 ms left all mean that nothing runs; the
  // second entry never moves up.
  for (const first of [undefined, { key: 'endless' }, { key: 'over', time_left: 0 }]) {
    promotions.populate([first, { key: 'next', time_left: hour }]);
    expect(promotions.current()).toBeUndefined();
  }
});

test.each<[Partial<CreditPackageData>, reward: object, hasOnlyMoney: boolean]>([
  [{ amount: 60 }, { money: 60 }, true],
  [{ amount: 0 }, {}, false],
  [{ type: 'lives' }, { unlimitedLives: 12 * hour }, false],
  [{ type: 'lives', sale: 'double_purchase' }, { unlimitedLives: 24 * hour }, false],
  [{ type: 'lives', lives: 1800 }, { unlimitedLives: hour / 2 }, false],
  [
    { amount: 5, boosters: { hammer: 1, crystal: 3 }, startup_boosters: { arrows: 2 } },
    {
      money: 5,
      boosterPack: [
        ['hammer', 1],
        ['crystal', 3],
      ],
      startupBoosterPack: [['arrows', 2]],
    },
    false,
  ],
])('the buyer of %o gets %o', (data, reward, hasOnlyMoney) => {
  // The row is spread last, so its type replaces the default 'money'.
  const product = creditPackage({ id: 1, key: 'product', type: 'money', ...data });
  expect([product.reward(), product.hasOnlyMoney()]).toEqual([reward, hasOnlyMoney]);
});
