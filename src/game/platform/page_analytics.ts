/**
 * The host page's own analytics: a function that takes commands, as ("send", "pageview", path). A page without one is
 * fine, then nothing is reported.
 */
export function tellPageAnalytics(...command: readonly unknown[]): void {
  const page = globalThis as { googleAnalytics?: (...command: readonly unknown[]) => void };
  page.googleAnalytics?.(...command);
}
