// Sketches of the home charts, for the catalogue that they are chosen from.
import { AMBER, BLUE, LEAF, LIME, SUN, tones } from "../kit/palette.mjs";
import { sun, textLines } from "../kit/scenery.mjs";
import { box, dashed, disc, drawing, faded, line, ring, shape, turned } from "../kit/svg.mjs";
import { centred, strokes } from "../kit/symbols.mjs";

const sketch = (draw) => (mode) => drawing(160, 96, draw(tones[mode]));
const grid = (tone) => line("M12 20h136M12 41h136M12 62h136M12 83h136", tone.faint, 1);
const CURVE = "M12 66c16 0 18-30 34-30s18 20 34 20 20-36 36-36 18 18 32 18";

const columns = (heights, colorOf) =>
  heights.map((height, index) => box(19 + index * 22, 83 - height, 12, height, 3, colorOf(index)));

/** Two digits over a word. */
const count = (x, y, tone) => [
  line(`M${x - 9} ${y + 4}l5-4v18`, tone.accent, 3),
  line(`M${x + 2} ${y + 5}c0-7 11-7 11 0c0 5-11 8-11 13h11`, tone.accent, 3),
  textLines(x - 11, y + 28, [26], tone),
];

const area = (color) => [faded(0.18, shape(`${CURVE}v45H12z`, color)), line(CURVE, color, 2.5)];

export const skeletons = {
  folder: "chart_skeleton",
  table: "skeletons",
  pictures: {
    Skeleton1: sketch((tone) => [
      line("M80 24v48", tone.faint, 1),
      [25, 105].map((x) => textLines(x, 16, [32], tone)),
      [22, 56, 102, 136].map((x) => count(x, 36, tone)),
    ]),
    Skeleton2: sketch((tone) => [
      line("M42 12v72M76 12v72M110 12v72M144 12v72", tone.faint, 1),
      [96, 70, 52, 30].map((width, row) => [
        textLines(12, 19 + row * 18, [22], tone),
        box(42, 16 + row * 18, width, 10, 3, row === 0 ? AMBER : LEAF),
      ]),
    ]),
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
    Skeleton9: sketch((tone) => [line("M80 24v48", tone.faint, 1), [42, 118].map((x) => count(x, 28, tone))]),
    Skeleton10: sketch((tone) => [
      grid(tone),
      columns([62, 50, 56, 36, 28, 18], (index) => (index % 2 ? LEAF : tone.accent)),
    ]),
  },
};
