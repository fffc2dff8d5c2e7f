/** The browser's console is the only place where faults of the page are reported. */
export function startCrashReports() {}

/** Reports a fault that the app has survived, as if nobody had caught it. */
export function reportError(error: unknown) {
  window.reportError(error);
}
