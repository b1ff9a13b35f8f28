import { afterEach, expect, test } from 'vitest';
import { TestDevice } from '../../testing/device';
import { Integration } from '../integration';
import { services } from './services';

const device = new TestDevice(undefined, 'web');
afterEach(() => device.close());

test("services start in order, once, with the platform known; one that fails doesn't affect the others", () => {
  const started: string[] = [];
  for (const name of ['analytics', 'requests', 'payments', 'advertising'] as const) {
    services[name].init = () => {
      started.push(`${name} on ${Integration.platform}`);
      if (name === 'payments') throw new Error('The page has no payments');
    };
  }
  Integration.init({ platform: 'vk' });
  Integration.init({ platform: 'ok' });
  expect(started).toEqual(['payments on vk', 'requests on vk', 'advertising on vk', 'analytics on vk']);
  expect(device.logged.join()).toContain('The page has no payments');
});
