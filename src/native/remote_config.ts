/**
 * The build information and the remote configuration. The values are in `remote_config.json`: change them there and
 * the page reloads with them. Only settings known to the game are passed on.
 */
import { clock, storage } from '../engine';
import { type NativePart, scriptObjects } from '../game/platform/native_bridge';
import values from './remote_config.json';

const installedKey = 'native_first_install_time';

/** ms: the first start in this browser. */
function firstInstallTime(): number {
  const known = Number(storage.get(installedKey));
  if (known > 0) return known;
  const now = clock.now();
  storage.set(installedKey, String(now));
  return now;
}

export const RemoteConfig: NativePart['RemoteConfig'] = {
  getBuildInfo() {
    const installed = firstInstallTime();
    return JSON.stringify({
      ...values.buildInfo,
      firstInstallTime: installed,
      lastUpdateTime: installed,
    });
  },

  fetch(keyToKind) {
    const known = JSON.parse(keyToKind) as Readonly<Record<string, string>>;
    const remote = Object.entries(values.remote).filter(([key, value]) => known[key] === typeof value);
    return JSON.stringify(Object.fromEntries(remote));
  },

  update() {
    queueMicrotask(() => scriptObjects.ConfigManager?.updateJavaCallback(true));
  },
};
