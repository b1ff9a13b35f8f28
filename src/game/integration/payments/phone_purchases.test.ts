/**
 * Purchases on a phone where anything can go wrong at any step: the store's or the server's response gets lost or
 * arrives late, receipts are refused, the game is closed, or crashes in the middle of a write. In the end the player has
 * exactly the goods that were paid for, and never more on the way there.
 */
import { expect, test } from 'vitest';
import { setHttp, timers } from '../../../engine';
import { creditPackagesData } from '../../data/credit_packages';
import { seededRandom } from '../../match3_level/model/random';
import { native, scriptObjects } from '../../platform/native_bridge';
import { services } from '../../platform/services/services';
import { TestGame } from '../../testing/game';
import { payments } from './payments';

const products = creditPackagesData.filter(({ type }) => type === 'money' || type === 'newbie_pack');

/** A purchase the store has charged for. */
interface Order {
  readonly token: string;
  readonly product: (typeof products)[number];
  readonly isGenuine: boolean;
  isUsedUp: boolean;
}

class Phone {
  readonly game = new TestGame();
  readonly orders: Order[] = [];
  /** From now on everything works. */
  isCalm = false;
  private readonly random: () => number;
  private starts = 0;
  private openBoxes = 0;
  private writesToLive = Infinity;
  /** What is stored on a phone after a crash. */
  private remains: [string, string][] | undefined;

  constructor(seed: number) {
    this.random = seededRandom(seed);
    const { device } = this.game;
    device.onWrite = (key, text) => {
      const half = text.slice(0, text.length / 2);
      if (this.writesToLive === 0) this.remains = [...new Map(device.texts).set(key, half)];
      this.writesToLive -= 1;
    };
    native.InAppPurchases.purchase = (key) => this.openBox(key);
    native.InAppPurchases.consume = (token) => this.useUp(token);
    native.InAppPurchases.update = (keys) => {
      const known = keys.split(',').map((name) => ({ name, currency: 'USD', price_amount_micros: 990_000 }));
      scriptObjects.Payments?.refreshJavaSuccessCallback(known);
      for (const order of this.orders) if (!order.isUsedUp) this.answer(() => this.report(order), 0);
    };
    setHttp(({ body }) => this.check(String(body)));
    this.start();
  }

  private happens = (share: number): boolean => !this.isCalm && this.random() < share;

  /** A response gets lost, or arrives late; a closed game receives none. */
  private answer(say: () => void, lost = 0.2): void {
    if (this.remains || this.happens(lost)) return;
    timers.after(this.happens(0.3) ? 20_000 * this.random() : 1 + this.random(), () => {
      if (!this.remains) say();
    });
  }

  private openBox(key: string): void {
    const product = products.find((one) => one.key === key);
    this.openBoxes += 1;
    const close = (say: () => void) =>
      this.answer(() => {
        this.openBoxes -= 1;
        say();
      });
    const fate = this.isCalm ? 1 : this.random();
    if (fate < 0.2) close(() => scriptObjects.Payments?.purchaseJavaCancelledCallback());
    else if (fate < 0.35) close(() => scriptObjects.Payments?.purchaseJavaFailedCallback({ error: '' }));
    else if (product && !this.remains) {
      const token = `order ${this.orders.length}`;
      const order = { token, product, isGenuine: !this.happens(0.1), isUsedUp: false };
      this.orders.push(order);
      close(() => this.report(order));
    }
  }

  private report({ token, product }: Order): void {
    scriptObjects.Payments?.purchaseJavaSuccessCallback({ token, orderId: token, productId: product.key });
  }

  private useUp(token: string): void {
    const order = this.orders.find((one) => one.token === token);
    if (!order || this.remains) return;
    const fails = order.isUsedUp || this.happens(0.2);
    if (!fails) order.isUsedUp = true;
    this.answer(() => {
      if (fails) scriptObjects.Payments?.consumeJavaFailedCallback('not now');
      else scriptObjects.Payments?.consumeJavaSuccessCallback();
    });
  }

  private async check(receipt: string) {
    const { starts } = this;
    const order = this.orders.find(({ token }) => token === JSON.parse(receipt).token);
    const answer = { event_type: 'credit_order_validated', result: order?.isGenuine };
    const text = this.happens(0.1) ? '{"event' : JSON.stringify(answer);
    const status = this.happens(0.2) ? 0 : this.happens(0.1) ? 503 : 200;
    // A game that was closed in the meantime receives nothing.
    await new Promise<void>((resolve) => this.answer(resolve, 0.1));
    return starts === this.starts ? { status, text, headers: {} } : new Promise<never>(() => {});
  }

  start(): void {
    const { device } = this.game;
    // Nothing is left to receive the results of the open boxes.
    this.remains ??= [...device.texts];
    for (; this.openBoxes > 0; this.openBoxes -= 1) scriptObjects.Payments?.purchaseJavaCancelledCallback();
    device.texts.clear();
    for (const [key, text] of this.remains) device.texts.set(key, text);
    this.remains = undefined;
    this.writesToLive = Infinity;
    this.starts += 1;
    this.game.start();
    services.payments = payments;
    payments.init();
    void payments.resume();
  }

  async live(ms: number): Promise<void> {
    for (let passed = 0; passed < ms; passed += 500) {
      this.game.device.advance(500);
      await new Promise((resolve) => setImmediate(resolve));
    }
  }

  async buy(): Promise<void> {
    if (this.happens(0.3)) this.writesToLive = Math.floor(this.random() * 12);
    const product = products[Math.floor(this.random() * products.length)];
    if (product) payments.purchase(product.id, { source: 'shop_dialog' });
    await this.live(this.random() * 9000);
    if (this.happens(0.2)) void payments.resume();
    if (this.remains || this.happens(0.2)) this.start();
  }

  get paidCoins(): number {
    return this.orders.reduce(
      (sum, { isGenuine, product }) => sum + (isGenuine ? (product.amount ?? 0) : 0),
      25,
    );
  }
  get paidHammers(): number {
    const genuine = this.orders.filter(({ isGenuine }) => isGenuine);
    const gift = genuine.length > 0 ? 3 : 0;
    return genuine.reduce((sum, { product }) => sum + (product.boosters?.hammer ?? 0), gift);
  }
}

test.each([1, 2, 3, 4, 5, 6])('who pays on a phone gets the goods, once (%i)', async (seed) => {
  const phone = new Phone(seed);
  const { game } = phone;
  for (let purchases = 0; purchases < 40; purchases += 1) {
    await phone.buy();
    expect(game.player.money).toBeLessThanOrEqual(phone.paidCoins);
  }
  phone.isCalm = true;
  for (let start = 0; start < 3; start += 1) {
    phone.start();
    await phone.live(3000);
    expect([game.player.money, game.player.boosters?.hammer]).toEqual([phone.paidCoins, phone.paidHammers]);
  }
  expect(phone.orders.length).toBeGreaterThan(10);
  setHttp();
  game.close();
});
