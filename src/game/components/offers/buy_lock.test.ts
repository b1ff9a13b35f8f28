import { afterEach, beforeEach, expect, test } from 'vitest';
import { director, events, Node, Scene } from '../../../engine';
import { positions } from '../../layout/positions';
import { TestDevice } from '../../testing/device';
import { RequestLoader } from '../waiting/request_loader';
import { BuyLock } from './buy_lock';

let device: TestDevice;
let shop: Node;
let lock: BuyLock;

beforeEach(() => {
  device = new TestDevice();
  positions.setScreenSize({ width: 1920, height: 1080 });
  [shop, lock] = [new Node(), new BuyLock()];
  shop.addChild(lock);
  const scene = new Scene();
  scene.addChild(shop);
  director.run(scene);
});
afterEach(() => {
  director.run(undefined);
  device.close();
});

const isCovered = () => RequestLoader.shown !== undefined;

test.each([
  ['its success', () => events.raise('payment_success', { package: 1 })],
  ['its failure', () => events.raise('payment_failed')],
  ['its cancellation', () => events.raise('payment_cancelled')],
  ['a refused check', () => events.raise('payment_validation_failed')],
  ['five seconds without an outcome', () => director.step(5)],
  ['the end of the screen that sells', () => shop.removeFromParent()],
])('a purchase blocks others until %s', (_, end) => {
  expect([lock.lock(), lock.lock(), isCovered()]).toEqual([true, false, true]);
  director.step(4.9);
  expect(isCovered()).toBe(true);
  end();
  expect([lock.isLocked, isCovered()]).toEqual([false, false]);
});

test('an earlier purchase does not end the lock of a later one', () => {
  lock.lock();
  director.step(4);
  events.raise('payment_cancelled');
  lock.lock();
  director.step(2);
  expect(lock.isLocked).toBe(true);
});

test('an overlay shown by another screen stays', () => {
  RequestLoader.showWithDelay();
  lock.lock();
  lock.unlock();
  expect(isCovered()).toBe(true);
});
