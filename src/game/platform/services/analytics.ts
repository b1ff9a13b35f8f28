/**
 * What the game reports about how it is played. Nobody waits for a report, and none may affect its sender. A phone
 * sends them to its analytics services, a host page to its own.
 */

type Details = Record<string, unknown>;

export interface AnalyticsService {
  /** Gives a page without analytics a function that only logs. */
  init(): void;
  /** A screen was opened, or one of its buttons used; the path begins with a slash. */
  logScreen(path: string): void;
  /** An event in a category, such as a step of a payment. */
  logEvent(category: string, action: string, label?: string, value?: unknown): void;
  /** An event with its own parameters. */
  exec(event: string, parameters: Details): void;
  /** How long something took, ms. Only supported on pages. */
  logTiming(category: string, variable: string, time: number, label?: string): void;
  /** Something that should not have happened. */
  logDebugEvent(event: string, parameters?: Details): void;
  /** Assigns everything that follows to a group, for split tests. Only supported on pages. */
  setDimension(name: string, value: string): void;
  /** The same for phones. */
  setUserProperty(key: string, value: string): void;
}

export const noAnalytics = (): AnalyticsService => ({
  init() {},
  logScreen() {},
  logEvent() {},
  exec() {},
  logTiming() {},
  logDebugEvent() {},
  setDimension() {},
  setUserProperty() {},
});
