export { type ColorName, type Palette, palettes } from "./palettes";
export { changeAppTheme, Theme } from "./Theme";
export { ThemeModeContext, themed, useColors, useThemeMode } from "./themed";
