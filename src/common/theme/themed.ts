import { createContext, useContext } from "react";
import { StyleSheet } from "react-native";
import type { ThemeMode } from "@/store";
import { type Palette, palettes } from "./palettes";

/** The root gives the stored mode; a sheet that keeps its colours in both modes gives its own. */
export const ThemeModeContext = createContext<ThemeMode>("light");

export const useThemeMode = (): ThemeMode => useContext(ThemeModeContext);

export const useColors = (): Palette => palettes[useThemeMode()];

/** Makes the hook that gives a component its styles; each mode's sheet is built once, when first needed. */
export function themed<Styles extends StyleSheet.NamedStyles<Styles>>(
  build: (color: Palette, mode: ThemeMode) => Styles & StyleSheet.NamedStyles<Record<string, unknown>>,
): () => Styles {
  const sheets: Partial<Record<ThemeMode, Styles>> = {};
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each file, at module level
  return function useStyles() {
    const mode = useThemeMode();
    sheets[mode] ??= StyleSheet.create(build(palettes[mode], mode));
    return sheets[mode];
  };
}
