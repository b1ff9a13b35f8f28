/**
 * What the game reports to a host page: its analytics, a function that takes commands such as ("send", "pageview",
 * path), and the crash reporter, which records the last steps before a crash. A page may have neither.
 */
import { log } from '../../../engine';
import { crashReporter } from '../../platform/crash_reporter';
import type { AnalyticsService } from '../../platform/services/analytics';
import { quietly } from './quietly';

type Command = readonly unknown[];

const page = globalThis as { googleAnalytics?: (...command: Command) => void };

const tellPage = (...command: Command): void => quietly(() => page.googleAnalytics?.(...command));

const leaveTrace = (message: string, data: Record<string, unknown>, category = 'analytics'): void =>
  quietly(() => crashReporter.addBreadcrumb({ message, category, data }));

export const pageAnalytics: AnalyticsService = {
  init() {
    page.googleAnalytics ??= (...command) => log.info('Google Analytics:', ...command);
  },

  logScreen(path) {
    leaveTrace('select_content', { item_id: path });
    tellPage('send', 'pageview', path);
  },

  logEvent(category, action, label, value) {
    leaveTrace(action, { [String(label)]: value }, category);
    tellPage('send', 'event', category, action, label, value);
  },

  exec: (event, parameters) => leaveTrace(event, parameters),

  logTiming: (category, variable, time, label) => tellPage('send', 'timing', category, variable, time, label),

  logDebugEvent: (event, parameters = {}) => quietly(() => crashReporter.captureMessage(event, parameters)),

  setDimension(name, value) {
    leaveTrace('set', { [name]: value });
    tellPage('set', name, value);
  },

  setUserProperty() {},
};
