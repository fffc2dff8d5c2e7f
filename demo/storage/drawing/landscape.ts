import { inTurn, range } from "../../world/lists";
import { chance } from "../../world/random";
import { circle, downwardGradient, group, path, pick, rect, svg } from "./svg";

const HEIGHT = 900;
const HORIZON = 490;

const SKIES = [
  { top: "#6FB7E9", bottom: "#E4F4F7", sun: "#FFF6CF", hills: ["#A9CDD6", "#83B8B0", "#6BAA7C"] },
  { top: "#8CC3E8", bottom: "#FDF1D3", sun: "#FFE9A6", hills: ["#B9D2CB", "#94BDA3", "#74AB72"] },
  { top: "#9FB9E3", bottom: "#FFDDB8", sun: "#FFF2D6", hills: ["#C5BFCE", "#9DB3A8", "#7BA56F"] },
  { top: "#5FAEE0", bottom: "#D8F0F2", sun: "#FFFBE3", hills: ["#9EC6DA", "#79B2B6", "#5FA381"] },
] as const;

const FIELDS = [
  { soil: "#9B7653", crop: "#5BA84A", light: "#83C566" },
  { soil: "#C9A24B", crop: "#E6BF55", light: "#F4DA85" },
  { soil: "#4E9348", crop: "#74BB55", light: "#A0D470" },
  { soil: "#6FA043", crop: "#EACD36", light: "#F7E467" },
  { soil: "#8A6A4C", crop: "#3F9557", light: "#69B872" },
] as const;

const TREE_GREENS = ["#3E8B57", "#4F9D5C", "#357A52"];

/** Whole waves across the width, so that a panorama closes. */
function hill(name: string, width: number, layer: number, colour: string) {
  const wave = (x: number, count: number) =>
    Math.sin((x / width) * 2 * Math.PI * count + chance(name, layer, count) * 7);
  const ridge = range(0, 120).map((step) => {
    const x = (step * width) / 120;
    const rise = (3 - layer) * (44 + 13 * wave(x, 1 + layer) + 9 * wave(x, 3) + 3 * wave(x, 7));
    return `L${x} ${HORIZON - rise}`;
  });
  return path(`M0 ${HORIZON + 5}${ridge.join("")}V${HORIZON + 5}Z`, colour);
}

const cloud = (x: number, y: number, scale: number) =>
  group(
    `transform="translate(${x} ${y}) scale(${scale})" opacity=".8"`,
    rect(-90, 0, 190, 38, "#fff", 'rx="19"'),
    circle(-32, 2, 33, "#fff"),
    circle(18, -8, 44, "#fff"),
  );

const tree = (x: number, scale: number, green: string) =>
  group(
    `transform="translate(${x} ${HORIZON + 16}) scale(${scale})"`,
    rect(-3, -30, 6, 30, "#6B5138"),
    rect(-21, -84, 42, 66, green, 'rx="21"'),
    path("M0-84a21 21 0 0 1 21 21v24A21 21 0 0 1 0-18Z", "#000", 'opacity=".08"'),
  );

const farmhouse = () => [
  rect(-70, -56, 140, 56, "#FBF6EA"),
  rect(28, -56, 42, 56, "#E9E0CC"),
  path("M-84-54-58-94H58L84-54Z", "#B9573F"),
  rect(-14, -36, 22, 36, "#8A6242"),
  rect(-52, -39, 22, 19, "#8FB9CC"),
  rect(39, -39, 20, 19, "#7FA9BC"),
];

const greenhouses = () =>
  [-96, 0, 96].flatMap((x) => [
    path(`M${x - 46} 0v-22a46 42 0 0 1 92 0V0Z`, "#EAF6F4", 'stroke="#fff" stroke-width="4"'),
    path(`M${x - 13} 0v-34h26V0Z`, "#A9D2C4"),
  ]);

/** Rows of a crop that run to one point behind the hills. */
function field(name: string, width: number) {
  const { soil, crop, light } = pick(FIELDS, name, "field");
  const middle = width * (0.35 + 0.3 * chance(name, "rows"));
  const top = HORIZON + 40;
  const band = (from: number, to: number, colour: string) =>
    path(
      `M${middle + from * 30} ${top}H${middle + to * 30}L${middle + to * 230} ${HEIGHT}H${middle + from * 230}Z`,
      colour,
    );
  const rows = range(-42, 42).flatMap((row) => [
    band(row - 0.36, row + 0.36, crop),
    band(row - 0.2, row + 0.08, light),
  ]);
  return [rect(0, top, width, HEIGHT, soil), ...rows, rect(0, top, width, 150, "url(#haze)")];
}

/** Fields, a farmstead and hills in 4:3, or 2:1 for a panorama; the name decides colours and places. */
export function landscape(name: string, panorama: boolean) {
  const width = panorama ? 2 * HEIGHT : (HEIGHT * 4) / 3;
  const sky = pick(SKIES, name, "sky");
  const across = (...words: (string | number)[]) => width * (0.1 + 0.8 * chance(name, ...words));
  const [sunX, sunY] = [across("sun"), 150 + 70 * chance(name, "sun height")];
  const farmstead = pick([farmhouse, greenhouses], name, "building");

  return svg(
    width,
    HEIGHT,
    downwardGradient("sky", sky.top, sky.bottom),
    downwardGradient("haze", `${sky.bottom}70`, `${sky.bottom}00`),
    rect(0, 0, width, HORIZON, "url(#sky)"),
    circle(sunX, sunY, 84, sky.sun, 'opacity=".3"'),
    circle(sunX, sunY, 52, sky.sun),
    range(0, 2).map((n) => cloud((across("cloud", n) + n * width) / 3, 90 + 170 * chance(name, n), 1 - n * 0.2)),
    sky.hills.map((colour, layer) => hill(name, width, layer, colour)),
    rect(0, HORIZON, width, 41, "#9CCB6B"),
    range(0, 10).map((n) => tree(across("tree", n), 0.65 + 0.6 * chance(name, "tree size", n), inTurn(TREE_GREENS, n))),
    group(`transform="translate(${width / 4 + across("farmstead") / 2} ${HORIZON + 26})"`, farmstead()),
    field(name, width),
  );
}
