// Lays views out with Yoga, the phones' own layout engine. Only the size of a text is an estimate.
import Yoga, { Align, Display, Edge, Errata, FlexDirection, Gutter, Justify, type Node, Wrap } from "yoga-layout";

// biome-ignore lint/suspicious/noExplicitAny: whatever the script hands to the native side
export type Loose = any;

const config = Yoga.Config.create();
config.setErrata(Errata.All);
config.setPointScaleFactor(3);

const pascal = (word: string) => word.replace(/(?:^|-)(\w)/g, (_, letter) => letter.toUpperCase());
const SIZES = "width height minWidth minHeight maxWidth maxHeight flex flexGrow flexShrink flexBasis aspectRatio";
const SIDES = ["", "Horizontal", "Vertical", "Left", "Right", "Top", "Bottom", "Start", "End"];
const CHOICES: Record<string, Loose> = {
  alignContent: Align,
  alignItems: Align,
  alignSelf: Align,
  display: Display,
  flexDirection: FlexDirection,
  flexWrap: { ...Wrap, Nowrap: Wrap.NoWrap },
  justifyContent: Justify,
  overflow: { Visible: 0, Hidden: 1, Scroll: 2 },
  position: { Static: 0, Relative: 1, Absolute: 2 },
};

/** For each style that bears on the layout: how Yoga is told. */
const SETTERS: Record<string, (box: Loose, value: Loose) => void> = {
  gap: (box, value) => box.setGap(Gutter.All, value),
  rowGap: (box, value) => box.setGap(Gutter.Row, value),
  columnGap: (box, value) => box.setGap(Gutter.Column, value),
};
for (const size of SIZES.split(" ")) SETTERS[size] = (box, value) => box[`set${pascal(size)}`](value);
for (const side of SIDES) {
  const edge = Edge[(side || "All") as keyof typeof Edge];
  SETTERS[`margin${side}`] = (box, value) => box.setMargin(edge, value);
  SETTERS[`padding${side}`] = (box, value) => box.setPadding(edge, value);
  SETTERS[`border${side}Width`] = (box, value) => box.setBorder(edge, value);
  if (!/al$/.test(side)) SETTERS[side.toLowerCase() || "inset"] = (box, value) => box.setPosition(edge, value);
}
for (const [style, choices] of Object.entries(CHOICES)) {
  SETTERS[style] = (box, value) => {
    if (choices[pascal(value)] === undefined) throw new Error("unknown");
    box[style === "position" ? "setPositionType" : `set${pascal(style)}`](choices[pascal(value)]);
  };
}

export const newBox = () => Yoga.Node.create(config);

/** Gives a box the layout styles among `props`, and answers those that a phone does not understand. */
export function applyStyle(box: Node, props: Record<string, Loose>): string[] {
  const refused: string[] = [];
  const fresh = newBox();
  for (const [style, value] of Object.entries(props)) {
    if (value == null || !SETTERS[style]) continue;
    try {
      const isSize = typeof value === "number" ? !Number.isNaN(value) : /^(auto|-?[\d.]+%)$/.test(value);
      if (!CHOICES[style] && !isSize) throw new Error("no size");
      SETTERS[style](fresh, value);
    } catch {
      refused.push(`${style}: ${value}`);
    }
  }
  box.copyStyle(fresh);
  fresh.free();
  return refused;
}

export function textSize(text: string, { fontSize, lineHeight, numberOfLines }: Loose, room: number) {
  const size = fontSize ?? 14;
  const widths = text
    .split("\n")
    .map((line) => [...line].reduce((sum, sign) => sum + (sign > "ÿ" ? 1 : 0.55) * size, 0));
  const lines = widths.reduce((sum, width) => sum + (room > 0 ? Math.ceil(width / (room + 1)) || 1 : 1), 0);
  return {
    width: Math.min(Math.max(...widths), room >= 0 ? room : Number.POSITIVE_INFINITY),
    height: Math.min(lines, numberOfLines || lines) * (lineHeight ?? size * 1.3),
  };
}
