import { expect, test } from "vitest";
import { palettes } from "./palettes";

type Rgb = number[];

/** A colour as it shows on an opaque ground. */
function over(ground: Rgb, color: string): Rgb {
  const parts = color.startsWith("#")
    ? color.match(/\w\w/g)?.map((hex) => Number.parseInt(hex, 16))
    : color.match(/[\d.]+/g)?.map(Number);
  const alpha = parts?.[3] ?? 1;
  return ground.map((below, index) => below + ((parts?.[index] ?? 0) - below) * alpha);
}

function luminance(color: Rgb) {
  const [red = 0, green = 0, blue = 0] = color
    .map((part) => part / 255)
    .map((part) => (part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4));
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function contrast(one: Rgb, other: Rgb) {
  const both = [one, other].map((color) => luminance(color) + 0.05);
  return Math.max(...both) / Math.min(...both);
}

const SURFACES = ["backgroundMain", "card", "nav", "modal"] as const;
const BUTTONS = [
  ["danger", "fill"],
  ["textMain", "fill"],
  ["textGreen", "themeTint"],
  ["textGreen", "quietGround"],
] as const;

// The walk through all screens sees a button only on the surfaces where it stands when its screen opens.
test.each(["light", "dark"] as const)("%s：按钮上的字在每种底色上都看得清", (mode) => {
  const color = palettes[mode];
  const faint = SURFACES.flatMap((surface) =>
    BUTTONS.flatMap(([text, face]) => {
      const ground = over(over([0, 0, 0], color[surface]), color[face]);
      return contrast(ground, over(ground, color[text])) < 4.5 ? `${text} on ${surface}` : [];
    }),
  );
  expect(faint).toEqual([]);
});
