// Computed once: the app is locked to portrait.
import { Dimensions, PixelRatio } from "react-native";
import { insets } from "@/platform/screen";

export { OS } from "@/platform/screen";

export const windowWidth = Dimensions.get("window").width;

/** Sizes are written for a window 375 points wide and multiplied by this. */
export const fontRem = windowWidth / 375;

/** A size for a window 375 points wide, scaled to this one. */
export const rem = (points: number) => points * fontRem;

/** One physical pixel, for hairlines. */
export const pixel = 1 / PixelRatio.get();

export const safePaddingTop = insets.top;
export const safePaddingBottom = insets.bottom;

/** The whole height of the navigation bar, status bar included. */
export const navHeight = safePaddingTop + rem(50);
