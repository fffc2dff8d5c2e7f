// The props that all scenes share. Plants and buildings stand with their foot at (x, y).
import { BRAND, darker, LEAF, LIME, lighter, PINE, SUN, WHITE } from "./palette.mjs";
import { box, disc, faded, line, outlined, oval, placed, shape } from "./svg.mjs";
import { BOLD, centred, strokes } from "./symbols.mjs";

export const sprout = (x, y, scale, left = LEAF, right = BRAND) =>
  placed(
    x,
    y,
    scale,
    shape("M0-9C-8-8-13-12-13-20-5-20 0-17 0-9z", left),
    shape("M0-13C0-23 6-27 15-27 15-18 9-12 0-13z", right),
    line("M0 0v-11q0-4 4-7", right, 1.8),
  );

export const tree = (x, y, scale, color = BRAND) =>
  placed(
    x,
    y,
    scale,
    shape("M0-40c7 0 12 14 12 22a12 11 0 0 1-24 0c0-8 5-22 12-22z", color),
    line("M0 0v-24M0-13l5-5", darker(color, 0.3), 1.6),
  );

export const cloud = (x, y, scale, color) =>
  placed(x, y, scale, shape("M-14 0a6 6 0 0 1 0-12 10 10 0 0 1 19-3 7.5 7.5 0 1 1 7 15z", color));

export const sun = (x, y, radius) => [faded(0.22, disc(x, y, radius * 1.5, SUN)), disc(x, y, radius, SUN)];

export const farmhouse = (x, y, scale) =>
  placed(
    x,
    y,
    scale,
    box(2, -20, 30, 20, 0, "#E4EEE2"),
    shape("M-10-36h36l10 17H4z", PINE),
    shape("M-25 0v-20l15-15 15 15V0z", WHITE),
    line("M-27-18l17-17 16 16", BRAND, 3),
    shape("M-14.5 0v-9a4.5 4.5 0 0 1 9 0v9z", BRAND),
    disc(-10, -21, 2.4, SUN),
    [11, 22].map((left) => box(left, -14, 6, 7, 1, SUN)),
  );

/** A field monitor on its pole, sending. */
export const station = (x, y, scale, tone) =>
  placed(
    x,
    y,
    scale,
    line("M0 0v-62", tone.frame, 2.6),
    outlined(PINE, 2, shape("M-13-52h22l6 11h-22z", PINE)),
    faded(0.5, line("M-6-52l6 11M2-52l6 11M-10-46.5h22", WHITE, 0.7)),
    outlined(tone.edge, 1, box(-10, -35, 20, 16, 4, WHITE)),
    disc(0, -27, 4.6, PINE),
    disc(1.4, -28.4, 1.3, WHITE),
    disc(0, -63, 2.6, tone.accent),
    line("M-6-69a8.5 8.5 0 0 1 12 0M-10.5-74a15 15 0 0 1 21 0", tone.accent, 2),
  );

export const card = (x, y, width, height, tone, radius = 8) =>
  outlined(tone.edge, 1.5, box(x, y, width, height, radius, tone.paper));

export const textLines = (x, y, widths, tone, gap = 10) =>
  widths.map((width, row) => box(x, y + row * gap, width, 4, 2, tone.faint));

export const roundBadge = (x, y, radius, figure, color) => [
  disc(x, y, radius, color),
  centred(x, y, radius * 1.25, strokes(figure, WHITE, BOLD)),
];

/** The round backdrop of a scene of 160 by 160, with the ground at 130. */
export const stage = (tone) => [
  shape("M45 131a64 64 0 1 1 70 0z", tone.sky),
  cloud(28, 52, 0.7, tone.haze),
  cloud(134, 36, 0.5, tone.haze),
  oval(80, 131, 64, 7, tone.haze),
];

/** Furrowed fields from `horizon` down, running to a point above it. */
export function fields(width, height, horizon, colors = [LIME, LEAF]) {
  const vanishing = width * 0.62;
  const depth = height - horizon;
  const edge = (index) => [vanishing + index * width * 0.055, vanishing + index * width * 0.24 - width * 0.22];
  const rows = Array.from({ length: 12 }, (_, row) => {
    const [topLeft, footLeft] = edge(row * 2 - 13);
    const [topRight, footRight] = edge(row * 2 - 12);
    const bend = horizon + depth * 0.3;
    return `M${topLeft} ${horizon}Q${(topLeft + footLeft) / 2 - 14} ${bend} ${footLeft} ${height}H${footRight}Q${(topRight + footRight) / 2 - 14} ${bend} ${topRight} ${horizon}z`;
  });
  return [box(0, horizon, width, depth, 0, colors[0]), shape(rows.join(""), colors[1])];
}

/** Two ranges of hills that end at `horizon`. */
export function hills(width, horizon, rise, far, near = lighter(LEAF, 0.35)) {
  const ridge = (left, peak, dip, right) =>
    `M0 ${horizon + 1}V${horizon - rise * left}Q${width * 0.2} ${horizon - rise * peak} ${width * 0.48} ${horizon - rise * dip}` +
    `T${width} ${horizon - rise * right}V${horizon + 1}z`;
  return [shape(ridge(0.5, 0.2, 0.75, 0.6), far), shape(ridge(0.45, 0.95, 0.35, 0.4), near)];
}
