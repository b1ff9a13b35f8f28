/**
 * Reports to the host page's own analytics: a function that takes commands, as ("send", "pageview", path). A page without
 * one is fine, then nothing is reported. So far the game reports how long loading took.
 */
import { type AnalyticsService, noAnalytics } from '../../platform/services/analytics';

function tellPage(...command: readonly unknown[]): void {
  const page = globalThis as { googleAnalytics?: (...command: readonly unknown[]) => void };
  page.googleAnalytics?.(...command);
}

export const pageAnalytics = (): AnalyticsService => ({
  ...noAnalytics(),
  logTiming: (category, variable, time, label) => tellPage('send', 'timing', category, variable, time, label),
});
