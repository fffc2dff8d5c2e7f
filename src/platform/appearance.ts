import { Appearance } from "react-native";

/** The system's colour scheme, or `undefined` when it reports none. */
export function systemScheme(): "light" | "dark" | undefined {
  const scheme = Appearance.getColorScheme();
  return scheme === "light" || scheme === "dark" ? scheme : undefined;
}

/** Calls `listener` when the system turns light or dark, until the returned function is called. */
export function onSchemeChange(listener: () => void): () => void {
  const subscription = Appearance.addChangeListener(listener);
  return () => subscription.remove();
}
