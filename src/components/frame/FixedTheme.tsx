import { type ReactNode, useEffect } from "react";
import { ThemeModeContext, useThemeMode } from "@/common/theme";
import { matchStatusBar } from "@/platform/statusBar";
import type { ThemeMode } from "@/store";

/** Keeps a whole screen, and the status bar above it, in one mode whatever the app's theme. */
export function FixedTheme({ mode, children }: { mode: ThemeMode; children: ReactNode }) {
  const appMode = useThemeMode();
  useEffect(() => {
    matchStatusBar(mode);
    return () => matchStatusBar(appMode);
  }, [mode, appMode]);

  return <ThemeModeContext value={mode}>{children}</ThemeModeContext>;
}
