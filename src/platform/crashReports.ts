import { captureException, init } from "@sentry/react-native";
import { settings } from "./settings";

/** Starts reporting crashes, if the build names a service for them. */
export function startCrashReports() {
  // No trail of what went before: it would hold the addresses of requests, and in them phone numbers and codes.
  if (settings.crashDsn) init({ dsn: settings.crashDsn, environment: "prod", maxBreadcrumbs: 0 });
}

/** Reports a fault that the app has survived. */
export function reportError(error: unknown) {
  if (settings.crashDsn) captureException(error);
}
