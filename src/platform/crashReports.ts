import { captureException, init } from "@sentry/react-native";
import { settings } from "./settings";

/** Starts reporting crashes, if the build names a service for them. */
export function startCrashReports() {
  if (settings.crashDsn) init({ dsn: settings.crashDsn, environment: "prod" });
}

/** Reports a fault that the app has survived. */
export function reportError(error: unknown) {
  if (settings.crashDsn) captureException(error);
}
