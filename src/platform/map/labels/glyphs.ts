// A pen-stroke alphabet for counts, lengths and areas. Letters stand in a box that is GLYPH_HEIGHT high.

export type Dot = readonly [x: number, y: number];
/** The pen goes from dot to dot without lifting. */
type Stroke = readonly Dot[];

interface Glyph {
  /** How far the next letter stands to the right. */
  advance: number;
  strokes: readonly Stroke[];
}

export const GLYPH_HEIGHT = 10;

/** A piece of an ellipse; angles are degrees, clockwise from the right. */
function arc([x, y]: Dot, [xRadius, yRadius]: Dot, from = 0, to = 360): Stroke {
  const steps = Math.max(6, Math.round((to - from) / 20));
  return Array.from({ length: steps + 1 }, (_, step) => {
    const angle = ((from + ((to - from) * step) / steps) * Math.PI) / 180;
    return [x + xRadius * Math.cos(angle), y + yRadius * Math.sin(angle)];
  });
}

/** Straight lines through dots written as "x,y x,y". */
const line = (dots: string): Stroke => dots.split(" ").map((dot) => dot.split(",").map(Number) as [number, number]);

const upsideDown = (stroke: Stroke): Stroke => stroke.map(([x, y]) => [6 - x, GLYPH_HEIGHT - y]);
const raised = (stroke: Stroke): Stroke => stroke.map(([x, y]) => [9.6 + x * 0.45, y * 0.45 - 0.6]);
const UNIT_GAP = 5;
const apart = (stroke: Stroke): Stroke => stroke.map(([x, y]) => [UNIT_GAP + x, y]);
const digit = (...strokes: Stroke[]): Glyph => ({ advance: 7.6, strokes });

const two = [...arc([2.9, 3.1], [2.5, 2.6], 200, 390), ...line("0.4,9.5 5.7,9.5")];
const six = [arc([3, 6.7], [2.5, 2.8]), arc([5.4, 6.7], [4.9, 6.2], 180, 262)];
const m = [
  line("0.6,3.4 0.6,9.5"),
  [...arc([2.5, 5.4], [1.9, 2], 180), ...line("4.4,9.5")],
  [...arc([6.3, 5.4], [1.9, 2], 180), ...line("8.2,9.5")],
];

export const glyphs: Partial<Record<string, Glyph>> = {
  0: digit(arc([3, 5], [2.5, 4.5])),
  1: digit(line("1.2,2.3 3.4,0.5 3.4,9.5")),
  2: digit(two),
  3: digit(arc([2.8, 2.7], [2.3, 2.2], 205, 450), arc([2.8, 7.2], [2.6, 2.3], 270, 515)),
  4: digit(line("4.3,9.5 4.3,0.5 0.4,6.9 6,6.9")),
  5: digit([...line("5.3,0.5 1.3,0.5 0.9,4.7"), ...arc([2.9, 6.6], [2.6, 2.9], 225, 505)]),
  6: digit(...six),
  7: digit(line("0.5,0.5 5.6,0.5 2.2,9.5")),
  8: digit(arc([3, 2.7], [2.1, 2.2]), arc([3, 7.2], [2.6, 2.3])),
  9: digit(...six.map(upsideDown)),
  ".": { advance: 3.2, strokes: [line("0.8,9.4 0.8,9.4")] },
  k: { advance: 6.6, strokes: [line("0.6,0.5 0.6,9.5"), line("4.8,3.6 0.6,7.2"), line("2.1,5.9 5,9.5")] },
  m: { advance: 10, strokes: m },
  // Set apart: thousands of square metres, "2.5k㎡", would otherwise look just like square kilometres.
  "㎡": { advance: 13.4 + UNIT_GAP, strokes: [...m, raised(two)].map(apart) },
};
