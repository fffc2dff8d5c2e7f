import { type ReactNode, useEffect } from "react";
import { useIsCovered } from "@/common/navigation/useReturn";
import { holdStatusBar } from "@/common/statusBar";
import { ThemeModeContext } from "@/common/theme";
import type { ThemeMode } from "@/store";

interface FixedThemeProps {
  mode: ThemeMode;
  /** The mode of what lies under the status bar, where that differs: a picture, say. */
  statusBar?: ThemeMode;
  children: ReactNode;
}

/** Keeps a whole screen, and the status bar above it, in one mode whatever the app's theme. */
export function FixedTheme({ mode, statusBar = mode, children }: FixedThemeProps) {
  const covered = useIsCovered();
  useEffect(() => (covered ? undefined : holdStatusBar(statusBar)), [statusBar, covered]);

  return <ThemeModeContext value={mode}>{children}</ThemeModeContext>;
}
