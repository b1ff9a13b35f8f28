import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { provideNativePart } from '../platform/native_bridge';
import { services } from '../platform/services/services';
import { TestDevice } from '../testing/device';
import { Config } from './config';
import { ConfigManager } from './config_manager';

let device: TestDevice;
let remote: string;
const asked: string[] = [];
const update = vi.fn();

beforeEach(() => {
  device = new TestDevice();
  remote = '{}';
  asked.length = 0;
  update.mockReset();
  ConfigManager.enabled = true;
  ConfigManager.timeout = undefined;
  provideNativePart({
    RemoteConfig: {
      getBuildInfo: () => '{"versionCode": 7, "store": "own"}',
      fetch: (kinds) => {
        asked.push(kinds);
        return remote;
      },
      update,
    },
  });
});
afterEach(() => device.close());

test('remote values merge deeply, and external text never reaches the prototype', () => {
  remote = '{"piggyBank": {"duration": 5}, "debug": false, "__proto__": {"hacked": true}}';
  ConfigManager.fetch();
  expect(Config.piggyBank).toMatchObject({ duration: 5, defaultCapacity: 300 });
  expect(({} as { hacked?: boolean }).hacked).toBeUndefined();
});

test('the native part gets every key and type, those of the build information last', () => {
  ConfigManager.getBuildInfo();
  ConfigManager.fetch();
  const kinds = JSON.parse(asked[0] ?? '') as Record<string, string>;
  expect(Object.keys(kinds)).toHaveLength(34);
  expect(Object.keys(kinds).slice(0, 3)).toEqual(['debug', 'versionCode', 'versionName']);
  expect(Object.keys(kinds).slice(-2)).toEqual(['splitTests', 'store']);
  expect(kinds).toMatchObject({
    debug: 'boolean',
    versionCode: 'number',
    piggyBank: 'object',
    store: 'string',
  });
});

test('values that can not be read change nothing', () => {
  remote = 'no json';
  const before = structuredClone(Config);
  ConfigManager.fetch();
  expect(Config).toEqual(before);
  expect(device.logged.join()).toContain('Config parse error: ');
});

test('a changed split test is reported once, by its first variation', () => {
  const setUserProperty = vi.fn();
  services.analytics.setUserProperty = setUserProperty;
  remote = '{"splitTests": {"a": "", "b": "2", "c": "3"}}';
  ConfigManager.fetch();
  ConfigManager.fetch();
  expect(setUserProperty.mock.calls).toEqual([['SplitTest', 'b_2']]);
});

test('a failed update is retried every minute until it succeeds', () => {
  ConfigManager.update();
  ConfigManager.updateJavaCallback(false);
  device.advance(59_999);
  expect(update).toHaveBeenCalledTimes(1);
  device.advance(1);
  expect(update).toHaveBeenCalledTimes(2);
  ConfigManager.updateJavaCallback(false);
  ConfigManager.update(); // cancels the retry
  ConfigManager.updateJavaCallback(true);
  device.advance(200_000);
  expect(update).toHaveBeenCalledTimes(3);
  expect(asked).toHaveLength(1);
});
