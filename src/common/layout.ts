// Computed once: the app is locked to portrait.
import { Dimensions, PixelRatio, Platform, type ViewStyle } from "react-native";
import { insets } from "@/platform/screen";

export { OS } from "@/platform/screen";

export const windowWidth = Dimensions.get("window").width;

/** Sizes are written for a window 375 points wide and multiplied by this. */
export const fontRem = windowWidth / 375;

/** A size for a window 375 points wide, scaled to this one. */
export const rem = (points: number) => points * fontRem;

/** The size of something to press, or of the bar that holds it: like `rem`, but fingers do not shrink with the window. */
export const touch = (points: number) => Math.max(44, rem(points));

/** The least width and height of something to press. */
export const TOUCH = touch(44);

/** The steps of paddings, margins and gaps; `l` is the margin of a page. `rem` is for sizes of pictures and boxes. */
export const space = { xxs: rem(2), xs: rem(4), s: rem(8), m: rem(12), l: rem(16), xl: rem(24), xxl: rem(32) };

/** The steps of rounded corners; `full` makes a pill or a disc of any box. */
export const radius = { xs: rem(4), s: rem(8), m: rem(12), l: rem(16), full: 999 };

/** Text shrinks with a narrow window like everything else, but never below what can be read in a field. */
const legible = (points: number) => Math.max(12, rem(points));

/** The steps of text sizes. `Text` takes their names as its `size`. */
export const textSize = {
  caption: legible(12),
  body: legible(14),
  lead: legible(16),
  title: legible(18),
  headline: legible(24),
  figure: legible(40),
};

export type TextSize = keyof typeof textSize;

/** One physical pixel, for hairlines. */
export const pixel = 1 / PixelRatio.get();

/** Cuts off what overflows. A browser scrolls what is merely "hidden" to show a focused control, and stays there. */
export const CLIPPED = { overflow: Platform.OS === "web" ? "clip" : "hidden" } as ViewStyle;

export const safePaddingTop = insets.top;
export const safePaddingBottom = insets.bottom;
/** For a screen that is turned: the notch and the system's buttons then lie at its sides. */
export const sidePadding = Math.max(insets.top, insets.bottom);

/** The whole height of the navigation bar, status bar included. */
export const navHeight = safePaddingTop + TOUCH + rem(6);
