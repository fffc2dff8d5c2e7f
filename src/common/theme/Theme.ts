import { dispatchAndSave, setThemeType, type ThemeMode } from "@/store";
import { type ColorName, palettes } from "./palettes";

const names = Object.keys(palettes.light).map((name) => [name, name]);

export const Theme = {
  mode: { DARK: "dark", LIGHT: "light" },
  userConfig: { FOLLOW_SYSTEM: 0, DARK: 1, LIGHT: 2 },
  /** The name of each colour. */
  item: Object.fromEntries(names) as { [Name in ColorName]: Name },

  /** A named colour of a mode, or else the fallback. Components take `useColors` instead. */
  get: (mode: ThemeMode, item: ColorName, fallback?: string): string | undefined => palettes[mode]?.[item] || fallback,

  /** The value that belongs to a mode, or else the fallback. */
  select: <T>(mode: ThemeMode, values: Partial<Record<ThemeMode, T>>, fallback?: T) => values[mode] ?? fallback,
} as const;

/** Switches the app to "dark" or "light" and stores that at once; anything else changes nothing. */
export function changeAppTheme(mode: string | null | undefined): void {
  if (mode !== "dark" && mode !== "light") return;
  void dispatchAndSave(setThemeType(mode));
}
