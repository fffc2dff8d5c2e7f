import { Linking } from "react-native";

/** "reported": a browser cannot open such an address and has told the demo service's outbox instead. */
type OpenOutcome = "opened" | "reported" | "failed";

/** Hands an address to the app that the system knows for it. */
export function openUrl(url: string): Promise<OpenOutcome> {
  // Without asking first: both systems deny knowing any scheme that the build has not declared.
  return Linking.openURL(url).then(
    () => "opened",
    () => "failed",
  );
}

/** Opens this app's page in the system settings. */
export function openAppSettings(): Promise<OpenOutcome> {
  return Linking.openSettings().then(
    () => "opened",
    () => "failed",
  );
}
