import { setStatusBarStyle } from "expo-status-bar";

/** Makes the status bar's text readable on a light or dark app. The app draws edge to edge, so the bar has no colour. */
export function matchStatusBar(mode: "light" | "dark") {
  setStatusBarStyle(mode === "dark" ? "light" : "dark");
}
