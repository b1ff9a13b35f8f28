/**
 * What the game reports of how it is played. Nobody waits for a report, and none may disturb who makes it. A phone sends
 * them to its analytics services, a host page to its own.
 */

type Details = Record<string, unknown>;

export interface AnalyticsService {
  /** Gives a page without analytics a function that only logs. */
  init(): void;
  /** A screen has been opened, or a button of it used; the path begins with a slash. */
  logScreen(path: string): void;
  /** An event of a category, such as a step of a payment. */
  logEvent(category: string, action: string, label?: string, value?: unknown): void;
  /** An event with parameters of its own. */
  exec(event: string, parameters: Details): void;
  /** How long something took, ms. Only pages take it. */
  logTiming(category: string, variable: string, time: number, label?: string): void;
  /** Something that should not have happened. */
  logDebugEvent(event: string, parameters?: Details): void;
  /** Sorts all that follows into a group, for a test of variants. Only pages take it. */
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
