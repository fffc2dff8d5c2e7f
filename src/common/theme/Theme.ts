import { persistor, setThemeType, store, type ThemeMode } from "@/store";
import { type ColorName, palettes } from "./palettes";

export const Theme = {
  mode: { DARK: "dark", LIGHT: "light" },
  userConfig: { FOLLOW_SYSTEM: 0, DARK: 1, LIGHT: 2 },

  /** A named colour of a mode. */
  get: (mode: ThemeMode, item: ColorName): string => palettes[mode][item],

  /** The one of two values that belongs to a mode. */
  select: <T>(mode: ThemeMode, values: Record<ThemeMode, T>): T => values[mode],
} as const;

/** Switches the app to "dark" or "light" and stores that at once; anything else changes nothing. */
export function changeAppTheme(mode: string | null | undefined): void {
  if (mode !== "dark" && mode !== "light") return;
  store.dispatch(setThemeType(mode));
  void persistor.flush();
}
