/** The phone's analytics services. Reports are written to the browser's log, at the verbose level. */
import type { NativePart } from '../game/platform/native_bridge';

const note =
  (service: string) =>
  (...values: unknown[]): void =>
    console.debug(service, ...values);

export const AppMetrica: NativePart['AppMetrica'] = {
  reportEvent: note('AppMetrica'),
  setUserProperty: note('AppMetrica'),
};
export const Firebase: NativePart['Firebase'] = {
  logEvent: note('Firebase'),
  setUserProperty: note('Firebase'),
};
export const Facebook: NativePart['Facebook'] = {
  logEvent: note('Facebook'),
  logPurchase: note('Facebook'),
};
