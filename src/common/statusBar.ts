import { matchStatusBar } from "@/platform/statusBar";
import type { ThemeMode } from "@/store";

let appMode: ThemeMode = "light";
/** The wishes of the screens that do not look like the rest of the app; the newest counts. */
let holds: { mode: ThemeMode }[] = [];

const apply = () => matchStatusBar(holds.at(-1)?.mode ?? appMode);

/** Matches the status bar to the app's theme, unless a screen holds it. */
export function themeStatusBar(mode: ThemeMode): void {
  appMode = mode;
  apply();
}

/** Keeps the status bar readable on a light or dark ground, whatever the theme, until the returned function is called. */
export function holdStatusBar(mode: ThemeMode): () => void {
  const hold = { mode };
  holds = [...holds, hold];
  apply();
  return () => {
    holds = holds.filter((other) => other !== hold);
    apply();
  };
}
