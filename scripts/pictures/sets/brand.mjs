import { BRAND, LEAF, mix, PINE, WHITE } from "../kit/palette.mjs";
import { box, downwards, drawing, faded, line, placed, shape } from "../kit/svg.mjs";

const GROUND = downwards(mix(BRAND, LEAF, 0.55), mix(BRAND, PINE, 0.4));

/** A seedling over the ridges of a field, on a grid of 100. */
const mark = [
  shape("M49 47C37 48 28 41 27 28c13-1 22 6 22 19z", "#DDF3C4"),
  shape("M51 43c-1-15 8-25 24-25 1 15-8 25-24 25z", WHITE),
  line("M50 60V47q0-6 7-12", WHITE, 4),
  line("M21 68q29-15 58 0", WHITE, 5),
  faded(0.7, line("M30 77q20-9.5 40 0", WHITE, 5)),
  faded(0.45, line("M42 84.5q8-3 16 0", WHITE, 5)),
];

const centredMark = (scale) => placed(50 - 50 * scale, 49 - 50 * scale, scale, mark);
const logo = drawing(100, 100, box(0, 0, 100, 100, 23, GROUND), centredMark(0.9));
const inPixels = (pixels, picture) => ({ ...picture, density: pixels / picture.width });

export const brand = { folder: "brand", table: "brand", pictures: { LoginLogo: logo, AppIcon: logo } };

/** The files that the app's configuration names. They belong to no table. */
export const launcher = {
  folder: "app",
  pictures: {
    // The systems round the corners themselves, and the App Store refuses an icon with an alpha channel.
    icon: { ...inPixels(1024, drawing(100, 100, box(0, 0, 100, 100, 0, GROUND), centredMark(0.9))), opaque: true },
    // Android shows only the middle two thirds.
    "adaptive-icon": inPixels(1024, drawing(100, 100, box(0, 0, 100, 100, 0, GROUND), centredMark(0.6))),
    splash: inPixels(512, logo),
    favicon: inPixels(64, logo),
  },
};
