import { space, TOUCH, windowWidth } from "@/common";

/** Three square cards and four gaps fill a row; the half point keeps rounding from wrapping it. */
export const CELL_WIDTH = (windowWidth - 0.5 - 4 * space.l) / 3;

/** The card and the name under it, which is pressed on its own. */
export const CELL_HEIGHT = CELL_WIDTH + TOUCH;
