import { type ReactNode, useEffect } from "react";
import { useIsCovered } from "@/common/navigation/useReturn";
import { holdStatusBar } from "@/common/statusBar";
import { ThemeModeContext } from "@/common/theme";
import type { ThemeMode } from "@/store";

/** Keeps a whole screen, and the status bar above it, in one mode whatever the app's theme. */
export function FixedTheme({ mode, children }: { mode: ThemeMode; children: ReactNode }) {
  const covered = useIsCovered();
  useEffect(() => (covered ? undefined : holdStatusBar(mode)), [mode, covered]);

  return <ThemeModeContext value={mode}>{children}</ThemeModeContext>;
}
