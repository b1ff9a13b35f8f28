/**
 * The crash reporter of the web pages. It is optional: without one, nothing is reported. The page provides an object
 * with these operations as the global `crashReporter`.
 */
export interface CrashReporter {
  setTag(name: string, value: string): void;
  addBreadcrumb(crumb: { message: string; category?: string; data?: Record<string, unknown> }): void;
  captureMessage(message: string, extra?: Record<string, unknown>): void;
  captureException(error: unknown): void;
}

function pageReporter(): Partial<CrashReporter> | undefined {
  return (globalThis as { crashReporter?: Partial<CrashReporter> }).crashReporter;
}

export const crashReporter: CrashReporter = {
  setTag: (name, value) => pageReporter()?.setTag?.(name, value),
  addBreadcrumb: (crumb) => pageReporter()?.addBreadcrumb?.(crumb),
  captureMessage: (message, extra) => pageReporter()?.captureMessage?.(message, extra),
  captureException: (error) => pageReporter()?.captureException?.(error),
};
