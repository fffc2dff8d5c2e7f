// Symbols share one grid of 24 and one line weight, whether they come from the icon set or are drawn here.
import { readFileSync } from "node:fs";
import { INK, lighter, mix, WHITE } from "./palette.mjs";
import { box, disc, drawing, faded, HOLE, line, pierced, placed } from "./svg.mjs";

export const WEIGHT = 1.75;

/** For symbols that are shown at 14 points or less, or stand on a coloured ground. */
export const BOLD = 2.4;

function pathsOf(style, name) {
  const file = new URL(`../../../node_modules/@tabler/icons/icons/${style}/${name}.svg`, import.meta.url);
  return [...readFileSync(file, "utf8").matchAll(/<path d="([^"]+)"/g)].map(([, path]) => path);
}

/** The lines of a symbol: `figure` is a name in the icon set, or path data on the same grid. */
export function strokes(figure, color = INK, weight = WEIGHT) {
  const paths = figure.startsWith("M") ? [figure] : pathsOf("outline", figure);
  return paths.map((path) => line(path, color, weight)).join("");
}

export const filled = (name, color) =>
  pathsOf("filled", name)
    .map((path) => `<path d="${path}" fill="${color}"/>`)
    .join("");

/** Puts a symbol with its middle at (x, y), `size` wide. */
export const centred = (x, y, size, ...parts) => placed(x - size / 2, y - size / 2, size / 24, parts);

/** Path data of a circle and of a rounded rectangle, for figures. */
export const round = (x, y, r) => `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;
export const frame = (x, y, width, height, r) =>
  `M${x + r} ${y}h${width - 2 * r}q${r} 0 ${r} ${r}v${height - 2 * r}q0 ${r} ${-r} ${r}` +
  `h${2 * r - width}q${-r} 0 ${-r} ${-r}v${2 * r - height}q0 ${-r} ${r} ${-r}z`;

/** A picture on the symbol grid, large enough to stay sharp at 40 points. */
export const onGrid = (...parts) => drawing(40, 40, placed(0, 0, 40 / 24, parts));

/** Trims the grid's empty rim, so that the symbol fills the box a screen gives it. */
const trimmed = (...parts) => onGrid(centred(12, 12, 26, parts));

export const symbol = (figure, color, weight) => trimmed(strokes(figure, color, weight));
export const solid = (name, color = INK) => trimmed(filled(name, color));

/** A symbol that is not square, such as an arrow, in a box of its own. */
export const snug = (width, height, ...parts) => drawing(width * 2, height * 2, placed(0, 0, 2, parts));

/** A white symbol on a coloured disc. */
export const badge = (figure, color, size = 15) =>
  onGrid(disc(12, 12, 11.5, color), centred(12, 12, size, strokes(figure, WHITE, BOLD)));

/** A symbol cut out of a disc or another ground, so that it survives tinting. */
export const stencil = (figure, ground, size = 15) =>
  onGrid(pierced(centred(12, 12, size, strokes(figure, HOLE, 3)), ground));

/** A menu entry in both modes: the symbol on a soft tile of its own hue. */
export const tile = (figure, hue) => (mode) => {
  const dark = mode === "dark";
  const ground = dark ? faded(0.2, box(0, 0, 48, 48, 14, hue)) : box(0, 0, 48, 48, 14, lighter(hue, 0.87));
  const color = dark ? lighter(hue, 0.25) : mix(hue, "#10301C", 0.08);
  return drawing(48, 48, ground, centred(24, 24, 28, strokes(figure, color)));
};
