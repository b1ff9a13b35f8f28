import { afterEach, beforeEach, expect, test } from 'vitest';
import { TestDevice } from '../testing/device';
import { provideHostCallbacks } from './host_callbacks';
import { type NetworkCallbacks, pageEvents } from './network_pages';

let device: TestDevice;
beforeEach(() => {
  device = new TestDevice(undefined, 'web', 'ok');
  provideHostCallbacks();
});
afterEach(() => device.close());

/** Scripts of OK's page may listen to these too. */
const names = ['invite.sent', 'payment.received', 'story.closed', 'advertising.empty'];

test.each([
  ['showInvite', 'ok', 'invite.sent 5'],
  ['postMediatopic', 'cancel', 'story.closed 5'],
  ['prepareMidroll', 'error', 'advertising.empty null'],
  ['prepareMidroll', 'cancel', 'API_callback: prepareMidroll, cancel, 5'],
  ['showInvite', 'constructor', 'API_callback: showInvite, constructor, 5'],
  ['toString', 'ok', undefined],
])('OK closes the box "%s" with "%s": %s', (method, result, told) => {
  const heard: string[] = [];
  const stop = new AbortController();
  for (const name of names) {
    const hear = (event: Event) => heard.push(`${name} ${(event as CustomEvent).detail}`);
    pageEvents.addEventListener(name, hear, { signal: stop.signal });
  }
  (globalThis as NetworkCallbacks).API_callback?.(method, result, 5);
  stop.abort();
  const [first, ...logged] = device.logged;
  expect(first).toBe(`API_callback: ${method}`);
  expect([...heard, ...logged]).toEqual(told === undefined ? [] : [told]);
});
