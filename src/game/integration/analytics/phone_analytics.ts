/** Reports screens and events to the phone's analytics services. */
import { log } from '../../../engine';
import type { AnalyticsService } from '../../platform/services/analytics';
import { AppMetrica, Firebase, logForDebug } from './senders';

type Parameters = Readonly<Record<string, unknown>>;

/**
 * The two services are independent: a failure is caught inside each sender, so AppMetrica still
 * gets what Firebase couldn't take.
 */
function send(operation: string, event: string, parameters: Parameters): void {
  logForDebug(`Analytics.${operation}`, event, JSON.stringify(parameters));
  Firebase.logEvent(event, parameters);
  AppMetrica.logEvent(event, parameters);
}

export const phoneAnalytics: AnalyticsService = {
  init() {},

  logScreen: (path) => send('logScreen', 'select_content', { content_type: 'screen', item_id: path }),

  // Category and action become one name: ('Payments', 'Complete', 'v2_coins_60', 99) is sent as
  // 'Payments_Complete' with item_name 'v2_coins_60' and value 99. An empty label and a value of 0
  // are left out.
  logEvent: (category, action, label, value) =>
    send('logEvent', `${category}_${action}`, {
      ...(label ? { item_name: label } : {}),
      ...(value ? { value } : {}),
    }),

  exec(event, parameters) {
    logForDebug('Analytics.exec', JSON.stringify([event, parameters]));
    AppMetrica.logEvent(event, parameters);
    Firebase.logEvent(event, parameters);
  },

  logTiming: (category, variable, time, label) =>
    log.info(`logTiming(${[category, variable, time, label].join(', ')}) not implemented`),

  // All debug events share the name 'debug_message'; which one it was is told by the parameter
  // `name`.
  logDebugEvent(event, parameters = {}) {
    parameters.name = event;
    Firebase.logEvent('debug_message', parameters);
    AppMetrica.logEvent('debug_message', parameters);
  },

  // Reaches neither service; it is visible only in the debug log.
  setDimension: (name, value) => logForDebug('Analytics.setDimension', name, value),

  setUserProperty(key, value) {
    Firebase.setUserProperty(key, value);
    AppMetrica.setUserProperty(key, value);
  },
};
