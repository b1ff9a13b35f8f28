/** The analytics services of the phone's native part. */
import { log } from '../../../engine';
import { Config } from '../../config/config';
import { native } from '../../platform/native_bridge';
import { quietly } from './quietly';

type Parameters = Readonly<Record<string, unknown>>;

/** With the setting `debug`, every report is logged. */
export function logForDebug(...parts: readonly unknown[]): void {
  // The setting is read at each call, so a change applies from the next report on.
  if (Config.debug) log.info(...parts);
}

export const Firebase = {
  // The parameters are turned into JSON inside `quietly`, so that a value that can't be converted,
  // such as a circular object, is logged like a failed call instead of throwing into the game.
  logEvent: (name: string, parameters: Parameters): void =>
    quietly(() => native.Firebase.logEvent(name, JSON.stringify(parameters))),
  setUserProperty: (key: string, value: string): void =>
    quietly(() => native.Firebase.setUserProperty(key, value)),
};

export const AppMetrica = {
  logEvent: (name: string, parameters: Parameters): void =>
    quietly(() => native.AppMetrica.reportEvent(name, JSON.stringify(parameters))),
  setUserProperty: (key: string, value: string): void =>
    quietly(() => native.AppMetrica.setUserProperty(key, value)),
};

/** The only one that can be switched off remotely. */
export const Facebook = {
  logEvent(name: string, parameters: Parameters): void {
    // Checked at each report, since the setting may change while the game runs. A report made
    // while it is off is dropped, not kept for later.
    if (!Config.integrationEnabled.facebookAnalytics) return;
    quietly(() => {
      // Converted once, so the debug log shows exactly the text that the service receives.
      const json = JSON.stringify(parameters);
      logForDebug('Facebook.logEvent', name, json);
      native.Facebook.logEvent(name, json);
    });
  },
  /** `sum`: in units of the currency */
  logPurchase(packageKey: string, sum: number, currency: string): void {
    // Purchases obey the same switch as events.
    if (!Config.integrationEnabled.facebookAnalytics) return;
    logForDebug('Facebook.logPurchase', packageKey, sum, currency);
    quietly(() => native.Facebook.logPurchase(packageKey, sum, currency));
  },
};
