// Sketches of the home charts, for the catalogue that they are chosen from.
import { CHECK } from "../kit/figures.mjs";
import { AMBER, BLUE, LEAF, LIME, SUN, tones } from "../kit/palette.mjs";
import { roundBadge, sun, textLines } from "../kit/scenery.mjs";
import { box, dashed, disc, drawing, faded, line, ring, shape, turned } from "../kit/svg.mjs";
import { centred, strokes } from "../kit/symbols.mjs";

const sketch = (draw) => (mode) => drawing(160, 96, draw(tones[mode]));
const grid = (tone) => line("M12 20h136M12 41h136M12 62h136M12 83h136", tone.faint, 1);
const CURVE = "M12 66c16 0 18-30 34-30s18 20 34 20 20-36 36-36 18 18 32 18";

const columns = (heights, colorOf) =>
  heights.map((height, index) => box(19 + index * 22, 83 - height, 12, height, 3, colorOf(index)));

const area = (color) => [faded(0.18, shape(`${CURVE}v45H12z`, color)), line(CURVE, color, 2.5)];

export const skeletons = {
  folder: "chart_skeleton",
  table: "skeletons",
  pictures: {
    Skeleton1: sketch((tone) =>
      [22, 48, 74].map((y, row) => [
        row < 2 ? roundBadge(24, y, 8, CHECK, tone.accent) : ring(24, y, 7, tone.edge, 2),
        textLines(42, y - 6, [100 - row * 14, 48], tone, 8),
      ]),
    ),
    Skeleton2: sketch((tone) => [grid(tone), area(tone.accent)]),
    Skeleton3: sketch((tone) => [
      [12, 59, 106].map((x) => [box(x, 14, 42, 68, 7, tone.sky), textLines(x + 8, 58, [26, 16], tone, 9)]),
      sun(33, 36, 8),
      centred(80, 36, 24, strokes("temperature", AMBER, 2)),
      centred(127, 36, 24, strokes("droplet", BLUE, 2)),
    ]),
    Skeleton4: sketch((tone) => [
      box(12, 10, 136, 48, 7, tone.sky),
      shape("M24 58l30-28 22 18 16-12 30 22z", tone.meadow),
      disc(124, 25, 6, SUN),
      [AMBER, BLUE, LEAF, tone.accent].map((color, index) => [
        disc(29 + index * 34, 71, 6, color),
        textLines(19 + index * 34, 82, [20], tone),
      ]),
    ]),
    Skeleton5: sketch((tone) => [
      grid(tone),
      columns([26, 44, 34, 64, 30, 48], (index) => (index === 3 ? AMBER : LEAF)),
    ]),
    Skeleton6: sketch((tone) => [
      grid(tone),
      line("M14 44l26-16 27 10 26-20 27 14 26-8", tone.accent, 2.5),
      line("M14 72l26-10 27 8 26-14 27 12 26-8", LIME, 2.5),
    ]),
    Skeleton7: sketch((tone) => [
      ring(50, 48, 28, LIME, 14),
      turned(
        -90,
        50,
        48,
        dashed("122 200", ring(50, 48, 28, LEAF, 14)),
        dashed("66 200", ring(50, 48, 28, tone.accent, 14)),
      ),
      [tone.accent, LEAF, LIME].map((color, row) => disc(104, 30 + row * 18, 4, color)),
      textLines(114, 28, [34, 26, 30], tone, 18),
    ]),
    Skeleton8: sketch((tone) => [grid(tone), area(BLUE), disc(116, 20, 4, BLUE)]),
    Skeleton9: sketch((tone) =>
      [104, 76, 50].map((width, row) => [
        centred(22, 22 + row * 26, 18, strokes("user", tone.accent, 2)),
        box(38, 17 + row * 26, width, 11, 3, [tone.accent, LEAF, LIME][row]),
      ]),
    ),
    Skeleton10: sketch((tone) => [
      grid(tone),
      columns([62, 50, 56, 36, 28, 18], (index) => (index % 2 ? LEAF : tone.accent)),
    ]),
  },
};
