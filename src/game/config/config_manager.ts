/**
 * Updates `Config` on the native build from the phone's native part: the build information once at startup, the
 * remote configuration at startup and after each update reported by the native part. A failed update is retried every
 * minute. On the web builds the host page fills `Config`, and everything here returns immediately.
 */
import { log, type TimerId, timers } from '../../engine';
import { deepEqual, deepMerge } from '../lib/collections';
import { Integration } from '../platform/integration';
import { native } from '../platform/native_bridge';
import { services } from '../platform/services/services';
import { Config } from './config';

const retryDelay = 60_000;

function parseRecord(text: string): Record<string, unknown> {
  const value: unknown = JSON.parse(text);
  if (typeof value !== 'object' || value === null || Array.isArray(value)) throw new Error('not a record');
  return value as Record<string, unknown>;
}

const messageOf = (error: unknown): string => (error instanceof Error ? error.message : String(error));

function reportSplitTests(fetched: unknown): void {
  if (typeof fetched !== 'object' || !fetched || deepEqual(fetched, Config.splitTests)) return;
  const first = Object.entries(fetched).find(([, variation]) => Boolean(variation));
  if (first) services.analytics.setUserProperty('SplitTest', first.join('_'));
}

export const ConfigManager = {
  /** Cleared for this session once the debug game-data file has provided its own configuration. */
  enabled: true,
  /** The pending retry of a failed update. */
  timeout: undefined as TimerId | undefined,

  getBuildInfo(): void {
    if (!Integration.isNative) return;
    try {
      deepMerge(Config, parseRecord(native.RemoteConfig.getBuildInfo()));
    } catch (error) {
      log.error('ConfigManager.getBuildInfo', messageOf(error));
    }
  },

  /** Fetches the available remote values. The native part gets the list of keys and their types. */
  fetch(): void {
    if (!Integration.isNative || !ConfigManager.enabled) return;
    const kinds = Object.fromEntries(Object.entries(Config).map(([key, value]) => [key, typeof value]));
    let fetched: Record<string, unknown>;
    try {
      fetched = parseRecord(native.RemoteConfig.fetch(JSON.stringify(kinds)));
    } catch (error) {
      log.error(`Config parse error: ${messageOf(error)}`);
      return;
    }
    reportSplitTests(fetched.splitTests);
    deepMerge(Config, fetched);
    if (!Config.debug) return;
    log.info('fetched values:');
    for (const [key, value] of Object.entries(fetched)) log.info(`${key}: ${JSON.stringify(value)}`);
  },

  /** Requests new remote values; the native part responds through `updateJavaCallback`. */
  update(): void {
    if (!Integration.isNative) return;
    timers.cancel(ConfigManager.timeout);
    ConfigManager.timeout = undefined;
    native.RemoteConfig.update();
  },

  updateJavaCallback(succeeded: boolean): void {
    if (!ConfigManager.enabled) return;
    timers.cancel(ConfigManager.timeout);
    ConfigManager.timeout = succeeded ? undefined : timers.after(retryDelay, () => ConfigManager.update());
    if (succeeded) ConfigManager.fetch();
  },
};
